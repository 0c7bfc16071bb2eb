/**
 * Supplies Romanian words that depend on a number, and the weekday names. An interval string is a
 * row of (value)[text]; or (from-to)[text]; entries, with inf as an open upper end; brackets and
 * semicolons are part of the format. In day_interval, 1 gives "zi" and 7 falls in 2-inf and gives
 * "zile". Spaces inside the brackets count: review_interval begins its words with one, so 5 joined
 * directly reads "5 recenzii", while day_interval leaves the space to the caller. times_on_day
 * lists single values whose text already includes the number. Both weekday tables share the same
 * English keys.
 */
export const counts = {
  // Words that follow a number: "(from-to)[word];"
  bani_interval: '(0)[lei/click];(1)[leu/click];(3-inf)[lei/click];',
  company_interval: '(0)[companii];(1)[companie];(5-inf)[companii];',
  day_interval: '(0)[zile];(1)[zi];(2-inf)[zile];',
  mdl_interval: '(0)[lei];(1)[leu];(2-inf)[lei];',
  mdl_per_day_interval: '(0)[lei/zilnic];(1)[leu/zilnic];(2-inf)[lei/zilnic];',
  mdl_per_week_interval: '(0)[lei/săptămână];(1)[leu/săptămână];(2-inf)[lei/săptămână];',
  review_interval: '(0)[ recenzii];(1)[ recenzie];(2-inf)[ recenzii];',
  suggestion_interval: '(0)[sugestii];(1)[sugestie];(2-inf)[sugestii];',
  search_interval: '(0)[anunțuri];(1)[anunț];(2-inf)[anunțuri];',
  times_on_day:
    '(3)[de 3 ori pe zi];(5)[de 5 ori pe zi];(8)[de 8 ori pe zi];(15)[de 15 ori pe zi];(30)[de 30 ori pe zi];',
  views_interval: '(2-4)[ ori];(5-inf)[ ori];',

  // Days
  week_day: {
    monday: 'Lu',
    tuesday: 'Ma',
    wednesday: 'Mi',
    thursday: 'Jo',
    friday: 'Vi',
    saturday: 'Sa',
    sunday: 'Du',
  },
  week_day_long: {
    monday: 'Luni',
    tuesday: 'Marți',
    wednesday: 'Miercuri',
    thursday: 'Joi',
    friday: 'Vineri',
    saturday: 'Sâmbătă',
    sunday: 'Duminică',
  },
};
