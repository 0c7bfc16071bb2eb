import sharp from 'sharp';

const photos = new Map<string, Promise<Buffer>>();
const limit = 2000;

/** Converts a drawing into a JPEG, as the real host sends it: phones and browsers treat SVGs differently. */
export function photo(drawing: string): Promise<Buffer> {
  const known = photos.get(drawing);
  if (known) return known;
  const converted = sharp(Buffer.from(drawing))
    .flatten({ background: '#fff' })
    .jpeg({ quality: 85 })
    .toBuffer();
  if (photos.size >= limit) photos.clear();
  photos.set(drawing, converted);
  return converted;
}
