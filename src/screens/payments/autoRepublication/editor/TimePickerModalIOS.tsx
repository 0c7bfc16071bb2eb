/*
 * Lets the user turn a wheel to a time and confirm it. The wheel changes only the local state, and
 * the caller hears of the time when it is accepted.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { TimeWheel } from '@/platform/time/TimeWheel';

type Props = { visible: boolean; onClose: () => void; onChange: (time: Date) => void };

/** The time picker on iPhones. It opens with the last chosen time. */
export function TimePickerModalIOS({ visible, onClose, onChange }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Starts at the current time, read once on mounting. `TimePicker` keeps this component mounted
  // while it is hidden, so the state outlives closing and the wheel reopens where it was left.
  const [time, setTime] = useState(() => new Date());

  // Hands over the time and then closes, even if the caller ignores that time because the day
  // already has it.
  const accept = () => {
    onChange(time);
    onClose();
  };

  return (
    <CustomModal name={t('add_time')} modalVisibility={visible} setModalVisibility={onClose}>
      <Row>
        <TopButton onPress={onClose}>
          <TopButtonText>{t('cancel')}</TopButtonText>
        </TopButton>
        <TopButton onPress={accept}>
          <TopButtonText>{t('accept')}</TopButtonText>
        </TopButton>
      </Row>
      <Wheel>
        <TimeWheel value={time} onChange={setTime} color={colors.labelColor1} name={t('add_time')} />
      </Wheel>
    </CustomModal>
  );
}

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const TopButton = styled(Pressable)`
  height: 50px;
  justify-content: center;
  padding: 0 24px;
`;

const TopButtonText = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Wheel = styled.View`
  height: 208px;
`;
