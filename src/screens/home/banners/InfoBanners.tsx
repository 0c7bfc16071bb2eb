/*
 * Shows the banners from the server as a horizontal strip, with a skeleton in their place while
 * they load.
 */
import { ScrollView } from 'react-native';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { Banner } from './Banner';
import { useWidgetsProps } from './useWidgetsProps';

export function InfoBanners() {
  const { banners, loading, handleBlogItem } = useWidgetsProps();

  if (loading) return <SkeletonPreloader type="blog" count={5} />;

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ maxHeight: 100 }}
      contentContainerStyle={{ paddingHorizontal: 16 }}
    >
      {banners.map(({ id, images, backgroundColor }, index) => {
        // Only the first image of a banner is used, and a banner without an image address is
        // skipped. The index still counts skipped ones: if the second of three is left out, the
        // others keep 0 and 2 in test identifiers and analytics.
        const image = images?.[0];
        if (!image?.imageUrl) return null;
        return (
          <Banner
            key={id}
            icon={image.imageUrl}
            text={image.text ?? ''}
            backgroundColor={backgroundColor}
            index={index}
            onPress={handleBlogItem(index, image.destinationUrl)}
          />
        );
      })}
    </ScrollView>
  );
}
