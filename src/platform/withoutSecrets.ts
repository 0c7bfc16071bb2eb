const SECRET_MEMBERS = [
  'token',
  'auth',
  'auth_token',
  'viber_token',
  'authorization',
  'cookie',
  'cookies',
  'set-cookie',
];
const isPhone = (name: string) => /phone|national_?number/.test(name);

const REMOVED = '[removed]';
const MAX_DEPTH = 12;

// those of every user since the start: an old address may still stand among the last steps before a failure
const knownTokens = new Set<string>();

/** Reports won't hold this text anywhere. */
export const keepOutOfReports = (token: string) => {
  knownTokens.add(token);
};

/** International ones, and Moldova's as people write them at home. */
const phoneNumber = /\+\d[\d ()-]{7,}\d|\b373\d{8}\b|\b0[2-9]\d{7}\b/g;

const cleanText = (text: string) =>
  [...knownTokens]
    .reduce((cleaned, token) => cleaned.replaceAll(token, REMOVED), text)
    .replace(phoneNumber, REMOVED)
    // what is looked for in conversations
    .replace(/(\/messages\/search\?[^#\s"']*?\bquery=)[^&#\s"']+/g, `$1${REMOVED}`)
    .replace(/\b(\w*token=)[^&#\s"']+/gi, `$1${REMOVED}`)
    .replace(/("(?:auth|\w*token)"\s*:\s*)"[^"]*"/gi, `$1"${REMOVED}"`);

const clean = (value: unknown, secretMembers: readonly string[], depth = 0): unknown => {
  if (typeof value === 'string') return cleanText(value);
  if (typeof value !== 'object' || value === null) return value;
  // also what ends a circle
  if (depth > MAX_DEPTH) return undefined;
  const cleanMember = (member: unknown) => clean(member, secretMembers, depth + 1);
  if (Array.isArray(value)) return value.map(cleanMember);
  if (Object.getPrototypeOf(value) !== Object.prototype && Object.getPrototypeOf(value) !== null)
    return value;
  const isSecret = (name: string) => secretMembers.includes(name) || isPhone(name);
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !isSecret(name.toLowerCase()))
      .map(([name, member]) => [name, cleanMember(member)]),
  );
};

/**
 * A copy without anybody's sign-in or phone number: no member that carries one, and none inside a text. `alsoSecret`
 * names further members, in small letters.
 */
export const withoutSecrets = <T>(value: T, alsoSecret: readonly string[] = []) =>
  clean(value, [...SECRET_MEMBERS, ...alsoSecret]) as T;
