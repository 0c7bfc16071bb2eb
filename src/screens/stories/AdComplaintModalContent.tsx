import { useApolloClient, useMutation } from '@apollo/client';
import { useRef } from 'react';
import { type Complaint, ComplaintForm } from '@/adverts/complaint/ComplaintForm';
import { outcomeOf } from '@/api/outcomeOf';
import { CAN_COMPLAIN_ON_AD, COMPLAIN_ON_AD, type ComplaintReason } from '@/api/rest/complaints';
import { tryRead } from '@/api/runChecked';
import { useOneRequest } from '@/hooks/useOneRequest';
import { currentLanguage } from '@/i18n/i18n';

type Props = {
  adId: string;
  complaintReasons: ComplaintReason[];
  /** Whether the reasons are loading. */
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
  // the form shows a failure, and keeps what was typed
  const { run, isRunning, failure } = useOneRequest(adId);

  /** A request without an answer may have arrived. The server takes one complaint per user and refuses a retry. */
  const mayHaveArrived = useRef(false);
  const hasComplained = async () => {
    const variables = { adId, lang: currentLanguage() };
    const look = () => client.query({ query: CAN_COMPLAIN_ON_AD, variables, fetchPolicy: 'no-cache' });
    return (await tryRead(look))?.data.canComplainRes?.canComplaint === false;
  };

  const send = async (complaint: Complaint<number>) => {
    const outcome = await run(async () => {
      try {
        await complain({ variables: { adId, ...complaint } });
      } catch (error) {
        if (outcomeOf(error) !== 'refused') mayHaveArrived.current = true;
        if (!mayHaveArrived.current || !(await hasComplained())) throw error;
      }
      // the answer has no body: success is its status
      return true;
    });
    if (outcome) onComplainSubmited();
  };

  return (
    <ComplaintForm
      name={`story ${adId}`}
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
