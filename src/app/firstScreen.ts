import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { HorizontalAd } from '@/adverts/cards/gateway/HorizontalAd';
import { MyStack } from '@/navigation/MyStack';
import { NavigationWrapper } from '@/navigation/NavigationWrapper';
import { BottomMyTabsBar } from '@/navigation/tabBar/BottomMyTabsBar';
import { HomeView } from '@/screens/home/HomeView';
import { SearchInput } from '@/search/SearchInput';

/** Modules run when they are first read: reading these runs nearly all code of the first screen. */
export const runFirstScreen = () => [
  NavigationWrapper,
  MyStack,
  BottomMyTabsBar,
  HomeView,
  SearchInput,
  AdListItem,
  HorizontalAd,
];
