/*
 * Serves the simple information pages that the app opens, each made of a title, a list and
 * sometimes a button. The content is plain data in pages, where the key is the path, and
 * webPageRoutes turns each key into a GET route that renders its entry through show. A new page
 * therefore needs only a new entry. The page for account verification has a route of its own,
 * because its path contains the language as a parameter.
 */
import { bilingual, sitePage } from '../../server/page.ts';
import type { SandboxRequest } from '../../server/types.ts';
import type { Text } from '../../store/types.ts';
import type { Routes } from './route.ts';

type WebPage = {
  title: Text;
  /**
   * Pairs of a heading and a note, shown in bold and in normal type.
   */
  items: [Text, Text][];
  /** The page's button, and the path that it leads to. */
  next?: { path: string; text: Text };
};

const text = (ro: string, ru: string): Text => ({ ro, ru });
/**
 * Shared by the pages that send the user back to the adverts; its path is itself a key of pages.
 */
const toAdverts = { path: '/cabinet/items', text: text('Spre anunțurile mele', 'К моим объявлениям') };

/**
 * Kept apart because two paths show it, one for each language.
 */
const safety: WebPage = {
  title: text('Cum rămâi în siguranță', 'Как не попасться мошенникам'),
  items: [
    [
      text('Scrie doar în aplicație', 'Пишите только в приложении'),
      text(
        'Linkurile din mesaje pot duce la pagini false',
        'Ссылки из сообщений могут вести на поддельные страницы',
      ),
    ],
    [
      text('Nu spune datele cardului', 'Не сообщайте данные карты'),
      text('Ca să primești bani, ajunge numărul ei', 'Чтобы получить деньги, хватит её номера'),
    ],
    [
      text('Plătește după ce ai văzut', 'Платите, когда увидите товар'),
      text('Un avans cerut în grabă e un semn rău', 'Спешка с предоплатой — плохой знак'),
    ],
  ],
};

/**
 * Paths that begin with /ro/ or /ru/ fix the language of the page: "/ru/bezopasnosti" gives "ru".
 * For others, such as "/booster", no language is passed on. A page with no items still gets an
 * empty list.
 */
const pages: Record<string, WebPage> = {
  '/landing/packages': {
    title: text('Pachete de promovare', 'Пакеты продвижения'),
    items: [
      [text('Lite', 'Lite'), text('O republicare pe zi, 30 de zile', 'Одно обновление в день, 30 дней')],
      [text('Plus', 'Plus'), text('Trei republicări pe zi și un cadru', 'Три обновления в день и рамка')],
      [
        text('Turbo', 'Turbo'),
        text('Zece republicări pe zi și animație', 'Десять обновлений в день и анимация'),
      ],
    ],
  },
  '/landing/autorepublisher': {
    title: text('Republicare automată', 'Автообновление'),
    items: [
      [text('Alegi orele', 'Выберите часы'), text('Anunțul urcă singur', 'Объявление поднимается само')],
      [
        text('Plătești doar ce folosești', 'Платите только за своё'),
        text('Oprești oricând', 'Остановить можно всегда'),
      ],
    ],
    next: toAdverts,
  },
  '/booster': {
    title: text('Booster', 'Бустер'),
    items: [
      [text('Plată pe clic', 'Оплата за клик'), text('De la 50 de bani', 'От 50 банов')],
      [text('Limită zilnică', 'Дневной лимит'), text('Tu hotărăști bugetul', 'Бюджет решаете вы')],
    ],
    next: toAdverts,
  },
  '/info/ad': {
    title: text('Servicii pentru anunțuri', 'Услуги для объявлений'),
    items: [
      [text('Etichetă', 'Метка'), text('Un cuvânt care se vede', 'Слово, которое заметят')],
      [text('Evidențiere', 'Выделение'), text('Fundal colorat în listă', 'Цветной фон в списке')],
    ],
    next: toAdverts,
  },
  '/ro/siguranta': safety,
  '/ru/bezopasnosti': safety,
  '/cabinet/items': { title: text('Anunțurile mele', 'Мои объявления'), items: [] },
};

/**
 * Each text goes to bilingual with both languages, so none is picked here; lang is only handed on
 * to sitePage. The button's link gets the prefix /site, which the keys of pages don't have, so a
 * path in next is written without it. Without next no button is added.
 */
const show = (request: SandboxRequest, { title, items, next }: WebPage, lang?: string) =>
  sitePage(request, {
    brand: 'Tavlo',
    color: '#3b75ff',
    title,
    lang,
    content: [
      `<ul>${items.map(([name, note]) => `<li><b>${bilingual(name)}</b>${bilingual(note)}</li>`).join('')}</ul>`,
      next ? `<a href="/site${next.path}">${bilingual(next.text)}</a>` : '',
    ].join(''),
  });

/** Pages that the app shows in a web view. */
export const webPageRoutes: Routes = {
  ...Object.fromEntries(
    Object.entries(pages).map(([path, page]) => [
      `GET ${path}`,
      ({ request }) => show(request, page, /^\/(r[ou])\//.exec(path)?.[1]),
    ]),
  ),
  'GET /zelk/:lang/user/account-verification': ({ request, params }) =>
    show(
      request,
      {
        title: text('Verificarea identității', 'Подтверждение личности'),
        items: [
          [
            text('Pregătiți buletinul', 'Подготовьте удостоверение'),
            text('Durează două minute', 'Это две минуты'),
          ],
        ],
      },
      params.lang,
    ),
};
