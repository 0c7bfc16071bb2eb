/*
 * Builds the HTML pages that the app opens in a web view or a frame. Both exported page builders
 * fill one shell, which adds the style, the frame script and a footer with the cookie. Texts in
 * two languages are both written into the page, and the lang attribute on the root element decides
 * which one the style shows.
 */
import type { Text } from '../store/types.ts';
import { frameScript } from './frameScript.ts';
import type { Reply, SandboxRequest } from './types.ts';

/**
 * The ampersand has to be replaced first. Otherwise "<" would become "&lt;" and then "&amp;lt;".
 * Single quotes stay as they are, so attributes that hold escaped text need double quotes.
 */
export const escapeHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

/**
 * The colour --brand isn't defined here: the shell sets it on the root element for each page. The
 * last rule hides the language that isn't chosen, and frameScript can switch it later by changing
 * the lang attribute.
 */
const style = `
  :root { color-scheme: light dark; --paper: #fff; --ink: #1c1c1e; --quiet: #6b6b73; --card: #f2f2f6 }
  @media (prefers-color-scheme: dark) { :root { --paper: #1c1c1e; --ink: #fff; --quiet: #a5a5ad; --card: #2c2c2e } }
  * { box-sizing: border-box }
  body { font: 16px/1.5 system-ui, sans-serif; margin: 0; color: var(--ink); background: var(--paper) }
  header { padding: 28px 20px 32px; color: #fff; background: linear-gradient(135deg, var(--brand), color-mix(in srgb, var(--brand) 60%, #000)) }
  header b { font-size: 14px; letter-spacing: .08em; text-transform: uppercase; opacity: .8 }
  h1 { font-size: 26px; line-height: 1.2; margin: 8px 0 0 }
  main { max-width: 640px; margin: 0 auto; padding: 20px }
  ul { list-style: none; margin: 20px 0; padding: 0; display: grid; gap: 12px }
  li { padding: 16px; border-radius: 16px; background: var(--card) }
  li b { display: block }
  a, button { display: inline-block; margin: 0 8px 8px 0; padding: 12px 20px; border: 0; border-radius: 12px; color: #fff; background: var(--brand); font: inherit; text-decoration: none }
  footer { max-width: 640px; margin: 0 auto; padding: 0 20px 24px; color: var(--quiet); font-size: 13px; overflow-wrap: anywhere }
  [lang=ro] .ru, [lang=ru] .ro { display: none }
`;

/**
 * The title and the cookie are plain text and are escaped by the shell. The head and the content
 * are inserted as HTML, so whoever builds them has to escape their texts.
 */
type Shell = { title: string; lang: string; color: string; head: string; content: string; cookie?: string };

/**
 * Any language but "ru" becomes "ro", so one of the two texts is always visible. The id "cookie"
 * in the footer is where frameScript writes the current cookie.
 */
const page = ({ title, lang, color, head, content, cookie = '' }: Shell): Reply => ({
  type: 'text/html; charset=utf-8',
  body: `<!doctype html>
<html lang="${lang === 'ru' ? 'ru' : 'ro'}" style="--brand: ${color}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>${style}</style>
<script>${frameScript}</script>
<header>${head}</header>
<main>${content}</main>
<footer>Cookie: <code id="cookie">${escapeHtml(cookie)}</code></footer>
</html>`,
});

/** A plain page for a web view; `content` is HTML. */
export const htmlPage = (title: string, content: string, lang = 'ro') =>
  page({ title, lang, color: '#3b75ff', head: `<h1>${escapeHtml(title)}</h1>`, content });

/**
 * The language comes from the first source that has one: this field, the request's cookie, then
 * the first two letters of accept-language. With no cookie, "ru-RU,ru" gives "ru", while "en-US"
 * gives "en", which the shell turns into "ro".
 */
type SitePage = {
  brand: string;
  color: string;
  title: Text;
  /** HTML; write texts with `bilingual`. */
  content: string;
  /** Without it the page takes the language from its cookie or the browser. */
  lang?: string;
};

/** Writes a text in both languages; the page's style hides the other one. */
export const bilingual = ({ ro, ru }: Text) =>
  `<span class="ro">${escapeHtml(ro)}</span><span class="ru">${escapeHtml(ru)}</span>`;

/** A page of one of the sites that the app opens. It shows the cookies that it received. */
export const sitePage = ({ headers }: SandboxRequest, { brand, color, title, content, lang }: SitePage) =>
  page({
    title: brand,
    lang:
      lang ??
      /\blang(?:uage)?=(r[ou])/.exec(headers.cookie ?? '')?.[1] ??
      headers['accept-language']?.slice(0, 2) ??
      '',
    color,
    head: `<b>${escapeHtml(brand)}</b><h1>${bilingual(title)}</h1>`,
    content,
    cookie: headers.cookie,
  });
