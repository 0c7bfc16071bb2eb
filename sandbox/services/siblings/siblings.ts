/*
 * Renders small bilingual pages for a fixed table of sites, without reading or changing the store.
 * Both routes end in `show`, which turns a table entry into a list of cards and hands it to
 * `sitePage`. The first path segment selects the entry, and the second selects either the page
 * language or the follow-up page. Links in the markup carry the `/siblings` prefix, while the path
 * that the handlers split does not.
 */
import { bilingual, sitePage } from '../../server/page.ts';
import { restService } from '../../server/routes.ts';
import type { Reply, SandboxRequest } from '../../server/types.ts';
import type { Text } from '../../store/types.ts';

/**
 * Each item is a pair: the first text becomes the bold heading of a card, the second the note
 * after it.
 */
type Sibling = { brand: string; color: string; title: Text; items: [Text, Text][] };

const text = (ro: string, ru: string): Text => ({ ro, ru });

const siblings: Record<string, Sibling> = {
  quenta: {
    brand: 'Quenta',
    color: '#7357f6',
    title: text('Găsește un specialist', 'Найдите специалиста'),
    items: [
      [text('Electricieni', 'Электрики'), text('48 de meșteri lângă tine', '48 мастеров рядом')],
      [text('Curățenie', 'Уборка'), text('De la 250 lei', 'От 250 леев')],
      [text('Meditații', 'Репетиторы'), text('Online sau acasă', 'Онлайн или на дому')],
    ],
  },
  tolmar: {
    brand: 'Tolmar',
    color: '#f2487f',
    title: text('Ce facem în weekend?', 'Куда пойти на выходных?'),
    items: [
      [text('Concert în parc', 'Концерт в парке'), text('Sâmbătă, 19:00', 'Суббота, 19:00')],
      [text('Teatru de păpuși', 'Кукольный театр'), text('Duminică, 11:00', 'Воскресенье, 11:00')],
    ],
  },
  dravik: {
    brand: 'Dravik',
    color: '#1fa463',
    title: text('Sportul de azi', 'Спорт сегодня'),
    items: [
      [
        text('Fotbal: runda a 12-a', 'Футбол: 12-й тур'),
        text('Trei meciuri, nouă goluri', 'Три матча, девять голов'),
      ],
      [
        text('Maratonul orașului', 'Городской марафон'),
        text('Înscrierile continuă', 'Регистрация продолжается'),
      ],
    ],
  },
  nuvel: {
    brand: 'Nuvel',
    color: '#e4463b',
    title: text('Știrile zilei', 'Новости дня'),
    items: [
      [text('Pod nou peste Bâc', 'Новый мост через Бык'), text('Acum o oră', 'Час назад')],
      [
        text('Vremea: soare până vineri', 'Погода: солнце до пятницы'),
        text('Acum două ore', 'Два часа назад'),
      ],
    ],
  },
  vesko: {
    brand: 'Vesko',
    color: '#c0392b',
    title: text('Știri în română', 'Новости на румынском'),
    items: [
      [
        text('Bibliotecile deschid seara', 'Библиотеки открыты вечером'),
        text('Acum 20 de minute', '20 минут назад'),
      ],
      [text('Recoltă bună de mere', 'Хороший урожай яблок'), text('Azi dimineață', 'Сегодня утром')],
    ],
  },
  pellora: {
    brand: 'Pellora',
    color: '#2d74da',
    title: text('Locuri de muncă', 'Вакансии'),
    items: [
      [text('Contabil', 'Бухгалтер'), text('15 000 lei, Chișinău', '15 000 леев, Кишинев')],
      [text('Șofer categoria C', 'Водитель категории C'), text('18 000 lei, Bălți', '18 000 леев, Бельцы')],
    ],
  },
  halvic: {
    brand: 'Halvic',
    color: '#101828',
    title: text('Verifică mașina după VIN', 'Проверьте машину по VIN'),
    items: [
      [text('Kilometraj', 'Пробег'), text('Toate citirile cunoscute', 'Все известные показания')],
      [text('Accidente', 'Аварии'), text('Din baze de date europene', 'По европейским базам')],
    ],
  },
};

/**
 * The spread has to come first, so that the title and items below replace those of `halvic` while
 * its brand and color stay. The `!` relies on the `halvic` key staying in the table above.
 */
const report: Sibling = {
  ...siblings.halvic!,
  title: text('Exemplu de raport', 'Пример отчёта'),
  items: [
    [text('Volkswagen Golf, 2016', 'Volkswagen Golf, 2016'), text('Fără accidente', 'Без аварий')],
    [text('142 300 km', '142 300 км'), text('Confirmat în mai', 'Подтверждён в мае')],
  ],
};

/**
 * Without `next` the page gets no button, which is how a chain of pages ends.
 */
const show = (request: SandboxRequest, { brand, color, title, items }: Sibling, next?: string): Reply => {
  // The explicit empty separator matters: an array put straight into the template below would show
  // commas between the cards.
  const cards = items.map(([name, note]) => `<li><b>${bilingual(name)}</b>${bilingual(note)}</li>`).join('');
  // For `/quenta/ru` the split gives an empty string, `quenta` and `ru`, so the third element is
  // the language. Other values, such as `more`, leave `lang` undefined.
  const [, , language] = request.path.split('/');
  return sitePage(request, {
    brand,
    color,
    title,
    lang: language === 'ro' || language === 'ru' ? language : undefined,
    content: `<ul>${cards}</ul>${next ? `<a href="${next}">${bilingual(text('Mai departe', 'Дальше'))}</a>` : ''}`,
  });
};

/** The company's other sites. Each has a second page behind its button. */
export const siblingSites = restService('siblings', {
  'GET /halvic/demo': ({ request }) => show(request, report, '/siblings/halvic/more'),
  'GET /:name*': ({ request }) => {
    // The same third element that `show` reads as a language is read here as the page name.
    const [, name = '', page] = request.path.split('/');
    const sibling = siblings[name];
    if (!sibling) return { status: 404, json: {} };
    // `/quenta` links to `/siblings/quenta/more`, and that page gets no further link.
    return show(request, sibling, page === 'more' ? undefined : `/siblings/${name}/more`);
  },
});
