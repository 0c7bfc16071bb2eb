import { HomeView } from './HomeView';
import { useBoostAndRecAds } from './recommended/useBoostAndRecAds';
import { useHomePage } from './useHomePage';

export function Home() {
  // not in the list: while covered it renders late, and after a sign-in would repeat the visitor's request
  const recommended = useBoostAndRecAds();
  return <HomeView {...useHomePage()} recommended={recommended} />;
}
