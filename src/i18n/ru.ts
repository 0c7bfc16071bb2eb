import type { Dictionary } from './ro';

export const ru: Dictionary = {
  error: 'Что то пошло не так',
};
