/*
 * Holds the titles, prices and characteristics for seeded adverts, as plain data. For
 * subcategories without a fixed count in `adverts.ts`, the number of tuples is also the number of
 * adverts, so adding or removing one changes the shuffle and with it the ids and contents of other
 * adverts. A locality's name in a Romanian title decides where the advert is placed. The names and
 * options among the characteristics must be spelled exactly as in the catalogue, since `withFacts`
 * throws on unknown ones; `null` removes a characteristic, as for the season of bare rims.
 * Subcategory 2531 also supplies the two adverts that `setStages` gives to "vlad".
 */
import type { Facts } from './facts.ts';

/**
 * The currency is given with each price, so one subcategory can mix them: the bicycles under 1156
 * cost 420 EUR, 2600 MDL and 780 USD. Things with the price 0 still name one, because the tuple
 * requires it. Amounts among the characteristics have no unit of their own: `withFacts` adds the
 * first unit of the definition, so they have to be converted to it beforehand. The plot of 6 ari
 * is therefore written as 6, and the one of 2 ha as 200, since a hectare has 100 ari.
 */
type Unit = 'MDL' | 'EUR' | 'USD';

/**
 * By subcategory: the title as "Romanian|Russian", the usual price or 0, its currency, and characteristics that follow from
 * the title.
 */
