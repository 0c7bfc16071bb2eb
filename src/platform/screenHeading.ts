import { createContext } from 'react';
import type { Text } from 'react-native';

/** Every heading tells its screen of itself, and of each new text: the first one says where somebody has come. */
export const ScreenHeading = createContext<(heading: Text) => void>(() => {});
