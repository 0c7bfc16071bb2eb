import { type ComponentProps, type ReactNode, use, useEffect, useRef } from 'react';
import { Text } from 'react-native';
import { useAnnouncement } from '@/platform/announce';
import { ScreenHeading } from '@/platform/screenHeading';

type Props = ComponentProps<typeof Text>;

/** The plain text, including nested texts. */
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

/** An error, a result or a changed number: screen readers announce it, wherever their focus is. */
function AnnouncedText(props: Props) {
  useAnnouncement(wordsOf(props.children));

  return <Text {...props} />;
}

/** The components for texts with these roles. Other texts are plain. */
export const textByRole: { [role in string]?: typeof Heading } = {
  heading: Heading,
  alert: AnnouncedText,
  status: AnnouncedText,
};
