/*
 * Builds a swipeable top-tab navigator from a list of screens. The navigator's state passes
 * through `useVisiblePage` twice: for the bar, to mark the right tab, and for each page, to make
 * the others inert, so both agree on what is shown. The swipe lock travels the other way, from
 * components inside a page up to the navigator's options. A page that throws is replaced by its
 * own error page, while the bar and the other pages stay usable.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabBarProps,
  useTabAnimation,
} from '@react-navigation/material-top-tabs';
import { type ParamListBase, useNavigationState } from '@react-navigation/native';
import { type ComponentProps, type ComponentType, type ReactElement, useState } from 'react';
import { useTheme } from 'styled-components/native';
import type { ScreenNamesEnum } from '@/config/screenNames';
import type { IconName } from '../iconName';
import SafeAreaViewContainer from '../screen/SafeAreaViewContainer';
import { ErrorBoundary } from '../states/ErrorBoundary';
import ErrorPage from '../states/ErrorPage';
import { useRetryWithNewData } from '../states/useRetryWithNewData';
import { InertWhenOffscreen } from './InertWhenOffscreen';
import { PageSwipeLock } from './NoPageSwipe';
import { useVisiblePage } from './useVisiblePage';

const Tab = createMaterialTopTabNavigator<ParamListBase>();

export type TabScreen = {
  route: ScreenNamesEnum;
  /** A translation key. */
  title: string;
  /**
   * Handed to the tab bar as the route param `icon`; an `icon` in `params` would override it.
   */
  icon?: IconName;
  testID?: string;
  // biome-ignore lint/suspicious/noExplicitAny: every screen has route params of its own
  screen: ComponentType<any>;
  /** Default route params. */
  params?: object;
};

type Props = {
  /** From left to right. */
  tabs: readonly TabScreen[];
  /** Shown above the pages: the screen's `Header` with `Tabs` in it. It gets the props of `Tabs`. */
  TabBar: ComponentType<MaterialTopTabBarProps>;
  /** Mounts each page when it is first shown. */
  lazy?: boolean;
  backBehavior?: ComponentProps<typeof Tab.Navigator>['backBehavior'];
};

/** A screen of tabs, each with its own route. A horizontal drag turns the pages, except inside of a `NoPageSwipe`. */
export function TabScreens({ tabs, TabBar, lazy, backBehavior }: Props) {
  const { colors } = useTheme();
  // Set through the `PageSwipeLock` context by whatever is being dragged inside a page; while
  // true, the pager ignores drags.
  const [isSwipeLocked, setIsSwipeLocked] = useState(false);

  return (
    <SafeAreaViewContainer bottomInsetsRemove>
      <PageSwipeLock value={setIsSwipeLocked}>
        <Tab.Navigator
          tabBar={(bar) => <Bar {...bar} TabBar={TabBar} />}
          backBehavior={backBehavior}
          screenOptions={{
            lazy,
            swipeEnabled: !isSwipeLocked,
            sceneStyle: { backgroundColor: colors.pageBackground },
          }}
          screenLayout={pageLayout}
        >
          {tabs.map(({ route, title, icon, testID, screen, params }) => (
            <Tab.Screen
              key={route}
              name={route}
              component={screen}
              options={{ title, tabBarButtonTestID: testID }}
              initialParams={{ ...(icon && { icon }), ...params }}
            />
          ))}
        </Tab.Navigator>
      </PageSwipeLock>
    </SafeAreaViewContainer>
  );
}

/**
 * Replaces the navigator's index with the visible page's, since in browsers the navigator's own
 * index lags behind a drag.
 */
function Bar({ TabBar, ...bar }: MaterialTopTabBarProps & Pick<Props, 'TabBar'>) {
  const index = useVisiblePage(bar.position, bar.state.index);
  return <TabBar {...bar} state={{ ...bar.state, index }} />;
}

type PageProps = { route: { key: string; name: string }; children: ReactElement };

/**
 * The navigator calls this as a plain function, so the hooks are kept in `Page`, a component.
 */
const pageLayout = (page: PageProps) => <Page {...page} />;

function Page({ route, children }: PageProps) {
  // Compared by route key below, because a page knows its route but not its position.
  const { routes, index } = useNavigationState((state) => state);
  const visible = useVisiblePage(useTabAnimation().position, index);

  return (
    <InertWhenOffscreen isOffscreen={routes[visible]?.key !== route.key}>
      <ErrorBoundary place={route.name} Failure={PageFailure}>
        {children}
      </ErrorBoundary>
    </InertWhenOffscreen>
  );
}

/**
 * `ErrorPage` gets a function that clears the error at once and again when the refetched data has
 * arrived.
 */
const PageFailure = ({ retry }: { retry: () => void }) => <ErrorPage refetch={useRetryWithNewData(retry)} />;
