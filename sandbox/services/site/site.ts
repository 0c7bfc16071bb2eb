/*
 * Assembles the whole site service from the route tables of its parts. API routes get their
 * version prefix here, while the chatbot, the image and the web pages keep their paths as written.
 * Order matters, since an earlier route can take a request meant for a later one.
 */
import { escapeHtml, htmlPage } from '../../server/page.ts';
import { restService } from '../../server/routes.ts';
import { adFreeRoutes } from './adFree.ts';
import { advertRoutes } from './adverts.ts';
import { boosterRoutes } from './boosters.ts';
import { cadastreRoutes } from './cadastre.ts';
import { catalogueRoutes } from './catalogue.ts';
import { companyRoutes } from './companies.ts';
import { favouriteRoutes } from './favourites.ts';
import { publicRoute, type Routes, userRoute } from './route.ts';
import { subscriptionRoutes } from './subscriptions.ts';
import { webPageRoutes } from './webPages.ts';
import { wordMark } from './wordMark.ts';

const versionTexts = {
  ro: {
    title: 'Actualizați aplicația',
    subtitle: 'Această versiune nu mai este susținută.',
    title_button: 'Actualizează',
  },
  ru: {
    title: 'Обновите приложение',
    subtitle: 'Эта версия больше не поддерживается.',
    title_button: 'Обновить',
  },
};

/**
 * Joins the supported versions from the state with the texts of the update screen in the user's
 * language.
 */
const version: Routes = {
  'GET /version': publicRoute(({ state, lang }) => {
    const store = state.versions.store as Record<'android' | 'ios', { url: string }>;
    return {
      json: {
        download_app_link: { android: store.android.url, ios: store.ios.url },
        min_supported_version: { ...(state.versions.supported as object), ...versionTexts[lang] },
      },
    };
  }),
};

/**
 * Only the first space is replaced, the one after the method: "GET /company" becomes "GET
 * /api/v3/company".
 */
const v3 = Object.fromEntries(
  Object.entries({
    // has "/ads/autocomplete", which has to come before "/ads/:id"
    ...catalogueRoutes,
    ...advertRoutes,
    ...cadastreRoutes,
    ...favouriteRoutes,
    ...subscriptionRoutes,
    ...companyRoutes,
    ...boosterRoutes,
    ...adFreeRoutes,
    ...version,
  }).map(([route, answer]) => [route.replace(' ', ' /api/v3'), answer]),
);

/**
 * The catch-all comes last so that it takes only what is left. Unknown API paths get a JSON error,
 * others a page with the path, escaped because it goes into HTML.
 */
export const site = restService('site', {
  ...v3,

  'POST /chatbot/api/activate': userRoute(({ state, account, body }) => {
    const token = String(body.viber_token ?? '');
    // The app has to send a bot token and the id of the account that is signed in.
    const success = !!token && body.user_token === account.id;
    if (success) state.linkedBots.push({ accountId: account.id, token });
    return { json: { success } };
  }),

  'GET /images/tavlo.svg': () => ({ type: 'image/svg+xml', body: wordMark }),

  ...webPageRoutes,

  // other pages of the site, which the app opens in the browser
  'GET /*': ({ request }) =>
    request.path.startsWith('/api/')
      ? { status: 404, json: { error_message: 'Not found' } }
      : htmlPage('Tavlo', `<p>${escapeHtml(request.path)}</p>`),
});
