/*
 * Fits the second level into the common level page: one press chooses the whole opened option, the
 * others choose its children or lead to the third level.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import type { Editor, LevelParams } from './editorTypes';
import { FilterItem } from './FilterItem';
import { LevelPage } from './LevelPage';
import { pressOnChild, pressOnWholeParent } from './optionPresses';
import type { OptionNode } from './selection';

/** The children of an option of the first level. */
export function Level2({ editor, item }: { editor: Editor; item: OptionNode }) {
  const navigation = useNavigation<NavigationProp<LevelParams>>();
  const openLevel = useCallback(
    (child: OptionNode) => navigation.navigate('Tab3', { item: child }),
    [navigation],
  );

  // `siblings` are the options this page has loaded. `pressOnChild` would otherwise look them up
  // in the editor's tree, and without them it can't tell that a press completes the level.
  return (
    <LevelPage
      selectAll={pressOnWholeParent(editor, item)}
      handleSelect={editor.handleSelect}
      renderOption={(option, siblings) => (
        <FilterItem
          {...pressOnChild(editor, option, siblings)}
          handleSelect={editor.handleSelect}
          handleNavigate={editor.filter.features?.[2] && openLevel}
        />
      )}
    />
  );
}
