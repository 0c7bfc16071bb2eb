/** Names as keys of tiles; the same one may be there twice. */
export const uniqueKeys = (names: string[]) =>
  names.map((name, index) => (names.indexOf(name) === index ? name : `${name} ${index}`));
