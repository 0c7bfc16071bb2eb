/*
 * Holds the state behind a story's options: whether the user may complain about the advert,
 * whether the complaint window is open, and sharing. The server is asked only for signed-in users;
 * its answer, a failed check and a complaint already sent together decide canComplaint.
 */
import { useQuery } from '@apollo/client';
import { useState } from 'react';
import { requireSignIn } from '@/account/requireSignIn';
import { CAN_COMPLAIN_ON_AD } from '@/api/rest/complaints';
import { advertAddress } from '@/config/advertAddress';
import { currentLanguage } from '@/i18n/i18n';
import { useAuth } from '@/platform/account/auth';
import { shareAddress } from '@/platform/share';
import type { StoryOptions } from './storyTypes';

export type StoryActionsProps = { data: StoryOptions; onClose: () => void };

export function useStoryActionsModal({ data: { id, title }, onClose }: StoryActionsProps) {
  const { isLogined } = useAuth();
  const lang = currentLanguage();
  const [complaintModalVisibility, setComplaintModalVisibility] = useState(false);
  const [complaintSent, setComplaintSent] = useState(false);
  const { data, loading, error, refetch } = useQuery(CAN_COMPLAIN_ON_AD, {
    variables: { adId: id, lang },
    fetchPolicy: 'network-only',
    skip: !isLogined,
  });

  // While the first check runs there is neither data nor error, so canComplaint is false for a
  // signed-in user. A signed-out one gets true and meets the sign-in on opening the window.
  return {
    complaintSent,
    // if the check failed, the complaint window shows the error and a retry button
    canComplaint: !isLogined || (!complaintSent && (data?.canComplainRes?.canComplaint ?? !!error)),
    complaintReasons: data?.canComplainRes?.complaintReasons ?? [],
    loading,
    error,
    repeat: refetch,
    complaintModalVisibility,
    openComplaintModal: () => requireSignIn(() => setComplaintModalVisibility(true)),
    closeComplaintModal: () => {
      onClose();
      setComplaintModalVisibility(false);
    },
    onComplaintSend: () => {
      // The refetch is not awaited and its rejection is swallowed; complaintSent alone already
      // turns canComplaint off for a signed-in user.
      refetch().catch(() => {});
      setComplaintSent(true);
    },
    onPressShare: () => shareAddress(advertAddress(id, lang), title ?? ''),
  };
}
