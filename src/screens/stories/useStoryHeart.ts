/*
 * Marks or unmarks a story at once, sends the change, and undoes the mark on failure, all of it
 * after requireSignIn.
 */
import { useState } from 'react';
import { requireSignIn } from '@/account/whenSignedIn';
import { useFavoritesChanger } from '@/api/rest/useFavoritesChanger';
import { reportAddedToFavorites } from './reportAddedToFavorites';
import type { StoryAd } from './storyTypes';

/** The story's heart, marked before the answer. */
export function useStoryHeart(ad: StoryAd) {
  const toggleFavorite = useFavoritesChanger();
  const [storyIsFavorite, setStoryIsFavorite] = useState(!!ad.isFavorite);

  const handleAddToFavorite = () => {
    setStoryIsFavorite(!storyIsFavorite);
    // isFavorite carries the state before the press, and the callbacks read the same captured
    // value: starting from false, success reports an addition and failure sets false again.
    toggleFavorite(
      { id: ad.id, isFavorite: storyIsFavorite, isBooster: true },
      {
        onCompleted: () => {
          if (!storyIsFavorite) reportAddedToFavorites(ad);
        },
        onError: () => setStoryIsFavorite(storyIsFavorite),
      },
    );
  };

  return { storyIsFavorite, handleAddToFavorite: () => requireSignIn(handleAddToFavorite) };
}
