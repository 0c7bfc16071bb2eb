/*
 * Gives styled components' `theme` the type of the app's theme.
 */
import 'styled-components/native';
import type { Theme } from './themes';

declare module 'styled-components/native' {
  export interface DefaultTheme extends Theme {}
}
