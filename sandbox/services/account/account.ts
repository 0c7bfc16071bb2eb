import { restService } from '../../server/routes.ts';
import { chatRoutes } from './chat.ts';
import { accountGraphql } from './graphql.ts';
import { notificationRoutes } from './notifications.ts';
import { walletRoutes } from './wallet.ts';

export const account = restService('account', {
  'POST /graphql': accountGraphql,
  ...walletRoutes,
  ...notificationRoutes,
  ...chatRoutes,
});
