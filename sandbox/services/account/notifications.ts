/*
 * Lists a user's notifications in pages and counts the unread ones. Both routes first require a
 * signed-in account and then the known app id, so a stranger gets the unauthorized reply even with
 * a wrong id. Listing has a side effect: it clears the unread flags that the counter route reads.
 */
import type { restService } from '../../server/routes.ts';
import { siteAddress } from '../../store/site.ts';
import { signedInAccount, unauthorized } from './access.ts';

// the app's id at the notification service
const appId = '70c4e9b2a1f84d36b5e02c9a8d4f1b63';
const wrongApp = { status: 404, json: { error_message: 'Unknown application' } };

export const notificationRoutes: Parameters<typeof restService>[1] = {
  'GET /api/apps/notifications': ({ store, request }) => {
    const { query, origin } = request;
    const account = signedInAccount(store, request);
    if (!account) return unauthorized;
    if (query.get('app_id') !== appId) return wrongApp;
    // Any language but ru, or none, falls back to Romanian.
    const lang = query.get('lang') === 'ru' ? 'ru' : 'ro';
    const own = store.state.notifications.filter(({ accountId }) => accountId === account.id);
    const skip = Number(query.get('skip') ?? 0);
    const listed = own.slice(skip, skip + Number(query.get('limit') ?? 10));
    // Built before the flags are cleared, so the app still sees which entries are new. With 12
    // unread and a limit of 10, this reply counts 12 and the next counter request gives 2.
    const reply = {
      json: {
        notifications: listed.map((notification) => ({
          subject: notification.subject[lang],
          body: notification.body[lang].replaceAll('href="/', `href="${siteAddress}/`),
          image: `${origin}/media/tavlo/BoardImages/320x240/${notification.image}`,
          date: notification.date,
          unread: notification.unread,
          url: notification.path && new URL(notification.path, siteAddress).href,
        })),
        unread_counter: own.filter(({ unread }) => unread).length,
      },
    };
    // Marks just the returned page; entries outside it stay unread.
    for (const notification of listed) notification.unread = false;
    return reply;
  },

  'GET /api/apps/notifications/unread_counter': ({ store, request }) => {
    const account = signedInAccount(store, request);
    if (!account) return unauthorized;
    if (request.query.get('app_id') !== appId) return wrongApp;
    const unread = store.state.notifications.filter(
      (notification) => notification.unread && notification.accountId === account.id,
    );
    return { json: { unread_counter: unread.length } };
  },
};
