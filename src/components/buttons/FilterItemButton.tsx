import { memo, type ReactNode, useId } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { describedBy } from '@/platform/fieldError';
import Icon from '../Icon';
import { Pressable } from '../Pressable';
import { LoadingIndicator } from '../states/LoadingIndicator';
import { Body2, Subtitle2 } from '../text/Typography';
import Switcher from './Switcher';

type FilterItemButtonProps = {
  action?: () => void;
  onLongPress?: () => void;
  title?: ReactNode;
  /** The name of the row's switch, if the title isn't just a text. */
  label?: string;
  selectedItems?: string;
  /** Only for rows that can be selected. */
  isSelected?: boolean;
  isChildrenChecked?: boolean;
  expandable?: boolean;
  arrowSize?: number;
  expandOption?: () => void;
  isLoading?: boolean;
  switcherAction?: (value: boolean) => void;
  switcherValue?: boolean;
  combined?: boolean;
  isRegion?: boolean;
  isRequired?: boolean;
  error?: string;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

/** The list row of the filters and of the ad form. */
export const FilterItemButton = memo(function FilterItemButton({
  action,
  onLongPress,
  title,
  label = typeof title === 'string' ? title : undefined,
  selectedItems,
  isSelected,
  isChildrenChecked = false,
  expandable = false,
  arrowSize = 20,
  expandOption,
  isLoading = false,
  switcherAction,
  switcherValue = false,
  combined = false,
  isRegion = false,
  isRequired = false,
  error,
  disabled = false,
  style,
  testId,
}: FilterItemButtonProps) {
  const { colors } = useTheme();
  const color = isSelected ? colors.white : colors.labelColor1;
  const arrow = expandable && (
    <ArrowBox>
      <Icon
        name="arow_right_2p"
        size={arrowSize}
        color={isSelected ? colors.whiteOpaque : colors.labelColor3}
      />
    </ArrowBox>
  );
  const partlyOn = isChildrenChecked ? 'mixed' : undefined;
  // a row with an arrow opens a list of options: without a selection it isn't a toggle
  const isOn = isSelected || partlyOn || (expandable ? undefined : isSelected);
  const errorId = useId();
  const hasCaption = !isRegion && Boolean(selectedItems);
  const hasMark = isLoading || (expandable && !expandOption);

  return (
    <Outer $combined={combined} $disabled={disabled} style={style}>
      <Bar $isSelected={!!isSelected} $isChildrenChecked={isChildrenChecked} $hasError={Boolean(error)}>
        <Row
          // screen readers and the keyboard use the switch
          accessible={!switcherAction}
          aria-pressed={isOn}
          {...describedBy(errorId, error)}
          disabled={disabled}
          onPress={action && (() => action())}
          onLongPress={onLongPress}
          testID={testId}
        >
          {isRegion && <LocationIcon name="location" size={20} color={color} />}
          <Title numberOfLines={1} $color={color} $isAlone={!hasCaption && !hasMark && !isRequired}>
            {(isRegion && selectedItems) || title}
          </Title>
          {isRequired && <Required>*</Required>}
          <Rest $minWidth={hasCaption ? '45%' : hasMark ? '30px' : '0px'}>
            {hasCaption && (
              <Caption numberOfLines={1} $isSelected={!!isSelected}>
                {selectedItems}
              </Caption>
            )}
            {isLoading && (
              <SpinnerBox>
                <LoadingIndicator size="small" color={color} />
              </SpinnerBox>
            )}
            {/* without its own action the arrow is part of the row */}
            {!expandOption && arrow}
          </Rest>
        </Row>
        {arrow && expandOption && (
          <Pressable aria-label={label} onPress={expandOption}>
            {arrow}
          </Pressable>
        )}
        {switcherAction && (
          <Switcher
            value={switcherValue}
            onChange={switcherAction}
            disabled={disabled}
            testID="adForm-field-checkbox"
            accessibilityLabel={label}
          />
        )}
      </Bar>
      {Boolean(error) && <ErrorText id={errorId}>{error}</ErrorText>}
    </Outer>
  );
});

const Outer = styled.View<{ $combined: boolean; $disabled: boolean }>`
  min-width: ${({ $combined }) => ($combined ? '49%' : '100%')};
  opacity: ${({ $disabled }) => ($disabled ? 0.5 : 1)};
`;

const Bar = styled.View<{ $isSelected: boolean; $isChildrenChecked: boolean; $hasError: boolean }>`
  flex-direction: row;
  align-items: center;
  height: 40px;
  padding-right: 12px;
  border: 0.5px solid ${({ theme, $hasError }) => ($hasError ? theme.colors.red : 'transparent')};
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme: { colors }, $isSelected, $isChildrenChecked }) =>
    $isSelected ? colors.blue : $isChildrenChecked ? colors.blueM : colors.cardBackground};
`;

const Row = styled(Pressable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  height: 100%;
  padding-left: 12px;
`;

const LocationIcon = styled(Icon)`
  margin-right: 10px;
`;

const Title = styled(Subtitle2)<{ $color: string; $isAlone: boolean }>`
  flex-shrink: 1;
  max-width: ${({ $isAlone }) => ($isAlone ? 100 : 85)}%;
  color: ${({ $color }) => $color};
`;

const Required = styled(Subtitle2)`
  margin-left: 4px;
  color: ${({ theme }) => theme.colors.red};
`;

// a long title shortens the caption, but to no less than this width
const Rest = styled.View<{ $minWidth: string }>`
  flex: 1 1 0;
  min-width: ${({ $minWidth }) => $minWidth};
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
`;

const Caption = styled(Subtitle2)<{ $isSelected: boolean }>`
  flex-shrink: 1;
  margin: 0 5px 0 10px;
  text-align: right;
  color: ${({ theme, $isSelected }) => ($isSelected ? theme.colors.whiteOpaque : theme.colors.labelColor2)};
`;

const SpinnerBox = styled.View`
  width: 10px;
  height: 20px;
  margin: 0 5px;
`;

const ArrowBox = styled.View`
  align-items: flex-end;
  justify-content: center;
  width: 30px;
  height: 40px;
`;

const ErrorText = styled(Body2)`
  margin-top: 8px;
  color: ${({ theme }) => theme.colors.red};
`;
