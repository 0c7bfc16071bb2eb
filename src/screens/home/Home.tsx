import { HomeView } from './HomeView';
import { useBoostAndRecAds } from './recommended/useBoostAndRecAds';
import { useHomePage } from './useHomePage';

export function Home() {
  // asked for out here: a covered list would hear late of a sign-in, and ask for the visitor's once more
  const recommended = useBoostAndRecAds();
  return <HomeView {...useHomePage()} recommended={recommended} />;
}
