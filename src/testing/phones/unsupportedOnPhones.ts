import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

type Drawn = ReactTestRendererJSON | string;

// biome-ignore lint/suspicious/noReactNativeDeepImports: the only list of styles that phones support
const phoneStyles = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;
/** Styles that are meant for browsers. Phones ignore them. */
const browserStyles = ['scrollSnapAlign', 'scrollSnapStop'];

const knownWords: Record<string, string[]> = {
  display: ['none', 'flex', 'contents'],
  overflow: ['visible', 'hidden', 'scroll'],
  position: ['absolute', 'relative', 'static'],
};

const browserLength = /\b(calc|var|env|min|max)\(|\d(px|r?em|vh|vw)\b|-content\b|\b(inherit|currentcolor)\b/i;
/** Styles that are strings with CSS lengths on phones too. */
const writtenAsInBrowsers = ['boxShadow', 'filter', 'transform', 'transformOrigin'];

const isRefused = (name: string, value: unknown) => {
  if (!(name in phoneStyles)) return !browserStyles.includes(name);
  if (typeof value === 'number') return !Number.isFinite(value);
  if (typeof value !== 'string') return false;
  if (name in knownWords) return !knownWords[name]?.includes(value);
  return !writtenAsInBrowsers.includes(name) && browserLength.test(value);
};

const refusedStyles = ({ type, props }: ReactTestRendererJSON) =>
  [props.style, props.contentContainerStyle]
    .flatMap((style) => Object.entries(StyleSheet.flatten(style) ?? {}))
    .filter(([name, value]) => value !== undefined && isRefused(name, value))
    .map(([name, value]) => `${type} with the style ${name}: ${value}`);

const holdsText = (type: string) => type.endsWith('Text') || type.endsWith('TSpan');

/** Phones ignore these roles. The app's text components announce themselves, but any other view would stay silent. */
const silentRoles = ({ type, props }: ReactTestRendererJSON) =>
  !holdsText(type) && ['alert', 'status'].includes(props.role) ? [`${type} with the role ${props.role}`] : [];

/** The app's texts must ignore the system's text size. */
const scaledTexts = ({ type, props, children }: ReactTestRendererJSON, parent: string) => {
  const words = children?.filter((child) => typeof child === 'string').join('') ?? '';
  const isScaled =
    holdsText(type) && !holdsText(parent) && !type.endsWith('TSpan') && props.allowFontScaling !== false;
  return isScaled && words.trim() ? [`the text "${words}" grows with the system's text size`] : [];
};

/** An iPhone shows a "modal" screen as a sheet below the status bar. Screens add that space themselves, so it would be doubled. */
const sheets = ({ type, props }: ReactTestRendererJSON) =>
  type === 'RNSScreen' && props.stackPresentation === 'modal' ? ['a screen as a sheet'] : [];

const isHidden = ({ props }: ReactTestRendererJSON) =>
  !!props['aria-hidden'] || !!props.accessibilityElementsHidden;

/** The label of the backdrop, which closes the sheet. */
const CLOSE = 'Închide';

function readableIn(drawn: Drawn): string[] {
  if (typeof drawn === 'string') return [drawn];
  if (isHidden(drawn)) return [];
  const label = drawn.props['aria-label'] ?? drawn.props.accessibilityLabel;
  if (label) return label === CLOSE ? [] : [label];
  return (drawn.children ?? []).flatMap(readableIn);
}

/** Screens and modal windows already hide what they cover from screen readers. */
const coversRest = (type: string) => type === 'RNSScreen' || type.includes('Modal');

/** Phones ignore `aria-modal`: everything beside an open sheet has to be hidden from screen readers. */
function besideSheets(drawn: Drawn): { hasSheet: boolean; readable: string[] } {
  if (typeof drawn === 'string') return { hasSheet: false, readable: [] };
  const parts = (drawn.children ?? []).map((part) => ({ part, ...besideSheets(part) }));
  const isAround = parts.some(({ hasSheet }) => hasSheet);
  return {
    hasSheet: !!drawn.props['aria-modal'] || (isAround && !coversRest(drawn.type)),
    readable: parts.flatMap(({ part, hasSheet, readable }) =>
      isAround && !hasSheet ? readableIn(part) : readable,
    ),
  };
}

export const readableBesideSheets = (drawn: Drawn | Drawn[] | null) =>
  [drawn ?? []].flat().flatMap((part) => besideSheets(part).readable);

/** Finds what works in browsers, but not on phones: texts outside of a `Text`, unsupported styles and roles. */
export function refusalsIn(drawn: Drawn | Drawn[] | null, parent = 'nothing'): string[] {
  if (drawn === null) return [];
  if (Array.isArray(drawn)) return drawn.flatMap((part) => refusalsIn(part, parent));
  if (typeof drawn === 'string') return holdsText(parent) ? [] : [`the text "${drawn}" in a ${parent}`];
  return [
    ...refusedStyles(drawn),
    ...silentRoles(drawn),
    ...scaledTexts(drawn, parent),
    ...sheets(drawn),
    ...refusalsIn(drawn.children, drawn.type),
  ];
}
