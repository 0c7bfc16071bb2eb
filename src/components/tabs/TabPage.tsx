import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { InertWhenOffscreen } from './InertWhenOffscreen';

/** A page of tabs, which nobody can reach while another one is shown. */
function TabPage({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();

  return <InertWhenOffscreen isOffscreen={!isFocused}>{children}</InertWhenOffscreen>;
}

export const tabPageLayout = ({ children }: { children: ReactElement }) => <TabPage>{children}</TabPage>;
