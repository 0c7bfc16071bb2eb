/*
 * Holds the texts of the site's information pages in Romanian and Russian, as data for
 * infoPageHtml.ts to render. The pages are written as compact rows, and page expands them into
 * InfoPage objects once, when the module loads. content.ts then looks a page up by the last part
 * of the requested path, and one language is picked during rendering. Both languages travel
 * together through the structure, so leaving out a translation is a type error and not a gap on
 * the page. Requests share the same objects, so code that reads them must not change them.
 */
import type { Text } from '../../store/types.ts';

/** Each line of a section's text is a paragraph. */
export type InfoPage = { title: Text; sections: { id: string; title: Text; text: Text }[] };

/**
 * One section as a tuple, which keeps the long texts below free of repeated property names. The
 * type checker sees only positions and strings: a row with three items fails to compile, but
 * swapping the two texts, or the two halves of a title, compiles and shows the wrong language.
 * Inside a text, \n starts a new paragraph. It is counted for each language separately, so the
 * translations may be divided differently; the "ads" texts have two breaks each and give three
 * paragraphs.
 */
type Row = [id: string, title: [ro: string, ru: string], ro: string, ru: string];

/**
 * Expands the rows into the form that the renderer reads, keeping their order. The prefix is added
 * to the id here, so "photos" becomes "pages-photos", and that longer form is what appears in the
 * HTML as the anchor. A link to a section must therefore end in "#pages-photos", not "#photos".
 * Ids have to be unique within a page, because two equal ones would send both entries of the
 * contents to the first section. The same id on two different pages does no harm, as a page is
 * rendered alone.
 */
const page = ([ro, ru]: [string, string], rows: Row[]): InfoPage => ({
  title: { ro, ru },
  sections: rows.map(([id, [titleRo, titleRu], textRo, textRu]) => ({
    id: `pages-${id}`,
    title: { ro: titleRo, ru: titleRu },
    text: { ro: textRo, ru: textRu },
  })),
});

/**
 * The key is the last part of the page's address, so renaming one moves the page and the old
 * address answers 404. Section ids are independent of the keys: "about" is used as both. The order
 * of the rows is the order of the sections and of the numbered contents above them, so "rules"
 * gets a list of eight entries. A page with one row, like "about", is shown without that list, and
 * adding a second row makes it appear. A new page needs just an entry here, since the route looks
 * up whatever key it is given.
 */
