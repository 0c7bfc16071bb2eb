import type { Text } from '../../store/types.ts';

type InfoPage = { title: Text; sections: { id: string; title: Text; text: Text }[] };

const rules: InfoPage = {
  title: { ro: 'Reguli', ru: 'Правила' },
  sections: [
    {
      id: 'pages-ads',
      title: { ro: 'Anunțuri', ru: 'Объявления' },
      text: {
        ro: 'Un anunț descrie un singur lucru, are fotografii proprii și un preț real. Același anunț se publică o singură dată.',
        ru: 'Объявление описывает один предмет, содержит собственные фотографии и настоящую цену. Одно и то же объявление публикуется один раз.',
      },
    },
    {
      id: 'pages-behaviour',
      title: { ro: 'Comunicare', ru: 'Общение' },
      text: {
        ro: 'Vorbiți cu ceilalți cum ați vrea să vi se vorbească. Nu cereți și nu trimiteți datele cardului.',
        ru: 'Общайтесь так, как хотели бы, чтобы общались с вами. Не запрашивайте и не отправляйте данные карты.',
      },
    },
    {
      id: 'pages-adblock',
      title: { ro: 'Fără publicitate', ru: 'Без рекламы' },
      text: {
        ro: 'Abonamentul durează 30 de zile și se prelungește automat din portmoneu. Îl puteți opri oricând.',
        ru: 'Подписка действует 30 дней и автоматически продлевается из кошелька. Отключить её можно в любой момент.',
      },
    },
  ],
};

const single = (title: Text, text: Text): InfoPage => ({
  title,
  sections: [{ id: 'pages-text', title, text }],
});

export const infoPages: Record<string, InfoPage> = {
  rules,
  ad: single(
    { ro: 'Reguli pentru anunțuri', ru: 'Правила для объявлений' },
    {
      ro: 'Un anunț republicat urcă printre cele noi. Textul și categoria rămân aceleași.',
      ru: 'Обновлённое объявление поднимается к новым. Текст и категория остаются прежними.',
    },
  ),
  about: single(
    { ro: 'Despre program', ru: 'О программе' },
    { ro: 'Cumpărați și vindeți lângă casă.', ru: 'Покупайте и продавайте рядом с домом.' },
  ),
  'privacy-policy': single(
    { ro: 'Confidențialitate', ru: 'Конфиденциальность' },
    {
      ro: 'Păstrăm doar datele de care are nevoie contul și le ștergem împreună cu el.',
      ru: 'Мы храним только данные, нужные для учётной записи, и удаляем их вместе с ней.',
    },
  ),
  'terms-of-use': single(
    { ro: 'Condiții de utilizare', ru: 'Условия использования' },
    {
      ro: 'Folosind serviciul, acceptați regulile lui. Contul aparține unei singure persoane.',
      ru: 'Пользуясь сервисом, вы принимаете его правила. Учётная запись принадлежит одному человеку.',
    },
  ),
};
