/*
 * Supplies the Russian texts for creating and editing an advert, from choosing a category through
 * drafts, field checks, price, contacts, media and address to the check before publication.
 * Several texts are fragments completed by what is put after them: the limits end in a colon, and
 * `already_started_creating_ad` ends where the category's name belongs. The premoderation texts
 * form one sequence: `premoderation_desc_2` ends in a colon and leads into three steps, which are
 * to open the advert, press the show button and pay. Changing the order of those steps would
 * change the instructions.
 */
import type { adForm as ro } from '@/i18n/ro/adForm';

/**
 * `greater_then` carries the text for a minimum and `less_then` the one for a maximum: the key
 * says how the value must compare, the text names the bound. With a minimum of 5 the user reads
 * the "Минимальное значение:" line followed by 5. Photo and video limits put `{{count}}` after a
 * colon, so the Russian noun keeps one form whether the number is 1, 3 or 20. Other limits are
 * fixed in the words, such as 20 photos with Business or two photos for animation, and must be
 * edited by hand if the rule changes. The spaces around `limit_ads_info` separate it from its
 * neighbours.
 */
export const adForm: typeof ro = {
  // Category choice
  category_not_found: 'Категория не найдена',
  choose_category_tooltip: 'Выберите категорию, чтобы начать подачу объявления',
  search_category: 'Найти категорию',
  search_category_tooltip: 'Введите название товара или услуги, и мы подскажем подходящую категорию',
  search_subcategory: 'Найти подкатегорию',
  subcategory_not_found: 'Подкатегория не найдена',

  // Form and its draft
  ad_creation_title: 'Новое объявление',
  ad_edit_title: 'Редактирование объявления',
  already_started_creating_ad: 'Вы уже начали создавать объявление в категории',
  companyName: 'Название компании',
  draft_desc:
    'Сохранить черновик, чтобы закончить объявление позже в личном кабинете? Если выйти без сохранения, черновик будет удален.',
  draft_head: 'Вы покидаете подачу объявления',
  saved_without_package: 'Выбранный пакет больше недоступен. Объявление сохранено без него.',
  return_to_draft: 'Вернуться к черновику?',
  search_company_placeholder: 'Введите название компании',
  start_over: 'Начать заново',
  yes_come_back: 'Да, вернуться',

  // Checks of the fields; a number or the field's name follows
  fill_field: 'Заполните поле',
  greater_then: 'Минимальное значение:',
  less_then: 'Максимальное значение:',
  max_string_length: 'Максимальное число символов:',
  measurement_error: 'Укажите единицу измерения',
  min_quantity: 'Минимальное количество:',
  min_string_length: 'Минимальное число символов:',
  price_mode_error: 'Укажите цену',
  regex_error: 'Недопустимое значение',
  rules_agree: 'Примите правила, чтобы продолжить',
  unit_error: 'Укажите единицу измерения',

  // Price
  PM_FIXED: 'Фиксированная цена',
  PM_FROM: 'Цена от',
  bargain: 'Торги',
  bargain_error: 'Не выбрано поле торги',
  price_for: 'Цена за',
  price_from_title: 'Цена от',

  // Contacts
  ad_phones_info: 'Покупатели смогут связаться с вами только через сообщения',
  add_phone: 'Добавить номер телефона',
  confirm_number: 'Подтвердить номер',
  confirmed_number: 'Номер подтвержден',
  without_number: 'Только сообщения, без номера',

  // Photos and videos
  add_video_text: 'Добавить видео',
  ad_add_photo: 'Добавить фото',
  animation_warning:
    'Услуга «Анимация» остается активной, но для правильной работы ей нужно минимум 2 фотографии.',
  camera: 'Сделать фото',
  from_library: 'Выбрать из галереи',
  main_photo: 'Главное',
  more_photo: 'Добавляйте до 20 фотографий с <0>тарифом Business</0>',
  photo_limit: 'Максимум фотографий: {{count}}',
  photos_unreadable: 'Не удалось прочитать: {{names}}',
  photo_text: 'Максимум фотографий: {{count}}. Первая станет обложкой объявления.',
  move_earlier: 'Переместить к началу',
  move_later: 'Переместить к концу',
  video_link_error: 'Некорректная ссылка, попробуйте вставить другую',
  video_placeholder_text: 'Ссылка на YouTube или Vimeo',
  video_text: 'Максимум видео: {{count}}. Добавляйте ссылки на YouTube или Vimeo.',

  // Address
  add_address: 'Добавить адрес',
  street_input_placeholder: 'Введите улицу',
  street_no_result_description: 'Проверьте название или оставьте улицу так, как вы ее ввели',
  street_no_result_title: 'Улица не найдена',
  street_number_input_placeholder: 'Введите номер дома',
  street_number_no_result_description: 'Проверьте номер или оставьте его так, как вы ввели',
  street_number_no_result_title: 'Номер дома не найден',
  street_number_use_undefined: 'Использовать этот номер',
  street_use_undefined: 'Использовать эту улицу',

  // Rules of single categories
  limit_ads:
    'Вы исчерпали месячный лимит бесплатных объявлений в этой подкатегории. Объявления сверх лимита <1>платные</1>.',
  limit_ads_info: ' Следующее бесплатное объявление станет доступно: ',
  medicine_fireworks_rules:
    'Для объявлений в этой подкатегории нужны <1>статус проверенного аккаунта</1> юридического лица и действующая лицензия.',
  real_estate_abroad_rules: 'Для объявлений в этой подкатегории нужен <1>статус проверенного аккаунта</1>.',
  work_rules:
    'Для объявлений в этой подкатегории нужен <1>статус проверенного аккаунта</1> юридического лица.',

  // Check before publication
  ad_status_warning_premoderation: 'Объявление ожидает проверки',
  photo_required: 'Добавьте хотя бы две фотографии: из них пакет сделает анимацию',
  premoderation_desc:
    'Перед публикацией мы проверяем каждое объявление этой категории на соответствие правилам сайта.',
  premoderation_desc_2: 'Когда придет уведомление о том, что объявление одобрено:',
  premoderation_one: 'Откройте объявление',
  premoderation_two: 'Нажмите кнопку «Показать»',
  premoderation_three: 'Оплатите публикацию',
};
