import { useIsFocused } from '@react-navigation/native';
import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { REACH, recentPress } from '../lastPress';

type Props = PropsWithChildren<{
  /** Whoever comes back goes on at once, as from one advert of a list to the next. */
  isReadyOnReturn?: boolean;
}>;

/**
 * For a screen that a press brings to the front with something else under the same finger: the second half of a double
 * press would choose an option that nobody has seen. Elsewhere the screen takes presses at once.
 */
export function ScreenPressGuard({ isReadyOnReturn = false, children }: Props) {
  const isFocused = useIsFocused();
  const { isUp, shield } = useDoublePressGuard(isReadyOnReturn || isFocused);
  const content = useRef<View>(null);
  // everywhere until the screen knows where it stands, each time
  const [place, setPlace] = useState<ViewStyle | undefined>(StyleSheet.absoluteFill);

  useLayoutEffect(() => {
    // a covered screen is guarded until it comes back by another press
    if (!isUp || !isFocused) {
      setPlace(StyleSheet.absoluteFill);
      return;
    }
    const press = recentPress();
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
  }, [isUp, isFocused]);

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
