import type { CustomBlockRenderer } from '@native-html/render';
import { createContext, useContext, useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { webDomainPrefixes } from '@/config/linking';
import { useExternalLinkNavigation } from '@/routes/useExternalLinkNavigation';

/** The elements of an HTML page by their ids. */
export const AnchorsContext = createContext(new Map<string, View>());

const Anchored: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const elements = useContext(AnchorsContext);
  const { id } = props.tnode;

  const remember = (view: View | null) => {
    if (!id) return;
    if (view) elements.set(id, view);
    else elements.delete(id);
  };

  return (
    <View ref={remember}>
      <TDefaultRenderer {...props} />
    </View>
  );
};

/** Renderers for the tags that a link's anchor may refer to. */
export const anchorRenderers = {
  section: Anchored,
  div: Anchored,
  h2: Anchored,
  h3: Anchored,
  h4: Anchored,
};

/** The base of a page's relative links. */
export const baseUrl = `${webDomainPrefixes[0]}/`;

/** Lets a page of HTML scroll to its elements. */
export function useAnchors() {
  const { navigateToHref } = useExternalLinkNavigation();
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const elements = useRef(new Map<string, View>()).current;

  /** `anchor` with or without its "#". */
  const scrollTo = (anchor: string, animated: boolean) => {
    const place = elements.get(anchor.replace(/^#/, ''));
    if (!place || !content.current) return;
    place.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({ y, animated }));
  };

  const openLink = (address: string) => {
    if (address.startsWith(`${baseUrl}#`)) scrollTo(address.slice(baseUrl.length), true);
    else navigateToHref(address);
  };

  return { scroll, content, elements, scrollTo, openLink };
}
