/*
 * Supplies the Russian wording for signing in, registering and confirming a phone number, with the
 * error messages gathered in a nested group. The Romanian dictionary fixes the keys at both levels
 * through its type.
 */
import type { signIn as ro } from '@/i18n/ro/signIn';

/**
 * Names in double braces, phone and seconds, are filled in at run time and must stay untranslated,
 * as must the numbered tags around links. The limits of 3 to 30 characters for a login and 8 for a
 * password appear both in the hints and in the errors, so a new limit means editing both places.
 */
export const signIn: typeof ro = {
  signed_in: 'Вы вошли в аккаунт',
  sign_in_no_account: 'Нет аккаунта?',
  sign_up: 'Регистрация',
  sign_up_has_account: 'Уже есть аккаунт?',
  sign_up_login_hint: 'От 3 до 30 латинских букв и цифр',
  sign_up_password_hint: 'Не меньше 8 символов',
  sign_up_rules: 'Регистрируясь, вы принимаете <1>правила сайта</1> и <2>политику конфиденциальности</2>',
  show_password: 'Показать пароль',
  hide_password: 'Скрыть пароль',

  phone_code: 'Код из SMS',
  phone_code_sent: 'Мы отправили код на номер <1>{{phone}}</1>',
  phone_code_again: 'Отправить другой код',
  phone_code_again_later: 'Другой код через {{seconds}} с',
  phone_other: 'Другой номер',
  phone_add_rules: 'Номер появится в объявлениях, только если вы его выберете. Прочитайте <1>правила</1>.',

  sign_in_errors: {
    empty: 'Заполните поле',
    wrong_credentials: 'Неверное имя пользователя или пароль',
    wrong_login: 'От 3 до 30 латинских букв или цифр, без пробелов',
    login_taken: 'Это имя занято, выберите другое',
    weak_password: 'В пароле должно быть не меньше 8 символов',
    wrong_phone: 'Введите молдавский номер, например 069 123 456',
    phone_taken: 'Номер уже использует другой аккаунт',
    wrong_code: 'Неверный код',
    wrong_password: 'Текущий пароль неверен',
    wrong_email: 'Введите адрес электронной почты, например imya@exemplu.md',
    email_taken: 'Адрес уже использует другой аккаунт',
    too_many_attempts: 'Слишком много попыток. Вернитесь через несколько минут.',
    unexpected: 'Сервис сейчас не отвечает. Попробуйте немного позже.',
  },
};
