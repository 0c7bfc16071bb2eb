/*
 * Pins a bar to the bottom of the advert form, holding the submit button and, for a late form, a
 * note above it. The caller owns all state: while its check runs, the button shows as loading and
 * inactive.
 */
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { COLUMN_WIDTH, columnStyle } from '@/components/screen/Column';
import { LateNote } from '@/paidServices/actionQueue/LateNote';

const HEIGHT = 85;
const PADDING = 16;
const NOTE_HEIGHT = 44;

/**
 * The two overrides must follow the spread to win. The bar already pads 16 on both sides, so the
 * widest button is 32 narrower than the column.
 */
const asWideAsFields = {
  ...columnStyle,
  maxWidth: COLUMN_WIDTH - 2 * PADDING,
  paddingHorizontal: 0,
} as const;

type Props = { active: boolean; checkFormLoading: boolean; isLate: boolean; onPress: () => void };

export function AdFormSubmitButton({ active, checkFormLoading, isLate, onPress }: Props) {
  const { t } = useTranslation();
  const { shadow } = useTheme();
  // Replaces the lower padding in the height: an inset of 34 gives 85 - 16 + 34 = 103, or 147 with
  // the note.
  const foot = Math.max(PADDING, useSafeAreaInsets().bottom);

  return (
    <Bar
      style={{
        height: HEIGHT - PADDING + foot + (isLate ? NOTE_HEIGHT : 0),
        paddingBottom: foot,
        boxShadow: shadow.shadow4px,
      }}
    >
      {isLate && <LateNote />}
      <SimpleButton
        type="primary"
        style={asWideAsFields}
        text={t('next')}
        isActive={active && !checkFormLoading}
        loading={checkFormLoading}
        onPress={onPress}
        testID="adForm-next-button"
      />
    </Bar>
  );
}

const Bar = styled.View`
  position: absolute;
  bottom: 0;
  width: 100%;
  padding: ${PADDING}px;
  background-color: ${({ theme }) => theme.colors.bottomMenuBackground};
`;
