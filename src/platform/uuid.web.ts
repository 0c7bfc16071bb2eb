// Browsers have no `crypto.randomUUID` on pages without HTTPS, such as when another device opens the development
// server.
const digit = (pattern: string) => {
  const random = crypto.getRandomValues(new Uint8Array(1))[0] ?? 0;
  return (Number(pattern) ^ (random & (15 >> (Number(pattern) / 4)))).toString(16);
};

export const uuid = () => '10000000-1000-4000-8000-100000000000'.replace(/[018]/g, digit);
