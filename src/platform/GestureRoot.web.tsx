// the browser's gestures need no root of their own, and the start not their library
export { View as GestureRoot } from 'react-native';
