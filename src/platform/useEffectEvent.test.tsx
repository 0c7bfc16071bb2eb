/*
 * Renders a memoized parent and its child, whose effects call the same effect event, then
 * rerenders them with a new value. The event notes the value it sees, so each entry shows whether
 * it was current.
 */
import { render } from '@testing-library/react';
import { memo, useEffect } from 'react';
import { useEffectEvent } from './useEffectEvent';

const seen: string[] = [];

function Child({ tell, value }: { tell: (who: string) => void; value: number }) {
  useEffect(() => tell(`child at ${value}`), [tell, value]);
  return null;
}

const Parent = memo(({ value }: { value: number }) => {
  const tell = useEffectEvent((who: string) => void seen.push(`${who}: ${value}`));
  useEffect(() => tell(`parent at ${value}`), [value]);
  return <Child tell={tell} value={value} />;
});

it('uses the latest values, also in effects of children and in a component that is wrapped in memo', () => {
  const view = render(<Parent value={1} />);
  view.rerender(<Parent value={2} />);
  // Effects of children run first: a ref updated in the parent's ordinary effect would give `child
  // at 2: 1`.
  expect(seen).toEqual(['child at 1: 1', 'parent at 1: 1', 'child at 2: 2', 'parent at 2: 2']);
});
