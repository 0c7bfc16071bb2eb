export const ro = {
  error: 'Ceva nu a mers bine',
};

export type Dictionary = typeof ro;
