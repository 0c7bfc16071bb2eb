import type { PropsWithChildren } from 'react';
import { Pressable } from 'react-native';

/** Keeps presses on a card from reaching the overlay, where they would end the tour. */
export function Surface({ children }: PropsWithChildren) {
  return (
    <Pressable accessible={false} tabIndex={-1} style={{ cursor: 'auto' }}>
      {children}
    </Pressable>
  );
}
