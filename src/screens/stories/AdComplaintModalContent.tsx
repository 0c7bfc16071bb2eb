import { useMutation } from '@apollo/client';
import { ComplaintForm } from '@/adverts/complaint/ComplaintForm';
import { failureText } from '@/api/alertWhenOffline';
import { COMPLAIN_ON_AD, type ComplaintReason } from '@/api/rest/complaints';

type Props = {
  adId: string;
  complaintReasons: ComplaintReason[];
  /** Of the reasons. */
  loading: boolean;
  error?: Error;
  repeat: () => Promise<unknown>;
  complaintSent: boolean;
  onComplainSubmited: () => void;
  onClose: () => void;
};

export function AdComplaintModalContent({
  adId,
  complaintReasons,
  loading,
  error,
  repeat,
  complaintSent,
  onComplainSubmited,
  onClose,
}: Props) {
  const [complain, { loading: isSending, error: failure }] = useMutation(COMPLAIN_ON_AD, {
    onCompleted: onComplainSubmited,
    // the form shows it, and keeps what was typed
    onError: () => {},
  });

  return (
    <ComplaintForm
      reasons={complaintReasons}
      loading={loading}
      error={error}
      repeat={repeat}
      isSent={complaintSent}
      isSending={isSending}
      failure={failure && failureText(failure)}
      onSend={(complaint) => complain({ variables: { adId, ...complaint } })}
      onClose={onClose}
    />
  );
}
