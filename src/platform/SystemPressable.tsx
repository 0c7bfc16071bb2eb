export { Pressable as SystemPressable } from 'react-native';
