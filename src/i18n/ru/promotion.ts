/*
 * Supplies the Russian texts for paid promotion: booster, highlighting, labels, wide card,
 * packages and the subscription that removes banners. The services follow a common course:
 * choosing and confirming with a price, a success line once it is on, and a question with a
 * warning before it is switched off. For highlighting, labels and the wide card that warning is
 * the same sentence under three keys, so a new refund rule has to be written in each. Packages
 * have their own warning, which adds that the advert falls back to BASIC placement.
 */
import type { promotion as ro } from '@/i18n/ro/promotion';

/**
 * Some values are beginnings of a line and end in a space, among them `booster_max`,
 * `booster_min`, `package_benefit_3`, `term` and `block_ads_price_title`; trimming them would glue
 * the next word or number on. With 30 after it, `package_benefit_3` reads "До 30". The booster
 * texts come in versions for one advert and for several: the single checkbox shows one price
 * through `{{ price }}`, the multiple one links to a list, as prices can differ between adverts.
 * `booster_budget_error` describes a lower bound: with a click at 5, a daily budget of 4 is too
 * low and 5 is enough.
 */
export const promotion: typeof ro = {
  // Success lines
  auto_republication_deactivate: 'Автоподнятие отключено',
  auto_republication_success: 'Автоподнятие включено',
  booster_success: 'Бустер запущен',
  go_to_ad: 'К объявлению',
  highlight_activate: 'Выделение включено',
  highlight_deactivate: 'Выделение отключено',
  labels_activate: 'Метка включена',
  labels_deactivate: 'Метка отключена',
  package_updated_successfully: 'Пакет продвижения подключен',
  republication_activate: 'Объявление поднято',
  success_ad_edit: 'Объявление изменено',
  success_add_ad_Tavlo: 'Объявление опубликовано на Tavlo',
  widecard_activate: 'Широкая карточка включена',
  widecard_deactivate: 'Широкая карточка отключена',

  // Confirmation of paid services
  category: 'Категория',
  money_remain: 'В кошельке',
  need_to_replenish: 'Пополните кошелек на',
  not_active: 'Услуга недоступна для этого объявления',
  not_completed: 'Объявление не заполнено',
  not_enough_money: 'Недостаточно средств',
  price_per_day: 'Цена за день',
  remove_money: 'Отключить',
  total_for: 'Итого за',
  validity_title: 'Срок действия',

  // Booster
  auction_high: 'Высокая видимость',
  auction_low: 'Низкая видимость',
  best_position: 'Чем выше цена за клик, тем лучше позиция',
  booster_autorep_checkbox_text: 'Автоматически поднимать объявление по истечении срока за {{ price }} MDL',
  booster_autorep_checkbox_text_multiple:
    'Автоматически поднимать объявления по истечении срока. <0>Посмотреть цены</0>',
  booster_autorep_warning:
    'Когда срок объявления истекает, бустер останавливается. Автоподнятие сохранит настройки бустера.',
  booster_autorep_warning_multiple:
    'Когда срок объявлений истекает, бустеры останавливаются. Автоподнятие сохранит настройки бустеров.',
  booster_budget: 'Дневной бюджет',
  booster_budget_error: 'Дневной бюджет не может быть ниже цены за клик',
  booster_confirm: 'Подтверждение бустера',
  booster_duration: 'Срок:',
  booster_key_one: 'Вы платите только за клики',
  booster_key_two: 'Вы сами выбираете бюджет и срок',
  booster_key_three: 'Объявление показывается на самых заметных местах',
  booster_link: 'Как работает бустер',
  booster_max: 'Максимум - ',
  booster_min: 'Минимум - ',
  booster_preview_description:
    'Бустер показывает объявление подходящим покупателям и приносит <1>больше просмотров</1>.',
  booster_title: 'Настройки бустера',
  buster_no_limit: 'без ограничений',
  my_ads_booster: 'Продавайте быстрее с бустером',
  price_click: 'Цена за клик',
  price_per_click: 'Цена за клик',

  // Highlighting
  animate: 'Анимация',
  border: 'Рамка',
  highlight_product_is_activated: 'Для объявления уже включено выделение',
  highlight_remove_description: 'Услуга отключится сразу, деньги не возвращаются.',
  highlight_remove_question: 'Отключить выделение?',
  not_enough_photos: 'Для анимации нужно минимум 2 фотографии',
  remove_highlight: 'Отключить выделение',

  // Labels
  choose_label: 'Выберите метку',
  label_remove_description: 'Услуга отключится сразу, деньги не возвращаются.',
  label_remove_question: 'Отключить метку?',
  missing_cadastr_number: 'Добавьте в объявление кадастровый номер',
  no_available_labels: 'Для этого объявления нет доступных меток',
  one_hour_change_label: 'Метку можно менять только раз в час',
  you_are_selected_one: 'Выбрана метка из скрытых',

  // Wide card
  wide_card: 'Широкая карточка',
  wide_card_not_enough_photos: 'Для широкой карточки нужно минимум 2 фотографии',
  widecard_remove_description: 'Услуга отключится сразу, деньги не возвращаются.',
  widecard_remove_question: 'Отключить широкую карточку?',

  // Packages
  basic_benefit: 'Объявление без услуг продвижения',
  change_package: 'Изменить пакет',
  choose_another_package: 'Выбрать другой пакет',
  lift_packages: 'Пакеты продвижения',
  package_benefit_3: 'До ',
  packages_switch: 'Продлевать пакет автоматически',
  reject_package: 'Отключить пакет продвижения?',
  reject_package_info:
    'Если отключить пакет раньше срока, деньги не вернутся в кошелек, а объявление перейдет на размещение BASIC.',
  renew_automatically_removed: 'Автопродление отключено',
  renew_automatically_saved: 'Автопродление включено',
  term: 'Действует ',

  // Application without advertising
  block_ads_description: 'Отключите рекламные баннеры на всех устройствах вашего аккаунта.',
  block_ads_duration_desc: 'Подписка продлевается автоматически после каждого периода',
  block_ads_duration_title: 'Период: ',
  block_ads_info_canceled:
    'Подписка отменена. Ее можно снова подключить в любой момент. <0>Смотреть правила</0>',
  block_ads_info_expired: 'Подписку можно отключить в любой момент. <0>Смотреть правила</0>',
  block_ads_info_text:
    'Отключаются только баннеры рекламных сетей, продвигаемые объявления остаются. <0>Смотреть правила</0>',
  block_ads_mdl: 'MDL',
  block_ads_price: 'одна на все устройства',
  block_ads_price_desc: 'Сумма списывается с кошелька',
  block_ads_price_title: 'Плата: ',
  block_ads_rules_text: 'Принимаю <1>правила сайта</1>',
  block_ads_screen: 'Без рекламы',
  block_ads_title: 'Tavlo без рекламных баннеров',
  changed_ads_block_status: 'Подписка «Без рекламы» обновлена',
};
