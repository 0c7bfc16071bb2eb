import { useReactiveVar } from '@apollo/client';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { AdFormVars } from '@/config/adForm';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';

/** Whether both belong to the same advert. An edited advert keeps its id when its subcategory changes. */
export const isSameAdvert = (one: AdFormVars, other: AdFormVars) =>
  one.edit.editAdId === other.edit.editAdId &&
  (!!one.edit.editAdId || String(one.subcategory.id) === String(other.subcategory.id));

/**
 * The variables of this form's advert. The shared `setAdFormVars` belong to the form in front: another form may be opened
 * above this one, and saving its advert resets them. When this form is in front again, it restores its own.
 */
export function useFormVariables() {
  const current = useReactiveVar(setAdFormVars);
  const own = useRef(current);
  const { unheard } = own.current;
  // `unheard` lists this form's unanswered saves: another new advert in the same subcategory has its own
  if (isSameAdvert(own.current, current))
    own.current = current.unheard === unheard ? current : { ...current, unheard };

  useFocusEffect(
    useCallback(() => {
      if (!isSameAdvert(own.current, setAdFormVars())) setAdFormVars(own.current);
    }, []),
  );

  /** For answers: another form may be in front when they arrive. */
  const changeVariables = useCallback((members: Partial<AdFormVars>) => {
    own.current = { ...own.current, ...members };
    if (isSameAdvert(own.current, setAdFormVars())) patch(setAdFormVars, members);
  }, []);

  return { variables: own.current, changeVariables };
}
