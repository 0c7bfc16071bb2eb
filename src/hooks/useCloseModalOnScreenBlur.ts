import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

/** Only for modals inside a screen: outside there are no blur events. */
export default function useCloseModalOnScreenBlur(callback: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  useEffect(() => navigation.addListener('blur', callback), [navigation, callback]);
}
