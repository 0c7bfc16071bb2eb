/*
 * A text button that notes its press and then closes the sheet around it. It gets `close` from the
 * sheet library's context, so it can only be rendered inside a sheet.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { notePress } from '@/platform/pressHistory';
import { Body2 } from '../text/Typography';

/** Closes its sheet. `mb` is the space below it. */
export function SheetCancel({ mb = 16 }: { mb?: number }) {
  const { t } = useTranslation();
  const { close } = useBottomSheet();

  return (
    <Cancel
      role="button"
      onPress={(event) => {
        notePress(event);
        close();
      }}
      style={{ marginBottom: mb }}
    >
      {t('cancel')}
    </Cancel>
  );
}

const Cancel = styled(Body2)`
  align-self: flex-start;
  color: ${({ theme }) => theme.colors.blue};
`;
