/*
 * Loads the options below an opened one and lists them under a switch that chooses the opened
 * option as a whole. The second and third level share it: the caller supplies the press for the
 * switch and a function that draws a row, and gets the loaded options back as siblings.
 */
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import EmptyPage from '@/components/states/EmptyPage';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Subtitle2 } from '@/components/text/Typography';
import { OptionsList } from './OptionsList';
import type { OptionPress } from './optionPresses';
import type { OptionNode } from './selection';
import { useLevel } from './useLevel';

type Props = {
  /** The press that chooses the opened option as a whole. */
  selectAll: OptionPress;
  handleSelect: (press: OptionPress) => void;
  /**
   * `siblings` holds all loaded options of the page, including `option` itself.
   */
  renderOption: (option: OptionNode, siblings: OptionNode[]) => ReactElement;
};

/** The options below an opened one, after a row that selects all of them. */
export function LevelPage({ selectAll, handleSelect, renderOption }: Props) {
  const { t } = useTranslation();
  // The opened option is taken from the press, so the switch and the loaded list can't belong to
  // different options.
  const { currentOption, isSelected } = selectAll;
  const { options, loading, error, refetch } = useLevel(currentOption);
  const title = currentOption.title?.translated ?? '';
  const press = () => handleSelect(selectAll);

  // An error counts only once loading has ended; until then the list with its indicator is shown.
  if (!loading && error) return <FailedBlock error={error} retry={refetch} />;
  // An empty level has no switch either, so the opened option can't be chosen as a whole from
  // here.
  if (!loading && !options.length) return <EmptyPage text="no_messages_found" />;

  // The title is made of elements here, so `label` gives the same words as a plain string.
  return (
    <OptionsList
      options={options}
      header={
        <>
          <FilterItemButton
            title={
              <>
                {t('select_all_filters')}
                <Subtitle2 weight="bold">{title}</Subtitle2>
              </>
            }
            label={t('select_all_filters') + title}
            action={press}
            switcherValue={isSelected}
            switcherAction={press}
          />
          {loading && <LoadingIndicator size="small" />}
        </>
      }
      renderOption={(option) => renderOption(option, options)}
    />
  );
}
