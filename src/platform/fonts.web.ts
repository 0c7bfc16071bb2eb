/** How long the first drawing may wait for them, in ms. */
const LIMIT = 6000;

// the types leave out how fonts are added
const known = document.fonts as unknown as Set<FontFace>;

const load = async ([family, address]: [family: string, address: string]) => {
  known.add(await new FontFace(family, `url("${address}")`).load());
};

/** Expo's own loader measures texts to find out what a browser says of itself, and holds up the start. */
export const loadFonts = (fonts: Record<string, string>) =>
  Promise.race([
    Promise.all(Object.entries(fonts).map(load)),
    new Promise((_, reject) => setTimeout(() => reject(new Error('The fonts take too long')), LIMIT)),
  ]);
