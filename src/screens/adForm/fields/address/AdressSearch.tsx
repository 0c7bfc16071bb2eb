/*
 * Opens a bottom sheet in which a street or a house number is searched and picked. The outer
 * component owns the sheet and its height, while the inner one owns the query and gets its entries
 * from useSearchAdress. Picking an entry or keeping the typed text writes to the form in that
 * hook, which then asks to close. Closing goes through the sheet: it is dismissed first, and only
 * its onDismiss tells the parent to unmount the search. Without entries, NoEntries chooses between
 * loading, an error and the offer to keep the typed text.
 */
import { BottomSheetFlatList, type BottomSheetModal } from '@gorhom/bottom-sheet';
import { type RefObject, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, type View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Pressable } from '@/components/Pressable';
import { ModalSheet } from '@/components/sheet/ModalSheet';
import { SheetTextInput } from '@/components/sheet/SheetTextInput';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body2, Subtitle2 } from '@/components/text/Typography';
import { capitalizeFirstLetter } from '@/config/utils/capitalizeFirstLetter';
import { keepFocusOnEnter } from '@/platform/keyboard';
import { HitCount } from '@/search/autocomplete/HitCount';
import { type AddressSearchProps, useSearchAdress } from './useSearchAdress';

type Props = AddressSearchProps & {
  /** The sheet's last height, restored when it opens again. */
  snapIndex: RefObject<number>;
  /**
   * The box that was pressed to open the search, passed on to the sheet.
   */
  opener: RefObject<View | null>;
};

/**
 * The saved snapIndex points into this list: 0 is 50%, 1 is 75% and 2 is 90%. A change in its
 * length must keep the starting index 0 valid.
 */
const HEIGHTS = ['50%', '75%', '90%'];

/**
 * Two different onClose functions meet here. Search gets one that dismisses the sheet; the
 * parent's own runs from onDismiss. If Search called the parent's directly, the sheet would be
 * unmounted before it could close by itself.
 */
export function AdressSearch({ snapIndex, opener, ...props }: Props) {
  const { t } = useTranslation();
  const { colors, borderRadius } = useTheme();
  const sheet = useRef<BottomSheetModal>(null);

  // A modal sheet stays hidden until it is presented, so mounting alone wouldn't show it. The
  // empty list makes this run on mount only.
  useEffect(() => sheet.current?.present(), []);

  return (
    <ModalSheet
      ref={sheet}
      name={t(placeholderOf(props))}
      opener={opener}
      snapPoints={HEIGHTS}
      index={snapIndex.current}
      onChange={(index) => {
        // The sheet reports -1 when it closes. Saving that would make the next opening start
        // closed.
        if (index >= 0) snapIndex.current = index;
      }}
      onDismiss={props.onClose}
      keyboardBehavior="extend"
      keyboardBlurBehavior="restore"
      enableOverDrag={false}
      handleComponent={Handle}
      backgroundStyle={{ backgroundColor: colors.pageBackground, borderRadius }}
    >
      <Search {...props} onClose={() => sheet.current?.dismiss()} />
    </ModalSheet>
  );
}

/**
 * Defined outside the component to keep one identity; a function created on every render would
 * mount the handle anew each time.
 */
const Handle = () => (
  <HandleBar>
    <Grip />
  </HandleBar>
);

/**
 * Returns a translation key, not a text. The sheet's name and the input's label both use it, so
 * they stay the same.
 */
const placeholderOf = ({ isAdressNumberInput }: AddressSearchProps) =>
  isAdressNumberInput ? 'street_number_input_placeholder' : 'street_input_placeholder';

