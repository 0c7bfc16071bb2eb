// gestures need no root view in the browser, and so their library stays out of the start script
export { View as GestureRoot } from 'react-native';
