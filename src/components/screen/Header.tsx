import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { css, useTheme } from 'styled-components/native';
import { IS_IOS } from '@/config/device';
import { useBackButton } from '@/hooks/useBackButton';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { textOf } from '@/i18n/textOf';
import Icon from '../Icon';
import { Pressable } from '../Pressable';
import { TestIdsEnum } from '../testIds';
import { Subtitle1 } from '../text/Typography';
import { ScreenName } from './ScreenName';

type Props = {
  /** A translation key, or the app's own text. */
  pageTitle?: string;
  /** The screen's name for screen readers, if the header shows no title. */
  name?: string;
  /** Instead of `pageTitle` for a user's name. It isn't translated: a name may equal a translation key. */
  personName?: string;
  onTitlePress?: () => void;
  withBack?: boolean;
  backBtnCustomAction?: () => void;
  /** Over the content, without a background. */
  transparent?: boolean;
  rightComponent?: ReactNode;
  searchComponent?: ReactNode;
  tabsComponent?: ReactNode;
  badgeComponent?: ReactNode;
  children?: ReactNode;
};

const ROW_HEIGHT = 50;

function Title({ title, onTitlePress }: { title: string; onTitlePress?: () => void }) {
  const { isSmall } = useDimensionScreen();
  const text = (
    <TitleText role="heading" weight="medium" numberOfLines={1} $isSmall={isSmall}>
      {title}
    </TitleText>
  );

  // without an action the title isn't in a `Pressable`: screen readers would call it disabled
  return onTitlePress ? (
    <TitleArea as={Pressable} onPress={onTitlePress}>
      {text}
    </TitleArea>
  ) : (
    <TitleArea pointerEvents="box-none">{text}</TitleArea>
  );
}

function BackButton({ withBg = false, customAction }: { withBg?: boolean; customAction?: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const goBack = useBackButton();

  return (
    <BackArea
      $withBg={withBg}
      testID={TestIdsEnum.HEADER_BACK_BUTTON}
      aria-label={t('back')}
      hitSlop={withBg ? 6 : undefined}
      onPress={customAction ?? goBack}
    >
      <Icon name="arow_left_2p" size={withBg ? 18 : 22} color={colors.blue} testID="header-back-icon" />
    </BackArea>
  );
}

export default function Header({
  pageTitle,
  name,
  personName,
  onTitlePress,
  withBack = true,
  backBtnCustomAction,
  transparent = false,
  rightComponent,
  searchComponent,
  tabsComponent,
  badgeComponent,
  children,
}: Props) {
  const { t } = useTranslation();
  const { shadow } = useTheme();
  const title = personName ?? (pageTitle && textOf(t, pageTitle));
  const shadowStyle = IS_IOS ? { boxShadow: shadow.shadow4px } : shadow.shadowButtonAndroid;
  const back = withBack && <BackButton withBg={transparent} customAction={backBtnCustomAction} />;

  return (
    <Bar
      testID="header-wrapper"
      $transparent={transparent}
      $fixed={!tabsComponent && !(title && searchComponent)}
      style={transparent ? undefined : shadowStyle}
    >
      {!!name && <ScreenName>{name}</ScreenName>}
      {title ? (
        <TitleRow>
          {back}
          <Title title={title} onTitlePress={onTitlePress} />
          {badgeComponent && <BadgeSlot>{badgeComponent}</BadgeSlot>}
          {rightComponent}
        </TitleRow>
      ) : (
        back && (
          <>
            {back}
            {children}
          </>
        )
      )}
      {searchComponent && <SearchRow>{searchComponent}</SearchRow>}
      {tabsComponent && <TabsRow>{tabsComponent}</TabsRow>}
    </Bar>
  );
}

const Bar = styled.View<{ $transparent: boolean; $fixed: boolean }>`
  width: 100%;
  z-index: 1;
  border-bottom-left-radius: ${({ theme }) => theme.borderRadius}px;
  border-bottom-right-radius: ${({ theme }) => theme.borderRadius}px;
  ${({ $fixed }) => $fixed && 'height: 60px;'}
  ${({ $transparent, theme }) =>
    $transparent
      ? 'position: absolute; top: 0; background-color: transparent;'
      : css`
          position: relative;
          background-color: ${theme.colors.background2};
        `}
`;

// The title's area is positioned absolutely, so that it stays centred whatever is at the right end.
const TitleRow = styled.View`
  height: ${ROW_HEIGHT}px;
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  padding-right: 16px;
`;

const TitleArea = styled.View`
  position: absolute;
  left: 0;
  right: 0;
  height: ${ROW_HEIGHT}px;
  align-items: center;
  justify-content: center;
`;

const TitleText = styled(Subtitle1)<{ $isSmall: boolean }>`
  width: 75%;
  ${({ $isSmall }) => $isSmall && 'font-size: 14px;'}
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const BadgeSlot = styled.View`
  position: absolute;
  top: 0;
  left: 0;
`;

const SearchRow = styled.View`
  height: ${ROW_HEIGHT}px;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  padding: ${({ theme }) => theme.screenPadding};
`;

const TabsRow = styled.View`
  height: ${ROW_HEIGHT}px;
`;

const BackArea = styled(Pressable)<{ $withBg: boolean }>`
  position: absolute;
  left: 16px;
  z-index: 10;
  justify-content: center;
  ${({ $withBg, theme }) =>
    $withBg
      ? css`
          top: 16px;
          width: 32px;
          height: 32px;
          border-radius: 16px;
          align-items: center;
          background-color: ${theme.colors.labelColor5};
        `
      : `top: 0; width: 15%; height: ${ROW_HEIGHT}px;`}
`;
