import { useSyncExternalStore } from 'react';
import { useAuth } from '@/platform/account/auth';
import { favoritesStorageLocal } from '@/state/favorites';

const subscribe = (onChange: () => void) => {
  const listener = () => {
    // a listener is called only once
    favoritesStorageLocal.onNextChange(listener);
    onChange();
  };
  return favoritesStorageLocal.onNextChange(listener);
};

/**
 * Whether the advert is in the phone's list of favourites. For adverts of the older services, which may not say whose
 * favourites they are; for all others take `useFavoriteStatus`. Re-renders only when the answer changes.
 */
export const useLocalFavoriteStatus = (id: string) =>
  useSyncExternalStore(subscribe, () => favoritesStorageLocal().favorites.includes(id));

/** Whether the advert is a favourite of the signed-in user. */
export function useFavoriteStatus(id: string) {
  const { isLogined } = useAuth();
  const isListed = useLocalFavoriteStatus(id);
  return isLogined && isListed;
}
