/**
 * Supplies the Romanian wording of the personal cabinet: menu, own adverts and their actions,
 * hiding and deleting, and statistics. The hide and delete texts form a grid: services_ or
 * multi_services_, then hide or delete, then the paid services involved. The bare key is the
 * question and the suffixed key its explanation, so deleting several adverts with booster and
 * highlighting pairs multi_services_delete with multi_services_delete_withAllFunctions. Hiding
 * pauses a booster and leaves highlighting running for the paid period; deleting stops both. These
 * texts promise users what happens to their money, so they must change together with the billing
 * rules, in singular and plural alike.
 */
export const cabinet = {
  // Menu
  business_Tavlo: 'Tavlo Business',
  create_ad: 'Adaugă un anunț',
  enter_text_description: 'Intrați în cont pentru a folosi toate posibilitățile',
  logout: 'Ieși din cont',
  my_ads: 'Anunțurile mele',
  my_history: 'Istoric',
  my_reviews: 'Recenziile mele',
  settings: 'Setări',
  statistic: 'Statistică',
  support: 'Asistență',
  wallet: 'Portofel',

  // My adverts
  error_no_ads: 'Încă nu sunt anunțuri',
  my_ads_active: 'Active',
  my_ads_all: 'Toate',
  my_ads_blocked: 'Blocate',
  my_ads_drafts: 'Ciorne',
  my_ads_hide: 'Ascunse',
  my_ads_inactive: 'Inactive',
  my_ads_search: 'Căutați în anunțuri',

  // Actions with own adverts
  ad_list_promote: 'Promovează anunțul',
  ad_statistic: 'Statistica anunțului',
  add_label: 'Etichetă',
  booster: 'Booster',
  booster_edit: 'Modifică boosterul',
  colorize: 'Evidențiere',
  edit_auto_republication: 'Modifică republicarea automată',
  extend_ad: 'Prelungește anunțul',
  lift_package: 'Pachet de promovare',
  my_ad_event_history: 'Istoricul anunțului',
  need_pay: 'Achită publicarea',
  republication: 'Republicare',
  set_auto_republication: 'Republicare automată',

  // Hiding and deleting promoted adverts
  not_hidden: 'Nu s-a putut ascunde',
  not_shown: 'Nu s-a putut afișa',
  not_deleted: 'Nu s-a putut șterge',
  and_others: 'și încă {{others}}',
  services_hide: 'Doriți să ascundeți anunțul?',
  services_hide_without_active:
    'Anunțul nu va mai fi afișat celorlalți utilizatori. Îl puteți activa din nou oricând.',
  services_hide_withBooster:
    'Boosterul se va opri temporar și va porni cu aceleași setări când anunțul va fi din nou public. Bugetul zilnic necheltuit revine în portofel.',
  services_hide_withLabelFrame:
    'Evidențierea și etichetele rămân active pe toată perioada achitată. Banii pentru ele nu se returnează.',
  services_hide_withAllFunctions:
    'Boosterul se va opri temporar și va porni cu aceleași setări când anunțul va fi din nou public. Evidențierea și etichetele rămân active pe toată perioada achitată. În portofel revine doar bugetul necheltuit al boosterului.',
  services_hide_withPackage:
    'Serviciile plătite din pachet rămân active până la sfârșitul perioadei. Banii pentru ele nu se returnează.',
  services_delete: 'Doriți să ștergeți anunțul?',
  services_delete_without_active: 'Anunțul nu va mai fi afișat celorlalți utilizatori.',
  services_delete_withBooster:
    'Campania boosterului se va opri, iar setările și statistica ei vor fi șterse.',
  services_delete_withLabelFrame:
    'Evidențierea și etichetele se vor opri. Banii pentru ele nu se returnează.',
  services_delete_withAllFunctions:
    'Campania boosterului se va opri, iar setările și statistica ei vor fi șterse. Evidențierea și etichetele se vor opri. În portofel revine doar bugetul necheltuit al boosterului.',
  services_delete_withPackage:
    'Serviciile plătite din pachet se vor opri. Banii pentru ele nu se returnează.',
  multi_services_hide: 'Doriți să ascundeți anunțurile?',
  multi_services_hide_without_active:
    'Anunțurile nu vor mai fi afișate celorlalți utilizatori. Le puteți activa din nou oricând.',
  multi_services_hide_withBooster:
    'Boosterele se vor opri temporar și vor porni cu aceleași setări când anunțurile vor fi din nou publice. Bugetul zilnic necheltuit revine în portofel.',
  multi_services_hide_withLabelFrame:
    'Evidențierea și etichetele anunțurilor rămân active pe toată perioada achitată. Banii pentru ele nu se returnează.',
  multi_services_hide_withAllFunctions:
    'Boosterele se vor opri temporar și vor porni cu aceleași setări când anunțurile vor fi din nou publice. Evidențierea și etichetele rămân active pe toată perioada achitată. În portofel revine doar bugetul necheltuit al boosterelor.',
  multi_services_hide_withPackage:
    'Serviciile plătite din pachete rămân active până la sfârșitul perioadei. Banii pentru ele nu se returnează.',
  multi_services_delete: 'Doriți să ștergeți anunțurile?',
  multi_services_delete_without_active: 'Anunțurile nu vor mai fi afișate celorlalți utilizatori.',
  multi_services_delete_withBooster:
    'Campaniile boosterelor se vor opri, iar setările și statistica lor vor fi șterse.',
  multi_services_delete_withLabelFrame:
    'Evidențierea și etichetele anunțurilor se vor opri. Banii pentru ele nu se returnează.',
  multi_services_delete_withAllFunctions:
    'Campaniile boosterelor se vor opri, iar setările și statistica lor vor fi șterse. Evidențierea și etichetele se vor opri. În portofel revine doar bugetul necheltuit al boosterelor.',
  multi_services_delete_withPackage:
    'Serviciile plătite din pachete se vor opri. Banii pentru ele nu se returnează.',

  // Statistics of an advert
  ad_statistics_booster: 'Booster',
  ad_statistics_simple: 'Vizualizări',
  as_option_clicks: 'Clicuri',
  as_option_ctr: 'CTR',
  as_option_impressions: 'Afișări',
  as_option_price: 'Cheltuieli',
  as_option_views: 'Vizualizări',
  budget: 'Buget',
  coverage: 'Acoperire',
  for_today: 'Pentru astăzi',
  in_favorites: 'În favorite',
  next_month: 'Luna următoare',
  previous_month: 'Luna precedentă',
  remain_budget: 'Buget rămas',
  spend_today: 'Cheltuit astăzi',
  spend_total: 'Cheltuit în total',
  total_view: 'Total vizualizări',
  views_counter_since_republication: 'Vizualizări de la ultima republicare',

  // Statistics of spending
  spends_account_remain: 'Sold în portofel',
  spends_all: 'Total',
  spends_services: 'Cheltuieli pentru servicii',
  st_category_Tavlo_business: 'Tavlo Business',
  st_category_ad_block: 'Fără publicitate',
  st_category_animation: 'Animație',
  st_category_autorepublish: 'Republicare automată',
  st_category_booster: 'Booster',
  st_category_frame: 'Chenar',
  st_category_frame_animation: 'Chenar și animație',
  st_category_label: 'Etichete',
  st_category_packages: 'Pachete de promovare',
  st_category_publish: 'Publicări',
  st_category_republish: 'Republicări',
  st_category_wide_card: 'Card extins',
};
