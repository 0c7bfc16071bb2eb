export type Size = { width: number; height: number };

const ruleOfThree = (a: number, b: number, c: number) => (b * c) / a;

/** A picture's size before any zoom. In landscape it fills the screen's height, even if its sides are cut off. */
export function fittedSize(picture: Size, screen: Size & { isLandscape: boolean }): Size {
  const widthByHeight = ruleOfThree(picture.height, screen.height, picture.width);
  const isFilledByWidth =
    !screen.isLandscape && (picture.width >= picture.height || widthByHeight > screen.width);

  return isFilledByWidth
    ? { width: screen.width, height: ruleOfThree(picture.width, screen.width, picture.height) }
    : { width: widthByHeight, height: screen.height };
}
