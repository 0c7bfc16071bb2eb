/** Makes keys of names that may occur twice. */
export const uniqueKeys = (names: string[]) =>
  names.map((name, index) => (names.indexOf(name) === index ? name : `${name} ${index}`));
