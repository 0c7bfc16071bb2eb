/**
 * Holds the Romanian texts for a seller's page and for reviews: the profile, writing a review,
 * answering or deleting one, and the reasons a review is refused. It is a plain flat object
 * without `as const`, so its values have type string and a translation typed from it may carry
 * other words under the same keys. Key spellings such as `review_is_sended` are part of that
 * contract. `enable_reviews` wraps its call to action in a numbered tag, while
 * `own_profile_enable_reviews` says the same without markup. The limit of three reviews a day is
 * written out in words, so a changed limit needs a new text.
 */
export const sellers = {
  // Seller's profile and company page
  company_page: 'Pagina companiei',
  follow: 'Urmărește',
  profile: 'Profil',
  seller_ads: 'Anunțuri',
  seller_contacts: 'Contacte',
  seller_review: 'Recenzii',
  sellers_name: 'Nume',
  sellers_phones: 'Telefoane',
  subscribe_to_notifications: 'Notificări despre anunțuri noi',
  unverified_profile: 'Profil neverificat',
  verified_profile: 'Profil verificat',

  // Writing a review
  enter_button: 'Intră în cont / Înregistrează-te',
  leave_review: 'Scrie o recenzie',
  not_authorized: 'Intrați în cont pentru a lăsa o recenzie',
  review_is_sended: 'Recenzia a fost adăugată',
  review_not_logined: 'Doar utilizatorii înregistrați pot lăsa recenzii.',
  review_without_number:
    'Pot lăsa recenzii doar conturile cu cel puțin un număr de telefon din Moldova confirmat.',
  verify_phone: 'Confirmă numărul de telefon',
  write_review: 'Scrieți o recenzie despre acest utilizator',

  // Reviews and answers
  already_graded: 'Ați evaluat deja',
  delete_response: 'Doriți să ștergeți răspunsul la recenzie?',
  delete_review: 'Doriți să ștergeți recenzia?',
  more_reviews: 'Mai multe recenzii',
  not_useful: 'Inutilă',
  response: 'Răspunde',
  review_relevance: 'A fost utilă?',
  useful: 'Utilă',
  write_response: 'Scrieți un răspuns',
  your_review: 'Recenzia dvs.',
  your_review_grade: 'Evaluarea recenziei dvs.',

  // Reviews switched off or forbidden
  blocked_reviews: 'Administrația v-a interzis recenziile.',
  disabled_reviews:
    'Acest utilizator nu primește recenzii: le-a dezactivat sau i-au fost interzise de administrație.',
  enable_reviews: 'Pentru a lăsa recenzii, <0>activați recenziile</0> pe pagina dvs.',
  own_profile_enable_reviews: 'Pentru a lăsa recenzii, activați recenziile pe pagina dvs.',
  posting_limited_reviews: 'Puteți lăsa cel mult trei recenzii pe zi.',
  reviews_deactivation_text:
    'Fiecare utilizator decide dacă primește recenzii pe pagina sa. Dacă le dezactivați, nimeni nu le va vedea în profilul dvs., iar dvs. nu veți putea lăsa recenzii altora.',
  reviews_disabled: 'Recenziile sunt dezactivate',
  reviews_enabled: 'Recenziile sunt activate',
};
