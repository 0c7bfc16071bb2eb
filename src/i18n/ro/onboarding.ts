/**
 * Supplies the Romanian wording of the introductory tour on the home screen, the category list,
 * the advert form and the cabinet. A step's key joins the screen, a number and _title or
 * _description, and the two parts belong together on display. The numbers are names rather than
 * positions: the home steps run 0 to 3, then 5 and 6, so a key cannot be worked out by counting
 * steps. onboarding_language_ru is in Russian because it must be readable to someone who does not
 * know Romanian; translating it would defeat its use. The last home step tells the user to press
 * „+”, so it depends on that button's look.
 */
export const onboarding = {
  onboarding_next_step: 'Mai departe',
  onboarding_skip: 'Omite',
  onboarding_start_tutorial: 'Începe turul',
  onboarding_language_ro: 'Continuă în română',
  onboarding_language_ru: 'Продолжить на русском',

  // Home
  onboarding_home_0_title: 'Bun venit în noul Tavlo!',
  onboarding_home_0_description:
    'Vă arătăm în câțiva pași cum să găsiți rapid ce căutați și cum să vindeți ce nu vă mai trebuie.',
  onboarding_home_1_title: 'Cabinetul personal',
  onboarding_home_1_description:
    'Intrați în cont pentru a scrie vânzătorilor, a păstra anunțurile favorite și a schimba setările.',
  onboarding_home_2_title: 'Categorii populare',
  onboarding_home_2_description: 'Cele mai căutate categorii sunt mereu la îndemână, la o singură atingere.',
  onboarding_home_3_title: 'Toate categoriile',
  onboarding_home_3_description:
    'De la automobile și apartamente până la servicii: aici găsiți lista completă.',
  onboarding_home_5_title: 'Căutare',
  onboarding_home_5_description: 'Scrieți ce căutați, iar noi vă sugerăm categoria și anunțurile potrivite.',
  onboarding_home_6_title: 'Publicați un anunț',
  onboarding_home_6_description:
    'Apăsați „+”, adăugați fotografii și prețul, iar anunțul ajunge la mii de cumpărători.',

  // All categories
  onboarding_all_categories_0_title: 'Toate categoriile într-un singur loc',
  onboarding_all_categories_0_description:
    'Alegeți o categorie, apoi o subcategorie, și vedeți imediat anunțurile potrivite.',
  onboarding_all_categories_0_learn: 'Deschide prima categorie',

  // Advert form
  onboarding_adForm_1_title: 'Și mai multe vânzări',
  onboarding_adForm_1_description: 'Un anunț în două limbi are șanse mai mari să primească comenzi.',

  // Cabinet
  more_about_cabinet: 'Vezi posibilitățile',
  onboarding_profile_0_title: 'Cabinetul dvs. personal',
  onboarding_profile_0_description: 'Parcurgeți un scurt tur și aflați ce puteți face din cont.',
  onboarding_profile_1_title: 'Anunțurile mele',
  onboarding_profile_1_description: 'Gestionați anunțurile: editați-le, promovați-le și urmăriți statistica.',
  onboarding_profile_3_title: 'Favorite',
  onboarding_profile_3_description:
    'Abonările dvs. la anunțuri, categorii, filtre și vânzători, cu notificări despre noutăți.',
  onboarding_profile_4_title: 'Tavlo Business',
  onboarding_profile_4_description:
    'Vedeți în detaliu cât cheltuiți pentru publicarea și promovarea anunțurilor.',
  onboarding_profile_unauthorized_title: 'Intrați în cont',
  onboarding_profile_unauthorized_description:
    'Astfel puteți trimite mesaje, salva anunțurile preferate și schimba setările.',
};
