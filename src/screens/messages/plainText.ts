import { decodeHTML } from 'entities';

/** The chat service keeps what people write as HTML, and may tell a text of digits as a number. */
export const plainText = (html: unknown) => decodeHTML(String(html ?? ''));
