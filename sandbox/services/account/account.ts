/*
 * Puts together the account service: the routes of sign-in, phones, the user's data, the wallet,
 * notifications and chat, with a GraphQL endpoint and a login page. Plain requests go through the
 * route table, while upgrades are matched separately by path.
 */
import { bilingual, sitePage } from '../../server/page.ts';
import { restService } from '../../server/routes.ts';
import type { Service } from '../../server/types.ts';
import { chatRoutes } from './chat.ts';
import { serveChatSocket, socketInfo } from './chatSocket.ts';
import { accountGraphql } from './graphql.ts';
import { notificationRoutes } from './notifications.ts';
import { ownDataRoutes } from './ownData.ts';
import { phoneRoutes } from './phones.ts';
import { signInRoutes } from './signIn.ts';
import { walletRoutes } from './wallet.ts';

const rest = restService('account', {
  'POST /graphql': accountGraphql,
  ...signInRoutes,
  ...phoneRoutes,
  ...ownDataRoutes,
  ...walletRoutes,
  ...notificationRoutes,
  ...chatRoutes,
  'GET /chat/socket/im/info': () => socketInfo,

  'GET /user/login': ({ request }) =>
    sitePage(request, {
      brand: 'Orvani',
      color: '#464d63',
      title: { ro: 'Intrați în cont', ru: 'Войдите в аккаунт' },
      content: `<p>${bilingual({ ro: 'Un cont pentru toate serviciile.', ru: 'Один аккаунт для всех сервисов.' })}</p>`,
    }),
});

/** The client chooses the two middle parts: a server's number, and an id for its session. */
const chatSocket = /^\/chat\/socket\/im\/[^/]+\/[^/]+\/websocket$/;

export const account: Service = {
  ...rest,
  // "/chat/socket/im/123/abc/websocket" matches. A path with one middle part, or with a further
  // segment, gives undefined, and the server refuses the upgrade with a 404.
  socketAt: (path) => (chatSocket.test(path) ? serveChatSocket : undefined),
};
