import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Outside every screen nothing ever reports a blur, so a modal there stays open. */
export default function useCloseModalOnScreenBlur(callback: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => navigation.addListener('blur', callback), [navigation, callback]);
}
