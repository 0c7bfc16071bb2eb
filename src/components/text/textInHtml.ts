import { decodeHTML } from 'entities';

/** The plain text of HTML, for screen readers. */
export const textInHtml = (html?: string | null) => decodeHTML((html ?? '').replace(/<[^>]*>/g, ''));
