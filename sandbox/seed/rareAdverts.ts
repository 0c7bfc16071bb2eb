/*
 * Holds hand-written adverts for situations that random seeding would hardly produce. Each entry
 * combines a seller's login, a subcategory and the feature values that make it unusual; the
 * comment above the list names the cases in the order of its entries. The longest text is kept as
 * bilingual paragraphs, which are split into pairs when the module loads and then joined per
 * language, before the list refers to the result. The entries are plain data, so a new case needs
 * only another element.
 */
import type { FeatureValues, Text } from '../store/types.ts';
import { videoWith } from './video.ts';

/** An advert with features that its subcategory seldom has. */
export type RareAdvert = {
  /**
   * A login, not an account id, and not a key of the list: "elena" has two entries. An orphan has
   * a login as well, although its account is meant to be gone.
   */
  login: string;
  /**
   * Should suit the features given: 1406 is the id that homeOffer treats as a house, which is why
   * the house tour belongs there. The last entry matters for its subcategory alone, as it names no
   * features.
   */
  subcategoryId: number;
  /**
   * Keyed by feature id, with a value whose shape depends on the feature: a text in two languages
   * for 13, file names for 14, an object for 15 and 16. An empty value differs from a missing key:
   * "14: []" states that there are no photos, while an empty object for all features states
   * nothing about them.
   */
  features: FeatureValues;
  /** The seller's account no longer exists. */
  isOrphan?: true;
};

// "Romanian|Russian"
const houseTour = [
  'Vindem casa în care am locuit unsprezece ani; ne mutăm mai aproape de părinți și o lăsăm cu tot ce am făcut în ea.|Продаём дом, в котором прожили одиннадцать лет: переезжаем ближе к родителям и оставляем всё, что в нём сделали.',
  'Casa are două niveluri și un subsol uscat, pereți din cărămidă și acoperiș schimbat complet în 2021, cu garanție până în 2036.|В доме два этажа и сухой подвал, кирпичные стены и крыша, полностью заменённая в 2021 году, с гарантией до 2036 года.',
  'La parter: hol cu dulap încorporat, bucătărie de 18 m² cu ieșire pe terasă, living cu sobă de teracotă și o baie cu duș.|На первом этаже: прихожая со встроенным шкафом, кухня 18 м² с выходом на террасу, гостиная с изразцовой печью и ванная с душем.',
  'La etaj: trei dormitoare, toate cu ferestre spre grădină, un birou mic și o baie cu cadă și încălzire în pardoseală.|На втором этаже: три спальни с окнами в сад, небольшой кабинет и ванная с тёплым полом.',
  'În subsol: cazanul pe gaz, spălătoria, un beci pentru conserve și un atelier de 14 m² cu lumină naturală.|В подвале: газовый котёл, прачечная, погреб для заготовок и мастерская 14 м² с дневным светом.',
  'Încălzirea este autonomă; iarna trecută, în cea mai rece lună, am plătit pentru gaz 3 400 de lei.|Отопление автономное; прошлой зимой в самый холодный месяц мы заплатили за газ 3 400 леев.',
  'Apa vine de la rețeaua orașului, iar pentru grădină avem o fântână cu pompă; canalizarea este centralizată.|Вода городская, а для сада есть колодец с насосом; канализация центральная.',
  'Ferestrele au geam triplu, sunt schimbate în 2019 și au plase; la parter sunt și jaluzele exterioare.|Окна с тройным стеклопакетом, заменены в 2019 году, с сетками; на первом этаже есть наружные жалюзи.',
  'Terenul are șapte ari: doi meri, un cais, un nuc bătrân, zmeură de-a lungul gardului și un loc de joacă pentru copii.|Участок семь соток: две яблони, абрикос, старый орех, малина вдоль забора и детская площадка.',
  'În curte încap două mașini, una sub copertină; poarta se deschide din telecomandă, iar lângă ea este o priză pentru mașina electrică.|Во дворе помещаются две машины, одна под навесом; ворота открываются с пульта, рядом розетка для электромобиля.',
  'Grădinița este la patru minute pe jos, școala la zece, iar stația de troleibuz la capătul străzii.|Детский сад в четырёх минутах пешком, школа в десяти, остановка троллейбуса в конце улицы.',
  'Vecinii sunt liniștiți și se cunosc între ei; vara, vinerea seara, strada miroase a grătar, de asta trebuie să știți.|Соседи спокойные и знают друг друга; летом по пятницам улица пахнет шашлыком, об этом лучше знать заранее.',
  'Rămân bucătăria cu toate aparatele, dulapurile, corpurile de iluminat și mobila de pe terasă; restul se poate discuta.|Остаются кухня со всей техникой, шкафы, светильники и мебель на террасе; об остальном можно договориться.',
  'Actele sunt în regulă, fără gaj și fără datorii; suntem primii proprietari și putem merge la notar chiar săptămâna viitoare.|Документы в порядке, без залога и долгов; мы первые владельцы и готовы идти к нотариусу хоть на следующей неделе.',
  'Acceptăm credit ipotecar; banca a evaluat deja casa în luna martie, iar raportul îl trimitem la cerere.|Ипотека возможна; банк уже оценил дом в марте, отчёт пришлём по запросу.',
  'Casa se poate vedea sâmbăta și duminica între 10:00 și 17:00, iar în timpul săptămânii după ora 18:00, cu o înțelegere din timp.|Дом можно посмотреть в субботу и воскресенье с 10:00 до 17:00, а в будни после 18:00, договорившись заранее.',
  'Vă rugăm să sunați doar dacă sunteți cu adevărat interesați; agențiilor le mulțumim, ne descurcăm singuri.|Просим звонить только тех, кому действительно интересно; агентствам спасибо, справляемся сами.',
  'Aducem cu drag și vecinul electrician, care a făcut toată instalația și știe fiecare priză.|Охотно позовём и соседа-электрика, который делал всю проводку и знает каждую розетку.',
  'Am păstrat toate garanțiile și schemele: pentru acoperiș, cazan, ferestre, pompă și instalația electrică.|Мы сохранили все гарантии и схемы: на крышу, котёл, окна, насос и электропроводку, всё лежит в одной папке.',
  'Dacă aveți un apartament cu două camere la Botanica, putem vorbi și despre un schimb cu diferență.|Если у вас есть двухкомнатная квартира на Ботанике, можем поговорить и об обмене с доплатой с вашей стороны.',
].map((entry) => entry.split('|') as [string, string]);

const longText: Text = {
  ro: houseTour.map(([ro]) => ro).join('\n'),
  ru: houseTour.map(([, ru]) => ru).join('\n'),
};

/**
 * Edge cases for the advert's page: a long text with many photos, no phone, videos without a photo, neither photos nor
 * videos, no seller, and a subcategory ("fireworks") whose address contains "work" like those of jobs.
 */
export const rareAdverts: RareAdvert[] = [
  {
    login: 'ion',
    subcategoryId: 1406,
    features: { 13: longText, 14: Array.from({ length: 12 }, (_, i) => `house-700-${i + 1}.jpg`) },
  },
  { login: 'elena', subcategoryId: 2541, features: { 16: { phone_numbers: [], without_number: true } } },
  {
    login: 'maxim_s',
    subcategoryId: 1156,
    features: { 14: [], 15: { videos: [videoWith('bike-701-1.jpg'), videoWith('bike-701-2.jpg')] } },
  },
  { login: 'natalia.c', subcategoryId: 2573, features: { 14: [], 15: {} } },
  { login: 'andrei_auto', subcategoryId: 662, features: {}, isOrphan: true },
  { login: 'elena', subcategoryId: 6615, features: {} },
];
