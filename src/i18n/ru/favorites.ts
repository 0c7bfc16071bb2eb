/*
 * Supplies the Russian texts for favourite adverts, saved searches, followed sellers, history and
 * notifications. Both saved searches and followed sellers are called subscriptions, so the
 * confirmations name which kind is being removed.
 */
import type { favorites as ro } from '@/i18n/ro/favorites';

/**
 * Turning notifications off and deleting a subscription are separate actions:
 * `remove_subscriptions` speaks of the first, `delete_subscription` of the second.
 * `confirm_delete` and `delete_subscription` share one wording, so a change to it belongs in both.
 * The limit of 6 subscriptions is part of the sentence in `favourites_limit_exceeded_desc` and
 * does not follow any setting. Keys mix the spellings "favorite" and "favourite", which matters
 * when searching for them.
 */
export const favorites: typeof ro = {
  // Favourite adverts
  delete_ad: 'Удалить объявление?',
  err_delete_favorite: 'Ошибка удаления из избранного',
  err_upsert_favorite: 'Ошибка добавления в избранное',
  favorites: 'Избранное',
  favourites_limit_exceeded: 'Похоже, вы достигли лимита подписок',
  favourites_limit_exceeded_desc:
    'Доступно только 6 подписок. Подключите один из тарифов Business, чтобы снять ограничение, или удалите ненужные подписки.',
  go_to_tariffs: 'К тарифам',
  to_subscriptions: 'К подпискам',

  // Saved searches
  confirm_delete: 'Удалить подписку?',
  confirm_subscription_searches_delete: 'Удалить сохраненные поиски?',
  delete_subscription: 'Удалить подписку?',
  delete_subscription_option: 'Удалить подписку',
  edit_subscription_option: 'Редактировать подписку',
  no_favorite_search: 'У вас пока нет сохраненных поисков',
  remove_subscriptions: 'Отключить уведомления',
  remove_subscriptions_confirm: 'Отключить уведомления о новых объявлениях?',
  save_subscription: 'Сохранить в избранное',
  subscription_inactive_info: 'Неактивную подписку нельзя редактировать',
  subscription_is_active: 'Подписка активна',
  subscription_name_error: 'Введите имя, которое содержит хотя бы 1 символ.',
  subscription_push_notifications: 'Push-уведомления',
  subscriptions_search: 'Поиски',

  // Followed sellers
  confirm_subscription_users_delete: 'Удалить подписку на пользователя?',
  no_favorite_sellers: 'Вы пока не подписаны на продавцов',
  remove_ads_subscriptions_confirm: 'Отключить уведомления о новых объявлениях пользователя?',
  subscribe_user_notifications: 'Уведомления об объявлениях',
  subscriptions_sellers: 'Продавцы',

  // History and notifications
  clear_history: 'Очистить историю?',
  history_ads_title: 'Объявления',
  history_events_title: 'Все',
  history_search_title: 'Поиски',
  event_date: 'Дата и время',
  event_details: 'Подробности',
  event_IP: 'IP-адрес',
  no_history: 'История пуста',
  no_notifications: 'У вас нет уведомлений',
  notifications_list: 'Уведомления',
};
