/*
 * Holds the state of one advert's complaint, from loading the reasons to sending the form. Opening
 * the window starts the lazy query, its answer fills the form and says whether a complaint is
 * still accepted, and send then runs the mutation through useOneRequest.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { requireSignIn } from '@/account/requireSignIn';
import type { Complaint } from '@/adverts/complaint/ComplaintForm';
import { emptyAnswerError } from '@/api/failures';
import { api } from '@/graphql/api';
import { useOneRequest } from '@/hooks/useOneRequest';
import { showAlert } from '@/platform/alert';
import { complaintReasons } from './complaintReasons';

/** A complaint about the advert. The reasons are loaded when the user opens the form. */
export function useAdComplaint(adId: string) {
  const { t, i18n } = useTranslation();
  const [modalVisibility, setModalVisibility] = useState(false);
  // The request is tied to the advert only while the window is open. Closing it clears the key, so
  // a failure doesn't come back when the form is opened again.
  const { run, isRunning, failure } = useOneRequest(modalVisibility ? adId : undefined);
  const [complaintSent, setComplaintSent] = useState(false);
  const { execute, result: reasons } = api.complaints.GetComplaintReasonsListLazy({
    fetchPolicy: 'cache-and-network',
  });
  const { mutate: complain } = api.complaints.AddComplaint({
    fetchPolicy: 'network-only',
  });
  const answer = reasons.data?.complaints_ReasonsList;
  const variables = { input: { adId } };

  const onComplainButtonPress = () =>
    requireSignIn(() => {
      // An answer that has arrived is reused. After a failed load there is none, so another press
      // asks again.
      if (!answer) execute({ variables });
      setModalVisibility(true);
    });

  // after a failure the form keeps its values
  const send = async ({ description, ...form }: Complaint<string>) => {
    // A missing answer counts as a refusal too, and nothing is sent.
    if (!answer?.canComplaint) {
      setModalVisibility(false);
      showAlert(t('complaint_limit'), '', [{ text: 'OK' }]);
      return;
    }
    const input = { adId, description: description.trim(), ...form };
    const sent = await run(async () => (await complain({ variables: { input } })).data?.addComplaint);
    // An answer without a result isn't a success: the button stays and the user can send again.
    if (!sent) return;
    setComplaintSent(true);
    // Asks again because the complaint just sent may have changed canComplaint.
    execute({ variables });
  };

  // A finished request with neither data nor an error is given emptyAnswerError, so that the form
  // doesn't just show an empty list.
  return {
    modalVisibility,
    setModalVisibility,
    complaintSent,
    onComplainButtonPress,
    form: {
      name: adId,
      reasons: complaintReasons(answer?.reasons ?? [], i18n.language),
      loading: reasons.loading,
      error:
        reasons.error ?? (reasons.called && !reasons.loading && !answer ? emptyAnswerError() : undefined),
      repeat: () => execute({ variables }),
      isSent: complaintSent,
      isSending: isRunning,
      failure,
      onSend: send,
    },
  };
}
