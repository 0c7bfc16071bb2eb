import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Header from '@/components/Header';
import { UniqTestIdEnum } from '@/components/testIds';
import { useIsSettled } from '@/hooks/useIsSettled';
import { SearchFilterButton } from '@/search/SearchFilterButton';
import { SearchBar } from './SearchBar';

type Props = {
  breadcrumbs: string;
  appliedCound: number;
  handleClearFilters: () => void;
  navigationBackAction: () => void;
};

export function FiltersHeader({
  breadcrumbs,
  appliedCound,
  handleClearFilters,
  navigationBackAction,
}: Props) {
  const { t } = useTranslation();
  // what clears the filters lies where an editor is applied and where the results open this screen
  const isSettled = useIsSettled();

  return (
    <View pointerEvents={isSettled ? 'auto' : 'none'}>
      <Header
        withBack={false}
        searchComponent={
          <SearchBar
            query={breadcrumbs}
            backAction={navigationBackAction}
            RightComponent={
              <SearchFilterButton
                iconName="close"
                testID={UniqTestIdEnum.FILTERS.CLEAR_FILTERS}
                accessibilityLabel={t('delete')}
                appliedCounter={appliedCound}
                onPress={handleClearFilters}
              />
            }
          />
        }
      />
    </View>
  );
}
