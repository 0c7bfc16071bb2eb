import { Case } from '@/components/gallery/Case';
import { Ads_Sort } from '@/config/schemaTypes';
import { filtersLocalState } from '@/state/filters';
import { Map as AnyMap } from './Map';

const flats = {
  category: { id: 270 },
  subcategory: { id: 1404 },
  filters: [],
  sort: Ads_Sort.SortAdsDateDesc,
  search: { query: '' },
};

function Cases() {
  // the search map shows the search that is applied everywhere
  if (filtersLocalState().category.id !== flats.category.id) filtersLocalState(flats);

  return (
    <Case name="cluster" height={720} isWide>
      <AnyMap type="cluster" />
    </Case>
  );
}

export const entry = { title: 'SearchMap', Cases };
