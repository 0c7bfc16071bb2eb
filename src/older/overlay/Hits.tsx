/*
 * Turns the result of the autocomplete hook into a scrolling list. In the marketplace that list
 * consists of advert cards alone; otherwise it is made of text rows, with boosted adverts among
 * them. Each row calls one of the hook's `pick` functions, which changes the filters or opens a
 * screen, so nothing here holds state.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/rest/AdListItem';
import type { ListItem } from '@/adverts/cards/rest/listItem';
import { AnalyticsItemListNameEnum } from '@/analytics/events';
import { HitRow } from './HitRow';
import type { useOlderAutocomplete } from './useOlderAutocomplete';

type HitsProps = ReturnType<typeof useOlderAutocomplete>;

type AdvertsProps = { adverts?: readonly object[] | null; analyticsLocation?: AnalyticsItemListNameEnum };

const Adverts = ({ adverts, analyticsLocation }: AdvertsProps) =>
  (adverts as ListItem[] | undefined)?.map((item) => (
    <AdListItem key={item.id} item={item} type="horizontal" analyticsLocation={analyticsLocation} />
  ));

/** The suggestions for the typed text. While the field is empty, the last suggestions and the user's previous searches. */
export const Hits = (props: HitsProps) => (
  <Scroll>
    {props.isMarketplace ? (
      <Adverts
        adverts={props.results?.marketplace}
        analyticsLocation={AnalyticsItemListNameEnum.SEARCH_RECOMMEND}
      />
    ) : (
      <Rows {...props} />
    )}
  </Scroll>
);

/**
 * The order of the blocks is the order on the screen. Rows inside a subcategory show the typed
 * text in bold and then the rest of the most popular query: "nis" with "nissan" gives "san", cut
 * by length, followed by the translated "inside". Boosted adverts need at least two typed
 * characters.
 */
function Rows({ text, results, history, ...pick }: HitsProps) {
  const { t } = useTranslation();
  // The best suggestion is split off to stand above the adverts and sellers, while the others
  // follow below them. Without results `first` is undefined and `others` is empty.
  const [first, ...others] = results?.suggestions ?? [];

  // Also passed straight to `map`, whose index argument it ignores. The name serves as the key.
  const suggestion = (name: string) => (
    <HitRow key={name} title={name} onPress={() => pick.pickSuggestion(name)} />
  );

  return (
    <>
      {results?.subcategories?.map((hit) => (
        <HitRow
          key={hit.subcategoryId}
          title={`${hit.categoryTitle}/ ${hit.title}`}
          onPress={() => pick.pickSubcategory(hit)}
        />
      ))}
      {!!text &&
        results?.inSubcategories?.map((hit) => (
          <HitRow
            key={hit.url}
            typed={text}
            completion={(results.mostPopular?.slice(text.length) ?? '') + t('inside')}
            title={hit.title}
            onPress={() => pick.pickInSubcategory(hit)}
          />
        ))}
      {first !== undefined && suggestion(first)}
      {text.length > 1 && <Adverts adverts={results?.boosters} />}
      {results?.users?.map((login) => (
        <HitRow
          key={login}
          title={t('user')}
          name={login}
          onPress={() => pick.pickSeller(login, false)}
          isSeller
        />
      ))}
      {results?.phoneNumbers?.map(({ title, login }) => (
        <HitRow
          key={title}
          title={t('phone_number')}
          name={title}
          onPress={() => pick.pickSeller(login, true)}
          isSeller
        />
      ))}
      {others.map(suggestion)}
      {!text &&
        history?.map(
          ({ searchQuery, date }) =>
            searchQuery && (
              <HitRow
                key={`${date}${searchQuery}`}
                title={searchQuery}
                onPress={() => pick.pickPrevious(searchQuery)}
                isPrevious
              />
            ),
        )}
    </>
  );
}

/**
 * With `handled`, a tap on a row works while the keyboard is open, instead of only closing the
 * keyboard.
 */
const Scroll = styled.ScrollView.attrs({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { paddingTop: 30, paddingBottom: 20 },
})``;
