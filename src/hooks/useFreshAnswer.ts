import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { currentMoment, hasChangedSince, onChange, type QueryField } from '@/api/client/changes';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useFolded } from './useFolded';
import { useRefetchOnScreenFocus } from './useRefetchOnScreenFocus';

type Options = {
  /** Asks after each change that outdates this field of the queries: at once in front, else on the return. */
  queryField?: QueryField;
  /** For what changes outside the app, as a wallet that a bank card fills. */
  onEachReturn?: boolean;
  /** Asks at once even while another screen covers this one, for what shows outside the app. */
  whileCovered?: boolean;
  skip?: boolean;
};

/**
 * Keeps what a screen shows true, and asks again when that fails: who reads that the wallet is still empty pays a second
 * time. Both that it returns ask by hand: `ask` at once, and it may fail; of `askAnew` those that come together make one
 * request.
 */
export function useFreshAnswer<Answer>(
  send: () => Promise<Answer>,
  { queryField, onEachReturn = false, whileCovered = false, skip = false }: Options,
) {
  const navigation = useNavigation();
  const askedAt = useRef(currentMoment());
  const ask = () => {
    askedAt.current = currentMoment();
    return send();
  };
  const askAnew = useFolded(ask);
  const isOutdated = () => !!queryField && hasChangedSince(queryField, askedAt.current);

  useRefetchOnScreenFocus(
    useEffectEvent(() => {
      if (!skip && (onEachReturn || isOutdated())) askAnew();
    }),
  );
  const follow = useEffectEvent(() => {
    if (!skip && (whileCovered || navigation.isFocused()) && isOutdated()) askAnew();
  });
  // a screen that closes after its change has nothing more to ask for
  useEffect(() => onChange(() => setTimeout(follow)), []);

  return { ask, askAnew };
}
