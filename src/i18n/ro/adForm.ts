/**
 * Supplies the Romanian wording for creating or editing an advert, from category choice and drafts
 * through field checks, price, contacts, media and address to the check before publication. Limit
 * messages end in a colon without a space, so the code that joins them adds the gap: minimum 5
 * should read "Valoarea minimă: 5". limit_ads_info instead carries its own space at both ends.
 * With the number after the noun, as in photo_limit, the wording fits whatever {{count}} is. The
 * 20 photos of more_photo and the minimum of two for animation are plain text and must be edited
 * by hand if those limits change.
 */
export const adForm = {
  // Category choice
  category_not_found: 'Categoria nu a fost găsită',
  choose_category_tooltip: 'Alegeți categoria pentru a începe publicarea anunțului',
  search_category: 'Căutați categoria',
  search_category_tooltip:
    'Scrieți denumirea produsului sau a serviciului, iar noi vă sugerăm categoria potrivită',
  search_subcategory: 'Căutați subcategoria',
  subcategory_not_found: 'Subcategoria nu a fost găsită',

  // Form and its draft
  ad_creation_title: 'Anunț nou',
  ad_edit_title: 'Editarea anunțului',
  already_started_creating_ad: 'Ați început deja să creați un anunț în categoria',
  companyName: 'Denumirea companiei',
  draft_desc:
    'Salvați ciorna pentru a termina anunțul mai târziu, din cabinetul personal? Dacă ieșiți fără salvare, ciorna va fi ștearsă.',
  draft_head: 'Părăsiți publicarea anunțului',
  saved_without_package: 'Pachetul ales nu mai este disponibil. Anunțul a fost salvat fără el.',
  return_to_draft: 'Reveniți la ciornă?',
  search_company_placeholder: 'Introduceți denumirea companiei',
  start_over: 'Începe din nou',
  yes_come_back: 'Da, revin',

  // Checks of the fields; a number or the field's name follows
  fill_field: 'Completați câmpul',
  greater_then: 'Valoarea minimă:',
  less_then: 'Valoarea maximă:',
  max_string_length: 'Număr maxim de caractere:',
  measurement_error: 'Specificați unitatea de măsură',
  min_quantity: 'Cantitatea minimă:',
  min_string_length: 'Număr minim de caractere:',
  price_mode_error: 'Specificați prețul',
  regex_error: 'Valoare neacceptată',
  rules_agree: 'Acceptați regulile pentru a continua',
  unit_error: 'Specificați unitatea de măsură',

  // Price
  PM_FIXED: 'Preț fix',
  PM_FROM: 'Preț de la',
  bargain: 'Licitație',
  bargain_error: 'Nu ați selectat câmpul "Negociere"',
  price_for: 'Preț pentru',
  price_from_title: 'Preț de la',

  // Contacts
  ad_phones_info: 'Cumpărătorii vă vor putea contacta doar prin mesaje',
  add_phone: 'Adaugă un număr de telefon',
  confirm_number: 'Confirmă numărul',
  confirmed_number: 'Număr confirmat',
  without_number: 'Doar mesaje, fără număr',

  // Photos and videos
  add_video_text: 'Adaugă video',
  ad_add_photo: 'Adaugă fotografii',
  animation_warning:
    'Serviciul „Animație” rămâne activ, dar are nevoie de cel puțin 2 fotografii pentru a funcționa corect.',
  camera: 'Fă o fotografie',
  from_library: 'Alege din galerie',
  main_photo: 'Principală',
  more_photo: 'Adăugați până la 20 de fotografii cu <0>tariful Business</0>',
  photo_limit: 'Numărul maxim de fotografii: {{count}}',
  photos_unreadable: 'Nu s-a putut citi: {{names}}',
  photo_text: 'Numărul maxim de fotografii: {{count}}. Prima va fi coperta anunțului.',
  move_earlier: 'Mută spre început',
  move_later: 'Mută spre sfârșit',
  video_link_error: 'Link incorect, încearcați să puneți altul',
  video_placeholder_text: 'Link YouTube sau Vimeo',
  video_text: 'Numărul maxim de videoclipuri: {{count}}. Adăugați linkuri YouTube sau Vimeo.',

  // Address
  add_address: 'Adaugă adresa',
  street_input_placeholder: 'Introduceți strada',
  street_no_result_description: 'Verificați denumirea sau folosiți strada așa cum ați scris-o',
  street_no_result_title: 'Strada nu a fost găsită',
  street_number_input_placeholder: 'Introduceți numărul casei',
  street_number_no_result_description: 'Verificați numărul sau folosiți-l așa cum l-ați scris',
  street_number_no_result_title: 'Numărul casei nu a fost găsit',
  street_number_use_undefined: 'Folosește acest număr',
  street_use_undefined: 'Folosește această stradă',

  // Rules of single categories
  limit_ads:
    'Ați folosit limita lunară de anunțuri gratuite în această subcategorie. Anunțurile peste limită sunt <1>contra plată</1>.',
  limit_ads_info: ' Următorul anunț gratuit va fi disponibil: ',
  medicine_fireworks_rules:
    'Anunțurile din această subcategorie cer <1>statutul de cont verificat</1> al unei persoane juridice și o licență valabilă.',
  real_estate_abroad_rules: 'Anunțurile din această subcategorie cer <1>statutul de cont verificat</1>.',
  work_rules:
    'Anunțurile din această subcategorie cer <1>statutul de cont verificat</1> al unei persoane juridice.',

  // Check before publication
  ad_status_warning_premoderation: 'Anunțul așteaptă verificarea',
  photo_required: 'Adăugați cel puțin două fotografii: pachetul face din ele o animație',
  premoderation_desc:
    'Înainte de publicare, verificăm dacă fiecare anunț din această categorie respectă regulile site-ului.',
  premoderation_desc_2: 'După ce primiți notificarea că anunțul a fost aprobat:',
  premoderation_one: 'Deschideți anunțul',
  premoderation_two: 'Apăsați butonul „Afișează”',
  premoderation_three: 'Achitați publicarea',
};
