export type RestArguments = Record<string, unknown>;

const isSet = (value: unknown) => value !== undefined && value !== null;

const pair = (name: string, value: unknown) =>
  `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`;

const pairs = (members: RestArguments) =>
  Object.entries(members)
    .filter(([, value]) => isSet(value) && (typeof value !== 'object' || Array.isArray(value)))
    .map(([name, value]) => pair(name, value));

const decoded = (text: string) => {
  try {
    return decodeURIComponent(text.replaceAll('+', ' '));
  } catch {
    return text;
  }
};

// a ready-made "name=value&name=value" may hold typed text or parts of a link: all but its "&" and "=" is encoded
const readyMade = (text: string) =>
  text
    .split('&')
    .filter(Boolean)
    .map((part) => {
      const end = part.indexOf('=');
      return end < 0
        ? encodeURIComponent(decoded(part))
        : pair(decoded(part.slice(0, end)), decoded(part.slice(end + 1)));
    });

const segment = (value: unknown) => {
  const text = isSet(value) ? String(value) : '';
  if (['', '.', '..'].includes(text)) throw new Error(`"${text}" can't be a part of an address`);
  return encodeURIComponent(text);
};

const queryPiece = (piece: string, args: RestArguments) => {
  if (piece === '{args}') return pairs(args);
  const [, name, argument] = /^(?:(.+)=)?\{args\.(\w+)\}$/.exec(piece) ?? [];
  if (!argument) return [piece];
  const value = args[argument];
  if (!isSet(value)) return [];
  if (name) return [pair(name, value)];
  return typeof value === 'object' ? pairs(value as RestArguments) : readyMade(String(value));
};

/**
 * Fills the placeholders of an annotation's path:
 * - `/ads/{args.id}`: one segment of the path;
 * - `?lang={args.lang}`: one value;
 * - `?{args}`: all arguments by their names, apart from objects such as `input`;
 * - `?{args.filters}`: a ready-made piece of a query string, or an object's members.
 * What has no value is left out of the query string.
 */
export const fillPath = (path: string, args: RestArguments) => {
  const [route = '', query = ''] = path.split('?');
  const address = route.replace(/\{args\.(\w+)\}/g, (_, name: string) => segment(args[name]));
  const pieces = query
    .split('&')
    .filter(Boolean)
    .flatMap((piece) => queryPiece(piece, args));
  return pieces.length > 0 ? `${address}?${pieces.join('&')}` : address;
};
