import { useApolloClient, useMutation } from '@apollo/client';
import { type Complaint, ComplaintForm } from '@/adverts/complaint/ComplaintForm';
import { CAN_COMPLAIN_ON_AD, COMPLAIN_ON_AD, type ComplaintReason } from '@/api/rest/complaints';
import { useOneRequest } from '@/hooks/useOneRequest';
import { currentLanguage } from '@/i18n/i18n';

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
  const client = useApolloClient();
  const [complain] = useMutation(COMPLAIN_ON_AD);
  const { run, isRunning, failure } = useOneRequest(adId);

  const send = async (complaint: Complaint<number>) => {
    // an advert takes one complaint of a person
    let hasArrived = false;
    const catchUp = async () => {
      const { data } = await client.query({
        query: CAN_COMPLAIN_ON_AD,
        variables: { adId, lang: currentLanguage() },
        fetchPolicy: 'no-cache',
      });
      hasArrived = data.canComplainRes?.canComplaint === false;
    };
    // the status alone says that it has arrived
    const request = () => complain({ variables: { adId, ...complaint } });
    if (await run(request, { check: { catchUp, isDone: () => hasArrived } })) onComplainSubmited();
  };

  return (
    <ComplaintForm
      reasons={complaintReasons}
      loading={loading}
      error={error}
      repeat={repeat}
      isSent={complaintSent}
      isSending={isRunning}
      failure={failure}
      onSend={send}
      onClose={onClose}
    />
  );
}
