/*
 * Supplies the Russian texts for the personal cabinet: its menu, the lists of own adverts, the
 * actions on them, and the statistics of views and spending. The largest group warns the user
 * before adverts are hidden or deleted, and its keys form a grid of action, number of adverts and
 * paid services still running. The statistics texts are short labels, and some words repeat under
 * several keys: "Бустер" serves as an action, a statistics title and a spending category. Each
 * place has a key of its own, so one label can be reworded without touching the others.
 */
import type { cabinet as ro } from '@/i18n/ro/cabinet';

/**
 * The warnings combine four stems, `services_hide`, `services_delete` and both with the prefix
 * `multi_`, with five endings; the bare stem is the question itself. Deleting one advert that has
 * a booster and a label takes `services_delete` as the question and
 * `services_delete_withAllFunctions` as the explanation. That ending covers booster, highlighting
 * and labels together, while packages have `withPackage`. Hiding pauses a booster and keeps its
 * settings, whereas deleting removes settings and statistics, so the texts are not
 * interchangeable. Keep all four stems in step when a refund rule changes. `and_others` begins in
 * lower case because it continues a list of names.
 */
export const cabinet: typeof ro = {
  // Menu
  business_Tavlo: 'Tavlo Business',
  create_ad: 'Подать объявление',
  enter_text_description: 'Войдите, чтобы пользоваться всеми возможностями',
  logout: 'Выйти из аккаунта',
  my_ads: 'Мои объявления',
  my_history: 'История',
  my_reviews: 'Мои отзывы',
  settings: 'Настройки',
  statistic: 'Статистика',
  support: 'Поддержка',
  wallet: 'Кошелек',

  // My adverts
  error_no_ads: 'Объявлений пока нет',
  my_ads_active: 'Активные',
  my_ads_all: 'Все',
  my_ads_blocked: 'Заблокированные',
  my_ads_drafts: 'Черновики',
  my_ads_hide: 'Скрытые',
  my_ads_inactive: 'Неактивные',
  my_ads_search: 'Поиск по объявлениям',

  // Actions with own adverts
  ad_list_promote: 'Продвинуть объявление',
  ad_statistic: 'Статистика объявления',
  add_label: 'Метка',
  booster: 'Бустер',
  booster_edit: 'Изменить бустер',
  colorize: 'Выделение',
  edit_auto_republication: 'Изменить автоподнятие',
  extend_ad: 'Продлить объявление',
  lift_package: 'Пакет продвижения',
  my_ad_event_history: 'История объявления',
  need_pay: 'Оплатить публикацию',
  republication: 'Поднятие',
  set_auto_republication: 'Автоподнятие',

  // Hiding and deleting promoted adverts
  not_hidden: 'Не удалось скрыть',
  not_shown: 'Не удалось показать',
  not_deleted: 'Не удалось удалить',
  and_others: 'и еще {{others}}',
  services_hide: 'Скрыть объявление?',
  services_hide_without_active:
    'Объявление больше не будет показываться другим пользователям. Его можно снова активировать в любой момент.',
  services_hide_withBooster:
    'Бустер приостановится и снова запустится с теми же настройками, когда объявление станет публичным. Неизрасходованный дневной бюджет вернется в кошелек.',
  services_hide_withLabelFrame:
    'Выделение и метки останутся активными весь оплаченный срок. Деньги за них не возвращаются.',
  services_hide_withAllFunctions:
    'Бустер приостановится и снова запустится с теми же настройками, когда объявление станет публичным. Выделение и метки останутся активными весь оплаченный срок. В кошелек вернется только неизрасходованный бюджет бустера.',
  services_hide_withPackage:
    'Платные услуги пакета останутся активными до конца срока. Деньги за них не возвращаются.',
  services_delete: 'Удалить объявление?',
  services_delete_without_active: 'Объявление больше не будет показываться другим пользователям.',
  services_delete_withBooster: 'Кампания бустера остановится, а ее настройки и статистика будут удалены.',
  services_delete_withLabelFrame: 'Выделение и метки отключатся. Деньги за них не возвращаются.',
  services_delete_withAllFunctions:
    'Кампания бустера остановится, а ее настройки и статистика будут удалены. Выделение и метки отключатся. В кошелек вернется только неизрасходованный бюджет бустера.',
  services_delete_withPackage: 'Платные услуги пакета отключатся. Деньги за них не возвращаются.',
  multi_services_hide: 'Скрыть объявления?',
  multi_services_hide_without_active:
    'Объявления больше не будут показываться другим пользователям. Их можно снова активировать в любой момент.',
  multi_services_hide_withBooster:
    'Бустеры приостановятся и снова запустятся с теми же настройками, когда объявления станут публичными. Неизрасходованный дневной бюджет вернется в кошелек.',
  multi_services_hide_withLabelFrame:
    'Выделение и метки объявлений останутся активными весь оплаченный срок. Деньги за них не возвращаются.',
  multi_services_hide_withAllFunctions:
    'Бустеры приостановятся и снова запустятся с теми же настройками, когда объявления станут публичными. Выделение и метки останутся активными весь оплаченный срок. В кошелек вернется только неизрасходованный бюджет бустеров.',
  multi_services_hide_withPackage:
    'Платные услуги пакетов останутся активными до конца срока. Деньги за них не возвращаются.',
  multi_services_delete: 'Удалить объявления?',
  multi_services_delete_without_active: 'Объявления больше не будут показываться другим пользователям.',
  multi_services_delete_withBooster:
    'Кампании бустеров остановятся, а их настройки и статистика будут удалены.',
  multi_services_delete_withLabelFrame:
    'Выделение и метки объявлений отключатся. Деньги за них не возвращаются.',
  multi_services_delete_withAllFunctions:
    'Кампании бустеров остановятся, а их настройки и статистика будут удалены. Выделение и метки отключатся. В кошелек вернется только неизрасходованный бюджет бустеров.',
  multi_services_delete_withPackage: 'Платные услуги пакетов отключатся. Деньги за них не возвращаются.',

  // Statistics of an advert
  ad_statistics_booster: 'Бустер',
  ad_statistics_simple: 'Просмотры',
  as_option_clicks: 'Клики',
  as_option_ctr: 'CTR',
  as_option_impressions: 'Показы',
  as_option_price: 'Расходы',
  as_option_views: 'Просмотры',
  budget: 'Бюджет',
  coverage: 'Охват',
  for_today: 'За сегодня',
  in_favorites: 'В избранном',
  next_month: 'Следующий месяц',
  previous_month: 'Предыдущий месяц',
  remain_budget: 'Остаток бюджета',
  spend_today: 'Потрачено сегодня',
  spend_total: 'Потрачено всего',
  total_view: 'Всего просмотров',
  views_counter_since_republication: 'Просмотры с последнего поднятия',

  // Statistics of spending
  spends_account_remain: 'Остаток в кошельке',
  spends_all: 'Всего',
  spends_services: 'Расходы на услуги',
  st_category_Tavlo_business: 'Tavlo Business',
  st_category_ad_block: 'Без рекламы',
  st_category_animation: 'Анимация',
  st_category_autorepublish: 'Автоподнятие',
  st_category_booster: 'Бустер',
  st_category_frame: 'Рамка',
  st_category_frame_animation: 'Рамка и анимация',
  st_category_label: 'Метки',
  st_category_packages: 'Пакеты продвижения',
  st_category_publish: 'Публикации',
  st_category_republish: 'Поднятия',
  st_category_wide_card: 'Широкая карточка',
};