export const infoPages: Record<string, InfoPage> = {
  rules: page(
    ['Regulile Tavlo', 'Правила Tavlo'],
    [
      [
        'ads',
        ['Anunțuri', 'Объявления'],
        'Un anunț descrie un singur produs sau serviciu. Dacă vindeți două biciclete, publicați două anunțuri.\nAcelași anunț se publică o singură dată, într-o singură categorie. Copiile sunt ascunse fără avertisment.\nPrețul este cel real și include tot ce plătește cumpărătorul.',
        'Одно объявление описывает один товар или услугу. Продаёте два велосипеда — разместите два объявления.\nОдно и то же объявление публикуется один раз и в одной категории. Копии скрываются без предупреждения.\nЦена настоящая и включает всё, что заплатит покупатель.',
      ],
      [
        'photos',
        ['Fotografii', 'Фотографии'],
        'Fotografiile arată chiar produsul vândut. Imaginile din cataloage sunt permise doar pentru produse noi.\nNu scrieți pe fotografii numere de telefon, adrese sau prețuri.',
        'Фотографии показывают именно тот товар, который продаётся. Картинки из каталогов разрешены только для новых вещей.\nНе пишите на фотографиях телефоны, адреса и цены.',
      ],
      [
        'forbidden',
        ['Ce nu se vinde', 'Что нельзя продавать'],
        'Arme, medicamente, documente, animale sălbatice, produse contrafăcute și tot ce interzice legea.\nDacă vedeți un astfel de anunț, apăsați „Plângere”: îl verificăm în aceeași zi.',
        'Оружие, лекарства, документы, дикие животные, подделки и всё, что запрещено законом.\nУвидели такое объявление — нажмите «Пожаловаться»: мы проверим его в тот же день.',
      ],
      [
        'rule14',
        ['Statutul de cont verificat', 'Статус проверенного аккаунта'],
        'În unele subcategorii publică doar conturile verificate. Pentru a obține statutul, încărcați actul de identitate sau actele companiei.\nMedicamentele și artificiile se vând doar cu licență. O verificăm în două zile lucrătoare.',
        'В некоторых подкатегориях размещать объявления могут только проверенные аккаунты. Чтобы получить статус, загрузите удостоверение личности или документы компании.\nЛекарства и фейерверки продают только по лицензии. Мы проверим её за два рабочих дня.',
      ],
      [
        'conditions',
        ['Anunțuri gratuite', 'Бесплатные объявления'],
        'Fiecare subcategorie are un număr de anunțuri gratuite pe lună. Următoarele sunt contra plată.\nUn loc gratuit se eliberează când expiră unul dintre anunțurile publicate.',
        'В каждой подкатегории есть число бесплатных объявлений в месяц. Следующие — платные.\nБесплатное место освобождается, когда истекает срок одного из опубликованных объявлений.',
      ],
      [
        'behaviour',
        ['Comunicare', 'Общение'],
        'Vorbiți cu ceilalți așa cum ați vrea să vi se vorbească. Insultele și mesajele în masă duc la blocarea contului.\nNimeni nu are nevoie de datele cardului dvs. ca să vă trimită bani. Nu le cereți și nu le trimiteți.',
        'Общайтесь так, как хотели бы, чтобы общались с вами. Оскорбления и массовые рассылки ведут к блокировке.\nЧтобы перевести вам деньги, данные вашей карты никому не нужны. Не просите их и не отправляйте.',
      ],
      [
        'adblock',
        ['Fără publicitate', 'Без рекламы'],
        'Abonamentul ascunde reclamele terților timp de 30 de zile, pe toate dispozitivele contului.\nSe prelungește automat din portofel. Îl puteți opri oricând; zilele plătite rămân.',
        'Подписка скрывает стороннюю рекламу на 30 дней, на всех устройствах аккаунта.\nОна продлевается автоматически из кошелька. Отключить её можно в любой момент, оплаченные дни останутся.',
      ],
      [
        'blocking',
        ['Blocarea contului', 'Блокировка аккаунта'],
        'La prima abatere ascundem anunțul și explicăm motivul. La a treia blocăm contul pentru 30 de zile.\nNu sunteți de acord? Scrieți-ne în 14 zile, iar un alt coleg va verifica decizia.',
        'При первом нарушении мы скрываем объявление и объясняем причину. При третьем блокируем аккаунт на 30 дней.\nНе согласны? Напишите нам в течение 14 дней, и решение проверит другой сотрудник.',
      ],
    ],
  ),

  ad: page(
    ['Reguli pentru anunțuri', 'Правила для объявлений'],
    [
      [
        'republication',
        ['Republicare', 'Обновление'],
        'Un anunț republicat urcă printre cele noi din categoria lui. Textul, fotografiile și categoria rămân aceleași.\nRepublicarea se plătește din portofel și nu se returnează dacă anunțul este blocat.',
        'Обновлённое объявление поднимается к новым в своей категории. Текст, фотографии и категория не меняются.\nОбновление оплачивается из кошелька; если объявление заблокировано, деньги не возвращаются.',
      ],
      [
        'schedule',
        ['Republicare automată', 'Автообновление'],
        'Alegeți zilele și orele, iar anunțul urcă singur. Fără bani în portofel, republicarea așteaptă.',
        'Выберите дни и часы, и объявление будет подниматься само. Без денег в кошельке обновление ждёт.',
      ],
    ],
  ),

  about: page(
    ['Despre Tavlo', 'О Tavlo'],
    [
      [
        'about',
        ['Cumpărați și vindeți lângă casă', 'Покупайте и продавайте рядом с домом'],
        'Tavlo aduce la un loc oameni care vând și oameni care caută: mașini, locuințe, haine, servicii.\nPublicarea primelor anunțuri este gratuită. Trăim din promovare, nu din datele dvs.',
        'Tavlo сводит тех, кто продаёт, с теми, кто ищет: машины, жильё, одежду, услуги.\nПервые объявления бесплатны. Мы зарабатываем на продвижении, а не на ваших данных.',
      ],
    ],
  ),

  'privacy-policy': page(
    ['Politica de confidențialitate', 'Политика конфиденциальности'],
    [
      [
        'data',
        ['Ce date păstrăm', 'Какие данные мы храним'],
        'Numele de utilizator, telefonul, adresa de e-mail și anunțurile dvs. Fără ele contul nu poate funcționa.\nMesajele din chat le văd doar cei doi participanți și, la o plângere, moderatorul.',
        'Логин, телефон, электронную почту и ваши объявления. Без них аккаунт не работает.\nСообщения чата видят только собеседники и, если поступила жалоба, модератор.',
      ],
      [
        'share',
        ['Cui le dăm', 'Кому мы их передаём'],
        'Nu vindem date. Le transmitem doar băncii, când plătiți cu cardul, și autorităților, când legea o cere.',
        'Мы не продаём данные. Передаём их только банку, когда вы платите картой, и властям, когда этого требует закон.',
      ],
      [
        'delete',
        ['Cum le ștergeți', 'Как их удалить'],
        'Setări, apoi „Șterge contul”. În 30 de zile dispar toate datele, cu excepția actelor contabile.',
        'Настройки, затем «Удалить аккаунт». Через 30 дней исчезнут все данные, кроме бухгалтерских документов.',
      ],
    ],
  ),

  'terms-of-use': page(
    ['Condiții de utilizare', 'Условия использования'],
    [
      [
        'account',
        ['Contul', 'Аккаунт'],
        'Un cont aparține unei singure persoane, care răspunde de tot ce se publică din el.\nPăstrați parola pentru dvs. Noi nu o cerem niciodată.',
        'Аккаунт принадлежит одному человеку, который отвечает за всё, что из него публикуется.\nНикому не сообщайте пароль. Мы его никогда не спрашиваем.',
      ],
      [
        'deals',
        ['Tranzacțiile', 'Сделки'],
        'Tavlo nu este parte a tranzacției. Verificați produsul înainte de plată.',
        'Tavlo не участвует в сделке. Проверьте товар до оплаты.',
      ],
    ],
  ),
};
