// Browsers have no secure store: for development only, apart from plain storage by its prefix.
const prefix = 'secure:';

export const secureStorage = {
  getItem: async (key: string) => localStorage.getItem(prefix + key),
  setItem: async (key: string, value: string) => localStorage.setItem(prefix + key, value),
  removeItem: async (key: string) => localStorage.removeItem(prefix + key),
};
