import type { Phone } from './phone.ts';

// biome-ignore lint/suspicious/noExplicitAny: the site's interface answers whatever its adverts hold
type Booster = Record<string, any>;

type StoryChunk = { boosters: Booster[]; impressionToken: string };

const storyOf = (booster: Booster) => ({
  id: booster._id as string,
  images: booster.images as string[],
  title: booster.title as string,
  token: booster.token as string,
  userId: booster.user_id as string,
  account: booster.account,
  isFavorite: booster.is_favorite,
  price: booster.price,
  currency: booster.currency,
  marketplace: booster.marketplace,
  categoryId: booster.category_id,
  subcategoryId: booster.subcategory_id,
});

/** Promoted adverts in the format in which screens pass them to the story viewer, one in each chunk. */
export async function fetchStories(sandboxUrl: string, lang = 'ro'): Promise<StoryChunk[]> {
  const query = `source=android&placement=STORIES_HOMEPAGE&size=100&chunk_size=1&lang=${lang}`;
  const response = await fetch(`${sandboxUrl}/site/api/v3/boosters?${query}`);
  const { chunks } = await response.json();
  return chunks.map((chunk: Booster) => ({
    boosters: chunk.boosters.map(storyOf),
    impressionToken: chunk.impression_token,
  }));
}

export async function openStories(phone: Phone, boosterChunks: StoryChunk[], sliderIndex = 0) {
  await phone.open('stories-ad', {
    boosterChunks,
    sliderIndex,
    location: 'home',
    placement: 'STORIES_HOMEPAGE',
  });
  await phone.arrivesAt('stories-ad');
}
