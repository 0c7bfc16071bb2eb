import { useMutation } from '@apollo/client';
import { ComplaintForm } from '@/adverts/complaint/ComplaintForm';
import { COMPLAIN_ON_AD, type ComplaintReason } from '@/api/rest/complaints';
import { networkFailedError } from '@/config/errorTexts';
import { getErrorMessageUser } from '@/i18n/getErrorMessageUser';
import { i18n } from '@/i18n/i18n';

type Props = {
  adId: string;
  complaintReasons: ComplaintReason[];
  /** Of the reasons. */
  loading: boolean;
  error?: { message: string };
  complaintSent: boolean;
  onComplainSubmited: () => void;
  onClose: () => void;
};

export function AdComplaintModalContent({
  adId,
  complaintReasons,
  loading,
  error,
  complaintSent,
  onComplainSubmited,
  onClose,
}: Props) {
  const [complain, { loading: isSending, error: failure }] = useMutation(COMPLAIN_ON_AD, {
    onCompleted: onComplainSubmited,
    // the form shows it, and keeps what was typed
    onError: () => {},
  });
  const isOffline = failure?.message === networkFailedError;

  return (
    <ComplaintForm
      reasons={complaintReasons}
      loading={loading}
      error={error}
      isSent={complaintSent}
      isSending={isSending}
      failure={failure && (isOffline ? i18n.t('network_failed') : getErrorMessageUser(failure.networkError))}
      onSend={(complaint) => complain({ variables: { adId, ...complaint } })}
      onClose={onClose}
    />
  );
}
