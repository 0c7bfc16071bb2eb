/*
 * Supplies the Russian labels for the map's controls and its unsupported-device message.
 */
import type { map as ro } from '@/i18n/ro/map';

/**
 * Flat and tilted name the viewing angle, streets and satellite the picture.
 */
export const map: typeof ro = {
  draw_area: 'Нарисовать область',
  map: 'Карта',
  map_flat: 'Вид сверху',
  map_not_supported: 'Это устройство не может показать карту',
  map_satellite: 'Снимок со спутника',
  map_streets: 'Карта улиц',
  map_tilted: 'Вид под наклоном',
  my_location: 'Мое местоположение',
  zoom_in: 'Приблизить карту',
  zoom_out: 'Отдалить карту',
};
