export type Size = { width: number; height: number };

export const ruleOfThree = (a: number, b: number, c: number) => (b * c) / a;

/** How large a picture is drawn at first: lying on its side the screen's height is filled, whatever that cuts off. */
export function fittedSize(picture: Size, screen: Size & { isLandscape: boolean }): Size {
  const widthByHeight = ruleOfThree(picture.height, screen.height, picture.width);
  const isFilledByWidth =
    !screen.isLandscape && (picture.width >= picture.height || widthByHeight > screen.width);

  return isFilledByWidth
    ? { width: screen.width, height: ruleOfThree(picture.width, screen.width, picture.height) }
    : { width: widthByHeight, height: screen.height };
}
