import { useReactiveVar } from '@apollo/client';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { AdFormVars } from '@/config/adForm';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';

/** Whether both are about the same advert; an edited one may get another subcategory. */
export const isSameAdvert = (one: AdFormVars, other: AdFormVars) =>
  one.edit.editAdId === other.edit.editAdId &&
  (!!one.edit.editAdId || String(one.subcategory.id) === String(other.subcategory.id));

/**
 * The advert that this form was opened with. Another form may be opened above it, and a saved advert leaves the shared
 * variables empty: neither changes this one, which takes its place in them again when it is back in front.
 */
export function useFormVariables() {
  const current = useReactiveVar(setAdFormVars);
  const own = useRef(current);
  const { unheard } = own.current;
  // What was sent from here is known here alone: two new adverts may be in one subcategory.
  if (isSameAdvert(own.current, current))
    own.current = current.unheard === unheard ? current : { ...current, unheard };

  useFocusEffect(
    useCallback(() => {
      if (!isSameAdvert(own.current, setAdFormVars())) setAdFormVars(own.current);
    }, []),
  );

  /** For answers that may come while another form is in front. */
  const changeVariables = useCallback((members: Partial<AdFormVars>) => {
    own.current = { ...own.current, ...members };
    if (isSameAdvert(own.current, setAdFormVars())) patch(setAdFormVars, members);
  }, []);

  return { variables: own.current, changeVariables };
}
