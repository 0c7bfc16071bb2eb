/*
 * Supplies the Romanian wording for settings, personal data, support, signing in and out, account
 * checks, account deletion, business accounts and the chat bot. Most entries are fixed literals,
 * but three deletion texts are template literals that take in the support phone, the support
 * address or the site host. Those values are read once, when this module is first evaluated, so
 * the settings must already hold their final values by then. A later change to them does not reach
 * texts that have been built.
 */
import { supportPhoneDisplay } from '@/config/services';
import { settings } from '@/platform/settings';

/**
 * Two kinds of insertion meet here. A ${...} part is resolved while the object is built, whereas
 * {{phone}}, {{login}} and {{loginName}} stay in the string as written, for the displaying code to
 * fill under exactly those names. Numbered tags mark the words that get their own element, and the
 * numbering differs by entry: photo_rules starts at 1, account_deletion_text_1 at 0, so
 * renumbering a tag means changing its renderer too. Of the deletion refusals, money alone tells
 * the user to spend the balance, while both variants with a pending profile check give the phone
 * and e-mail instead.
 */
export const account = {
  // Settings
  about_app: 'Despre aplicație',
  blocked_users: 'Utilizatori blocați',
  contacts: 'Contacte',
  general: 'Date generale',
  login_password: 'Nume de utilizator și parolă',
  no_blocked_users: 'Nu aveți utilizatori blocați',
  password: 'Parolă',
  phone_confirm: 'Confirmarea telefonului',
  rules_of_use: 'Reguli de utilizare',
  theme: 'Tema',
  theme_dark: 'Temă întunecată',
  theme_light: 'Temă luminoasă',
  theme_system: 'Ca în sistem',
  theme_short_dark: 'Întunecată',
  theme_short_light: 'Luminoasă',
  theme_short_system: 'Sistem',
  unverified: 'Neverificat',
  username: 'Nume de utilizator',
  verified: 'Verificat',
  version: 'Versiunea',

  // Forms for one's own data
  change_photo: 'Schimbă fotografia',
  email_none: 'Nu ați indicat o adresă',
  first_name: 'Prenume',
  last_name: 'Nume de familie',
  new_password: 'Parolă nouă',
  phone_remove: 'Ștergeți numărul {{phone}}?',
  photo_rules: 'Fotografia trebuie să respecte <1>regulile site-ului</1>.',
  present_password: 'Parola actuală',
  saved: 'Datele au fost salvate',

  // Support
  supportMessage: 'Scrie-ne',
  supportTitle: 'Aveți o întrebare? Sunați-ne sau scrieți-ne.',

  // Signing in and out, several accounts
  add_account: 'Adaugă un cont',
  agree_terms_and_policy:
    'Continuând, acceptați <1>condițiile de utilizare</1> și <2>politica de confidențialitate</2>',
  choose_another_account: 'Alege alt cont',
  confirm_all_logout: 'Doriți să ieșiți din toate conturile?',
  confirm_logout: 'Doriți să ieșiți din cont?',
  create_new_account: 'Creează un cont nou',
  delete_account_data: 'Ștergeți datele contului de pe acest dispozitiv?',
  enter_again: 'Intră din nou',
  enter_in: 'Intrați în',
  logOut_all_accounts: 'Ieși din toate conturile',
  login_again: 'Sesiunea contului <1>{{loginName}}</1> a expirat. Intrați din nou pentru a continua.',
  need_sign_in_to_use: 'Pentru a continua, trebuie să intrați din nou în cont.',
  type_login_next_time:
    'La următoarea intrare în contul <1>{{loginName}}</1> va trebui să introduceți din nou numele de utilizator și parola.',

  // Suspicious account
  check_account_info: 'Verificați profilul pentru a continua. Detaliile sunt în regulile site-ului.',
  need_check_account: 'Contul trebuie verificat',

  // Deletion of the account
  account_deletion: 'Ștergerea contului',
  account_deletion_checkbox_text: `Am citit și accept <0>regulile</0> <1>${settings.SITE_HOST}</1> <2>*</2>`,
  account_deletion_error_cash:
    'Contul nu poate fi șters cât timp aveți bani în portofel. Folosiți soldul și încercați din nou.',
  account_deletion_error_cash_and_suspicious: `Contul nu poate fi șters: aveți bani în portofel, iar profilul necesită o verificare. Contactați-ne la <0>${supportPhoneDisplay}</0> sau <1>${settings.SUPPORT_EMAIL}</1>.`,
  account_deletion_error_suspicious: `Contul nu poate fi șters, deoarece profilul necesită o verificare. Contactați-ne la <0>${supportPhoneDisplay}</0> sau <1>${settings.SUPPORT_EMAIL}</1>.`,
  account_deletion_text_1:
    'Puteți cere ștergerea contului în orice moment. Odată cu el dispar anunțurile, mesajele și favoritele dvs. Condițiile sunt descrise în <0>regulile site-ului</0>.',
  account_deletion_text_2:
    'După ștergere, contul și datele lui nu mai pot fi recuperate. Confirmați că doriți să continuați.',
  account_deletion_text_3: 'Cererea dvs. a fost primită și va fi examinată în decurs de 10 zile.',
  delete_account: 'Șterge contul',

  // Business account
  business_account: 'Cont Business',
  business_account_children: 'Conturi atașate',
  business_account_mine: 'Contul meu',
  business_account_none: 'Nu aveți un abonament Business activ',
  business_account_parent: 'Cont principal',
  business_account_subscribed: 'Atașat la contul',
  business_confirm_deny: 'Respinge',

  // Chat bot
  chat_bot_link: 'Conectează',
  chat_bot_question: 'Conectați chatbotul Viber la contul {{login}}?',
  chat_bot_linked: 'Chatbotul Viber a fost conectat la profilul dvs.',
};
