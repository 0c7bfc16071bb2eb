/*
 * Draws an HTML string with `RenderHTML` in the app's fonts and theme colours. Styles and list
 * markers that depend on no props are built once, at module level; `HtmlContent` merges them with
 * what the caller passes. The caller's `tagsStyles` and `renderers` come last in these merges, so
 * they replace a default for the same tag, while `ignoredStyles` only adds to the list. A press on
 * a link goes from `Link` through the library's handler to `onLinkPress`.
 */
import RenderHTML, {
  type CustomBlockRenderer,
  type CustomMixedRenderer,
  defaultListStyleSpecs,
  IMGElementContainer,
  IMGElementContentError,
  IMGElementContentSuccess,
  type MixedStyleDeclaration,
  type RenderHTMLProps,
  useIMGElementProps,
  useIMGElementState,
  useInternalRenderer,
} from '@native-html/render';
import { useMemo } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTheme } from 'styled-components/native';
import { pressableByKeyboard } from '@/platform/keyboard';

type Styles = Record<string, MixedStyleDeclaration>;

type Props = {
  html: string;
  contentWidth: number;
  /** For relative addresses in the content. */
  baseUrl: string;
  onLinkPress: (address: string) => void;
  /** By tag name. */
  tagsStyles?: Styles;
  classesStyles?: Styles;
  /** Inline styles of the content that are ignored. */
  ignoredStyles?: RenderHTMLProps['ignoredStyles'];
  /**
   * By tag name: an entry for `a` or `img` replaces `Link` or `Picture`.
   */
  renderers?: RenderHTMLProps['renderers'];
};

const fonts = ['Onest-regular', 'Onest-medium', 'Onest-bold'];
/**
 * The weight lies in the font family itself. `normal` undoes the library's own bold for these
 * tags, which browsers would otherwise add on top of the bold font.
 */
const bold = { fontFamily: 'Onest-bold', fontWeight: 'normal' } as const;
const boldTags = Object.fromEntries(
  ['b', 'strong', 'th', 'h1', 'h2', 'h3', 'h4', 'h5'].map((tag) => [tag, bold]),
);
/**
 * Shared by the content's texts and the list markers, so that both keep the same size.
 */
const plainText = { allowFontScaling: false };

/**
 * Keyboard props are added only if the library supplies an `onPress`; an anchor without one stays
 * ordinary text. They come after `textProps` and win over equal keys.
 */
const Link: CustomMixedRenderer = (props) => {
  const { Renderer, rendererProps } = useInternalRenderer('a', props);
  const { onPress, textProps } = rendererProps;
  return <Renderer {...rendererProps} textProps={{ ...textProps, ...(onPress && pressableByKeyboard) }} />;
};

/** Like the library's own picture, but with a coloured area while it loads. */
const Picture: CustomBlockRenderer = (props) => {
  const { colors } = useTheme();
  const { containerProps, ...image } = useIMGElementProps(props);
  // articles rarely specify a picture's size; most pictures are photos
  const initialDimensions = { width: image.contentWidth ?? 0, height: ((image.contentWidth ?? 0) * 3) / 4 };
  // Until the real size is known, an area of 4:3 is assumed: a `contentWidth` of 320 gives 320 ×
  // 240, a missing one 0 × 0.
  const state = useIMGElementState({ ...image, initialDimensions });

  return (
    <IMGElementContainer {...containerProps} style={state.containerStyle}>
      {state.type === 'loading' && (
        <View style={{ ...state.dimensions, backgroundColor: colors.systemFill1 }} testID="picture-place" />
      )}
      {state.type === 'success' && <IMGElementContentSuccess {...state} />}
      {state.type === 'error' && <IMGElementContentError {...state} />}
    </IMGElementContainer>
  );
};

type MarkerProps = {
  style: StyleProp<ViewStyle>;
  markerTextStyle: StyleProp<TextStyle>;
  counterRenderer: { renderMarker: (index: number) => string };
  counterIndex: number;
};

/**
 * The list's own counter still turns the index into a string; only the `Text` around it is
 * replaced. A marker too wide for its place is clipped, as a second line would shift it against
 * its item.
 */
const renderMarker = ({ style, markerTextStyle, counterRenderer, counterIndex }: MarkerProps) => (
  <View style={style}>
    <Text {...plainText} numberOfLines={1} ellipsizeMode="clip" style={markerTextStyle}>
      {counterRenderer.renderMarker(counterIndex)}
    </Text>
  </View>
);

/** The library's numbers would grow with the system's text size, unlike the texts beside them. */
const listStyles = Object.fromEntries(
  Object.entries(defaultListStyleSpecs).map(([name, spec]) => [
    name,
    spec.type === 'textual' ? { ...spec, renderMarker } : spec,
  ]),
);

/** Renders a server's HTML with native views: scripts and frames are ignored. */
export function HtmlContent({
  html,
  contentWidth,
  baseUrl,
  onLinkPress,
  tagsStyles,
  classesStyles,
  ignoredStyles = [],
  renderers,
}: Props) {
  const { colors } = useTheme();
  // Keeps the same object between renders, as the library parses the HTML again for a new
  // `source`.
  const source = useMemo(() => ({ html, baseUrl }), [html, baseUrl]);

  return (
    <RenderHTML
      source={source}
      contentWidth={contentWidth}
      systemFonts={fonts}
      baseStyle={{
        fontFamily: 'Onest-regular',
        fontSize: 16,
        lineHeight: 24,
        color: colors.labelColor1,
      }}
      tagsStyles={{ ...boldTags, a: { color: colors.blue }, ...tagsStyles }}
      classesStyles={classesStyles}
      ignoredStyles={['fontFamily', 'lineHeight', ...ignoredStyles]}
      defaultTextProps={plainText}
      customListStyleSpecs={listStyles}
      renderers={{ a: Link, img: Picture, ...renderers }}
      renderersProps={{ a: { onPress: (_event, address) => onLinkPress(address) } }}
      enableExperimentalMarginCollapsing
    />
  );
}
