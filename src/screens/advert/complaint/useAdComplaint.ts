import type { ApolloError } from '@apollo/client';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { askToSignIn } from '@/account/whenSignedIn';
import type { Complaint } from '@/adverts/complaint/ComplaintForm';
import { alertFailure, failureText } from '@/api/alertWhenOffline';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { showAlert } from '@/platform/alert';
import { complaintReasons } from './complaintReasons';

/** A complaint about the advert: the reasons are asked for when somebody first wants to complain. */
export function useAdComplaint(adId: string) {
  const { t, i18n } = useTranslation();
  const { isLogined } = useAuth();
  const [modalVisibility, setModalVisibility] = useState(false);
  const isFormOpen = useRef(false);
  isFormOpen.current = modalVisibility;
  const [complaintSent, setComplaintSent] = useState(false);
  const { execute, result: reasons } = api.complaints.GetComplaintReasonsListLazy({
    fetchPolicy: 'cache-and-network',
  });
  const { mutate: complain, result: complaint } = api.complaints.AddComplaint({
    fetchPolicy: 'network-only',
  });
  const [failure, setFailure] = useState('');
  const answer = reasons.data?.complaints_ReasonsList;
  const variables = { input: { adId } };

  const onComplainButtonPress = () => {
    if (!isLogined) {
      askToSignIn();
      return;
    }
    if (!answer) execute({ variables });
    setFailure('');
    setModalVisibility(true);
  };

  // a failure keeps the form with all that was filled in
  const send = async ({ description, ...form }: Complaint<string>) => {
    if (!answer?.canComplaint) {
      setModalVisibility(false);
      showAlert(t('complaint_limit'), '', [{ text: 'OK' }]);
      return;
    }
    setFailure('');
    try {
      const { data } = await complain({
        variables: { input: { adId, description: description.trim(), ...form } },
      });
      if (!data?.addComplaint) throw new Error('error');
      setComplaintSent(true);
      execute({ variables });
    } catch (error) {
      if (isFormOpen.current) setFailure(failureText(error as ApolloError));
      else alertFailure(error as ApolloError);
    }
  };

  return {
    modalVisibility,
    setModalVisibility,
    complaintSent,
    onComplainButtonPress,
    form: {
      reasons: complaintReasons(answer?.reasons ?? [], i18n.language),
      loading: reasons.loading,
      error: reasons.error,
      isSent: complaintSent,
      isSending: complaint.loading,
      failure,
      onSend: send,
    },
  };
}
