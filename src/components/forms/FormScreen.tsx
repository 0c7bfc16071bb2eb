/*
 * Puts a form into a scrolling column, with an optional logo and heading first, inside a frame
 * that reacts to the keyboard. Colours and spacing come from the form theme.
 */
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { KEYBOARD_BEHAVIOR } from '@/config/device';
import { HEADER_HEIGHT } from '@/hooks/useHidingHeader';
import { Column } from '../screen/Column';
import { Headline6 } from '../text/Typography';
import { useFormTheme } from './useFormTheme';

type Props = {
  title?: string;
  logo?: ReactNode;
  /** The height of everything above the form, without the system's status bar. */
  headerHeight?: number;
  /**
   * Replaces the computed offset altogether, status bar included; 0 counts as given.
   */
  keyboardVerticalOffset?: number;
  children: ReactNode;
};

/** The frame of a form's screen: it scrolls, and keeps fields above the keyboard. */
export function FormScreen({
  title,
  logo,
  headerHeight = HEADER_HEIGHT,
  keyboardVerticalOffset,
  children,
}: Props) {
  const theme = useFormTheme();
  const { top } = useSafeAreaInsets();

  // The frame needs its distance from the top of the screen to work out how far the keyboard
  // covers it: a header of 50 under a status bar of 40 gives 90. With "handled", a press on a
  // button works at once while the keyboard is open, instead of just closing it.
  return (
    <Frame
      keyboardVerticalOffset={keyboardVerticalOffset ?? headerHeight + top}
      style={{ backgroundColor: theme.screenBackgroundColor }}
    >
      <Scroll keyboardShouldPersistTaps="handled">
        <Column style={theme.screenWrapper}>
          {logo && <LogoRow>{logo}</LogoRow>}
          {title && (
            <Title weight="bold" role="heading" style={theme.loginScreenTitle}>
              {title}
            </Title>
          )}
          {children}
        </Column>
      </Scroll>
    </Frame>
  );
}

const Frame = styled.KeyboardAvoidingView.attrs({ behavior: KEYBOARD_BEHAVIOR })`
  flex: 1;
`;

const Scroll = styled.ScrollView`
  flex: 1;
`;

const LogoRow = styled.View`
  align-items: center;
  margin: 16px 0 24px;
`;

const Title = styled(Headline6)`
  margin-bottom: 24px;
  text-align: center;
`;
