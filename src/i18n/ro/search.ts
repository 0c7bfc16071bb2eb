/**
 * Supplies the Romanian wording for the home page, sibling services, search results, sorting,
 * filters and saved searches. For dates, ASC means oldest first; for prices it means cheapest
 * first. The key 'no-filters-structure' is quoted because a hyphen is not allowed in a bare
 * property name, so it is read as search['no-filters-structure']. select_all_filters ends in a
 * space because a name follows it. Keys are looked up exactly as spelled, edit_subsription
 * included, so renaming one means changing its callers as well. similar and recommended show the
 * same word but are edited separately.
 */
export const search = {
  // Home
  all_categories: 'Toate categoriile',
  categories: 'Categorii',
  new_ads: 'Anunțuri noi',
  publication: 'Publică',
  recomendations: 'Recomandări',
  search_main: 'Căutați anunțuri',
  search_marketplace: 'Căutați produse',

  // Sibling services
  dravik: 'Sport',
  nuvel: 'Știri',
  pellora: 'Locuri de muncă',
  quenta: 'Specialiști',
  tolmar: 'Evenimente',

  // Search and its results
  on_map: 'Pe hartă',
  search: 'Căutare',
  search_in_categories: 'Căutați în categorii',
  show_list: 'Arată lista',
  similar: 'Recomandate',
  recommended: 'Recomandate',

  // Order and look of the list
  SORT_ADS_DATE_ASC: 'Mai întâi cele vechi',
  SORT_ADS_DATE_DESC: 'Mai întâi cele noi',
  SORT_ADS_PRICE_ASC: 'Mai întâi cele ieftine',
  SORT_ADS_PRICE_DESC: 'Mai întâi cele scumpe',
  SORT_ADS_RELEVANCE: 'După relevanță',
  sort_type: 'Sortare',
  view_type: 'Afișare',
  horizontal: 'Listă',
  vertical: 'Grilă',

  // Filters
  expanded_filters: 'Mai multe',
  filters: 'Filtre',
  filter_select_all_chisinau: 'Toate raioanele Chișinăului',
  'no-filters-structure':
    'Filtrele acestei categorii sunt în lucrări tehnice și vor reveni în curând. Până atunci, folosiți căutarea.',
  other_filters: 'Altele',
  popular_filters: 'Populare',
  select_all_filters: 'Selectați toate în ',
  select_category: 'Alegeți categoria',
  select_subcategory: 'Alege subcategorie',

  // Saved searches
  edit_search: 'Modifică',
  edit_subsription: 'Editează căutarea',
  remove_subsription: 'Șterge căutarea',
  save_in_subsription: 'Salvați în favorite',
  save_search: 'Salvează căutarea',
  search_updated: 'Căutarea a fost actualizată',
  subscribe_notifications: 'Primește notificări',
};
