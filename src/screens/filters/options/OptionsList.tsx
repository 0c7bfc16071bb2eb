import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import type { OptionNode } from './selection';

type Props = {
  options: OptionNode[];
  header: ReactElement;
  renderOption: (option: OptionNode) => ReactElement;
};

export const OptionsList = ({ options, header, renderOption }: Props) => (
  <FlatList
    data={options}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => renderOption(item)}
    ListHeaderComponent={header}
    initialNumToRender={13}
    maxToRenderPerBatch={10}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={{ padding: 16, gap: 8 }}
  />
);
