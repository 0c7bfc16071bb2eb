import { ApolloError } from '@apollo/client';
import { useCallback, useRef, useState } from 'react';
import { useIsMounted } from '@/hooks/useIsMounted';

const noError = new ApolloError({ graphQLErrors: [] });

const closed = {
  visibility: false,
  title: '',
  notifications: false,
  /** It was opened for a search that nobody knew to be saved. */
  isNew: false,
  err: noError,
  /** Counts how often it was opened: a late answer belongs to one opening only. */
  opening: 0,
};

/** The window in which a search gets its name, and says whether it tells of new adverts. */
export function useNamingWindow() {
  const [modal, setModal] = useState(closed);
  const { opening } = modal;
  const isMounted = useIsMounted();
  const latest = useRef(modal);
  latest.current = modal;
  const change = (members: Partial<typeof modal>) => setModal((current) => ({ ...current, ...members }));

  return {
    modal,
    open: (title?: string) =>
      setModal((current) => ({
        ...current,
        visibility: true,
        title: title ?? current.title,
        isNew: title !== undefined,
        err: noError,
        opening: current.opening + 1,
      })),
    /** For late answers: changes nothing once it was opened anew. */
    changeThisOpening: (members: Partial<typeof modal>) =>
      setModal((current) => (current.opening === opening ? { ...current, ...members } : current)),
    /** For late answers: nobody reads a failure in a window that has closed. */
    isThisOpeningShown: () =>
      isMounted.current && latest.current.visibility && latest.current.opening === opening,
    /** For the next opening: what somebody does in the open window stays. The same function each time. */
    keepReady: useCallback(
      (members: { title: string; notifications: boolean }) =>
        setModal((current) => (current.visibility ? current : { ...current, ...members })),
      [],
    ),
    closeModal: () => change({ visibility: false }),
    handleTitle: (title: string) => change({ title }),
    handleSwitcherAction: () =>
      setModal((current) => ({ ...current, notifications: !current.notifications })),
  };
}
