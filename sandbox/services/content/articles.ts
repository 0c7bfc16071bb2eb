/*
 * Builds the list of blog articles in two languages and turns an article into HTML. Two tables of
 * compact rows are expanded once, when the module loads, into Article objects whose numbers follow
 * from their place in the tables. The order of the exported list matters as well as its contents:
 * content.ts uses the position to work out an article's date and counters. The body text is the
 * same advice for each article; the introduction, the pictures and the language are what vary.
 */
import { siteAddress } from '../../store/site.ts';
import type { Text } from '../../store/types.ts';

/**
 * The position in the exported list is not stored here, and it differs from number: the article at
 * position 0 has number 23. Code that needs a date or a counter must work from the position, while
 * addresses and ids use the number.
 */
export type Article = {
  /** The end of its address, after "/blog/". */
  number: number;
  title: Text;
  intro: Text;
  /** The scene of its pictures; an article without one has no pictures. */
  scene: string;
};

/**
 * Splits one "Romanian|Russian" entry. An entry without a bar is used for both languages: "Tavlo"
 * gives ro "Tavlo" and ru "Tavlo". Anything after a second bar is dropped without a warning, so
 * the bar can't appear inside the texts themselves.
 */
const text = (entry: string): Text => {
  const [ro = '', ru = ro] = entry.split('|');
  return { ro, ru };
};

// "Romanian|Russian" title, then the same for the introduction, and what the cover shows; the newest first
const table: [string, string, string][] = [
  [
    'Cum verifici o mașină înainte de cumpărare|Как проверить машину перед покупкой',
    'Zece lucruri la care să te uiți, de la caroserie până la acte.|Десять вещей, на которые стоит посмотреть: от кузова до документов.',
    'car',
  ],
  [
    'Apartament nou sau din fondul vechi?|Новостройка или вторичка?',
    'Comparăm costurile, termenele și riscurile.|Сравниваем расходы, сроки и риски.',
    'flat',
  ],
  [
    'Fotografii care vând|Фотографии, которые продают',
    'Lumină naturală, fundal curat și încă cinci sfaturi.|Дневной свет, чистый фон и ещё пять советов.',
    'camera',
  ],
  [
    'Cum recunoști un mesaj fals|Как распознать обман в сообщениях',
    'Nimeni nu are nevoie de datele cardului ca să îți trimită bani.|Чтобы перевести вам деньги, данные карты никому не нужны.',
    'phone',
  ],
  [
    'Ce trebuie să știi despre anvelopele de iarnă|Что нужно знать о зимних шинах',
    'Când se schimbă, cum se păstrează și cât țin.|Когда менять, как хранить и на сколько их хватает.',
    'wheel',
  ],
  [
    'Telefon la mâna a doua: lista de verificare|Подержанный телефон: что проверить',
    'Bateria, ecranul, contul vechi și garanția.|Аккумулятор, экран, старый аккаунт и гарантия.',
    'phone',
  ],
  [
    'Contractul de chirie, pas cu pas|Договор аренды шаг за шагом',
    'Ce scrieți în contract ca să dormiți liniștiți amândoi.|Что записать в договор, чтобы обе стороны спали спокойно.',
    'flat',
  ],
  [
    'Cum scrii un CV care se citește|Резюме, которое прочитают',
    'O pagină, fapte și o scrisoare scurtă.|Одна страница, факты и короткое письмо.',
    'job',
  ],
  [
    'Primul câine în casă|Первая собака в доме',
    'Ce pregătești înainte să vină cățelușul.|Что подготовить до приезда щенка.',
    'dog',
  ],
  [
    'Mobilă veche, viață nouă|Старая мебель, новая жизнь',
    'Trei canapele salvate de cititorii noștri.|Три дивана, которые спасли наши читатели.',
    'sofa',
  ],
  [
    'Cum alegi bicicleta potrivită|Как выбрать велосипед',
    'Mărimea cadrului contează mai mult decât numărul de viteze.|Размер рамы важнее, чем количество передач.',
    'bike',
  ],
  [
    'Terenul de lângă oraș: acte și utilități|Участок у города: документы и коммуникации',
    'Ce întrebi la primărie înainte de avans.|О чём спросить в примэрии до задатка.',
    'land',
  ],
  [
    'Curățenie generală, bani în buzunar|Генеральная уборка с прибылью',
    'Lucrurile nefolosite dintr-o casă costă în medie patru mii de lei.|Ненужные вещи в доме стоят в среднем четыре тысячи леев.',
    'box',
  ],
  [
    'Electrocasnice: reparăm sau schimbăm?|Бытовая техника: чинить или менять?',
    'O regulă simplă despre vârsta și prețul reparației.|Простое правило о возрасте и цене ремонта.',
    'appliance',
  ],
  [
    'Înapoi la școală fără cheltuieli mari|В школу без больших расходов',
    'Manuale, ghiozdane și laptopuri de la alți părinți.|Учебники, рюкзаки и ноутбуки от других родителей.',
    'laptop',
  ],
  [
    'Sezonul merelor: cum vinzi recolta|Сезон яблок: как продать урожай',
    'Fermierii povestesc ce scriu în anunțuri.|Фермеры рассказывают, что пишут в объявлениях.',
    'harvest',
  ],
  [
    'Livrare prin curier: cum împachetezi|Доставка курьером: как упаковать',
    'Cutia potrivită și poza dinainte te scutesc de dispute.|Подходящая коробка и фото до отправки избавят от споров.',
    'box',
  ],
  [
    'Cărucior nou sau folosit?|Коляска: новая или с рук?',
    'La ce te uiți la roți, frâne și pliere.|На что смотреть: колёса, тормоза, складывание.',
    'stroller',
  ],
  [
    'Prețul corect în trei minute|Правильная цена за три минуты',
    'Caută anunțuri asemănătoare și privește-le pe cele vândute.|Найдите похожие объявления и посмотрите на проданные.',
    'tv',
  ],
  [
    'Motocicleta după iarnă|Мотоцикл после зимы',
    'Baterie, ulei, presiune, apoi la drum.|Аккумулятор, масло, давление, и в путь.',
    'moto',
  ],
  [
    'Renovare fără nervi|Ремонт без нервов',
    'Cum alegi meșterul și ce treci în deviz.|Как выбрать мастера и что внести в смету.',
    'tool',
  ],
  [
    'Haine de iarnă: cum le vinzi repede|Зимняя одежда: как быстро продать',
    'Măsuri exacte și o poză pe umeraș.|Точные мерки и фото на вешалке.',
    'cloth',
  ],
  [
    'Bun venit în blogul nostru|Добро пожаловать в наш блог',
    'Aici scriem despre cumpărături, vânzări și oameni.|Здесь мы пишем о покупках, продажах и людях.',
    'book',
  ],
];

