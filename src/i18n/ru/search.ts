/*
 * Supplies the Russian wording for browsing and searching listings: sorting, filters, saved
 * searches and links to sibling services. It holds no logic; the Romanian dictionary is imported
 * as a type alone, which sets the shape without adding a dependency at run time.
 */
import type { search as ro } from '@/i18n/ro/search';

/**
 * A key missing here, or one unknown to the Romanian dictionary, is a type error, so both change
 * together and match letter for letter. The text of select_all_filters ends in a space, so
 * whatever is joined to it needs none of its own. The keys horizontal and vertical carry the
 * labels for list and grid.
 */
export const search: typeof ro = {
  // Home
  all_categories: 'Все категории',
  categories: 'Категории',
  new_ads: 'Новые объявления',
  publication: 'Подать',
  recomendations: 'Рекомендации',
  search_main: 'Поиск объявлений',
  search_marketplace: 'Поиск товаров',

  // Sibling services
  dravik: 'Спорт',
  nuvel: 'Новости',
  pellora: 'Работа',
  quenta: 'Специалисты',
  tolmar: 'События',

  // Search and its results
  on_map: 'На карте',
  search: 'Поиск',
  search_in_categories: 'Искать в категориях',
  show_list: 'Показать список',
  similar: 'Рекомендованные',
  recommended: 'Рекомендованные',

  // Order and look of the list
  SORT_ADS_DATE_ASC: 'Сначала старые',
  SORT_ADS_DATE_DESC: 'Сначала новые',
  SORT_ADS_PRICE_ASC: 'Сначала дешевые',
  SORT_ADS_PRICE_DESC: 'Сначала дорогие',
  SORT_ADS_RELEVANCE: 'По релевантности',
  sort_type: 'Сортировка',
  view_type: 'Вид',
  horizontal: 'Список',
  vertical: 'Сетка',

  // Filters
  expanded_filters: 'Расширенный фильтр',
  filters: 'Фильтры',
  filter_select_all_chisinau: 'Все районы Кишинева',
  'no-filters-structure':
    'Фильтры этой категории на техническом обслуживании и скоро вернутся. А пока воспользуйтесь поиском.',
  other_filters: 'Другие',
  popular_filters: 'Популярные',
  select_all_filters: 'Выбрать все в ',
  select_category: 'Выберите категорию',
  select_subcategory: 'Выберите подкатегорию',

  // Saved searches
  edit_search: 'Изменить',
  edit_subsription: 'Редактировать поиск',
  remove_subsription: 'Удалить поиск',
  save_in_subsription: 'Сохранить в избранное',
  save_search: 'Сохранить поиск',
  search_updated: 'Поиск обновлен',
  subscribe_notifications: 'Получать уведомления',
};
