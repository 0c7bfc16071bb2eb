import { useSyncExternalStore } from 'react';
import { useAuth } from '@/platform/account/auth';
import { favoritesStorageLocal } from '@/state/favorites';

const subscribe = (onChange: () => void) => {
  const listener = () => {
    // the variable forgets its listeners with each change
    favoritesStorageLocal.onNextChange(listener);
    onChange();
  };
  return favoritesStorageLocal.onNextChange(listener);
};

/** Whether the advert is a favourite of the signed-in person. Only hearts whose answer changes are drawn again. */
export function useFavoriteStatus(id: string) {
  const { isLogined } = useAuth();
  const isListed = useSyncExternalStore(subscribe, () => favoritesStorageLocal().favorites.includes(id));
  return isLogined && isListed;
}
