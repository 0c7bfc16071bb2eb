/**
 * Supplies the Romanian wording for paid promotion: success lines, confirmation, booster,
 * highlighting, labels, wide card, packages and the subscription that removes banners. Several
 * texts, such as booster_max, term and block_ads_price_title, end in a space because a value is
 * joined on; trimmed, "Maximum - " and 10 would run together. The single-advert checkbox names one
 * {{ price }}, while the text for several links to a price list, as one amount may not fit them
 * all. booster_budget_error states that the daily budget may equal the click price but not fall
 * below it: with 2 per click, 2 passes and 1 does not.
 */
export const promotion = {
  // Success lines
  auto_republication_deactivate: 'Republicarea automată a fost dezactivată',
  auto_republication_success: 'Republicarea automată a fost activată',
  booster_success: 'Boosterul a fost activat',
  go_to_ad: 'Vezi anunțul',
  highlight_activate: 'Evidențierea a fost activată',
  highlight_deactivate: 'Evidențierea a fost dezactivată',
  labels_activate: 'Eticheta a fost activată',
  labels_deactivate: 'Eticheta a fost dezactivată',
  package_updated_successfully: 'Pachetul de promovare a fost activat',
  republication_activate: 'Anunțul a fost republicat',
  success_ad_edit: 'Anunțul a fost modificat',
  success_add_ad_Tavlo: 'Anunțul a fost publicat pe Tavlo',
  widecard_activate: 'Cardul extins a fost activat',
  widecard_deactivate: 'Cardul extins a fost dezactivat',

  // Confirmation of paid services
  category: 'Categoria',
  money_remain: 'În portofel',
  need_to_replenish: 'Alimentați portofelul cu',
  not_active: 'Serviciu indisponibil pentru acest anunț',
  not_completed: 'Anunțul nu este completat',
  not_enough_money: 'Fonduri insuficiente',
  price_per_day: 'Preț pe zi',
  remove_money: 'Dezactivează',
  total_for: 'Total pentru',
  validity_title: 'Valabilitate',

  // Booster
  auction_high: 'Vizibilitate mare',
  auction_low: 'Vizibilitate mică',
  best_position: 'Cu cât prețul pe clic este mai mare, cu atât poziția este mai bună',
  booster_autorep_checkbox_text: 'Republică automat anunțul la expirare, cu {{ price }} MDL',
  booster_autorep_checkbox_text_multiple: 'Republică automat anunțurile la expirare. <0>Vezi prețurile</0>',
  booster_autorep_warning:
    'Când anunțul expiră, boosterul se oprește. Republicarea automată păstrează setările boosterului.',
  booster_autorep_warning_multiple:
    'Când anunțurile expiră, boosterele se opresc. Republicarea automată păstrează setările boosterelor.',
  booster_budget: 'Buget zilnic',
  booster_budget_error: 'Bugetul zilnic nu poate fi mai mic decât prețul pe clic',
  booster_confirm: 'Confirmarea boosterului',
  booster_duration: 'Durata:',
  booster_key_one: 'Plătiți doar pentru clicuri',
  booster_key_two: 'Dvs. stabiliți bugetul și durata',
  booster_key_three: 'Anunțul apare în locurile cele mai vizibile',
  booster_link: 'Cum funcționează boosterul',
  booster_max: 'Maximum - ',
  booster_min: 'Minimum - ',
  booster_preview_description:
    'Boosterul afișează anunțul cumpărătorilor potriviți și aduce <1>mai multe vizualizări</1>.',
  booster_title: 'Setările boosterului',
  buster_no_limit: 'fără limită',
  my_ads_booster: 'Vindeți mai repede cu boosterul',
  price_click: 'Prețul pe clic',
  price_per_click: 'Prețul pe clic',

  // Highlighting
  animate: 'Animație',
  border: 'Chenar',
  highlight_product_is_activated: 'Pentru anunț este deja activată evidențierea',
  highlight_remove_description: 'Serviciul se va opri imediat, iar banii nu se returnează.',
  highlight_remove_question: 'Doriți să dezactivați evidențierea?',
  not_enough_photos: 'Pentru animație sunt necesare cel puțin 2 fotografii',
  remove_highlight: 'Dezactivează evidențierea',

  // Labels
  choose_label: 'Alegeți eticheta',
  label_remove_description: 'Serviciul se va opri imediat, iar banii nu se returnează.',
  label_remove_question: 'Doriți să dezactivați eticheta?',
  missing_cadastr_number: 'Adăugați în anunț numărul cadastral',
  no_available_labels: 'Nu sunt etichete disponibile pentru acest anunț',
  one_hour_change_label: 'Eticheta poate fi schimbată doar o dată pe oră',
  you_are_selected_one: 'Ați ales una din lista ascunsă',

  // Wide card
  wide_card: 'Card extins',
  wide_card_not_enough_photos: 'Pentru cardul extins sunt necesare cel puțin 2 fotografii',
  widecard_remove_description: 'Serviciul se va opri imediat, iar banii nu se returnează.',
  widecard_remove_question: 'Doriți să dezactivați cardul extins?',

  // Packages
  basic_benefit: 'Anunț fără servicii de promovare',
  change_package: 'Schimbă pachetul',
  choose_another_package: 'Alege alt pachet',
  lift_packages: 'Pachete de promovare',
  package_benefit_3: 'De ',
  packages_switch: 'Reînnoiește automat pachetul',
  reject_package: 'Doriți să dezactivați pachetul de promovare?',
  reject_package_info:
    'Dacă dezactivați pachetul înainte de termen, banii nu revin în portofel, iar anunțul trece la plasarea BASIC.',
  renew_automatically_removed: 'Reînnoirea automată a fost dezactivată',
  renew_automatically_saved: 'Reînnoirea automată a fost activată',
  term: 'Valabil ',

  // Application without advertising
  block_ads_description: 'Dezactivați bannerele publicitare pe toate dispozitivele contului dvs.',
  block_ads_duration_desc: 'Abonamentul se reînnoiește automat după fiecare perioadă',
  block_ads_duration_title: 'Perioada: ',
  block_ads_info_canceled:
    'Abonamentul a fost anulat. Îl puteți activa din nou oricând. <0>Vezi regulile</0>',
  block_ads_info_expired: 'Puteți dezactiva abonamentul oricând. <0>Vezi regulile</0>',
  block_ads_info_text:
    'Se dezactivează doar bannerele rețelelor de publicitate; anunțurile promovate rămân vizibile. <0>Vezi regulile</0>',
  block_ads_mdl: 'MDL',
  block_ads_price: 'aceeași pentru toate dispozitivele',
  block_ads_price_desc: 'Suma se achită din portofel',
  block_ads_price_title: 'Plata: ',
  block_ads_rules_text: 'Sunt de acord cu <1>regulile site-ului</1>',
  block_ads_screen: 'Fără publicitate',
  block_ads_title: 'Tavlo fără bannere publicitare',
  changed_ads_block_status: 'Abonamentul „Fără publicitate” a fost actualizat',
};