export const goods: Record<number, [title: string, price: number, Unit, Facts?][]> = {
  660: [
    [
      'Mercedes Sprinter frigorific|Mercedes Sprinter рефрижератор',
      14500,
      'EUR',
      { Combustibil: 'Motorină' },
    ],
    [
      'Camion MAN TGL 12 tone|Грузовик MAN TGL 12 тонн',
      23900,
      'EUR',
      { Combustibil: 'Motorină', 'Anul fabricației': 2012 },
    ],
    ['Autobuz Setra 52 locuri|Автобус Setra 52 места', 38000, 'EUR', { Combustibil: 'Motorină' }],
  ],
  661: [
    [
      'Yamaha MT-07, stare ideală|Yamaha MT-07, идеальное состояние',
      5400,
      'EUR',
      { 'Capacitatea motorului': 689, 'Anul fabricației': 2019, Rulaj: 14_000 },
    ],
    [
      'Scuter Piaggio Liberty 125|Скутер Piaggio Liberty 125',
      950,
      'EUR',
      { 'Capacitatea motorului': 124, Rulaj: 9000 },
    ],
    [
      'Honda Africa Twin 1000|Honda Africa Twin 1000',
      8900,
      'EUR',
      { 'Capacitatea motorului': 998, Rulaj: 31_000 },
    ],
  ],
  662: [
    [
      'Anvelope de iarnă 205/55 R16|Зимние шины 205/55 R16',
      3200,
      'MDL',
      { Diametrul: 'R16', Sezonul: 'Iarnă' },
    ],
    ['Jante aliaj R17 5x112|Литые диски R17 5x112', 320, 'EUR', { Diametrul: 'R17', Sezonul: null }],
    ['Set roți de vară R18|Комплект летних колёс R18', 450, 'EUR', { Diametrul: 'R18', Sezonul: 'Vară' }],
  ],
  1407: [
    [
      'Teren pentru construcții, 6 ari|Участок под строительство, 6 соток',
      28000,
      'EUR',
      { 'Suprafața terenului': 6 },
    ],
    [
      'Teren agricol 2 ha lîngă Orhei|Сельхозземля 2 га возле Орхея',
      9500,
      'EUR',
      { 'Suprafața terenului': 200 },
    ],
    ['Lot cu livadă, Stăuceni|Участок с садом, Стэучень', 36000, 'EUR'],
  ],
  1410: [
    [
      'Oficiu 85 m² în centru|Офис 85 м² в центре',
      900,
      'EUR',
      { 'Tipul ofertei': 'Dau în chirie', 'Suprafața totală': 85 },
    ],
    ['Spațiu comercial la parter|Торговое помещение на первом этаже', 145000, 'EUR', { Etajul: 1 }],
    [
      'Depozit cu rampă, 400 m²|Склад с рампой, 400 м²',
      1600,
      'EUR',
      { 'Tipul ofertei': 'Dau în chirie', 'Suprafața totală': 400, Etajul: 1 },
    ],
  ],
  6655: [
    ['Apartament la mare, Varna|Квартира у моря, Варна', 62000, 'EUR', { 'Numărul de camere': 2 }],
    ['Garsonieră în Iași|Студия в Яссах', 54000, 'EUR', { 'Suprafața totală': 31, 'Numărul de camere': 1 }],
  ],
  6678: [
    ['Cameră pentru o familie, gratuit|Комната для семьи, бесплатно', 0, 'MDL', { 'Numărul de camere': 1 }],
  ],
  6147: [
    ['Programator frontend|Frontend-разработчик', 35000, 'MDL', { 'Experiența de muncă': '1–3 ani' }],
    ['Administrator de sistem|Системный администратор', 22000, 'MDL'],
    [
      'Designer UI/UX|UI/UX-дизайнер',
      28000,
      'MDL',
      { 'Graficul de muncă': 'La distanță', 'Experiența de muncă': '1–3 ani' },
    ],
  ],
  6148: [
    [
      'Consultant de vânzări în magazin|Продавец-консультант в магазин',
      11000,
      'MDL',
      { 'Graficul de muncă': 'În ture' },
    ],
    ['Casier la supermarket|Кассир в супермаркет', 9500, 'MDL'],
    ['Manager vânzări auto|Менеджер по продаже авто', 20000, 'MDL'],
  ],
  6149: [
    [
      'Tencuitor cu experiență|Штукатур с опытом',
      18000,
      'MDL',
      { 'Experiența de muncă': 'Peste 3 ani', Studii: 'Profesionale' },
    ],
    ['Electrician pe șantier|Электрик на стройку', 17000, 'MDL'],
  ],
  6150: [
    ['Șofer categoria C|Водитель категории C', 19000, 'MDL', { 'Graficul de muncă': 'Normă întreagă' }],
    [
      'Curier cu automobil propriu|Курьер на своём авто',
      16000,
      'MDL',
      { 'Graficul de muncă': 'Normă întreagă', 'Experiența de muncă': 'Fără experiență' },
    ],
  ],
  6151: [
    ['Bucătar în restaurant|Повар в ресторан', 15000, 'MDL', { 'Graficul de muncă': 'În ture' }],
    [
      'Barista, grafic flexibil|Бариста, гибкий график',
      10000,
      'MDL',
      { 'Graficul de muncă': 'Normă parțială', Studii: 'Medii' },
    ],
    [
      'Chelner, weekend|Официант на выходные',
      8500,
      'MDL',
      { 'Graficul de muncă': 'Normă parțială', Studii: 'Medii' },
    ],
  ],
  6644: [
    ['Muncă la depozit, Germania|Работа на складе, Германия', 2100, 'EUR', { Studii: 'Medii' }],
    ['Îngrijitoare în Italia|Сиделка в Италию', 1200, 'EUR', { Studii: 'Medii' }],
  ],
  6682: [
    [
      'Croitoreasă, cu instruire|Швея с обучением',
      9000,
      'MDL',
      { 'Experiența de muncă': 'Fără experiență', Studii: 'Medii' },
    ],
  ],
  2502: [
    ['Ceas inteligent, aproape nou|Умные часы, почти новые', 1900, 'MDL', { Starea: 'Folosit' }],
    ['Căști fără fir|Беспроводные наушники', 850, 'MDL'],
    ['Powerbank 20 000 mAh|Повербанк 20 000 мА·ч', 450, 'MDL'],
  ],
  2511: [
    ['MacBook Air M2, 13"|MacBook Air M2, 13"', 17500, 'MDL', { Diagonala: 13, Memorie: '256 GB' }],
    ['Lenovo ThinkPad T14|Lenovo ThinkPad T14', 9800, 'MDL', { Diagonala: 14, Memorie: '512 GB' }],
    ['Laptop gaming ASUS ROG|Игровой ноутбук ASUS ROG', 21000, 'MDL', { Diagonala: 17, Memorie: '1 TB' }],
    [
      'HP Pavilion 15 pentru studii|HP Pavilion 15 для учёбы',
      6500,
      'MDL',
      { Diagonala: 15, Memorie: '256 GB' },
    ],
  ],
  2512: [
    ['Televizor LG OLED 55"|Телевизор LG OLED 55"', 15900, 'MDL', { Diagonala: 55 }],
    ['Samsung Smart TV 43"|Samsung Smart TV 43"', 5600, 'MDL', { Diagonala: 43 }],
  ],
  2513: [
    ['Canon EOS R6 cu obiectiv|Canon EOS R6 с объективом', 1350, 'EUR'],
    ['Sony A7 III, 12 mii de cadre|Sony A7 III, 12 тысяч кадров', 1100, 'EUR', { Starea: 'Folosit' }],
  ],
  2521: [
    ['Canapea extensibilă cu ladă|Раскладной диван с ящиком', 6900, 'MDL'],
    ['Colțar din catifea|Угловой диван, велюр', 12500, 'MDL'],
    ['Fotoliu scandinav|Скандинавское кресло', 2400, 'MDL'],
    ['Canapea din piele, 3 locuri|Кожаный диван, трёхместный', 480, 'EUR'],
  ],
  2522: [
    ['Mașină de spălat Bosch 7 kg|Стиральная машина Bosch 7 кг', 4800, 'MDL'],
    ['Frigider Samsung No Frost|Холодильник Samsung No Frost', 7200, 'MDL'],
    ['Cuptor cu microunde|Микроволновая печь', 900, 'MDL'],
  ],
  2523: [
    ['Bormașină Makita cu acumulator|Шуруповёрт Makita', 1800, 'MDL'],
    ['Set de chei 108 piese|Набор ключей, 108 предметов', 1250, 'MDL'],
  ],
  2531: [
    ['Palton din lână, mărimea M|Шерстяное пальто, размер M', 1100, 'MDL', { Mărimea: 'M' }],
    ['Geacă de iarnă|Зимняя куртка', 950, 'MDL'],
    ['Rochie de seară|Вечернее платье', 1600, 'MDL'],
    ['Costum bărbătesc|Мужской костюм', 2200, 'MDL'],
  ],
  2532: [
    ['Adidași Nike, mărimea 42|Кроссовки Nike, размер 42', 1300, 'MDL'],
    ['Ghete din piele|Кожаные ботинки', 900, 'MDL'],
  ],
  2541: [
    ['Cărucior 3 în 1|Коляска 3 в 1', 3900, 'MDL', { 'Vârsta copilului': '0–1 ani' }],
    ['Cărucior sport, ușor|Лёгкая прогулочная коляска', 1500, 'MDL', { 'Vârsta copilului': '1–3 ani' }],
  ],
  2542: [
    ['Set Lego City|Набор Lego City', 650, 'MDL', { 'Vârsta copilului': '6–12 ani' }],
    ['Bicicletă pentru copii 16"|Детский велосипед 16"', 1200, 'MDL', { 'Vârsta copilului': '3–6 ani' }],
    ['Casă de păpuși din lemn|Деревянный кукольный домик', 1400, 'MDL', { 'Vârsta copilului': '3–6 ani' }],
  ],
  2551: [
    ['Pui de Labrador, cu pașaport|Щенки лабрадора с паспортом', 250, 'EUR', { Vârsta: 2 }],
    ['Corgi, 3 luni|Корги, 3 месяца', 600, 'EUR', { Vârsta: 3 }],
    ['Cățeluș caută o familie|Щенок ищет семью', 0, 'MDL', { Vârsta: 4 }],
  ],
  2552: [
    ['Pisoi British Shorthair|Британские котята', 1500, 'MDL', { Vârsta: 3 }],
    ['Pisicuțe în mâini bune|Котята в добрые руки', 0, 'MDL', { Vârsta: 2 }],
  ],
  2561: [
    [
      'Tractor Belarus MTZ-82|Трактор Беларус МТЗ-82',
      8900,
      'EUR',
      { Puterea: 81, 'Anul fabricației': 2008, Starea: 'Folosit' },
    ],
    ['Motocultor 7 CP|Мотоблок 7 л.с.', 11500, 'MDL', { Puterea: 7 }],
  ],
  2562: [
    ['Mere Golden, en-gros|Яблоки Голден оптом', 8, 'MDL'],
    ['Nuci curățate|Очищенный орех', 90, 'MDL'],
    ['Miere de salcâm|Акациевый мёд', 130, 'MDL'],
    ['Struguri de masă Moldova|Столовый виноград Молдова', 15, 'MDL'],
  ],
  2571: [
    ['Reparația apartamentelor la cheie|Ремонт квартир под ключ', 90, 'EUR'],
    ['Instalator, deplasare urgentă|Сантехник, срочный выезд', 300, 'MDL'],
  ],
  2572: [
    ['Transport de mărfuri, hamali|Грузоперевозки, грузчики', 250, 'MDL'],
    ['Evacuator non-stop|Эвакуатор круглосуточно', 500, 'MDL'],
  ],
  2573: [
    ['Lecții de engleză online|Уроки английского онлайн', 200, 'MDL'],
    ['Pregătire pentru BAC la matematică|Подготовка к BAC по математике', 250, 'MDL'],
  ],
  1156: [
    ['Bicicletă de munte Trek 29"|Горный велосипед Trek 29"', 420, 'EUR'],
    ['Bicicletă de oraș cu coș|Городской велосипед с корзиной', 2600, 'MDL'],
    ['Bicicletă electrică|Электровелосипед', 780, 'USD'],
  ],
  1166: [['Vitamine pentru copii|Витамины для детей', 180, 'MDL']],
  1183: [
    ['Mașină de cafea profesională|Профессиональная кофемашина', 1900, 'EUR'],
    ['Vitrină frigorifică|Холодильная витрина', 9500, 'MDL'],
  ],
  2581: [
    ['Colecție Mihai Eminescu|Собрание Михая Эминеску', 350, 'MDL'],
    ['Manuale pentru clasa a 9-a|Учебники для 9 класса', 150, 'MDL'],
  ],
  6615: [['Artificii pentru evenimente|Фейерверки для праздников', 700, 'MDL']],
  1188: [['Caut parteneri de drumeții|Ищу попутчиков в походы', 0, 'MDL']],
  1149: [['Cameră de supraveghere|Камера наблюдения', 600, 'MDL']],
  1150: [['Găsit chei lîngă parc|Найдены ключи возле парка', 0, 'MDL']],
  6640: [['Ajut cu cumpărături persoane în etate|Помогу пожилым с покупками', 0, 'MDL']],
  6681: [['Consultație juridică gratuită|Бесплатная юридическая консультация', 0, 'MDL']],
};