/** Older articles, though they have higher numbers. */
const archive: [string, string, string][] = [
  [
    'Permisul auto: ce s-a schimbat|Права: что изменилось',
    'Taxe, termene și actele de luat cu tine.|Сборы, сроки и какие документы взять с собой.',
    'car',
  ],
  [
    'Cum fotografiezi un apartament mic|Как снять маленькую квартиру',
    'Ușile deschise și lumina de dimineață adaugă metri.|Открытые двери и утренний свет добавляют метры.',
    'flat',
  ],
  [
    'Laptop pentru student|Ноутбук для студента',
    'Cât trebuie să coste și la ce poți renunța.|Сколько он должен стоить и без чего можно обойтись.',
    'laptop',
  ],
  [
    'Pisica se mută cu voi|Кошка переезжает с вами',
    'O listă pentru ziua mutării.|Список на день переезда.',
    'cat',
  ],
  [
    'Tractor la mâna a doua|Подержанный трактор',
    'Orele de lucru spun mai mult decât anul.|Моточасы говорят больше, чем год выпуска.',
    'tractor',
  ],
  [
    'Casa bunicilor: vinzi sau renovezi?|Дом бабушки: продать или отремонтировать?',
    'Trei familii, trei hotărâri.|Три семьи и три решения.',
    'house',
  ],
  [
    'Jucării care rezistă|Игрушки, которые не ломаются',
    'Lemn, pânză și piese mari.|Дерево, ткань и крупные детали.',
    'toy',
  ],
  [
    'Primul birou al firmei tale|Первый офис вашей фирмы',
    'Ce verifici înainte să semnezi.|Что проверить до подписи.',
    'office',
  ],
  [
    'Pantofi purtați o dată|Туфли на один раз',
    'Cum îi vinzi cinstit și repede.|Как продать их честно и быстро.',
    'shoe',
  ],
  [
    'Camion propriu sau închiriat?|Свой грузовик или аренда?',
    'Socoteala unui transportator din Bălți.|Расчёты перевозчика из Бельц.',
    'truck',
  ],
  [
    'Tablouri din atelier|Картины из мастерской',
    'Cum pui preț pe ce ai făcut cu mâna ta.|Как оценить то, что сделано своими руками.',
    'brush',
  ],
  [
    'Interviul de angajare, întors pe dos|Собеседование наоборот',
    'Întrebările pe care le pui tu.|Вопросы, которые задаёте вы.',
    'job',
  ],
  [
    'Bicicleta copilului|Детский велосипед',
    'Cum o alegi ca să ajungă doi ani.|Как выбрать, чтобы хватило на два года.',
    'bike',
  ],
  [
    'Televizor mare în cameră mică|Большой телевизор в маленькой комнате',
    'O formulă și o ruletă.|Одна формула и рулетка.',
    'tv',
  ],
  [
    'Grădina din martie|Огород в марте',
    'Unelte, semințe și vecini de ajutor.|Инструменты, семена и помощь соседей.',
    'tool',
  ],
  [
    'Aparat foto pentru vacanță|Камера в отпуск',
    'Când telefonul nu mai ajunge.|Когда телефона уже мало.',
    'camera',
  ],
  [
    'Mobilă din depozit|Мебель со склада',
    'Unde se ascund reducerile adevărate.|Где прячутся настоящие скидки.',
    'sofa',
  ],
  ['Câinele din adăpost|Собака из приюта', 'Prima săptămână, zi cu zi.|Первая неделя по дням.', 'dog'],
  [
    'Frigiderul consumă prea mult?|Холодильник много потребляет?',
    'Măsurăm și socotim împreună.|Измеряем и считаем вместе.',
    'appliance',
  ],
  [
    'Lot pentru livadă|Участок под сад',
    'Solul, apa și drumul, în această ordine.|Почва, вода и дорога, именно в таком порядке.',
    'land',
  ],
  ['Cum am vândut 40 de cărți|Как я продал 40 книг', 'Povestea unui cititor.|История читателя.', 'book'],
  [
    'Regulile noastre, pe înțelesul tuturor|Наши правила простыми словами',
    'Fără poze, doar ce trebuie știut.|Без картинок, только самое нужное.',
    '',
  ],
];

