/**
 * Supplies the Romanian wording for paying for adverts, republication by hand or on a schedule,
 * the wallet, cards and the cadastral report. The report has three different bad outcomes that
 * must not be mixed up: cadastr_error says the payment failed, nothing_paid_sign_in says no money
 * moved and invites another try, and cadastr_no_report says the money is gone and warns against
 * paying again. Showing the wrong one could make a user pay twice. replenish_account_1 takes
 * {{number}} and already contains the currency, so 100 gives "Alimentează cu 100 MDL".
 * file_saved_to ends without a full stop because the location follows it.
 */
export const payments = {
  // Payment of an advert or a package
  account_current: 'Sold curent',
  hidden_meanwhile: 'Un anunț a fost ascuns între timp',
  payment: 'Achitare',
  price_has_changed: 'Prețul s-a schimbat. Verificați suma și apăsați din nou.',

  // Republication
  publication_cost_dependency: 'Prețul unei publicări depinde de categoria anunțului.',
  publication_price: 'Prețul unei publicări',
  second_payment_ad: 'După plată, anunțul va urca din nou în capul listei.',
  total_sum: 'Suma totală',

  // Automatic republication
  about_auto_republication: 'Despre republicarea automată',
  activate_daily: 'În toate zilele',
  add_time: 'Adaugă ora',
  ask_enable_auto_republication: 'Republicați anunțul automat?',
  ask_enable_auto_republication_text_1: 'Configurați republicarea automată pentru acest anunț.',
  ask_enable_auto_republication_text_2: 'Alegeți zilele și orele, iar noi îl republicăm în locul dvs.',
  auto_republication_settings: 'Republicare automată',
  autorepublication_disabled_for_category: 'Republicarea automată nu este disponibilă în această categorie',
  autorepublicator: 'Republicați anunțul automat',
  autorepublicator_description: 'Anunțul urcă în capul listei în zilele și la orele alese de dvs.',
  autorepublicator_key_one: 'Mai multe vizualizări în fiecare zi',
  autorepublicator_key_two: 'Program flexibil pentru fiecare zi',
  autorepublicator_key_three: 'Fără republicare manuală',
  manual_settings: 'Program propriu',
  minimum_one_publication: 'Alegeți cel puțin o publicare',
  total_auto_republication: 'Total spre plată',
  total_week: 'Total pe săptămână',

  // Wallet
  card_replenished: 'Portofelul a fost alimentat',
  incoming: 'Intrări',
  outgoing: 'Cheltuieli',
  replenish_account: 'Alimentează portofelul',

  // Cards and top-up
  accept_card_removal: 'Doriți să ștergeți cardul?',
  add_card: 'Adaugă un card',
  choose_variant_or_sum: 'Alegeți o variantă sau introduceți suma',
  current_account_amount: 'Sold curent:',
  invalid_email_error: 'e-mail incorect',
  min_replenish_amount: 'Suma minimă:',
  my_cards: 'Cardurile mele',
  replenish_account_1: 'Alimentează cu {{number}} MDL',
  replenish_wallet: 'Alimentează portofelul',
  test_transaction: 'Confirmarea plății',
  test_transaction_description: 'Verificați adresa de e-mail la care veți primi bonul de plată.',
  test_transaction_email_info: 'Bonul va fi trimis la această adresă',
  type_email: 'Introduceți adresa de e-mail',

  // Cadastral report
  cadastr_buy: 'Raport cadastral',
  cadastr_buy_info_button: 'Cumpără raportul',
  cadastr_buy_price: 'Prețul raportului',
  cadastr_error: 'Achitarea nu a reușit',
  cadastr_no_report:
    'Banii au fost retrași din portofel, dar raportul nu a sosit. Scrieți la asistență, nu plătiți încă o dată.',
  nothing_paid_sign_in:
    'Nu s-a plătit nimic, deoarece a trebuit să intrați din nou în cont. Încercați încă o dată.',
  cadastr_success: 'Raportul a fost achitat',
  cadastr_example_28: 'Raportul dvs. cadastral',
  cadastr_example_29: 'Raportul este gata la câteva minute după achitare.',
  cadastr_example_30: 'Se pregătește…',
  cadastr_example_31: 'Descarcă PDF',
  cadastr_example_32: 'Raportul este gata. Îl puteți descărca.',
  file_saved_to: 'Fișierul a fost salvat în',
  no_money: 'Fonduri insuficiente. Alimentați portofelul',
  report_not_saved: 'Raportul nu a fost salvat',
};
