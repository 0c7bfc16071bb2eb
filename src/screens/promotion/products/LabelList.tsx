/*
 * Shows labels as a radio group in which the parent owns the selection and this component owns
 * only whether the list is expanded. A press passes the whole label to changeLabel, and the new
 * selection comes back as a title. Rows are matched by that title, so titles have to be unique for
 * only one row to be checked.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { CheckMark } from '@/components/buttons/RadioButton';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import NotificationCard from '@/components/rows/NotificationCard';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2 } from '@/components/text/Typography';
import { CADASTR, type LabelProduct, SHORT_LABEL_LENGTH } from './labelProducts';

const { SHOW_MORE_BUTTON, LABEL_RADIO_BUTTON } = UniqTestIdEnum.LABEL;

type Props = {
  items: LabelProduct[];
  /** The chosen label's title. */
  selectedLabel?: string | null;
  /**
   * Goes to every row, but only the row titled CADASTR reacts to it by showing the missing number
   * message.
   */
  cadastrSelected: boolean;
  changeLabel: (label: LabelProduct) => void;
};

/** The available labels. Only the first ones are shown until the user expands the list. */
export function LabelList({ items, selectedLabel, cadastrSelected, changeLabel }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isShort, setIsShort] = useState(true);
  // This return has to stay below the hooks: React needs the same hooks on each render, and the
  // list may go from empty to filled.
  if (items.length === 0) return <Text>{t('no_available_labels')}</Text>;

  const position = items.findIndex(({ labelProductData }) => labelProductData?.title === selectedLabel);
  // Positions start at 0, so the first hidden one equals SHORT_LABEL_LENGTH. If that were 3,
  // positions 0 to 2 would be visible and 3 would count as hidden. With no match findIndex gives
  // -1, so nothing counts as hidden.
  const isHidden = position >= SHORT_LABEL_LENGTH;
  const more = isHidden ? 'you_are_selected_one' : 'show_more';

  // The short list is cut from the start, so a row keeps its index, and with it its test id, when
  // the list expands.
  return (
    <>
      <View role="radiogroup" aria-label={t('choose_label')}>
        {(isShort ? items.slice(0, SHORT_LABEL_LENGTH) : items).map((label, i) => (
          <LabelRadioButton
            key={label.labelProductData?.label}
            label={label}
            checked={label.labelProductData?.title === selectedLabel}
            clicked={cadastrSelected}
            onChange={changeLabel}
            testID={`${LABEL_RADIO_BUTTON}-${i}`}
          />
        ))}
      </View>
      {items.length > SHORT_LABEL_LENGTH && (
        <More
          aria-expanded={!isShort}
          hitSlop={15}
          onPress={() => setIsShort(!isShort)}
          testID={SHOW_MORE_BUTTON}
        >
          <MoreText>{t(isShort ? more : 'show_less')}</MoreText>
          <Icon name={isShort ? 'arow_down_2p' : 'arow_up_2p'} size={20} color={colors.blue} />
        </More>
      )}
    </>
  );
}

type LabelRadioButtonProps = {
  label: LabelProduct;
  checked: boolean;
  /** The user has pressed the label that needs a cadastral number. */
  clicked: boolean;
  onChange: (label: LabelProduct) => void;
  testID: string;
};

/**
 * Memo skips a row only while all its props keep their references. The parent's changeLabel is
 * passed on unwrapped, so a new function on each render would make every visible row render again.
 */
const LabelRadioButton = memo(function LabelRadioButton({
  label,
  checked,
  clicked,
  onChange,
  testID,
}: LabelRadioButtonProps) {
  const { t } = useTranslation();
  const { title, color } = label.labelProductData ?? {};
  // The fallback replaces the colour as a whole: a label without one gets rgba(112, 112, 112, 1),
  // but a single missing channel isn't filled in.
  const { r, g, b, a } = color ?? { r: 112, g: 112, b: 112, a: 1 };

  return (
    <>
      <Row
        role="radio"
        aria-checked={checked}
        aria-label={title ?? ''}
        onPress={() => onChange(label)}
        testID={testID}
      >
        <Chip style={{ backgroundColor: `rgba(${r}, ${g}, ${b}, ${a})` }}>
          <ChipText weight="medium">{title}</ChipText>
        </Chip>
        <CheckMark isChecked={checked} />
      </Row>
      {title === CADASTR && clicked && (
        <NotificationCard type="error" text={t('missing_cadastr_number')} mb={8} />
      )}
      <Separator />
    </>
  );
});

const Text = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Row = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  min-height: 48px;
`;

/**
 * Views don't shrink by default in React Native; this lets a long title give way so that the check
 * mark stays in the row.
 */
const Chip = styled.View`
  flex-shrink: 1;
  padding: 2px 8px;
  border-radius: 6px;
`;

const ChipText = styled(Body2)`
  color: #fff;
`;

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.separator};
`;

const More = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 4px;
  margin-top: 12px;
`;

const MoreText = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