/**
 * Turns rows into articles, leaving the numbering to the caller because the two tables count in
 * opposite directions. Both callbacks receive the zero-based place of the row in its own table,
 * not in the joined list.
 */
const articlesOf = (entries: typeof table, numberOf: (place: number) => number) =>
  entries.map(
    ([title, intro, scene], place): Article => ({
      number: numberOf(place),
      title: text(title),
      intro: text(intro),
      scene,
    }),
  );

/**
 * Numbers fall as the list goes down: with 23 rows, place 0 gets 23, place 3 gets 20 and the last
 * row gets 1. A row added at the top therefore leaves the numbers of the other rows in this table
 * alone, while a row inserted in the middle raises the numbers of those above it.
 */
const later = articlesOf(table, (place) => table.length - place);
/**
 * Takes number 1, the oldest article, off the end so that it can follow the archive. pop changes
 * later itself, so this must run before the list is joined below. The table keeps its 23 rows, and
 * its length can still be used for numbering.
 */
const first = later.pop()!;

/**
 * Newest first by age, not by number: 23 down to 2, then the archive's 24 to 45, then 1. Archive
 * numbers start just after the table's, which keeps them unique. They also depend on the table's
 * length: one more row there would move the archive to 25 and up, and with it the ids and
 * addresses of those articles.
 */
export const articles = [...later, ...articlesOf(archive, (place) => table.length + 1 + place), first];

/**
 * Both languages sit in one string, and the bar between the closing and opening paragraph tags is
 * what separates them. Another bar in the markup would cut the Russian text short.
 */
const advice = text(
  `<p>Am vorbit cu oameni care fac asta de ani de zile. Toți spun același lucru: nu te grăbi, pune întrebări și notează răspunsurile.</p>
<h3>Pe scurt</h3>
<ul><li>Compară cel puțin trei anunțuri.</li><li>Vorbește cu vânzătorul în chat, ca să rămână scris.</li><li>Plătește abia după ce ai văzut.</li></ul>
<p>Ai un sfat al tău? Scrie-ne!</p>|<p>Мы поговорили с людьми, которые занимаются этим много лет. Все говорят одно: не спешите, задавайте вопросы и записывайте ответы.</p>
<h3>Коротко</h3>
<ul><li>Сравните хотя бы три объявления.</li><li>Общайтесь с продавцом в чате, чтобы всё осталось записанным.</li><li>Платите только после осмотра.</li></ul>
<p>Есть свой совет? Напишите нам!</p>`,
);

/**
 * The links to blog article 20 are written by hand and mean the row at place 3 of the table, 23 -
 * 3. If the numbering changes, they must change in both languages.
 */
const more = {
  ro: (site: string) =>
    `<p>Citește și <a href="${site}/ro/blog/20">cum recunoști un mesaj fals</a>, vezi <a href="${site}/ro/category/transport">anunțurile din transport</a> sau <a href="https://example.com/sfaturi">sfaturile partenerilor</a>.</p>`,
  ru: (site: string) =>
    `<p>Читайте также, <a href="${site}/ru/blog/20">как распознать обман</a>, смотрите <a href="${site}/ru/category/transport">объявления о транспорте</a> или <a href="https://example.com/sovety">советы партнёров</a>.</p>`,
};

/**
 * Joins the body in a fixed order: first picture, introduction in bold, shared advice, second
 * picture, links. The media argument is the base address of the images, which the caller derives
 * from the request, whereas links use the site's own address.
 */
export const articleHtml = ({ intro, scene }: Article, lang: keyof Text, media: string) => {
  // the format that some editors upload
  const extension = scene === 'laptop' ? 'webp' : 'jpg';
  // For an article without a scene this returns the empty scene itself, so the surrounding
  // paragraphs stay in the HTML but hold no image. With scene "car" and n = 2 the file name is
  // "car-2-1.jpg".
  const picture = (n: number) =>
    scene && `<img src="${media}/tavlo/BoardImages/640x480/${scene}-${n}-1.${extension}" alt="">`;
  // Indexing by lang works without a fallback because intro, advice and more each have both ro and
  // ru.
  return `<p>${picture(1)}</p><p><b style="color: #313131">${intro[lang]}</b></p>${advice[lang]}<p>${picture(2)}</p>${more[lang](siteAddress)}`;
};
