import { type ComponentType, startTransition, useCallback, useEffect, useState } from 'react';
import { type LazyParts, lazyPartsLoaded, loadedLazyParts, loadLazyParts } from '@/platform/lazyParts';

type PropsOf<Name extends keyof LazyParts> = LazyParts[Name] extends () => unknown
  ? object
  : LazyParts[Name] extends ComponentType<infer Props extends object>
    ? Props
    : never;

export type PlaceholderProps = { error?: Error; retry: () => Promise<void> };

/**
 * The lazy-loaded parts, once they are loaded. With `now` they are requested at once, else another component does it.
 */
export function useLazyParts(now = true) {
  const [parts, setParts] = useState(loadedLazyParts);
  const [error, setError] = useState<Error>();
  const retry = useCallback(() => loadLazyParts().catch(setError), []);

  useEffect(() => {
    if (parts) return;
    lazyPartsLoaded.then((all) => startTransition(() => setParts(all)));
    if (now) retry();
  }, [parts, now, retry]);

  return { parts, error, retry };
}

/**
 * The component that `src/app/lazyExports.ts` exports under this name. With a `Placeholder` it is loaded at once, and
 * the placeholder is shown until then, with a way to retry. Without one nothing is shown until the parts are loaded
 * anyway.
 */
export function lazyPart<Name extends keyof LazyParts>(
  name: Name,
  Placeholder?: ComponentType<PlaceholderProps & PropsOf<Name>>,
) {
  return function LazyPart(props: PropsOf<Name>) {
    const { parts, ...state } = useLazyParts(!!Placeholder);
    if (!parts) return Placeholder ? <Placeholder {...props} {...state} /> : null;

    const Loaded = parts[name] as unknown as ComponentType<PropsOf<Name>>;
    return <Loaded {...props} />;
  };
}
