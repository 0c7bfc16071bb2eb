import type { Reply } from './types.ts';

export const escapeHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

/** A plain page, for what the real services show in a web view; `content` is markup. */
export const htmlPage = (title: string, content: string, lang = 'ro'): Reply => ({
  type: 'text/html; charset=utf-8',
  body: `<!doctype html>
<html lang="${lang}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; margin: 24px auto; max-width: 640px; padding: 0 16px; color: #222 }
  a, button { color: #fff; background: #0a6cff; border: 0; border-radius: 12px; padding: 12px 20px; font: inherit; text-decoration: none; display: inline-block }
</style>
<h1>${escapeHtml(title)}</h1>
${content}
</html>`,
});
