/*
 * Lets the user add a time, in one of two ways. Where `openTimeDialog` exists, a press calls it
 * directly; otherwise the press opens a modal that is rendered here. Both hand a `Date` to
 * `choose`, which passes it on as text.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2 } from '@/components/text/Typography';
import useDateFormat from '@/hooks/useDateFormat';
import { openTimeDialog } from '@/platform/time/openTimeDialog';
import { TimePickerModalIOS } from './TimePickerModalIOS';

/** A button that opens the time picker. `onChange` gets the time as "HH:mm". */
export function TimePicker({ onChange }: { onChange: (time: string) => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [formatDate] = useDateFormat();
  // Used only by the modal; the dialog keeps no state here.
  const [isOpen, setIsOpen] = useState(false);

  // The format must match that of the schedule's times, since they are compared as text: five past
  // eight in the morning has to become "08:05", not "8:05".
  const choose = (time: Date) => onChange(formatDate(time, 'HH:mm'));
  const open = () =>
    openTimeDialog ? openTimeDialog(choose, { accept: t('accept'), cancel: t('cancel') }) : setIsOpen(true);

  return (
    <>
      <Row testID={UniqTestIdEnum.AUTOREPUBLISH.TIME_PICKER} hitSlop={{ top: 20, bottom: 20 }} onPress={open}>
        <Icon name="plus_1" size={16} color={colors.blue} />
        <Text weight="medium">{t('add_time')}</Text>
      </Row>
      {!openTimeDialog && (
        <TimePickerModalIOS visible={isOpen} onClose={() => setIsOpen(false)} onChange={choose} />
      )}
    </>
  );
}

/**
 * The row is only 20 high; `hitSlop` adds 20 above and below for the finger.
 */
const Row = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 10px;
  height: 20px;
  margin: 26px 0 0 5px;
`;

const Text = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
