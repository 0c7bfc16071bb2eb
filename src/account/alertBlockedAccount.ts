import { i18n } from '@/i18n/i18n';
import type { AccountUser } from '@/platform/account/types';
import { showAlert } from '@/platform/alert';
import { openRules } from '@/routes/openRules';

type Standing = Partial<Pick<AccountUser, 'isSuspicious' | 'isVerified'>>;

/** A suspicious user who isn't verified can neither publish nor change adverts. */
export const isBlockedAccount = (user?: Standing) => !!user?.isSuspicious && !user.isVerified;

/** Shown to a blocked user in place of an action. */
export const alertBlockedAccount = () =>
  showAlert(i18n.t('need_check_account'), i18n.t('check_account_info'), [
    {
      text: i18n.t('go_to'),
      onPress: () => openRules(),
    },
    { text: i18n.t('close') },
  ]);
