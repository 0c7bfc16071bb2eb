import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { type SoftInputMode, setSoftInputMode } from '@/platform/keyboardWindow';

/** The modes of the focused screens. There are two while one screen replaces another: the newer one counts. */
const requested: { mode: SoftInputMode }[] = [];

const applyLatest = () => setSoftInputMode(requested.at(-1)?.mode ?? 'pan');

/** Sets how Android makes room for the keyboard while this screen is in front. */
export const useSoftInputMode = (mode: SoftInputMode) =>
  useFocusEffect(
    useCallback(() => {
      const request = { mode };
      requested.push(request);
      applyLatest();
      return () => {
        requested.splice(requested.indexOf(request), 1);
        applyLatest();
      };
    }, [mode]),
  );
