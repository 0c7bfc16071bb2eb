/*
 * Lets somebody narrow a text query down to one subcategory. useSubcategoryModal loads the counted
 * categories and handles a pick, and its handler is passed down to the category items.
 * SearchHeader mounts this modal only while it is visible, so the request starts on opening. A
 * pick changes the shared search first and then closes the modal.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { CategoryItem } from './CategoryItem';
import { useSubcategoryModal } from './useSubcategoryModal';

type SelectSubcategoryModalProps = {
  visibility: boolean;
  setVisibility: (isVisible: boolean) => void;
};

/** The subcategories with results for the query, and how many. */
export function SelectSubcategoryModal({ visibility, setVisibility }: SelectSubcategoryModalProps) {
  const { t } = useTranslation();
  // The hook gets setVisibility to close the modal after a pick, and CustomModal gets the same
  // setter for its own closing.
  const { categories, loading, error, refetch, onPressCategory } = useSubcategoryModal({ setVisibility });

  // Loading, failure and list are independent of each other: a failure shows its block with a
  // retry above whatever categories there are.
  return (
    <CustomModal
      name={t('search_in_categories')}
      modalVisibility={visibility}
      setModalVisibility={setVisibility}
      withCloseButton
    >
      <Title role="heading" weight="bold">
        {t('search_in_categories')}
      </Title>
      {loading && <LoadingIndicator size="small" />}
      {error && <FailedBlock error={error} retry={refetch} />}
      <List showsVerticalScrollIndicator={false}>
        {categories?.map(
          (category) =>
            category && <CategoryItem key={category.id} category={category} onPress={onPressCategory} />,
        )}
      </List>
    </CustomModal>
  );
}

const Title = styled(Body1)`
  margin: -24px 80px 16px 16px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const List = styled.ScrollView`
  padding: 0 16px;
`;
