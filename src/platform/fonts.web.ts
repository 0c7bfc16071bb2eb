/** Milliseconds that the first screen may wait for the fonts. */
const LIMIT = 6000;

// the types lack the method `add`
const fontSet = document.fonts as unknown as Set<FontFace>;

const load = async ([family, address]: [family: string, address: string]) => {
  fontSet.add(await new FontFace(family, `url("${address}")`).load());
};

/** Expo's loader finds out by measuring texts whether a font has loaded, which delays the start. */
export const loadFonts = (fonts: Record<string, string>) =>
  Promise.race([
    Promise.all(Object.entries(fonts).map(load)),
    new Promise((_, reject) => setTimeout(() => reject(new Error('The fonts take too long')), LIMIT)),
  ]);
