// For development only: browsers have no secure storage. The prefix separates it from plain storage.
const prefix = 'secure:';

export const secureStorage = {
  getItem: async (key: string) => localStorage.getItem(prefix + key),
  setItem: async (key: string, value: string) => localStorage.setItem(prefix + key, value),
  removeItem: async (key: string) => localStorage.removeItem(prefix + key),
};
