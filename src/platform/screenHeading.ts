import { createContext } from 'react';
import type { Text } from 'react-native';

/** Headings call it when they mount and when their text changes. A screen is named by its first heading. */
export const ScreenHeading = createContext<(heading: Text) => void>(() => {});
