import { siteAddress } from '../../store/site.ts';
import type { Text } from '../../store/types.ts';

type Article = { title: Text; intro: Text; scene: string };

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

export const articles: Article[] = table.map(([title, intro, scene]) => ({
  title: text(title),
  intro: text(intro),
  scene,
}));

const advice = text(
  `<p>Am vorbit cu oameni care fac asta de ani de zile. Toți spun același lucru: nu te grăbi, pune întrebări și notează răspunsurile.</p>
<h3>Pe scurt</h3>
<ul><li>Compară cel puțin trei anunțuri.</li><li>Vorbește cu vânzătorul în chat, ca să rămână scris.</li><li>Plătește abia după ce ai văzut.</li></ul>
<p>Ai un sfat al tău? Scrie-ne!</p>|<p>Мы поговорили с людьми, которые занимаются этим много лет. Все говорят одно: не спешите, задавайте вопросы и записывайте ответы.</p>
<h3>Коротко</h3>
<ul><li>Сравните хотя бы три объявления.</li><li>Общайтесь с продавцом в чате, чтобы всё осталось записанным.</li><li>Платите только после осмотра.</li></ul>
<p>Есть свой совет? Напишите нам!</p>`,
);

const more = {
  ro: (site: string) =>
    `<p>Citește și <a href="${site}/ro/blog/20">cum recunoști un mesaj fals</a>, vezi <a href="${site}/ro/category/transport">anunțurile din transport</a> sau <a href="https://example.com/sfaturi">sfaturile partenerilor</a>.</p>`,
  ru: (site: string) =>
    `<p>Читайте также, <a href="${site}/ru/blog/20">как распознать обман</a>, смотрите <a href="${site}/ru/category/transport">объявления о транспорте</a> или <a href="https://example.com/sovety">советы партнёров</a>.</p>`,
};

export const articleHtml = ({ intro, scene }: Article, lang: keyof Text, media: string) => {
  const picture = (n: number) => `<img src="${media}/tavlo/BoardImages/640x480/${scene}-${n}-1.jpg" alt="">`;
  return `<p>${picture(1)}</p><p><b style="color: #313131">${intro[lang]}</b></p>${advice[lang]}<p>${picture(2)}</p>${more[lang](siteAddress)}`;
};
