import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';

/** True without accounts. A first account changes nothing while the form that added it is still leaving the screen. */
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
