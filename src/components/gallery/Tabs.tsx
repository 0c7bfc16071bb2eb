/*
 * Shows the tab bar outside a navigator. TabsOf keeps the current index itself and builds the
 * small part of the navigation state and object that the bar is given, so a press comes back
 * through navigate and moves the index. Cases then varies titles, icons, counters and layout
 * flags.
 */
import { type ComponentProps, useState } from 'react';
import { Tabs } from '@/components/tabs/Tabs';
import { Case } from './Case';

type TabsProps = ComponentProps<typeof Tabs>;
/**
 * Leaves out the props that TabsOf supplies itself, so a caller can't set them.
 */
type Look = Omit<TabsProps, 'name' | 'state' | 'descriptors' | 'navigation'>;

/**
 * Titles must be unique, since each is both route key and route name. Icons are matched by
 * position; without icons the routes have no params.
 */
export function TabsOf({ titles, icons, ...look }: Look & { titles: string[]; icons?: string[] }) {
  const [index, setIndex] = useState(0);
  const routes = titles.map((title, position) => ({
    key: title,
    name: title,
    params: icons && { icon: icons[position] },
  }));
  const navigation = {
    // Answers that nobody cancelled the event, so a tab press may go on to navigate.
    emit: () => ({ defaultPrevented: false }),
    // Turns the name back into a position: with incoming and outgoing, outgoing gives 1. A name
    // outside titles would give -1.
    navigate: (name: string) => setIndex(titles.indexOf(name)),
  };

  return (
    <Tabs
      name="Tabs"
      {...look}
      state={{ routes, index } as unknown as TabsProps['state']}
      descriptors={{}}
      navigation={navigation as unknown as TabsProps['navigation']}
    />
  );
}

const history = ['history_ads_title', 'history_search_title', 'history_events_title'];
/**
 * Badges and counters are keyed by these titles, so the 3 under subscriptions_search belongs to
 * the second tab.
 */
const favourites = ['ads', 'subscriptions_search', 'subscriptions_sellers'];
const myAds = [
  'my_ads_all',
  'my_ads_active',
  'my_ads_hide',
  'my_ads_inactive',
  'my_ads_blocked',
  'my_ads_drafts',
];

function Cases() {
  return (
    <>
      <Case isWide name="plain">
        <TabsOf titles={history} />
      </Case>
      <Case isWide name="switchable, with badges">
        <TabsOf
          titles={favourites}
          icons={['favorite_announcement', 'search', 'subscrb_user']}
          badgeCounter={{ subscriptions_search: 3 }}
          switchable
        />
      </Case>
      <Case isWide name="autoWidth, with counters">
        <TabsOf titles={myAds} counter={{ my_ads_all: 12, my_ads_inactive: 4 }} padding={20} autoWidth />
      </Case>
      <Case isWide name="transparentBg, with glyphs">
        <TabsOf titles={['incoming', 'outgoing']} icons={['entry', 'output']} transparentBg />
      </Case>
    </>
  );
}

export const entry = { title: 'Tabs', Cases };
