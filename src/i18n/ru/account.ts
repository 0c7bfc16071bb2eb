/*
 * Supplies the Russian texts for account settings, personal data, support, signing in and out,
 * account deletion, business accounts and the Viber bot. Two kinds of inserted value meet here.
 * The site host, support phone and support e-mail come from configuration and are built into the
 * strings once, when the module loads. Values in double braces, such as `{{phone}}` or
 * `{{loginName}}`, stay in the string as plain characters until the text is shown. Configuration
 * must therefore be ready before this module is first imported, and a later change to it does not
 * reach these texts.
 */
import { supportPhoneDisplay } from '@/config/services';
import type { account as ro } from '@/i18n/ro/account';
import { settings } from '@/platform/settings';

/**
 * The annotation requires the same keys as the Romanian object, but the compiler does not compare
 * what stands inside the strings. A lost `{{login}}` or a swapped tag number goes unnoticed, so
 * check them by hand. Tag numbers are meaningful and start at 0 or 1 depending on the text: in the
 * deletion errors `<0>` wraps the phone and `<1>` the e-mail, while `agree_terms_and_policy` uses
 * 1 for the terms and 2 for the policy. Deletion has three refusals: money left, profile needing a
 * check, and both together. `delete_account_data` concerns data on this device, `delete_account`
 * the account itself.
 */
export const account: typeof ro = {
  // Settings
  about_app: 'О приложении',
  blocked_users: 'Заблокированные пользователи',
  contacts: 'Контакты',
  general: 'Общие данные',
  login_password: 'Имя пользователя и пароль',
  no_blocked_users: 'У вас нет заблокированных пользователей',
  password: 'Пароль',
  phone_confirm: 'Подтверждение телефона',
  rules_of_use: 'Правила пользования',
  theme: 'Тема',
  theme_dark: 'Темная тема',
  theme_light: 'Светлая тема',
  theme_system: 'Как в системе',
  theme_short_dark: 'Темная',
  theme_short_light: 'Светлая',
  theme_short_system: 'Системная',
  unverified: 'Не проверен',
  username: 'Имя пользователя',
  verified: 'Проверен',
  version: 'Версия',

  // Forms for one's own data
  change_photo: 'Сменить фото',
  email_none: 'Вы не указали адрес',
  first_name: 'Имя',
  last_name: 'Фамилия',
  new_password: 'Новый пароль',
  phone_remove: 'Удалить номер {{phone}}?',
  photo_rules: 'Фото должно соответствовать <1>правилам сайта</1>.',
  present_password: 'Текущий пароль',
  saved: 'Данные сохранены',

  // Support
  supportMessage: 'Написать',
  supportTitle: 'Есть вопрос? Позвоните или напишите нам.',

  // Signing in and out, several accounts
  add_account: 'Добавить аккаунт',
  agree_terms_and_policy:
    'Продолжая, вы принимаете <1>условия использования</1> и <2>политику конфиденциальности</2>',
  choose_another_account: 'Выбрать другой аккаунт',
  confirm_all_logout: 'Выйти из всех аккаунтов?',
  confirm_logout: 'Выйти из аккаунта?',
  create_new_account: 'Создать новый аккаунт',
  delete_account_data: 'Удалить данные аккаунта с этого устройства?',
  enter_again: 'Войти снова',
  enter_in: 'Вход в',
  logOut_all_accounts: 'Выйти из всех аккаунтов',
  login_again: 'Сеанс аккаунта <1>{{loginName}}</1> истек. Войдите снова, чтобы продолжить.',
  need_sign_in_to_use: 'Чтобы продолжить, нужно заново войти в аккаунт.',
  type_login_next_time:
    'При следующем входе в аккаунт <1>{{loginName}}</1> нужно будет снова ввести имя пользователя и пароль.',

  // Suspicious account
  check_account_info: 'Пройдите проверку профиля, чтобы продолжить. Подробности в правилах сайта.',
  need_check_account: 'Аккаунт нужно проверить',

  // Deletion of the account
  account_deletion: 'Удаление аккаунта',
  account_deletion_checkbox_text: `Принимаю <0>правила</0> <1>${settings.SITE_HOST}</1> <2>*</2>`,
  account_deletion_error_cash:
    'Аккаунт нельзя удалить, пока в кошельке есть деньги. Израсходуйте остаток и попробуйте снова.',
  account_deletion_error_cash_and_suspicious: `Аккаунт нельзя удалить: в кошельке есть деньги, а профиль требует проверки. Свяжитесь с нами: <0>${supportPhoneDisplay}</0> или <1>${settings.SUPPORT_EMAIL}</1>.`,
  account_deletion_error_suspicious: `Аккаунт нельзя удалить, так как профиль требует проверки. Свяжитесь с нами: <0>${supportPhoneDisplay}</0> или <1>${settings.SUPPORT_EMAIL}</1>.`,
  account_deletion_text_1:
    'Вы можете запросить удаление аккаунта в любой момент. Вместе с ним исчезнут ваши объявления, сообщения и избранное. Условия описаны в <0>правилах сайта</0>.',
  account_deletion_text_2:
    'После удаления аккаунт и его данные нельзя восстановить. Подтвердите, что хотите продолжить.',
  account_deletion_text_3: 'Ваш запрос принят и будет рассмотрен в течение 10 дней.',
  delete_account: 'Удалить аккаунт',

  // Business account
  business_account: 'Бизнес-аккаунт',
  business_account_children: 'Присоединенные аккаунты',
  business_account_mine: 'Мой аккаунт',
  business_account_none: 'У вас нет активной подписки Business',
  business_account_parent: 'Основной аккаунт',
  business_account_subscribed: 'Присоединен к аккаунту',
  business_confirm_deny: 'Отклонить',

  // Chat bot
  chat_bot_link: 'Подключить',
  chat_bot_question: 'Подключить чат-бот Viber к аккаунту {{login}}?',
  chat_bot_linked: 'Чат-бот Viber подключен к вашему профилю',
};
