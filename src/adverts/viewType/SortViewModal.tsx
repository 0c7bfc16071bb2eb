/*
 * Shows a sheet with two groups of radio rows, one for the layout of a list of adverts and one for
 * its order. The layout is held by the caller and changed through `setHorizontally`, while the
 * order is read and set by `useSortChoice` for the searched category. The sheet keeps no choice of
 * its own, so closing it neither applies nor discards anything.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { CheckMark } from '@/components/buttons/RadioButton';
import { Pressable } from '@/components/Pressable';
import { Subtitle1, Subtitle2 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { viewTypes } from '@/config/adverts';
import { textOf } from '@/i18n/textOf';
import { isWorkCategory, offeredSorts } from './offeredSorts';
import { type SearchedCategory, useSortChoice } from './useSortChoice';

export type ViewTypeProps = SearchedCategory & {
  /** One advert a row; otherwise a grid. */
  isHorizontally: boolean;
  setHorizontally: (isHorizontally: boolean) => void;
  /** Sorting by relevance needs a text query. */
  hasRelevanceSort?: boolean;
};

type Props = ViewTypeProps & { isOpen: boolean; setIsOpen: (isOpen: boolean) => void };

/** Every choice takes effect at once, with the sheet still open. */
export function SortViewModal({ isOpen, setIsOpen, ...choices }: Props) {
  const { t } = useTranslation();

  // The button and the modal's own closing both end in `setIsOpen`; there is nothing to confirm.
  return (
    <CustomModal
      name={t('sort_type')}
      modalVisibility={isOpen}
      setModalVisibility={setIsOpen}
      withActivateButton
      activateButtonAction={() => setIsOpen(false)}
    >
      <ScrollView contentContainerStyle={{ paddingBottom: 30 }}>
        <Choices {...choices} />
      </ScrollView>
    </CustomModal>
  );
}

function Choices({
  isHorizontally,
  setHorizontally,
  categoryId,
  subcategoryId,
  hasRelevanceSort = false,
}: ViewTypeProps) {
  const { t } = useTranslation();
  const { sort, chooseSort } = useSortChoice({ categoryId, subcategoryId });

  // Work categories get no choice of layout, but the sorts are shown for all. A view type counts
  // as selected when `isHorizontally` agrees with its being "horizontal": `true` marks that row,
  // `false` marks a row with another name, and a press passes on the same comparison. The offered
  // sorts depend on the category and on `hasRelevanceSort`; if the current sort isn't among them,
  // no row is marked.
  return (
    <>
      {!isWorkCategory(categoryId) && (
        <Group role="radiogroup" aria-label={t('view_type')}>
          <Title weight="bold">{t('view_type')}</Title>
          {viewTypes.map((viewType) => (
            <Choice
              key={viewType}
              text={t(viewType)}
              isSelected={isHorizontally === (viewType === 'horizontal')}
              onPress={() => setHorizontally(viewType === 'horizontal')}
            />
          ))}
        </Group>
      )}
      <Group role="radiogroup" aria-label={t('sort_type')}>
        <Title weight="bold">{t('sort_type')}</Title>
        {offeredSorts({ categoryId, hasRelevanceSort }).map((offered) => (
          <Choice
            key={offered}
            text={textOf(t, offered)}
            isSelected={offered === sort}
            onPress={() => chooseSort(offered)}
          />
        ))}
      </Group>
    </>
  );
}

type ChoiceProps = { text: string; isSelected: boolean; onPress: () => void };

/**
 * The row itself carries role, state and label, so a screen reader meets one radio button instead
 * of a mark and a text. A press on the selected row calls `onPress` too.
 */
const Choice = ({ text, isSelected, onPress }: ChoiceProps) => (
  <Row role="radio" aria-checked={isSelected} aria-label={text} onPress={onPress}>
    <CheckMark isChecked={isSelected} />
    <ChoiceText>{text}</ChoiceText>
  </Row>
);

/**
 * There is no padding at the top; the gap between the two groups is the bottom padding of the
 * first.
 */
const Group = styled.View`
  gap: 4px;
  padding: 0 16px 16px;
`;

const Title = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Row = styled(Pressable)`
  height: 40px;
  flex-direction: row;
  align-items: center;
  gap: 10px;
  padding: 0 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const ChoiceText = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
