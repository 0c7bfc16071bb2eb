import { useTranslation } from 'react-i18next';
import type { GroupAccount } from '@/api/rest/accountRequests';
import type { AccountUser } from '@/platform/account/types';
import { BlockTitle, UserCard } from './UserCard';

type Props = {
  isParent: boolean;
  /** Missing if the current user's own account is a member of the group. */
  subscribers?: (GroupAccount | null)[] | null;
  currentUser: AccountUser;
  handleNavigation: (login: string) => void;
};

/** The accounts that share the subscription. */
export function BusinessChildrenAccounts({ isParent, subscribers, currentUser, handleNavigation }: Props) {
  const { t } = useTranslation();
  const accounts = subscribers?.filter((account) => account !== null) ?? [currentUser];

  return (
    <>
      <BlockTitle>{t(isParent ? 'business_account_children' : 'business_account_mine')}</BlockTitle>
      {accounts.map(({ userId, login, avatar }) => (
        <UserCard key={userId} login={login} avatar={avatar} onPress={handleNavigation} />
      ))}
    </>
  );
}
