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

// of all users since the app's start: a report may hold addresses from before the last sign-in
const knownTokens = new Set<string>();

/** Removes this text from all reports. */
export const keepOutOfReports = (token: string) => {
  knownTokens.add(token);
};

/** International numbers, and Moldovan ones as written within the country. */
const phoneNumber = /\+\d[\d ()-]{7,}\d|\b373\d{8}\b|\b0[2-9]\d{7}\b/g;

const cleanText = (text: string) =>
  [...knownTokens]
    .reduce((cleaned, token) => cleaned.replaceAll(token, REMOVED), text)
    .replace(phoneNumber, REMOVED)
    // searches in conversations
    .replace(/(\/messages\/search\?[^#\s"']*?\bquery=)[^&#\s"']+/g, `$1${REMOVED}`)
    .replace(/\b(\w*token=)[^&#\s"']+/gi, `$1${REMOVED}`)
    .replace(/("(?:auth|\w*token)"\s*:\s*)"[^"]*"/gi, `$1"${REMOVED}"`);

const clean = (value: unknown, secretMembers: readonly string[], depth = 0): unknown => {
  if (typeof value === 'string') return cleanText(value);
  if (typeof value !== 'object' || value === null) return value;
  // ends circular values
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
 * Returns a copy without tokens and phone numbers, neither as members nor inside of texts. `alsoSecret` names further
 * members to remove, in lower case.
 */
export const withoutSecrets = <T>(value: T, alsoSecret: readonly string[] = []) =>
  clean(value, [...SECRET_MEMBERS, ...alsoSecret]) as T;
