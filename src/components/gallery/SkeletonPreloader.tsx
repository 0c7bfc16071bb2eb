/*
 * Shows the skeleton placeholders by type. The horizontal ad passes no orientation and so relies
 * on the component's default, and ad-screen likewise passes no count; the other cases set how many
 * placeholders they ask for.
 */
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { Case } from './Case';

function Cases() {
  return (
    <>
      <Case name="category">
        <SkeletonPreloader type="category" count={5} />
      </Case>
      <Case name="blog">
        <SkeletonPreloader type="blog" count={5} />
      </Case>
      <Case name="ad, horizontal">
        <SkeletonPreloader type="ad" count={2} />
      </Case>
      <Case name="ad, vertical">
        <SkeletonPreloader type="ad" orientation="vertical" count={4} />
      </Case>
      <Case name="ad-screen">
        <SkeletonPreloader type="ad-screen" />
      </Case>
    </>
  );
}

export const entry = { title: 'SkeletonPreloader', Cases };
