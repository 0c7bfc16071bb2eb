import { parseISO } from 'date-fns/parseISO';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body2, Subtitle2 } from '@/components/text/Typography';
import { SUPPORTED_ORIENTATIONS } from '@/config/device';
import useCloseModalOnScreenBlur from '@/hooks/useCloseModalOnScreenBlur';
import useDateFormat from '@/hooks/useDateFormat';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { Modal } from '@/platform/Modal';
import { CalendarWithSettings } from './CalendarWithSettings';
import { createMarkedDays, type Period, periodOf } from './createMarkedDays';

type Props = {
  /** The field is hidden if one of the days is missing. */
  values: Partial<Period>;
  onChange: (period: Period) => void;
  /** The earliest and the latest day that can be chosen. */
  minDate?: string;
  maxDate?: string;
  /** Space above it. */
  mt?: number;
};

/** Where the text breaks on a small screen: two years don't fit into one line. */
const TWO_YEARS = /(\d{4}) - /;

/** A field that shows a period, and opens a calendar to choose another one. */
export function DateRangePicker({ values: { startDate, endDate }, ...props }: Props) {
  return startDate && endDate ? <PeriodField startDate={startDate} endDate={endDate} {...props} /> : null;
}

function PeriodField({
  startDate,
  endDate,
  onChange,
  minDate,
  maxDate,
  mt = 0,
}: Omit<Props, 'values'> & Period) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isSmall } = useDimensionScreen();
  const { isOpen, setIsOpen, markedDates, onDayPress, saveDays } = usePeriodField({
    startDate,
    endDate,
    onChange,
  });
  const { shield } = useDoublePressGuard(isOpen);
  useCloseModalOnScreenBlur(() => setIsOpen(false));
  const text = usePeriodText({ startDate, endDate });

  return (
    <>
      <Field style={{ marginTop: mt }} aria-label={`${t('period')}: ${text}`} onPress={() => setIsOpen(true)}>
        <Icon name="calendar" size={20} color={colors.labelColor1} />
        <Label>{t('period')}</Label>
        <Value $isSmall={isSmall} numberOfLines={isSmall ? 2 : 1}>
          {isSmall ? text.replace(TWO_YEARS, '$1 -\n') : text}
        </Value>
        <Icon name="arow_down_2p" size={20} color={colors.labelColor3} />
      </Field>
      <Modal
        visible={isOpen}
        aria-label={t('period')}
        transparent
        statusBarTranslucent
        animationType="fade"
        supportedOrientations={SUPPORTED_ORIENTATIONS}
        onRequestClose={() => setIsOpen(false)}
      >
        <Overlay {...shield}>
          <Panel>
            <Buttons>
              <Button onPress={() => setIsOpen(false)}>
                <ButtonText>{t('cancel')}</ButtonText>
              </Button>
              <Button onPress={saveDays}>
                <ButtonText>{t('accept')}</ButtonText>
              </Button>
            </Buttons>
            <CalendarWithSettings
              markedDates={markedDates}
              onDayPress={onDayPress}
              minDate={minDate}
              maxDate={maxDate}
            />
          </Panel>
        </Overlay>
      </Modal>
    </>
  );
}

function usePeriodField({ startDate, endDate, onChange }: Period & Pick<Props, 'onChange'>) {
  const theme = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  const [period, setPeriod] = useState<Period>({ startDate, endDate });
  /** The first day of a new period, until the second one is tapped. */
  const [firstDay, setFirstDay] = useState('');

  useEffect(() => {
    setPeriod({ startDate, endDate });
    setFirstDay('');
  }, [startDate, endDate]);

  const markedDates = firstDay
    ? { [firstDay]: { startingDay: true, endingDay: false } }
    : createMarkedDays({ ...period, theme });

  const onDayPress = (day: string) => {
    if (firstDay) setPeriod({ startDate: firstDay, endDate: day });
    setFirstDay(firstDay ? '' : day);
  };

  const saveDays = () => {
    // sorted, and also complete if only one day was tapped
    const accepted = periodOf(markedDates);
    setIsOpen(false);
    setPeriod(accepted);
    setFirstDay('');
    onChange(accepted);
  };

  return { isOpen, setIsOpen, markedDates, onDayPress, saveDays };
}

function usePeriodText({ startDate, endDate }: Period) {
  const [formatDate] = useDateFormat();
  const end = formatDate(parseISO(endDate), 'd MMM yyyy');
  if (startDate === endDate) return end;

  const isWithinYear = startDate.slice(0, 4) === endDate.slice(0, 4);
  return `${formatDate(parseISO(startDate), isWithinYear ? 'd MMM' : 'd MMM yyyy')} - ${end}`;
}

const Field = styled(Pressable)`
  height: 40px;
  flex-direction: row;
  align-items: center;
  padding: 8px 12px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

const Label = styled(Subtitle2)`
  margin: 0 12px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Value = styled(Subtitle2)<{ $isSmall: boolean }>`
  flex: 1;
  ${({ $isSmall }) => $isSmall && 'font-size: 12px; line-height: 14px;'}
  margin-right: 15px;
  text-align: right;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Overlay = styled.View`
  flex: 1;
  justify-content: flex-end;
  background-color: ${({ theme }) => theme.colors.overlay};
`;

// scrolls in landscape
const Panel = styled.ScrollView.attrs({ contentContainerStyle: { paddingTop: 14, paddingHorizontal: 12 } })`
  height: 392px;
  flex-grow: 0;
  margin: 1px;
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const Buttons = styled.View`
  flex-direction: row;
  justify-content: space-between;
  margin: 0 12px 10px;
`;

const Button = styled(Pressable).attrs({ hitSlop: 10 })``;

const ButtonText = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
