/*
 * Lays out a form around the fields it gets as children: first the fields, then the save button
 * with the form's failure, then the cancel button. It holds no form state itself, as `form` brings
 * the submit action, the failure and the count of successes. That count drives the toast, which is
 * placed beside the press guard and not within it.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ButtonRow } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { FormScreen } from '@/components/forms/FormScreen';
import { Submit } from '@/components/forms/Submit';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { SavedToast } from './SavedToast';
import type { OwnDataForm } from './useOwnDataForm';

type Props = {
  /**
   * Has just the four members used here, so forms with different values fit.
   */
  form: OwnDataForm;
  /** The height of what is above the form. */
  headerHeight?: number;
  /**
   * Without it, the cancel row is left out.
   */
  onPressCancel?: () => void;
  children: ReactNode;
};

/** A form for data of the signed-in user, with its buttons. */
export function OwnDataScreen({ form, headerHeight, onPressCancel, children }: Props) {
  const { t } = useTranslation();

  return (
    <>
      <ScreenPressGuard isReadyOnReturn>
        <FormScreen headerHeight={headerHeight}>
          {children}
          <Submit
            text={t('save')}
            failure={form.failure}
            isSubmitting={form.isSubmitting}
            onPress={form.submit}
          />
          {onPressCancel && (
            <CancelRow>
              <SimpleButton type="tertiary" big text={t('cancel')} onPress={onPressCancel} />
            </CancelRow>
          )}
        </FormScreen>
      </ScreenPressGuard>
      <SavedToast times={form.saved} />
    </>
  );
}

const CancelRow = styled(ButtonRow)`
  margin: -12px -4px 24px;
`;
