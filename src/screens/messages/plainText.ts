import { decodeHTML } from 'entities';

/** Decodes the HTML entities in the chat service's texts. The service may send a text of digits as a number. */
export const plainText = (html: unknown) => decodeHTML(String(html ?? ''));
