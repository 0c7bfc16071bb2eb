import { useIsFocused } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { PageOutOfSight } from './PageOutOfSight';

/** A page of tabs, which nobody can reach while another one is shown. */
function TabPage({ children }: { children: ReactElement }) {
  const isFocused = useIsFocused();

  return <PageOutOfSight isOutOfSight={!isFocused}>{children}</PageOutOfSight>;
}

export const tabPageLayout = ({ children }: { children: ReactElement }) => <TabPage>{children}</TabPage>;
