/*
 * Lays out the categories as one nested constant. A top-level category holds groups and a group
 * holds subcategories, except that real estate holds its subcategories directly. Form features are
 * attached to subcategories as lists of ids, and some shared lists are kept in constants above the
 * tree. Two entries stand for a subcategory elsewhere and point to it by id instead of having
 * features of their own.
 */
import type { CategoryType, Scene } from './types.ts';

/**
 * One shape serves every level, and the optional fields tell the levels apart. Code that walks the
 * tree should recurse rather than count levels, because apartments sit at depth two and cars at
 * depth three.
 */
export type Node = {
  /**
   * Unique across the whole tree, not just among siblings. Some ids are also written out
   * elsewhere: 6655 is ABROAD in places.ts, 270 limits a label in products.ts, and withoutBoosters
   * lists seven subcategories, so renumbering a node means changing those too.
   */
  id: number;
  /**
   * The node's own part only, without those of its parents. No two nodes share one, and a new node
   * should keep it so.
   */
  url: string;
  /** "Romanian|Russian" */
  title: string;
  /**
   * Left out on ordinary categories and subcategories. The group helper sets GROUP, while REDIRECT
   * and SYMLINK mark the two nodes that have a target.
   */
  type?: CategoryType;
  /**
   * Each top-level category has one. A subcategory sets its own only where it differs, as trucks
   * do with 'truck' under 'car', and groups have none, so for cars the nearest value is two levels
   * up.
   */
  scene?: Scene;
  /**
   * Ids of form features, where 9001 to 9015 are those of oldFormFeatures. Some subcategories,
   * such as repair and lessons, leave it out, so a reader must allow for undefined.
   */
  features?: number[];
  /**
   * Missing rather than empty on a subcategory, which is where a recursive walk ends.
   */
  children?: Node[];
  /**
   * The id of a subcategory that may lie in another branch: 665 under transport points to 2561
   * under agriculture. The type doesn't check that the id exists.
   */
  target?: number;
  /**
   * Pairs of feature and option that go with the target: 664 leads to 659 with option 1513 of
   * feature 151. The symlink 665 has none.
   */
  targetFilters?: { featureId: number; optionId: number }[];
  /**
   * Set to 1 for cars, apartments and houses and absent elsewhere, so code that reads it has to
   * choose what a missing value means.
   */
  freeAdverts?: number;
  /** For subcategories in which people give things away or look for company. */
  priceOptional?: true;
  /**
   * The type allows true or nothing, so a node without it omits the field instead of saying false.
   */
  isPremoderated?: true;
};

/**
 * Feature 151 must stay in this list, because the electric cars redirect filters by it. Trucks and
 * motorcycles repeat some of these ids in lists of their own, so a change here doesn't reach them.
 */
const car = [20, 21, 2095, 19, 104, 103, 107, 101, 102, 108, 151, 109, 795, 161, 162, 163, 164, 165];
/**
 * Spread into the lists of apartments and houses, so each gets its own array with these five ids
 * at the end.
 */
const comforts = [261, 262, 263, 264, 265];
/**
 * The seven job subcategories refer to this one array and not to copies, so an id added here
 * reaches all of them.
 */
const vacancy = [301, 302, 303];
/**
 * For subcategories whose only feature is 593. Longer lists write the id out themselves, as sofas
 * do with [404, 593], so replacing it here leaves those as they are.
 */
const state = [593];
/**
 * Index 0 gives 9001 and index 14 gives 9015. The length has to match oldFormFeatures: a smaller
 * one drops the last controls, and a larger one produces ids that have no feature there.
 */
const everyOldControl = Array.from({ length: 15 }, (_, i) => 9001 + i);

/**
 * Sets the type in one place and takes no scene, features or target, which groups don't carry.
 * Group ids run from 7101 to 7126 in tree order, so 7127 is the next in the row.
 */
const group = (id: number, url: string, title: string, children: Node[]): Node => ({
  id,
  url,
  title,
  type: 'GROUP',
  children,
});

