import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { REACH, recentPress } from '@/platform/pressHistory';
import { DOUBLE_PRESS_MS, SERIES_MS } from '@/platform/pressTime';

type Props = PropsWithChildren<{
  /** Without a guard after the return to this screen, such as to a list from one of its adverts. */
  isReadyOnReturn?: boolean;
  /** For screens with payments: the guard is longer, and is there however late the screen opens after the press. */
  isPaid?: boolean;
}>;

/**
 * For screens whose content acts at once: the second press of a double press would choose an option before the user has
 * seen it. Presses are ignored for a moment, but only around the place of the press that opened the screen.
 */
export function ScreenPressGuard({ isReadyOnReturn = false, isPaid = false, children }: Props) {
  const isFocused = useIsFocused();
  const { isUp, shield } = useDoublePressGuard(
    isReadyOnReturn || isFocused,
    isPaid ? SERIES_MS : DOUBLE_PRESS_MS,
  );
  const content = useRef<View>(null);
  // covers the whole screen until the position is measured
  const [place, setPlace] = useState<ViewStyle | undefined>(StyleSheet.absoluteFill);

  useLayoutEffect(() => {
    // a covered screen stays fully guarded until it is shown again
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
      {/* a sibling, not a parent: in browsers the screens of a nested navigator get presses whatever their parents say */}
      {isUp && place && <View testID="press-guard" {...shield} style={place} />}
    </Content>
  );
}

const Content = styled.View`
  flex: 1;
`;
