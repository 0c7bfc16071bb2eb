import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';

const backActions = ['GO_BACK', 'POP'];

/** Each kind of back leads to the previous step. Call the returned function once this step is done. */
export function useBackStep(goBack?: () => void) {
  const navigation = useNavigation();
  const isDone = useRef(false);

  usePreventRemove(!!goBack, ({ data: { action } }) => {
    if (backActions.includes(action.type) && !isDone.current) goBack?.();
    else navigation.dispatch(action);
  });

  return () => {
    isDone.current = true;
  };
}
