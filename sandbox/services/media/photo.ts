import sharp from 'sharp';

const kept = new Map<string, Promise<Buffer>>();
const limit = 2000;

/** A drawing as the photo that the real host would send: phones and browsers handle the two very differently. */
export function photo(drawing: string): Promise<Buffer> {
  const known = kept.get(drawing);
  if (known) return known;
  const made = sharp(Buffer.from(drawing)).flatten({ background: '#fff' }).jpeg({ quality: 85 }).toBuffer();
  if (kept.size >= limit) kept.clear();
  kept.set(drawing, made);
  return made;
}
