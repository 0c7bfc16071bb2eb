import { decodeHTML } from 'entities';

/** What a screen reader says of a text that is drawn from HTML. */
export const textInHtml = (html?: string | null) => decodeHTML((html ?? '').replace(/<[^>]*>/g, ''));
