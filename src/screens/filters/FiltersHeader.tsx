/*
 * Fills the common screen header with a search bar that shows the breadcrumbs as its text and
 * holds a button for clearing the filters. The bar brings its own back button, so the header's is
 * switched off. The outer view carries the double-press shield and therefore covers both buttons.
 */
import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Header from '@/components/screen/Header';
import { UniqTestIdEnum } from '@/components/testIds';
import { useDoublePressGuard } from '@/hooks/useDoublePressGuard';
import { SearchFilterButton } from '@/search/SearchFilterButton';
import { SearchBar } from './SearchBar';

type Props = {
  breadcrumbs: string;
  /**
   * Number of applied filters, shown on the clear button. The parent passes 0 during the first
   * load, when the filters are not there yet.
   */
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
  // the screens that lead here have a button in the same place: its double press must not clear the filters
  const { shield } = useDoublePressGuard(useIsFocused());

  return (
    <View {...shield}>
      <Header
        name={t('filters')}
        withBack={false}
        searchComponent={
          <SearchBar
            query={breadcrumbs}
            backAction={navigationBackAction}
            RightComponent={
              <SearchFilterButton
                iconName="close"
                testID={UniqTestIdEnum.FILTERS.CLEAR_FILTERS}
                accessibilityLabel={`${t('delete')}: ${t('filters')}`}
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
