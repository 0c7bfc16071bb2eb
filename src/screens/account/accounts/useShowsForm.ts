import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

/** True without accounts. After the first sign-in it changes only on the next focus: the form is still closing. */
export function useShowsForm(isEmpty: boolean) {
  const [showsForm, setShowsForm] = useState(isEmpty);
  const latest = useRef(isEmpty);

  useEffect(() => {
    latest.current = isEmpty;
    if (isEmpty) setShowsForm(true);
  }, [isEmpty]);
  useFocusEffect(useCallback(() => setShowsForm(latest.current), []));

  return showsForm;
}
