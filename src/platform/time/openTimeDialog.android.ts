/*
 * Opens Android's time dialog with a 24-hour clock and the caller's button labels, and hands the
 * chosen time to `onChoose`.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import type * as Dialog from './openTimeDialog';

export const openTimeDialog: typeof Dialog.openTimeDialog = (onChoose, { accept, cancel }) =>
  DateTimePickerAndroid.open({
    mode: 'time',
    display: 'spinner',
    value: new Date(),
    is24Hour: true,
    positiveButton: { label: accept },
    negativeButton: { label: cancel },
    onValueChange: (_, time) => onChoose(time),
  });
