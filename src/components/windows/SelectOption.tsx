import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { actionLabel } from '@/i18n/actionLabel';
import Icon from '../Icon';
import { Pressable } from '../Pressable';
import { UniqTestIdEnum } from '../testIds';
import { Body2, Subtitle2 } from '../text/Typography';
import CustomModal from './CustomModal';

type Props<Value> = {
  /** The field's name, for screen readers. */
  name: string;
  options: { value: Value; text: string }[];
  selectedOption?: Value;
  onChange: (value: Value) => void;
  hideOption?: Value[];
  disabled?: boolean;
  testID?: string;
};

export function SelectOption<Value extends string | number>({
  name,
  options,
  selectedOption,
  onChange,
  hideOption,
  disabled = false,
  testID,
}: Props<Value>) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [marked, setMarked] = useState(selectedOption);

  const selected = options.find(({ value }) => value === selectedOption) ?? options[0];
  const shown = options.filter(({ value }) => !hideOption?.includes(value));
  const color = disabled ? colors.labelColor3 : colors.labelColor1;

  const open = () => {
    setMarked(selectedOption);
    setIsOpen(true);
  };

  const accept = () => {
    if (marked !== undefined) onChange(marked);
    setIsOpen(false);
  };

  return (
    <>
      <Field
        testID={testID}
        role="combobox"
        aria-label={actionLabel(name, selected?.text)}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={open}
      >
        <FieldText numberOfLines={1} style={{ color }}>
          {selected?.text}
        </FieldText>
        <Icon name="arow_down_2p" size={20} color={color} />
      </Field>
      <CustomModal name={name} modalVisibility={isOpen} setModalVisibility={setIsOpen}>
        <Panel>
          <TopRow>
            <TopButton onPress={() => setIsOpen(false)} testID={UniqTestIdEnum.SELECT_OPTION.CANCEL_BUTTON}>
              <TopButtonText>{t('cancel')}</TopButtonText>
            </TopButton>
            <TopButton onPress={accept} testID={UniqTestIdEnum.SELECT_OPTION.ACCEPT_BUTTON}>
              <TopButtonText>{t('accept')}</TopButtonText>
            </TopButton>
          </TopRow>
          <Chips role="radiogroup" aria-label={name}>
            {shown.map(({ value, text }, index) => (
              <Chip
                key={value}
                role="radio"
                aria-checked={value === marked}
                $isMarked={value === marked}
                onPress={() => setMarked(value)}
              >
                <ChipText $isMarked={value === marked} testID={`option-${index}`}>
                  {text}
                </ChipText>
              </Chip>
            ))}
          </Chips>
        </Panel>
      </CustomModal>
    </>
  );
}

const Field = styled(Pressable)`
  height: 40px;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 0 12px;
  border-radius: 12px;
  background-color: ${({ theme, disabled }) => (disabled ? theme.colors.disabled : theme.colors.background3)};
`;

const FieldText = styled(Body2)`
  flex-shrink: 1;
`;

const Panel = styled.View`
  flex-shrink: 1;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const TopRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const TopButton = styled(Pressable)`
  height: 50px;
  justify-content: center;
  padding: 0 16px;
`;

const TopButtonText = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Chips = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { paddingHorizontal: 16, gap: 8 },
})`
  flex-grow: 0;
`;

const Chip = styled(Pressable)<{ $isMarked: boolean }>`
  align-items: center;
  padding: 8px 12px;
  border-radius: 12px;
  background-color: ${({ theme, $isMarked }) => ($isMarked ? theme.colors.blue : theme.colors.background3)};
`;

const ChipText = styled(Subtitle2)<{ $isMarked: boolean }>`
  color: ${({ theme, $isMarked }) => ($isMarked ? theme.colors.labelColorWhite : theme.colors.labelColor1)};
`;
