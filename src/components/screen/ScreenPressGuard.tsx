import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { REACH, recentPress } from '@/platform/pressHistory';
import { DOUBLE_PRESS_MS, SERIES_MS } from '@/platform/pressTime';

type Props = PropsWithChildren<{
  /** Whoever comes back goes on at once, as from one advert of a list to the next. */
  isReadyOnReturn?: boolean;
  /** Something here takes money: however late it comes up under a finger, it waits until the finger has stopped. */
  isPaid?: boolean;
}>;

/**
 * For a screen that a press brings to the front with something else under the same finger: the second half of a double
 * press would choose an option that nobody has seen. Elsewhere the screen takes presses at once.
 */
export function ScreenPressGuard({ isReadyOnReturn = false, isPaid = false, children }: Props) {
  const isFocused = useIsFocused();
  const { isUp, shield } = useDoublePressGuard(
    isReadyOnReturn || isFocused,
    isPaid ? SERIES_MS : DOUBLE_PRESS_MS,
  );
  const content = useRef<View>(null);
  // everywhere until the screen knows where it stands, each time
  const [place, setPlace] = useState<ViewStyle | undefined>(StyleSheet.absoluteFill);

  useLayoutEffect(() => {
    // a covered screen is guarded until it comes back by another press
    if (!isUp || !isFocused) {
      setPlace(StyleSheet.absoluteFill);
      return;
    }
    const press = recentPress(isPaid ? Number.POSITIVE_INFINITY : undefined);
    if (!press) {
      setPlace(undefined);
      return;
    }
    content.current?.measureInWindow((x, y) =>
      setPlace({
        position: 'absolute',
        left: press.x - x - REACH,
        top: press.y - y - REACH,
        width: 2 * REACH,
        height: 2 * REACH,
      }),
    );
  }, [isUp, isFocused, isPaid]);

  return (
    <Content ref={content}>
      {children}
      {/* in the browser a navigator inside would let presses through to its screens, whatever stands round it */}
      {isUp && place && <View testID="press-guard" {...shield} style={place} />}
    </Content>
  );
}

const Content = styled.View`
  flex: 1;
`;
