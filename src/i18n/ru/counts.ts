/*
 * Supplies Russian word forms chosen by a number, and the names of the weekdays. The forms are
 * packed into strings of ranges, while the weekdays are nested objects keyed by English day names.
 */
import type { counts as ro } from '@/i18n/ro/counts';

/**
 * In `company_interval` the number 3 falls into (2-4) and gives "компании"; `inf` leaves the last
 * range open. `times_on_day` lists exact values, so 4 has no entry, and `views_interval` starts at
 * 2. The words in `review_interval` begin with a space that parts them from the number.
 */
export const counts: typeof ro = {
  // Words that follow a number: "(from-to)[word];"
  bani_interval: '(0)[леев/клик];(1)[лей/клик];(2-4)[лея/клик];(5-inf)[лей/клик];',
  company_interval: '(0)[компаний];(1)[компания];(2-4)[компании];(5-inf)[компаний];',
  day_interval: '(0)[дней];(1)[день];(2-4)[дня];(5-inf)[дней];',
  mdl_interval: '(0)[леев];(1)[лей];(2-4)[лея];(5-inf)[леев];',
  mdl_per_day_interval: '(0)[леев/день];(1)[лей/день];(2-4)[лея/день];(5-inf)[леев/день];',
  mdl_per_week_interval: '(0)[леев/неделю];(1)[лей/неделю];(2-4)[лея/неделю];(5-inf)[леев/неделю];',
  review_interval: '(0)[ отзывов];(1)[ отзыв];(2-4)[ отзыва];(5-inf)[ отзывов];',
  suggestion_interval: '(0)[подсказок];(1)[подсказка];(2-4)[подсказки];(5-inf)[подсказок];',
  search_interval: '(0)[объявлений];(1)[объявление];(2-4)[объявления];(5-inf)[объявлений];',
  times_on_day:
    '(3)[3 раза в день];(5)[5 раз в день];(8)[8 раз в день];(15)[15 раз в день];(30)[30 раз в день];',
  views_interval: '(2-4)[-х];(5-inf)[-ти];',

  // Days
  week_day: {
    monday: 'Пн',
    tuesday: 'Вт',
    wednesday: 'Ср',
    thursday: 'Чт',
    friday: 'Пт',
    saturday: 'Сб',
    sunday: 'Вс',
  },
  week_day_long: {
    monday: 'Понедельник',
    tuesday: 'Вторник',
    wednesday: 'Среда',
    thursday: 'Четверг',
    friday: 'Пятница',
    saturday: 'Суббота',
    sunday: 'Воскресенье',
  },
};
