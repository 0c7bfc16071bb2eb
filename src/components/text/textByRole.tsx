import { type ComponentProps, type ReactNode, use, useEffect, useRef } from 'react';
import { Text } from 'react-native';
import { useAnnouncement } from '@/platform/announce';
import { ScreenHeading } from '@/platform/screenHeading';

type Props = ComponentProps<typeof Text>;

/** What stands in texts inside of texts, too. */
const wordsOf = (content: ReactNode): string => {
  if (Array.isArray(content)) return content.map(wordsOf).join('');
  if (typeof content === 'string' || typeof content === 'number') return `${content}`;
  const { children } = (content as { props?: { children?: ReactNode } } | null)?.props ?? {};
  return children === undefined ? '' : wordsOf(children);
};

function Heading(props: Props) {
  const tellScreen = use(ScreenHeading);
  const text = useRef<Text>(null);
  const words = wordsOf(props.children);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new text is a new name
  useEffect(() => {
    if (text.current) tellScreen(text.current);
  }, [tellScreen, words]);

  return <Text ref={text} {...props} />;
}

/** An error, a result, a number that has changed: whoever is elsewhere on the screen hears it too. */
function Told(props: Props) {
  useAnnouncement(wordsOf(props.children));

  return <Text {...props} />;
}

/** How texts of some roles are drawn. */
export const textByRole: { [role in string]?: typeof Heading } = {
  heading: Heading,
  alert: Told,
  status: Told,
};
