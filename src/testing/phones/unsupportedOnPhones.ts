import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';

type Rendered = ReactTestRendererJSON | string;

// biome-ignore lint/suspicious/noReactNativeDeepImports: the only list of styles that phones support
const phoneStyles = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;
/** Styles that are meant for browsers. Phones ignore them. */
const browserOnlyStyles = ['scrollSnapAlign', 'scrollSnapStop'];

const supportedKeywords: Record<string, string[]> = {
  display: ['none', 'flex', 'contents'],
  overflow: ['visible', 'hidden', 'scroll'],
  position: ['absolute', 'relative', 'static'],
};

const browserOnlyValue =
  /\b(calc|var|env|min|max)\(|\d(px|r?em|vh|vw)\b|-content\b|\b(inherit|currentcolor)\b/i;
/** On phones too, these styles are strings with CSS lengths. */
const stylesInCssSyntax = ['boxShadow', 'filter', 'transform', 'transformOrigin'];

const isUnsupported = (name: string, value: unknown) => {
  if (!(name in phoneStyles)) return !browserOnlyStyles.includes(name);
  if (typeof value === 'number') return !Number.isFinite(value);
  if (typeof value !== 'string') return false;
  if (name in supportedKeywords) return !supportedKeywords[name]?.includes(value);
  return !stylesInCssSyntax.includes(name) && browserOnlyValue.test(value);
};

const unsupportedStyles = ({ type, props }: ReactTestRendererJSON) =>
  [props.style, props.contentContainerStyle]
    .flatMap((style) => Object.entries(StyleSheet.flatten(style) ?? {}))
    .filter(([name, value]) => value !== undefined && isUnsupported(name, value))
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
const modalScreens = ({ type, props }: ReactTestRendererJSON) =>
  type === 'RNSScreen' && props.stackPresentation === 'modal' ? ['a screen as a sheet'] : [];

const isHidden = ({ props }: ReactTestRendererJSON) =>
  !!props['aria-hidden'] || !!props.accessibilityElementsHidden;

/** The label of a sheet's backdrop, which a screen reader may reach: it closes the sheet. */
const BACKDROP = 'Închide';

function readableIn(rendered: Rendered): string[] {
  if (typeof rendered === 'string') return [rendered];
  if (isHidden(rendered)) return [];
  const label = rendered.props['aria-label'] ?? rendered.props.accessibilityLabel;
  if (label) return label === BACKDROP ? [] : [label];
  return (rendered.children ?? []).flatMap(readableIn);
}

/** Screens and modal windows already hide what they cover from screen readers. */
const coversRest = (type: string) => type === 'RNSScreen' || type.includes('Modal');

/**
 * Phones ignore `aria-modal`: the app has to hide everything beside an open sheet from screen readers. `readable` are the
 * texts that it hasn't hidden.
 */
function besideSheets(rendered: Rendered): { hasSheet: boolean; readable: string[] } {
  if (typeof rendered === 'string') return { hasSheet: false, readable: [] };
  const parts = (rendered.children ?? []).map((part) => ({ part, ...besideSheets(part) }));
  const isAround = parts.some(({ hasSheet }) => hasSheet);
  return {
    hasSheet: !!rendered.props['aria-modal'] || (isAround && !coversRest(rendered.type)),
    readable: parts.flatMap(({ part, hasSheet, readable }) =>
      isAround && !hasSheet ? readableIn(part) : readable,
    ),
  };
}

export const readableBesideSheets = (rendered: Rendered | Rendered[] | null) =>
  [rendered ?? []].flat().flatMap((part) => besideSheets(part).readable);

/** Finds what works only in browsers: texts outside of a `Text`, styles and roles that phones don't support. */
export function findUnsupported(rendered: Rendered | Rendered[] | null, parent = 'nothing'): string[] {
  if (rendered === null) return [];
  if (Array.isArray(rendered)) return rendered.flatMap((part) => findUnsupported(part, parent));
  if (typeof rendered === 'string') return holdsText(parent) ? [] : [`the text "${rendered}" in a ${parent}`];
  return [
    ...unsupportedStyles(rendered),
    ...silentRoles(rendered),
    ...scaledTexts(rendered, parent),
    ...modalScreens(rendered),
    ...findUnsupported(rendered.children, rendered.type),
  ];
}
