/*
 * Draws options in a scrolling list under a header and leaves the look of a row to the caller.
 */
import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import { FlashList } from '@/platform/FlashList';
import type { OptionNode } from './selection';

type Props = {
  options: OptionNode[];
  header: ReactElement;
  /**
   * Has to be a new function whenever the selection changes, or the visible rows keep their old
   * state. An inline arrow meets this; a memoized one needs the selection among its dependencies.
   */
  renderOption: (option: OptionNode) => ReactElement;
};

/** Virtualized, since there are hundreds of car brands. */
export const OptionsList = ({ options, header, renderOption }: Props) => (
  <FlashList
    data={options}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => <Row>{renderOption(item)}</Row>}
    ListHeaderComponent={<Row>{header}</Row>}
    // changes with the selection, unlike `data`
    extraData={renderOption}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    maintainVisibleContentPosition={{ disabled: true }}
    contentContainerStyle={{ padding: 16 }}
  />
);

/**
 * Wraps the header too, which gives it the same distance to the first option.
 */
const Row = styled.View`
  padding-bottom: 8px;
`;
