import type { Editor } from './editorTypes';
import { FilterItem } from './FilterItem';
import { LevelPage } from './LevelPage';
import { pressOnSubchild, pressOnWholeChild } from './optionPresses';
import type { OptionNode } from './selection';

/** The children of an option of the second level. */
export const Level3 = ({ editor, item }: { editor: Editor; item: OptionNode }) => (
  <LevelPage
    selectAll={pressOnWholeChild(editor, item)}
    handleSelect={editor.handleSelect}
    renderOption={(option) => (
      <FilterItem {...pressOnSubchild(editor, option)} handleSelect={editor.handleSelect} />
    )}
  />
);
