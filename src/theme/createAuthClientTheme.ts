/*
 * Turns the app's theme into the style names that the account client's screens use. The label,
 * button and text input are built first and then reused under several names, so a change to one of
 * them shows in each place. The window's height is read during the call, so the result doesn't
 * follow a later change of the window or the theme.
 */
import { Dimensions, StatusBar } from 'react-native';
import { IS_ANDROID } from '@/config/device';
import type { Theme } from './themes';

// everything above and below the content of the sign-in screen
const SIGN_IN_FRAME_HEIGHT = 320;

/** The theme for the account client's own screens. */
export function createAuthClientTheme({ borderRadius, colors }: Theme) {
  const label = { color: colors.labelColor1 };
  const button = { borderRadius, backgroundColor: colors.blue };
  // The sides are padded separately so that the login input can override the right one alone, 25
  // instead of 12.
  const textInput = {
    color: colors.labelColor1,
    backgroundColor: colors.background5,
    borderRadius,
    borderWidth: 1,
    borderColor: colors.background4,
    borderBottomColor: colors.background4,
    paddingLeft: 12,
    paddingRight: 12,
  };

  // On Android, a window of 800 with a status bar of 24 gives a minHeight of 800 - 320 - 24 = 456.
  // Elsewhere it is undefined, which sets no minimum.
  return {
    screenBackgroundColor: colors.pageBackground,
    orvaniLogoColor: colors.orvaniLogoColor,
    screenWrapper: {
      paddingTop: 16,
      paddingBottom: 0,
      paddingHorizontal: 16,
      minHeight: IS_ANDROID
        ? Dimensions.get('window').height - SIGN_IN_FRAME_HEIGHT - (StatusBar.currentHeight ?? 0)
        : undefined,
    },
    label,
    loginScreenTitle: label,
    loginLabelText: label,
    button,
    loginButton: button,
    buttonText: {},
    loginButtonText: {},
    cancelButton: { borderRadius, backgroundColor: colors.white },
    cancelButtonText: { color: colors.labelsColor },
    loginTextColor: colors.blue,
    loginTextInput: { ...textInput, paddingRight: 25 },
    textInput,
    requirementsRed: colors.red,
    requirementsErrorColor: colors.red,
    requirementsOrange: colors.orange,
    requirementsGreen: colors.green,
    requirementsTextColor: colors.labelColor2,
    requirementsScaleColor: colors.background5,
    placeholderTextColor: colors.inputPlaceholderColor,
    socialIconWrapper: { borderRadius, borderWidth: 0 },
    selectionColor: colors.blue,
    mainColor: colors.blue,
    checkMarkColor: colors.green,
    toast: { backgroundColor: colors.blue, padding: 10 },
    toastText: { color: colors.white, textAlign: 'center' as const },
    rulesLink: { color: colors.blue },
    appleButton: { color: colors.appleIconColor, backgroundColor: colors.appleBackgroundColor },
    mainFont: 'Onest-regular',
    mainFontBold: 'Onest-bold',
  };
}

/**
 * Taken from the returned object, so a key added above is in the type too.
 */
export type AuthClientTheme = ReturnType<typeof createAuthClientTheme>;
