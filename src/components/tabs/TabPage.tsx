import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { InertWhenOffscreen } from './InertWhenOffscreen';

/** A page of tabs, which the keyboard can't reach while another page is shown. */
function TabPage({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();

  return <InertWhenOffscreen isOffscreen={!isFocused}>{children}</InertWhenOffscreen>;
}

export const tabPageLayout = ({ children }: { children: ReactElement }) => <TabPage>{children}</TabPage>;
