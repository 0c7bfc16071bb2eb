/**
 * Supplies the Romanian labels of the map controls, plus the message for a device that cannot show
 * a map. Streets and satellite name what is drawn, while flat and tilted name the angle of view,
 * so they are two separate pairs of choices.
 */
export const map = {
  draw_area: 'Desenează zona',
  map: 'Hartă',
  map_flat: 'Vedere de sus',
  map_not_supported: 'Acest dispozitiv nu poate afișa harta',
  map_satellite: 'Imagine din satelit',
  map_streets: 'Hartă cu străzi',
  map_tilted: 'Vedere înclinată',
  my_location: 'Locația mea',
  zoom_in: 'Apropie harta',
  zoom_out: 'Îndepărtează harta',
};