/** The app expects subcategories in groups, except in real estate. */
export const tree: Node[] = [
  {
    id: 658,
    url: 'transport',
    title: 'Transport|Транспорт',
    scene: 'car',
    children: [
      group(7101, 'passenger-transport', 'Autoturisme|Легковой транспорт', [
        { id: 659, url: 'cars', title: 'Automobile|Легковые автомобили', features: car, freeAdverts: 1 },
        {
          id: 664,
          url: 'electric-cars',
          title: 'Automobile electrice|Электромобили',
          type: 'REDIRECT',
          target: 659,
          targetFilters: [{ featureId: 151, optionId: 1513 }],
        },
      ]),
      group(7102, 'commercial-transport', 'Transport comercial și moto|Коммерческий транспорт и мото', [
        {
          id: 660,
          url: 'trucks',
          title: 'Camioane și autobuze|Грузовики и автобусы',
          scene: 'truck',
          features: [19, 104, 107, 151],
        },
        {
          id: 661,
          url: 'motorcycles',
          title: 'Motociclete|Мототехника',
          scene: 'moto',
          features: [19, 104, 103],
        },
        {
          id: 665,
          url: 'tractors-and-machinery',
          title: 'Tehnică agricolă|Сельхозтехника',
          type: 'SYMLINK',
          target: 2561,
        },
      ]),
      group(7103, 'transport-parts', 'Piese și accesorii|Запчасти и аксессуары', [
        {
          id: 662,
          url: 'wheels-and-tires',
          title: 'Jante și anvelope|Шины и диски',
          scene: 'wheel',
          features: [155, 156, 593],
        },
      ]),
    ],
  },
  {
    id: 270,
    url: 'real-estate',
    title: 'Imobiliare|Недвижимость',
    scene: 'flat',
    children: [
      {
        id: 1404,
        url: 'apartments-and-rooms',
        title: 'Apartamente și camere|Квартиры и комнаты',
        features: [795, 588, 244, 248, 249, 852, 250, ...comforts],
        freeAdverts: 1,
      },
      {
        id: 6655,
        url: 'real-estate-abroad',
        title: 'Imobile peste hotare|Недвижимость за рубежом',
        features: [795, 588, 244],
      },
      {
        id: 1406,
        url: 'house-and-garden',
        scene: 'house',
        title: 'Case și vile|Дома и дачи',
        features: [795, 1311, 588, 244, 245, 249, ...comforts],
        freeAdverts: 1,
      },
      { id: 1407, url: 'land', title: 'Terenuri|Земельные участки', scene: 'land', features: [795, 245] },
      {
        id: 1410,
        url: 'commercial-premises',
        scene: 'office',
        title: 'Spații comerciale|Коммерческие помещения',
        features: [795, 244, 248],
      },
      {
        id: 6678,
        priceOptional: true,
        url: 'housing-for-refugees',
        title: 'Locuințe pentru refugiați|Жильё для беженцев',
        features: [588],
      },
    ],
  },
  {
    id: 6146,
    url: 'work',
    title: 'Locuri de muncă|Работа',
    scene: 'job',
    children: [
      group(7104, 'work-by-field', 'După domeniu|По сферам', [
        { id: 6147, url: 'work-it', title: 'IT și internet|IT и интернет', features: vacancy },
        { id: 6148, url: 'work-sales', title: 'Vânzări|Продажи', features: vacancy },
        { id: 6149, url: 'work-construction', title: 'Construcții|Строительство', features: vacancy },
        { id: 6150, url: 'work-drivers', title: 'Șoferi și curieri|Водители и курьеры', features: vacancy },
        {
          id: 6151,
          url: 'work-restaurants',
          title: 'Restaurante și cafenele|Рестораны и кафе',
          features: vacancy,
        },
      ]),
      group(7105, 'work-other-offers', 'Alte oferte|Другие предложения', [
        { id: 6644, url: 'work-abroad', title: 'Muncă peste hotare|Работа за рубежом', features: vacancy },
        {
          id: 6682,
          url: 'work-for-refugees',
          title: 'Muncă pentru refugiați|Работа для беженцев',
          features: vacancy,
        },
      ]),
    ],
  },
  {
    id: 2500,
    url: 'phone-and-communication',
    title: 'Telefoane|Телефоны',
    scene: 'phone',
    children: [
      group(7106, 'phones', 'Telefoane|Телефоны', [
        {
          id: 2501,
          url: 'mobile-phones',
          title: 'Telefoane mobile|Мобильные телефоны',
          features: [401, 402, 403, 404, 593],
        },
      ]),
      group(7107, 'phone-accessories', 'Gadgeturi și accesorii|Гаджеты и аксессуары', [
        { id: 2502, url: 'gadgets', title: 'Ceasuri și gadgeturi|Часы и гаджеты', features: state },
      ]),
    ],
  },
  {
    id: 2510,
    url: 'computers-and-electronics',
    title: 'Electronică|Электроника',
    scene: 'laptop',
    children: [
      group(7108, 'computers', 'Calculatoare|Компьютеры', [
        { id: 2511, url: 'laptops', title: 'Laptopuri|Ноутбуки', features: [405, 403, 593] },
      ]),
      group(7109, 'tv-photo-video', 'TV, foto și video|ТВ, фото и видео', [
        { id: 2512, url: 'tv', title: 'Televizoare|Телевизоры', scene: 'tv', features: [405, 593] },
        { id: 2513, url: 'photo', title: 'Foto și video|Фото и видео', scene: 'camera', features: state },
      ]),
    ],
  },
  {
    id: 2520,
    url: 'furniture-and-interior',
    title: 'Casă și mobilă|Дом и мебель',
    scene: 'sofa',
    children: [
      group(7110, 'furniture', 'Mobilă|Мебель', [
        { id: 2521, url: 'sofas', title: 'Canapele și fotolii|Диваны и кресла', features: [404, 593] },
      ]),
      group(7111, 'appliances-and-tools', 'Tehnică și unelte|Техника и инструменты', [
        {
          id: 2522,
          url: 'household-appliances',
          title: 'Electrocasnice|Бытовая техника',
          scene: 'appliance',
          features: state,
        },
        { id: 2523, url: 'tools', title: 'Instrumente|Инструменты', scene: 'tool', features: state },
      ]),
    ],
  },
  {
    id: 2530,
    url: 'clothes-and-shoes',
    title: 'Haine și încălțăminte|Одежда и обувь',
    scene: 'cloth',
    children: [
      group(7112, 'wardrobe', 'Garderobă|Гардероб', [
        { id: 2531, url: 'clothes', title: 'Haine|Одежда', features: [406, 404, 593] },
        { id: 2532, url: 'shoes', title: 'Încălțăminte|Обувь', scene: 'shoe', features: [404, 593] },
      ]),
    ],
  },
  {
    id: 2540,
    url: 'children-world',
    title: 'Totul pentru copii|Детский мир',
    scene: 'toy',
    children: [
      group(7113, 'walks-and-games', 'Plimbări și jocuri|Прогулки и игры', [
        { id: 2541, url: 'strollers', title: 'Cărucioare|Коляски', scene: 'stroller', features: [407, 593] },
        { id: 2542, url: 'toys', title: 'Jucării|Игрушки', features: [407, 593] },
      ]),
    ],
  },
  {
    id: 2550,
    url: 'animals-and-plants',
    title: 'Animale și plante|Животные и растения',
    scene: 'dog',
    children: [
      group(7114, 'pets', 'Animale de companie|Домашние животные', [
        { id: 2551, priceOptional: true, url: 'dogs', title: 'Câini|Собаки', features: [408] },
        { id: 2552, priceOptional: true, url: 'cats', title: 'Pisici|Кошки', scene: 'cat', features: [408] },
      ]),
    ],
  },
  {
    id: 2560,
    url: 'agriculture',
    title: 'Agricultură|Сельское хозяйство',
    scene: 'tractor',
    children: [
      group(7115, 'farm-equipment', 'Tehnică|Техника', [
        {
          id: 2561,
          url: 'agricultural-machinery',
          title: 'Tehnică agricolă|Сельхозтехника',
          features: [19, 107, 593],
        },
      ]),
      group(7116, 'farm-products', 'Produse agricole|Сельхозпродукция', [
        { id: 2562, url: 'harvest', title: 'Recoltă|Урожай', scene: 'harvest', features: [409] },
      ]),
    ],
  },
  {
    id: 2570,
    url: 'services',
    title: 'Servicii|Услуги',
    scene: 'brush',
    children: [
      group(7117, 'home-and-transport-services', 'Casă și transport|Дом и перевозки', [
        { id: 2571, url: 'repair', title: 'Construcții și reparații|Строительство и ремонт' },
        { id: 2572, url: 'transportation', title: 'Transport de mărfuri|Грузоперевозки', scene: 'truck' },
      ]),
      group(7118, 'education', 'Instruire|Обучение', [
        { id: 2573, url: 'lessons', title: 'Cursuri și lecții|Курсы и уроки', scene: 'book' },
      ]),
    ],
  },
  {
    id: 1155,
    url: 'sport-health-and-beauty',
    title: 'Sport, sănătate, frumusețe|Спорт, здоровье, красота',
    scene: 'bike',
    children: [
      group(7119, 'sport', 'Sport|Спорт', [
        { id: 1156, url: 'bicycles', title: 'Biciclete|Велосипеды', features: state },
      ]),
      group(7120, 'health', 'Sănătate|Здоровье', [
        {
          id: 1166,
          url: 'medicines-and-vitamins',
          title: 'Medicamente și vitamine|Лекарства и витамины',
          scene: 'box',
        },
      ]),
    ],
  },
  {
    id: 1182,
    url: 'business',
    title: 'Business|Бизнес',
    scene: 'box',
    children: [
      group(7121, 'equipment', 'Utilaje|Оборудование', [
        {
          id: 1183,
          url: 'business-equipment',
          title: 'Utilaj pentru afaceri|Оборудование для бизнеса',
          features: [593, ...everyOldControl],
        },
      ]),
    ],
  },
  {
    id: 2580,
    url: 'leisure',
    title: 'Agrement și sărbători|Отдых и праздники',
    scene: 'book',
    children: [
      group(7122, 'hobbies', 'Hobby|Хобби', [
        { id: 2581, url: 'books', title: 'Cărți|Книги', features: state },
      ]),
      group(7123, 'celebrations', 'Sărbători|Праздники', [
        { id: 6615, url: 'fireworks', title: 'Artificii|Фейерверки', scene: 'box', isPremoderated: true },
      ]),
    ],
  },
  {
    id: 1187,
    url: 'rendezvous',
    title: 'Matrimoniale|Знакомства',
    scene: 'box',
    children: [
      group(7124, 'meetings', 'Întâlniri|Встречи', [
        { id: 1188, priceOptional: true, url: 'acquaintance', title: 'Cunoștințe|Знакомства' },
      ]),
    ],
  },
  {
    id: 1148,
    url: 'all-else',
    title: 'Altele|Всё остальное',
    scene: 'box',
    children: [
      group(7125, 'miscellaneous', 'Diverse|Разное', [
        { id: 1149, url: 'security-and-safety', title: 'Securitate|Безопасность' },
        {
          id: 1150,
          priceOptional: true,
          url: 'lost-and-found',
          title: 'Pierdute și găsite|Потери и находки',
        },
      ]),
      group(7126, 'mutual-aid', 'Ajutor|Помощь', [
        { id: 6640, priceOptional: true, url: 'self-help', title: 'Ajutor reciproc|Взаимопомощь' },
        {
          id: 6681,
          priceOptional: true,
          url: 'services-for-refugees',
          title: 'Servicii pentru refugiați|Услуги для беженцев',
        },
      ]),
    ],
  },
];