/** Holds the typed text itself: the sheet renders later than its parent, and would lose letters during fast typing. */
function Search(props: AddressSearchProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Called here and not in the outer component, so typing renders only the content and not the
  // sheet around it.
  const search = useSearchAdress(props);
  const placeholder = t(placeholderOf(props));

  return (
    <Content testID="bottom-sheet-modal">
      <Query
        allowFontScaling={false}
        {...keepFocusOnEnter}
        aria-label={placeholder}
        placeholder={placeholder}
        placeholderTextColor={colors.inputPlaceholderColor}
        value={search.inputText}
        onChangeText={search.handleSetQuery}
        testID="adress-search-input"
      />
      {search.entries.length > 0 ? (
        <>
          <HitCount count={search.entries.length} />
          <BottomSheetFlatList
            data={search.entries}
            keyExtractor={({ key }) => key}
            initialNumToRender={10}
            maxToRenderPerBatch={21}
            keyboardShouldPersistTaps="always"
            showsVerticalScrollIndicator={false}
            renderItem={({ item: { key, title, pick } }) => (
              <Entry testID="adress-search-list-item" disabled={!!search.pickedKey} onPress={pick}>
                <Name numberOfLines={1}>{capitalizeFirstLetter(title)}</Name>
                {search.pickedKey === key && (
                  <ActivityIndicator accessibilityLabel={t('loading')} color={colors.labelColor2} />
                )}
              </Entry>
            )}
          />
        </>
      ) : (
        <NoEntries search={search} isNumber={props.isAdressNumberInput} />
      )}
    </Content>
  );
}

/**
 * The order of the checks matters: an empty query comes first, then an error, then loading. The
 * "no result" text is left for a finished search that found nothing, so it isn't shown while an
 * answer is still awaited.
 */
function NoEntries({
  search: { error, loading, inputText, refetch, keepTyped },
  isNumber,
}: {
  /**
   * Taken from the hook's return type, so a change there is checked here too.
   */
  search: ReturnType<typeof useSearchAdress>;
  isNumber: boolean;
}) {
  const { t } = useTranslation();

  // Streets aren't requested for an empty query, so nothing is shown. House numbers are requested
  // by the street before any typing, which is when the indicator can appear.
  if (!inputText) return loading ? <LoadingIndicator size="small" /> : null;
  // Checked before loading: if both are set, the error page stays in place and receives the
  // loading flag.
  if (error)
    return (
      <Failure>
        <ErrorPage error={error} refetch={refetch} loading={loading} />
      </Failure>
    );
  if (loading) return <LoadingIndicator size="small" />;
  return (
    <Nothing>
      <NothingTitle weight="bold" role="status">
        {t(isNumber ? 'street_number_no_result_title' : 'street_no_result_title')}
      </NothingTitle>
      <Explanation>
        {t(isNumber ? 'street_number_no_result_description' : 'street_no_result_description')}
      </Explanation>
      <KeepRow>
        <SimpleButton
          type="simple"
          icon="location"
          text={t(isNumber ? 'street_number_use_undefined' : 'street_use_undefined')}
          onPress={keepTyped}
        />
      </KeepRow>
    </Nothing>
  );
}

const HandleBar = styled.View`
  align-items: center;
  height: 16px;
  padding-top: 4px;
`;

const Grip = styled.View`
  width: 30px;
  height: 4px;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.labelColor5};
`;

const Content = styled.View`
  flex: 1;
  padding: 0 16px;
`;

const Query = styled(SheetTextInput)`
  flex-shrink: 0;
  height: 40px;
  margin-bottom: 12px;
  padding: 0 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  outline-style: solid;
  outline-width: 0;
  background-color: ${({ theme }) => theme.colors.cardBackground};
  font-family: 'Onest-regular';
  font-size: 14px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * While one house is being looked up all entries are disabled, so a second pick can't start.
 */
const Entry = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  height: 40px;
  margin-bottom: 4px;
  padding: 0 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

/**
 * Takes the free width of the row, which pushes the loading indicator to its end.
 */
const Name = styled(Subtitle2)`
  flex: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/** Fits into the sheet at its smallest height. */
const Failure = styled.View`
  height: 240px;
`;

const Nothing = styled.View`
  align-items: center;
  margin-top: 36px;
`;

const NothingTitle = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Explanation = styled(Body2)`
  margin: 8px 0 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * Stretches across the sheet in spite of the centred parent.
 */
const KeepRow = styled.View`
  align-self: stretch;
  height: 40px;
`;
