/*
 * Shows a settings icon or the word for cancelling at the end of a list's header, depending on
 * `open`. It keeps no state: both forms call the same `onPress`, and the caller has to change
 * `open`.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { RightArea, RightButton } from '../screen/RightButton';
import { TestIdsEnum } from '../testIds';
import { Body2 } from '../text/Typography';

type Props = { open: boolean; onPress: () => void };

/** The button in a list's header that starts and ends the selection of several rows. */
export function MultiActionIcon({ open, onPress }: Props) {
  const { t } = useTranslation();

  if (!open) {
    return (
      <RightButton
        icon="settings"
        action={onPress}
        aria-label={t('choose_several')}
        testID={TestIdsEnum.SETTINGS_BUTTON}
      />
    );
  }
  // The visible text names this button, so it needs no `aria-label` as the icon does.
  return (
    <RightArea onPress={onPress} testID={TestIdsEnum.CANCEL_BUTTON}>
      <Cancel numberOfLines={1}>{t('cancel')}</Cancel>
    </RightArea>
  );
}

const Cancel = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
