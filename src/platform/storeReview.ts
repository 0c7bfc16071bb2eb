/*
 * Gives the library's two functions for store reviews shorter names.
 */
import { isAvailableAsync, requestReview } from 'expo-store-review';

export const storeReview = { isAvailable: isAvailableAsync, request: requestReview };
