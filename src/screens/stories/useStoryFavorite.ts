/*
 * Flips the local favourite mark, sends the change, and restores the mark if the request fails.
 * requireSignIn comes before any of it.
 */
import { useState } from 'react';
import { requireSignIn } from '@/account/requireSignIn';
import { analyticsForCurrentUser } from '@/analytics/analytics';
import { useFavoritesChanger } from '@/api/rest/useFavoritesChanger';
import { reportAddedToFavorites } from './reportAddedToFavorites';
import type { StoryAd } from './storyTypes';

/** The story's favourite button. It changes at once, and back if the request fails. */
export function useStoryFavorite(ad: StoryAd) {
  const toggleFavorite = useFavoritesChanger();
  const [storyIsFavorite, setStoryIsFavorite] = useState(!!ad.isFavorite);

  const handleAddToFavorite = () => {
    // Taken at the press and kept for the answer, so an account change while the request runs does
    // not alter which one is used for the report.
    const addEvent = analyticsForCurrentUser();
    setStoryIsFavorite(!storyIsFavorite);
    toggleFavorite(
      { id: ad.id, isFavorite: storyIsFavorite, isBooster: true },
      {
        onCompleted: () => {
          if (!storyIsFavorite) reportAddedToFavorites(ad, addEvent);
        },
        onError: () => setStoryIsFavorite(storyIsFavorite),
      },
    );
  };

  return { storyIsFavorite, handleAddToFavorite: () => requireSignIn(handleAddToFavorite) };
}
