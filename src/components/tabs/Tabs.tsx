import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import type { ComponentType, PropsWithChildren } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import styled, { css, useTheme } from 'styled-components/native';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { textOf } from '@/i18n/textOf';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { BadgeComponent } from '../labels/BadgeComponent';
import { Pressable } from '../Pressable';
import { Caption2, Subtitle2 } from '../text/Typography';
import { pressTab } from './pressTab';
import { useScrollToTab } from './useScrollToTab';
import { useTabAnnouncement } from './useTabAnnouncement';

type TabsProps = Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'> & {
  /** The tab list's label for screen readers. */
  name: string;
  /** Only the focused tab shows its title. */
  switchable?: boolean;
  autoWidth?: boolean;
  transparentBg?: boolean;
  width?: number;
  padding?: number;
  withNotification?: boolean;
  badgeCounter?: Record<string, number>;
  counter?: Record<string, number>;
  CounterComponent?: ComponentType<PropsWithChildren<{ isFocused: boolean }>>;
};

/** A tab's share of the row's width, or `undefined` if its content decides. */
const tabWeight = (isFocused: boolean, tabs: number, switchable: boolean, autoWidth: boolean) => {
  if (switchable) return isFocused ? tabs : 1;
  return autoWidth ? undefined : 1;
};

const iconMargin = (withNotification: boolean, isWide: boolean, isSmall: boolean) => {
  if (isWide) return 20;
  if (!withNotification) return 0;
  return isSmall ? 15 : -5;
};

/** The tab bar of the cabinet's top-tab screens. */
export function Tabs({
  name,
  state,
  descriptors,
  navigation,
  switchable = false,
  autoWidth = false,
  transparentBg = false,
  width,
  padding = 0,
  withNotification = false,
  badgeCounter,
  counter,
  CounterComponent = Counter,
}: TabsProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isWide, isSmall } = useDimensionScreen();
  const { strip, onTabLayout } = useScrollToTab(state.index);
  const titleOf = (position: number) => {
    const route = state.routes[position]!;
    return descriptors[route.key]?.options.title ?? route.name;
  };
  const notePress = useTabAnnouncement(state.index, textOf(t, titleOf(state.index)));

  return (
    <Centre>
      <Strip
        ref={strip}
        role="tablist"
        aria-label={name}
        horizontal
        showsHorizontalScrollIndicator={false}
        $transparent={transparentBg}
        contentContainerStyle={{ paddingHorizontal: 16, [autoWidth ? 'minWidth' : 'width']: '100%' }}
      >
        {state.routes.map((route, position) => {
          const isFocused = position === state.index;
          const options = descriptors[route.key]?.options;
          const titleKey = titleOf(position);
          const icon = (route.params as { icon?: IconName } | undefined)?.icon;
          const color = isFocused ? colors.blue : colors.labelColor2;
          const badge = badgeCounter?.[titleKey];
          const count = counter?.[titleKey];

          return (
            <Tab
              key={route.key}
              role="tab"
              aria-label={[textOf(t, titleKey), badge, count].filter(Boolean).join(', ')}
              aria-selected={isFocused}
              testID={options?.tabBarButtonTestID}
              onPress={() => {
                notePress(position);
                pressTab(navigation, route, isFocused);
              }}
              onLayout={(event) => onTabLayout(position, event)}
              $isFocused={isFocused}
              $isWide={isWide}
              $width={width}
              // on a narrow phone tabs of equal width would cut off the longer titles
              $weight={tabWeight(isFocused, state.routes.length, switchable, autoWidth || isSmall)}
            >
              {icon && (
                <View style={{ marginRight: iconMargin(withNotification, isWide, isSmall) }}>
                  <Icon name={icon} size={22} color={color} />
                  <BadgeBox>
                    <BadgeComponent counter={badge} />
                  </BadgeBox>
                </View>
              )}
              {(!switchable || isFocused) && (
                <Title numberOfLines={1} style={{ color, paddingRight: switchable ? 0 : padding }}>
                  {textOf(t, titleKey)}
                </Title>
              )}
              {!!count && <CounterComponent isFocused={isFocused}>{count}</CounterComponent>}
            </Tab>
          );
        })}
      </Strip>
    </Centre>
  );
}

function Counter({ isFocused, children }: PropsWithChildren<{ isFocused: boolean }>) {
  const { isWide, isSmall } = useDimensionScreen();

  return (
    <CounterBox $isWide={isWide} $right={isSmall ? 0 : isFocused ? 15 : 5}>
      <Count $isFocused={isFocused}>{children}</Count>
    </CounterBox>
  );
}

const Centre = styled.View`
  align-items: center;
  width: 100%;
`;

const Strip = styled.ScrollView<{ $transparent: boolean }>`
  width: 100%;
  border-bottom-left-radius: ${({ theme }) => theme.borderRadius}px;
  border-bottom-right-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme, $transparent }) => ($transparent ? 'transparent' : theme.colors.background2)};
`;

const Tab = styled(Pressable)<{
  $isFocused: boolean;
  $isWide: boolean;
  $width?: number;
  $weight?: number;
}>`
  flex-direction: row;
  align-items: center;
  justify-content: ${({ $isWide }) => ($isWide ? 'center' : 'space-evenly')};
  height: 40px;
  padding: 0 10px;
  border-bottom-width: 2px;
  border-bottom-color: ${({ theme, $isFocused }) => ($isFocused ? theme.colors.blue : theme.colors.labelColor3)};
  ${({ $width, $weight }) => {
    if ($width) return `width: ${$width}px;`;
    return $weight ? `flex: ${$weight};` : 'flex: 1 1 auto;';
  }}
`;

// places the badge at the icon's upper right corner, as in menu rows
const BadgeBox = styled.View`
  position: absolute;
  width: 36px;
`;

const Title = styled(Subtitle2)`
  flex-shrink: 1;
`;

const CounterBox = styled.View<{ $isWide: boolean; $right: number }>`
  ${({ $isWide, $right }) =>
    $isWide
      ? css`
          left: 15px;
        `
      : css`
          position: absolute;
          top: 5px;
          right: ${$right}px;
        `}
`;

const Count = styled(Caption2)<{ $isFocused: boolean }>`
  color: ${({ theme, $isFocused }) => ($isFocused ? theme.colors.blue : theme.colors.labelColor2)};
`;
