/*
 * Supplies the Russian wording for seller profiles and for the reviews left on them, from the
 * invitation to sign in up to the notices shown when reviews are off or forbidden. It is plain
 * data whose shape is taken from the Romanian dictionary through a type import.
 */
import type { sellers as ro } from '@/i18n/ro/sellers';

/**
 * The numbered tags in enable_reviews mark the words that the rendering component wraps in its
 * element 0, so they must survive any rewording; shown as a plain string, they would appear
 * literally. The text of own_profile_enable_reviews says the same without tags and suits plain
 * strings. The limit of three reviews a day is wording here and enforces nothing.
 */
export const sellers: typeof ro = {
  // Seller's profile and company page
  company_page: 'Страница компании',
  follow: 'Подписаться',
  profile: 'Профиль',
  seller_ads: 'Объявления',
  seller_contacts: 'Контакты',
  seller_review: 'Отзывы',
  sellers_name: 'Имя',
  sellers_phones: 'Телефоны',
  subscribe_to_notifications: 'Уведомления о новых объявлениях',
  unverified_profile: 'Профиль не проверен',
  verified_profile: 'Профиль проверен',

  // Writing a review
  enter_button: 'Войти / Зарегистрироваться',
  leave_review: 'Написать отзыв',
  not_authorized: 'Войдите, чтобы оставить отзыв',
  review_is_sended: 'Отзыв добавлен',
  review_not_logined: 'Оставлять отзывы могут только зарегистрированные пользователи.',
  review_without_number:
    'Оставлять отзывы могут только аккаунты, в которых подтвержден хотя бы один молдавский номер телефона.',
  verify_phone: 'Подтвердить номер телефона',
  write_review: 'Напишите отзыв об этом пользователе',

  // Reviews and answers
  already_graded: 'Вы уже оценили',
  delete_response: 'Удалить ваш ответ на отзыв?',
  delete_review: 'Удалить ваш отзыв?',
  more_reviews: 'Еще отзывы',
  not_useful: 'Бесполезен',
  response: 'Ответить',
  review_relevance: 'Отзыв полезен?',
  useful: 'Полезен',
  write_response: 'Напишите ответ',
  your_review: 'Ваш отзыв',
  your_review_grade: 'Оценка вашего отзыва',

  // Reviews switched off or forbidden
  blocked_reviews: 'Администрация запретила вам отзывы.',
  disabled_reviews: 'Этот пользователь не получает отзывы: он их отключил, или их запретила администрация.',
  enable_reviews: 'Чтобы оставлять отзывы, <0>включите отзывы</0> на своей странице.',
  own_profile_enable_reviews: 'Чтобы оставлять отзывы, включите отзывы на своей странице.',
  posting_limited_reviews: 'Можно оставить не более трех отзывов в день.',
  reviews_deactivation_text:
    'Каждый пользователь сам решает, получать ли отзывы на своей странице. Если их отключить, никто не увидит их в вашем профиле, но и вы не сможете оставлять отзывы другим.',
  reviews_disabled: 'Отзывы отключены',
  reviews_enabled: 'Отзывы включены',
};
