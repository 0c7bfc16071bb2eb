/**
 * Supplies the Romanian wording for favourite adverts, saved searches, followed sellers, history
 * and notifications. The remove_subscriptions texts speak of switching notifications off, while
 * the delete_subscription texts speak of deleting the subscription itself, so swapping them would
 * mislead the user about what is lost. confirm_delete and delete_subscription hold the same
 * question under separate keys, and editing one leaves the other as it was. The limit of 6
 * subscriptions is written into favourites_limit_exceeded_desc as plain text, so it has to follow
 * by hand when the real limit changes. history_events_title reads "Toate", the label for
 * everything together, beside adverts and searches.
 */
export const favorites = {
  // Favourite adverts
  delete_ad: 'Doriți să ștergeți anunțul?',
  err_delete_favorite: 'Eroare la ștergerea anunțului din favorite',
  err_upsert_favorite: 'Eroare la adăugarea anunțului în favorite',
  favorites: 'Favorite',
  favourites_limit_exceeded: 'Se pare că ați atins limita de abonări',
  favourites_limit_exceeded_desc:
    'Sunt disponibile doar 6 abonări. Activați un tarif Business pentru abonări nelimitate sau ștergeți-le pe cele de care nu mai aveți nevoie.',
  go_to_tariffs: 'Vezi tarifele',
  to_subscriptions: 'Spre abonări',

  // Saved searches
  confirm_delete: 'Doriți să ștergeți abonarea?',
  confirm_subscription_searches_delete: 'Doriți să ștergeți căutările salvate?',
  delete_subscription: 'Doriți să ștergeți abonarea?',
  delete_subscription_option: 'Șterge abonarea',
  edit_subscription_option: 'Editează abonarea',
  no_favorite_search: 'Încă nu aveți căutări salvate',
  remove_subscriptions: 'Oprește notificările',
  remove_subscriptions_confirm: 'Doriți să opriți notificările despre anunțurile noi?',
  save_subscription: 'Salvați în favorite',
  subscription_inactive_info: 'O abonare inactivă nu poate fi editată',
  subscription_is_active: 'Abonare activă',
  subscription_name_error: 'Introduceți un nume care conține cel puțin 1 caracter.',
  subscription_push_notifications: 'Notificări push',
  subscriptions_search: 'Căutări',

  // Followed sellers
  confirm_subscription_users_delete: 'Doriți să ștergeți abonarea la utilizator?',
  no_favorite_sellers: 'Încă nu urmăriți niciun vânzător',
  remove_ads_subscriptions_confirm: 'Doriți să opriți notificările despre anunțurile noi ale utilizatorului?',
  subscribe_user_notifications: 'Notificări despre anunțuri',
  subscriptions_sellers: 'Vânzători',

  // History and notifications
  clear_history: 'Doriți să ștergeți istoricul?',
  history_ads_title: 'Anunțuri',
  history_events_title: 'Toate',
  history_search_title: 'Căutări',
  event_date: 'Data și ora',
  event_details: 'Detalii',
  event_IP: 'Adresa IP',
  no_history: 'Istoricul este gol',
  no_notifications: 'Nu aveți notificări',
  notifications_list: 'Notificări',
};
