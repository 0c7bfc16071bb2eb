import { useState } from 'react';
import { askToSignIn } from '@/account/whenSignedIn';
import { useFavoritesChanger } from '@/api/rest/useFavoritesChanger';
import { useAuth } from '@/platform/account/auth';
import { reportAddedToFavorites } from './reportAddedToFavorites';
import type { StoryAd } from './storyTypes';

/** The story's heart, marked before the answer. */
export function useStoryHeart(ad: StoryAd) {
  const { isLogined } = useAuth();
  const toggleFavorite = useFavoritesChanger();
  const [storyIsFavorite, setStoryIsFavorite] = useState(!!ad.isFavorite);

  const handleAddToFavorite = () => {
    if (!isLogined) {
      askToSignIn();
      return;
    }
    if (!storyIsFavorite) reportAddedToFavorites(ad);
    setStoryIsFavorite(!storyIsFavorite);
    toggleFavorite(
      { id: ad.id, isFavorite: storyIsFavorite, isBooster: true },
      { onError: () => setStoryIsFavorite(storyIsFavorite) },
    );
  };

  return { storyIsFavorite, handleAddToFavorite };
}
