/** Month names by interface language, January first. */
export const MONTHS = {
  ru: [
    'Январь',
    'Февраль',
    'Март',
    'Апрель',
    'Май',
    'Июнь',
    'Июль',
    'Август',
    'Сентябрь',
    'Октябрь',
    'Ноябрь',
    'Декабрь',
  ],
  ro: ['Ian', 'Feb', 'Mar', 'Apr', 'Mai', 'Iun', 'Iul', 'Avg', 'Sep', 'Oct', 'Noi', 'Dec'],
};

/** Weekday names by interface language, Sunday first. */
export const WEEK_DAYS_SHORTS = {
  ru: ['ВС', 'ПН', 'ВТ', 'СР', 'ЧТ', 'ПТ', 'СБ'],
  ro: ['DU', 'LU', 'MA', 'MI', 'JO', 'VI', 'SA'],
};
