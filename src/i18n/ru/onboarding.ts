/*
 * Supplies the Russian texts of the introductory tour through the home page, the categories, the
 * advert form and the cabinet. A step is a pair of keys that share a screen name and a number, one
 * ending in `_title` and the other in `_description`. Visitors who have not signed in get a
 * separate cabinet pair, marked `unauthorized` in place of a number.
 */
import type { onboarding as ro } from '@/i18n/ro/onboarding';

/**
 * `onboarding_language_ro` stays in Romanian on purpose: whoever needs that choice may not read
 * Russian. Step numbers are part of the keys and are not continuous: home goes from 3 to 5, the
 * profile from 1 to 3, and the advert form starts at 1. Code that walks the steps cannot count
 * upwards and expect a text for each number, and closing the gaps would rename keys.
 */
export const onboarding: typeof ro = {
  onboarding_next_step: 'Далее',
  onboarding_skip: 'Пропустить',
  onboarding_start_tutorial: 'Начать обзор',
  onboarding_language_ro: 'Continuă în română',
  onboarding_language_ru: 'Продолжить на русском',

  // Home
  onboarding_home_0_title: 'Добро пожаловать в новый Tavlo!',
  onboarding_home_0_description: 'За несколько шагов покажем, как быстро найти нужное и продать лишнее.',
  onboarding_home_1_title: 'Личный кабинет',
  onboarding_home_1_description: 'Войдите, чтобы писать продавцам, хранить избранное и менять настройки.',
  onboarding_home_2_title: 'Популярные категории',
  onboarding_home_2_description: 'Самые популярные категории всегда под рукой: достаточно одного касания.',
  onboarding_home_3_title: 'Все категории',
  onboarding_home_3_description: 'От автомобилей и квартир до услуг: здесь полный список.',
  onboarding_home_5_title: 'Поиск',
  onboarding_home_5_description: 'Напишите, что ищете, а мы подскажем категорию и подходящие объявления.',
  onboarding_home_6_title: 'Подайте объявление',
  onboarding_home_6_description:
    'Нажмите «+», добавьте фотографии и цену, и объявление увидят тысячи покупателей.',

  // All categories
  onboarding_all_categories_0_title: 'Все категории в одном месте',
  onboarding_all_categories_0_description:
    'Выберите категорию, затем подкатегорию, и сразу увидите подходящие объявления.',
  onboarding_all_categories_0_learn: 'Открыть первую категорию',

  // Advert form
  onboarding_adForm_1_title: 'Еще больше продаж',
  onboarding_adForm_1_description: 'Объявление на двух языках повышает шансы получить больше заказов.',

  // Cabinet
  more_about_cabinet: 'Узнать больше',
  onboarding_profile_0_title: 'Ваш личный кабинет',
  onboarding_profile_0_description: 'Пройдите короткий обзор и узнайте о возможностях аккаунта.',
  onboarding_profile_1_title: 'Мои объявления',
  onboarding_profile_1_description:
    'Управляйте объявлениями: редактируйте, продвигайте и следите за статистикой.',
  onboarding_profile_3_title: 'Избранное',
  onboarding_profile_3_description:
    'Ваши подписки на объявления, категории, фильтры и продавцов с уведомлениями об обновлениях.',
  onboarding_profile_4_title: 'Tavlo Business',
  onboarding_profile_4_description: 'Подробные данные о расходах на размещение и продвижение объявлений.',
  onboarding_profile_unauthorized_title: 'Войдите в аккаунт',
  onboarding_profile_unauthorized_description:
    'Так вы сможете отправлять сообщения, сохранять понравившиеся объявления и менять настройки.',
};
