import { type ComponentType, startTransition, useCallback, useEffect, useState } from 'react';
import { type LaterParts, loadParts, partsProvided, providedParts } from '@/platform/laterParts';

type PropsOf<Name extends keyof LaterParts> = LaterParts[Name] extends () => unknown
  ? object
  : LaterParts[Name] extends ComponentType<infer Props extends object>
    ? Props
    : never;

export type AwaitingProps = { error?: Error; retry: () => Promise<void> };

/** The parts as soon as they are there. Who needs them `now` asks for them, if nobody has. */
export function useLaterParts(now = true) {
  const [parts, setParts] = useState(providedParts);
  const [error, setError] = useState<Error>();
  const retry = useCallback(() => loadParts().catch(setError), []);

  useEffect(() => {
    if (parts) return;
    partsProvided.then((all) => startTransition(() => setParts(all)));
    if (now) retry();
  }, [parts, now, retry]);

  return { parts, error, retry };
}

/**
 * The component that `src/app/later.ts` exports under this name. `Awaiting` stands in for one that was asked for, and
 * offers to try again when it can't be loaded; one that merely adds to a screen goes without, and comes when it comes.
 */
export function later<Name extends keyof LaterParts>(
  name: Name,
  Awaiting?: ComponentType<AwaitingProps & PropsOf<Name>>,
) {
  return function Later(props: PropsOf<Name>) {
    const { parts, ...state } = useLaterParts(!!Awaiting);
    if (!parts) return Awaiting ? <Awaiting {...props} {...state} /> : null;

    const Loaded = parts[name] as unknown as ComponentType<PropsOf<Name>>;
    return <Loaded {...props} />;
  };
}
