import { ApolloError } from '@apollo/client';
import { useCallback, useRef, useState } from 'react';
import { useIsMounted } from '@/hooks/useIsMounted';

const noError = new ApolloError({ graphQLErrors: [] });

const closed = {
  visibility: false,
  title: '',
  notifications: false,
  /** When the window opened, the search wasn't known to be saved. */
  isNew: false,
  err: noError,
  /** Counts the openings, so that late answers to a previous one are ignored. */
  opening: 0,
};

/** State of the window that names a saved search and switches its notifications. */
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
    /** For late answers: does nothing if the window was opened again meanwhile. */
    changeThisOpening: (members: Partial<typeof modal>) =>
      setModal((current) => (current.opening === opening ? { ...current, ...members } : current)),
    /** For late answers: whether the user can still read an error in the window. */
    isThisOpeningShown: () =>
      isMounted.current && latest.current.visibility && latest.current.opening === opening,
    /** Sets the values of the next opening. An open window keeps what the user typed. */
    prefill: useCallback(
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
