/*
 * Draws a back arrow and a rounded box with the search text and an element of the caller's at its
 * right end. The text is only displayed and can't be edited here.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2 } from '@/components/text/Typography';

/**
 * `RightComponent` takes a finished element and not a component type, so the caller sets its props
 * and handlers.
 */
type Props = { query: string; backAction: () => void; RightComponent: ReactNode };

/** The current search as text, with a back button. */
export function SearchBar({ query, backAction, RightComponent }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Row testID={UniqTestIdEnum.SEARCH.SEARCH_BAR}>
      <BackButton testID="search-back-button" aria-label={t('back')} onPress={backAction}>
        <Icon name="arow_left_2p" size={22} color={colors.blue} />
      </BackButton>
      <Box>
        <Query testID="search-text" numberOfLines={1}>
          {query}
        </Query>
        {RightComponent}
      </Box>
    </Row>
  );
}

const Row = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
`;

/**
 * A tenth of the row, but at least 40: a row 360 wide would give 36, so 40 applies, while one of
 * 500 gives 50.
 */
const BackButton = styled(Pressable)`
  width: 10%;
  min-width: 40px;
  height: 40px;
  justify-content: center;
`;

const Box = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  height: 40px;
  padding: 0 10px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

/**
 * Takes the width that is left, so a long text is cut off within its one line and doesn't push the
 * right element out of the box.
 */
const Query = styled(Body2)`
  flex: 1;
  margin-right: 10px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
