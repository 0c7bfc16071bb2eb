/*
 * Renders `FilterItemButton` once for each entry of a table of props, then adds a pair that shares
 * one line. A new state needs just a new row in the table.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import { Case } from './Case';

const press = () => {};
/**
 * Long enough to show how a title or a chosen value is cut or wrapped; the title in `long texts`
 * doubles it.
 */
const longText = 'Chișinău, Botanica, bulevardul Dacia, Râșcani, Buiucani, Ciocana';

/**
 * The key is both the caption and the React key. Props are spread after the default title, so
 * `long texts` replaces it, while `plain` keeps the translated one.
 */
const states: Record<string, ComponentProps<typeof FilterItemButton>> = {
  plain: { action: press },
  expandable: { action: press, expandable: true, expandOption: press, selectedItems: 'BMW, Audi' },
  'long texts': { title: `${longText}, ${longText}`, expandable: true, selectedItems: longText },
  selected: { action: press, isSelected: true, expandable: true, selectedItems: 'BMW, Audi' },
  'children chosen': { action: press, isChildrenChecked: true, expandable: true },
  region: { action: press, isRegion: true, expandable: true },
  'region with a value': { action: press, isRegion: true, selectedItems: longText, expandable: true },
  required: { action: press, isRequired: true, expandable: true },
  error: { action: press, isRequired: true, error: 'Câmp obligatoriu', expandable: true },
  loading: { action: press, isLoading: true, expandable: true },
  switch: { action: press, switcherAction: press, switcherValue: true },
  'disabled switch': { action: press, switcherAction: press, disabled: true },
};

function Cases() {
  const { t } = useTranslation();

  return (
    <>
      {Object.entries(states).map(([name, props]) => (
        <Case key={name} name={name}>
          <FilterItemButton title={t('search')} {...props} />
        </Case>
      ))}
      <Case name="two in a line">
        <Line>
          <FilterItemButton title={t('search')} combined />
          <FilterItemButton title={t('search')} combined expandable />
        </Line>
      </Case>
    </>
  );
}

/**
 * The `combined` buttons need a row as their parent, which is why they stand outside of the table.
 */
const Line = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

export const entry = { title: 'FilterItemButton', Cases };
