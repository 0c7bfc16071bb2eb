/*
 * Publishes the icon's menu again whenever the sign-in state or the language changes.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useAuth } from '@/platform/account/auth';
import { publishQuickActions } from '@/platform/quickActions';
import { shortcuts } from './quickActions';

export function ShortcutsSetter() {
  const { t } = useTranslation();
  const { isLogined } = useAuth();

  useEffect(() => {
    // A signed-in user gets CHAT, MY_ADS and ADD_AD, a visitor only LOGIN.
    const fitting = shortcuts.filter(({ needAuth }) => needAuth === isLogined);
    publishQuickActions(fitting.map(({ id, title, icon }) => ({ id, icon, title: t(title) })));
  }, [isLogined, t]);

  return null;
}
