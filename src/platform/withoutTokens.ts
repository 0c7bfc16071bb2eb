const SECRET_MEMBERS = new Set([
  'token',
  'auth',
  'auth_token',
  'authorization',
  'cookie',
  'cookies',
  'set-cookie',
]);
const REMOVED = '[removed]';
const MAX_DEPTH = 12;

// those of every user since the start: an old address may still stand among the last steps before a failure
const knownTokens = new Set<string>();

/** Reports won't hold this text anywhere. */
export const keepOutOfReports = (token: string) => {
  knownTokens.add(token);
};

const cleanText = (text: string) =>
  [...knownTokens]
    .reduce((cleaned, token) => cleaned.replaceAll(token, REMOVED), text)
    .replace(/\b((?:auth_)?token=)[^&#\s"']+/gi, `$1${REMOVED}`)
    .replace(/("(?:auth|token|auth_token)"\s*:\s*)"[^"]*"/gi, `$1"${REMOVED}"`);

const clean = (value: unknown, depth: number): unknown => {
  if (typeof value === 'string') return cleanText(value);
  if (typeof value !== 'object' || value === null) return value;
  // also what ends a circle
  if (depth > MAX_DEPTH) return undefined;
  if (Array.isArray(value)) return value.map((item) => clean(item, depth + 1));
  if (Object.getPrototypeOf(value) !== Object.prototype && Object.getPrototypeOf(value) !== null)
    return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !SECRET_MEMBERS.has(name.toLowerCase()))
      .map(([name, member]) => [name, clean(member, depth + 1)]),
  );
};

/** A copy without anybody's sign-in: no member that carries one, and no token inside a text. */
export const withoutTokens = <T>(value: T) => clean(value, 0) as T;
