/*
 * Shows who owns the group's subscription as one titled card: the current user if isParent is set,
 * otherwise parentAccount. The title follows the same flag, and the plan is handed on to the card.
 */
import { useTranslation } from 'react-i18next';
import type { GroupAccount } from '@/api/rest/accountRequests';
import type { AccountUser } from '@/platform/account/types';
import { BlockTitle, UserCard } from './UserCard';

type Props = {
  isParent: boolean;
  parentAccount?: GroupAccount | null;
  /** The group's plan. */
  type: string | null;
  currentUser: AccountUser;
  handleNavigation: (login: string) => void;
};

/** The account that owns the subscription. */
export function BusinessParentAccount({
  isParent,
  parentAccount,
  type,
  currentUser,
  handleNavigation,
}: Props) {
  const { t } = useTranslation();
  // A missing or null account becomes an empty object here, so both fields are undefined and the
  // next check hides title and card together.
  const { login, avatar } = (isParent ? currentUser : parentAccount) ?? {};
  if (!login && !avatar) return null;

  return (
    <>
      <BlockTitle>{t(isParent ? 'business_account_parent' : 'business_account_subscribed')}</BlockTitle>
      <UserCard login={login} avatar={avatar} type={type} onPress={handleNavigation} />
    </>
  );
}
