import { LayoutAnimation, type ScrollView } from 'react-native';

type Scrollable = Pick<ScrollView, 'scrollTo'> | null | undefined;

/** The next change of the layout moves softly; what comes and goes is faded. */
export const animationEasyInOut = () =>
  LayoutAnimation.configureNext(LayoutAnimation.create(150, 'easeInEaseOut', 'opacity'));

/** Shows that a row can be scrolled: a little to the side and back. */
export const scrollAnimation = (view: Scrollable) => {
  setTimeout(() => view?.scrollTo({ x: 120, animated: true }), 500);
  setTimeout(() => view?.scrollTo({ x: 0, animated: true }), 900);
};

export const scrollToIndex = (view: Scrollable, index: number) =>
  view?.scrollTo({ x: 110 * index, animated: true });
