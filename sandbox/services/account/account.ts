import { both, sitePage } from '../../server/page.ts';
import { restService } from '../../server/routes.ts';
import { chatRoutes } from './chat.ts';
import { accountGraphql } from './graphql.ts';
import { notificationRoutes } from './notifications.ts';
import { phoneRoutes } from './phones.ts';
import { signInRoutes } from './signIn.ts';
import { walletRoutes } from './wallet.ts';

export const account = restService('account', {
  'POST /graphql': accountGraphql,
  ...signInRoutes,
  ...phoneRoutes,
  ...walletRoutes,
  ...notificationRoutes,
  ...chatRoutes,

  'GET /user/login': ({ request }) =>
    sitePage(request, {
      brand: 'Orvani',
      color: '#464d63',
      title: { ro: 'Intrați în cont', ru: 'Войдите в аккаунт' },
      content: `<p>${both({ ro: 'Un cont pentru toate serviciile.', ru: 'Один аккаунт для всех сервисов.' })}</p>`,
    }),
});
