import type { Text } from '../../store/types.ts';
import type { Resolvers } from './context.ts';

type KeyedText = Text & { key?: string };

/** Both of the schema's types for texts are resolved from `Text`. */
export const texts: Resolvers = {
  I18NTr: {
    translated: (text: Text, _, { lang }) => text[lang],
    i18n: (text: Text) => text,
  },
  I18NKey: {
    key: (text: KeyedText) => text.key ?? text.ro,
  },
};
