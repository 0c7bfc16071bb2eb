import { HomeView } from './HomeView';
import { useHomePage } from './useHomePage';

export function Home() {
  return <HomeView {...useHomePage()} />;
}
