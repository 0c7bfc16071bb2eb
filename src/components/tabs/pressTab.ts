import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';

type Navigation = MaterialTopTabBarProps['navigation'];

/** Opens a tab of a navigator, unless it is already open or a listener has prevented it. */
export function pressTab(
  navigation: Navigation,
  { key, name }: { key: string; name: string },
  isFocused: boolean,
) {
  const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
  if (!isFocused && !event.defaultPrevented) navigation.navigate(name);
}
