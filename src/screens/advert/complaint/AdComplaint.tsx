/*
 * Shows the complaint button and the window with its form, while useAdComplaint holds all the
 * state. A press goes to the hook, which opens the window through modalVisibility, and the form's
 * data and callbacks come back as one object that is spread into ComplaintForm.
 */
import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import { ComplaintForm } from '@/adverts/complaint/ComplaintForm';
import Button from '@/components/buttons/Button';
import CustomModal from '@/components/windows/CustomModal';
import { ButtonBox } from '../ButtonBox';
import { useAdComplaint } from './useAdComplaint';

/** Lets the user complain about the advert once. */
export function AdComplaint({ adId }: { adId: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { modalVisibility, setModalVisibility, complaintSent, onComplainButtonPress, form } =
    useAdComplaint(adId);

  // Only the button depends on complaintSent. The window stays mounted after a complaint is sent,
  // so the form can still show its sent state until the user closes it.
  return (
    <>
      {!complaintSent && (
        <ButtonBox>
          <Button
            icon="warning"
            text={t('complain')}
            textColor={colors.red}
            backgroundColor={colors.background3}
            onPress={onComplainButtonPress}
            testID="ad-complain"
          />
        </ButtonBox>
      )}
      <CustomModal
        name={t('complain')}
        withCloseButton
        modalVisibility={modalVisibility}
        setModalVisibility={setModalVisibility}
      >
        <ComplaintForm {...form} onClose={() => setModalVisibility(false)} />
      </CustomModal>
    </>
  );
}
