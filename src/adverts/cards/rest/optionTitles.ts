/**
 * Translates numeric option ids into words for fuel and transmission. Several ids may share a
 * word, as 3 and 159 do, and an unlisted id gives undefined.
 */
type OptionTitles = Record<number, { title: string } | undefined>;

/** Texts for option ids of vehicles. */
export const fuelType: OptionTitles = {
  10: { title: 'benzin' },
  24: { title: 'deasel' },
  3: { title: 'gaz_benz' },
  159: { title: 'gaz_benz' },
  161: { title: 'hybrid' },
  22987: { title: 'plug_in' },
  12617: { title: 'e_car' },
  21311: { title: 'gaz' },
};

export const transmissionType: OptionTitles = {
  1054: { title: 'robot' },
  4: { title: 'manual' },
  16: { title: 'automat' },
  1051: { title: 'variator' },
};
