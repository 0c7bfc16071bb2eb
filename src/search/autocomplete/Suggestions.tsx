/*
 * Turns lists of plain texts into rows, one component for search texts and one for user logins.
 * Both report to the same `handleSearch`, which can tell them apart by `type`.
 */
import { HitText, SuggestionItem } from './SuggestionItem';
import type { HandleSearch } from './suggestionTypes';

type Texts = (string | null | undefined)[];

/**
 * The position makes the key unique when a text occurs twice: "car" at 0 and 2 gives "car0" and
 * "car2".
 */
export const Suggestions = ({
  suggestions,
  handleSearch,
}: {
  suggestions: Texts;
  handleSearch: HandleSearch;
}) =>
  suggestions.map((text, position) =>
    text == null ? null : (
      <SuggestionItem
        key={text + position}
        index={text}
        TextComponent={<HitText>{text}</HitText>}
        onPress={() => handleSearch({ element: text, type: 'suggestion' })}
      />
    ),
  );

/**
 * The identifiers are built from the position, not from the login.
 */
export const Users = ({ users, handleSearch }: { users: Texts; handleSearch: HandleSearch }) =>
  users.map(
    (login, position) =>
      login && (
        <SuggestionItem
          key={login + position}
          icon="user"
          index={`user-${position}`}
          TextComponent={<HitText>{login}</HitText>}
          onPress={() => handleSearch({ element: login, type: 'user' })}
        />
      ),
  );
