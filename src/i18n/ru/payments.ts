/*
 * Supplies the Russian texts for paying: publishing and republishing adverts, the automatic
 * schedule, the wallet, bank cards and the cadastral report. Messages about an interrupted payment
 * tell the user whether money has moved, because that decides if paying again is right. After
 * `price_has_changed` the user checks the new sum and presses once more. After
 * `nothing_paid_sign_in` a retry costs nothing extra, while `cadastr_no_report` says the money is
 * gone and asks not to pay twice.
 */
import type { payments as ro } from '@/i18n/ro/payments';

/**
 * Keep the difference between those outcomes when rewording, since a blurred text could lead to a
 * double payment. `replenish_account_1` takes the amount, so 100 reads "Пополнить на 100 MDL".
 * `current_account_amount` and `min_replenish_amount` end in a colon because a sum follows, while
 * `account_current` is a heading without one. The numbers in the `cadastr_example_` keys are just
 * names; the texts cover a report being prepared, being ready and being downloaded.
 */
export const payments: typeof ro = {
  // Payment of an advert or a package
  account_current: 'Текущий баланс',
  hidden_meanwhile: 'За это время одно объявление скрыли',
  payment: 'Оплата',
  price_has_changed: 'Цена изменилась. Проверьте сумму и нажмите ещё раз.',

  // Republication
  publication_cost_dependency: 'Цена публикации зависит от категории объявления.',
  publication_price: 'Цена одной публикации',
  second_payment_ad: 'После оплаты объявление снова поднимется в начало списка.',
  total_sum: 'Общая сумма',

  // Automatic republication
  about_auto_republication: 'Об автоподнятии',
  activate_daily: 'На все дни',
  add_time: 'Добавить время',
  ask_enable_auto_republication: 'Поднимать объявление автоматически?',
  ask_enable_auto_republication_text_1: 'Настройте автоподнятие для этого объявления.',
  ask_enable_auto_republication_text_2: 'Выберите дни и часы, и больше не придется поднимать его вручную.',
  auto_republication_settings: 'Автоподнятие',
  autorepublication_disabled_for_category: 'Автоподнятие недоступно в этой категории',
  autorepublicator: 'Поднимайте объявление автоматически',
  autorepublicator_description: 'Объявление поднимается в начало списка в выбранные вами дни и часы.',
  autorepublicator_key_one: 'Больше просмотров каждый день',
  autorepublicator_key_two: 'Гибкое расписание на каждый день',
  autorepublicator_key_three: 'Не нужно поднимать вручную',
  manual_settings: 'Свое расписание',
  minimum_one_publication: 'Выберите хотя бы одну публикацию',
  total_auto_republication: 'Итого к оплате',
  total_week: 'Итого за неделю',

  // Wallet
  card_replenished: 'Кошелек пополнен',
  incoming: 'Поступления',
  outgoing: 'Расходы',
  replenish_account: 'Пополнить кошелек',

  // Cards and top-up
  accept_card_removal: 'Удалить карту?',
  add_card: 'Добавить карту',
  choose_variant_or_sum: 'Выберите вариант или введите сумму',
  current_account_amount: 'Текущий баланс:',
  invalid_email_error: 'Неверный e-mail',
  min_replenish_amount: 'Минимальная сумма:',
  my_cards: 'Мои карты',
  replenish_account_1: 'Пополнить на {{number}} MDL',
  replenish_wallet: 'Пополнить кошелек',
  test_transaction: 'Подтверждение платежа',
  test_transaction_description: 'Проверьте адрес e-mail, на который придет чек об оплате.',
  test_transaction_email_info: 'Чек придет на этот адрес',
  type_email: 'Введите e-mail',

  // Cadastral report
  cadastr_buy: 'Кадастровый отчет',
  cadastr_buy_info_button: 'Купить отчет',
  cadastr_buy_price: 'Цена отчета',
  cadastr_error: 'Оплата не прошла',
  cadastr_no_report:
    'Деньги списаны с кошелька, но отчет не пришел. Напишите в поддержку, не платите еще раз.',
  nothing_paid_sign_in:
    'Ничего не оплачено, так как потребовалось заново войти в аккаунт. Попробуйте ещё раз.',
  cadastr_success: 'Отчет оплачен',
  cadastr_example_28: 'Ваш кадастровый отчет',
  cadastr_example_29: 'Отчет готов через несколько минут после оплаты.',
  cadastr_example_30: 'Готовится…',
  cadastr_example_31: 'Скачать PDF',
  cadastr_example_32: 'Отчет готов. Его можно скачать.',
  file_saved_to: 'Файл сохранен в',
  no_money: 'Недостаточно средств. Пополните кошелек',
  report_not_saved: 'Отчет не сохранен',
};
