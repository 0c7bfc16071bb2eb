/*
 * Renders an information page as HTML in one language, with the list of contents and the sections
 * built from the same array so that their order and anchors agree.
 */
import type { Text } from '../../store/types.ts';
import type { InfoPage } from './infoPages.ts';

/**
 * "a\nb" becomes two paragraphs; a blank line would become an empty one.
 */
const paragraphs = (text: string) =>
  text
    .split('\n')
    .map((line) => `<p>${line}</p>`)
    .join('');

/** The HTML of the content service: a table of contents if there are several sections, and the sections. */
export function infoPageHtml({ title, sections }: InfoPage, lang: keyof Text) {
  // The href must match the section's id attribute below, or the link leads nowhere.
  const contents = sections
    .map(
      ({ id, title: name }) =>
        `<li class="pages__page__contents__list__item"><a href="#${id}">${name[lang]}</a></li>`,
    )
    .join('');
  const children = sections.map(
    ({ id, title: name, text }) => `<section id="${id}" class="pages__page__children__child">
<h3 class="pages__page__children__child__title">${name[lang]}</h3>
<div class="pages__page__children__child__body">${paragraphs(text[lang])}</div>
</section>`,
  );

  return `<article class="pages__page">
<h2 class="pages__page__title">${title[lang]}</h2>
${sections.length > 1 ? `<ol class="pages__page__contents__list">${contents}</ol>` : ''}
${children.join('\n')}
</article>`;
}
