import { useTranslation } from 'react-i18next';
import Header from '@/components/Header';
import { UniqTestIdEnum } from '@/components/testIds';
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

  return (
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
  );
}
