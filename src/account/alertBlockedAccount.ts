import { ScreenNamesEnum } from '@/config/screenNames';
import { i18n } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { openRoute } from '@/routes/openRoute';

/** Shown in place of an action to somebody whose account is suspicious and not verified. */
export const alertBlockedAccount = () =>
  showAlert(i18n.t('need_check_account'), i18n.t('check_account_info'), [
    {
      text: i18n.t('go_to'),
      onPress: () => openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { path: 'rules', title: 'rules' }),
    },
    { text: i18n.t('close') },
  ]);
