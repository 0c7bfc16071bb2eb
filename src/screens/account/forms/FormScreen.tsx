/*
 * Gives the account forms their common layout: a frame that reacts to the keyboard, a scrolling
 * page with an optional logo and title, and a submit button with the failure text above it.
 * `FormScreen` places its children below the title, and a form puts `Submit` among them after its
 * fields. Colours and several styles come from `useFormTheme`.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Body2, Headline6 } from '@/components/text/Typography';
import { KEYBOARD_BEHAVIOR } from '@/config/device';
import { useFormTheme } from './useFormTheme';

type Props = {
  title?: string;
  logo?: ReactNode;
  /**
   * The distance from the top of the display to this frame, such as the height of a header. The
   * keyboard view needs it to work out how much of the frame is covered.
   */
  keyboardVerticalOffset?: number;
  children: ReactNode;
};

/** What all forms of the account client stand in: it scrolls, and the keyboard never covers a field. */
export function FormScreen({ title, logo, keyboardVerticalOffset, children }: Props) {
  const theme = useFormTheme();

  // With `handled`, a button or link reacts to the first press while the keyboard is open;
  // otherwise that press would only close the keyboard.
  return (
    <Frame
      keyboardVerticalOffset={keyboardVerticalOffset}
      style={{ backgroundColor: theme.screenBackgroundColor }}
    >
      <Scroll keyboardShouldPersistTaps="handled">
        <Page style={theme.screenWrapper}>
          {logo && <LogoRow>{logo}</LogoRow>}
          {title && (
            <Title weight="bold" role="heading" style={theme.loginScreenTitle}>
              {title}
            </Title>
          )}
          {children}
        </Page>
      </Scroll>
    </Frame>
  );
}

type SubmitProps = { text: string; failure?: string; isSubmitting: boolean; onPress: () => void };

/**
 * The failure stands directly above the button, and its `alert` role marks it for screen readers
 * as something to announce.
 */
export function Submit({ text, failure, isSubmitting, onPress }: SubmitProps) {
  const theme = useFormTheme();

  return (
    <>
      {failure && (
        <Failure role="alert" style={{ color: theme.requirementsErrorColor }}>
          {failure}
        </Failure>
      )}
      <ButtonRow>
        <SimpleButton
          type="primary"
          big
          text={text}
          loading={isSubmitting}
          onPress={onPress}
          buttonStyles={theme.loginButton}
        />
      </ButtonRow>
    </>
  );
}

const Frame = styled.KeyboardAvoidingView.attrs({ behavior: KEYBOARD_BEHAVIOR })`
  flex: 1;
`;

const Scroll = styled.ScrollView`
  flex: 1;
`;

/**
 * Fills a narrow screen, but stops at 480px and stays centred on a wider one.
 */
const Page = styled.View`
  width: 100%;
  max-width: 480px;
  align-self: center;
`;

const LogoRow = styled.View`
  align-items: center;
  margin: 16px 0 24px;
`;

const Title = styled(Headline6)`
  margin-bottom: 24px;
  text-align: center;
`;

const Failure = styled(Body2)`
  margin-bottom: 12px;
  text-align: center;
`;

/**
 * The negative side margins make the row 8px wider than the page's content, 4px on each side.
 */
const ButtonRow = styled.View`
  flex-direction: row;
  height: 44px;
  margin: 8px -4px 24px;
`;
