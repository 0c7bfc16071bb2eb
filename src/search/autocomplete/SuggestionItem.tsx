/*
 * Draws one row of the suggestions: an icon and, beside it, any content that the caller passes.
 * The row knows nothing about the search, so the caller also brings the press handler. HitText is
 * the content for rows with a single text.
 */
import type { ReactNode } from 'react';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2 } from '@/components/text/Typography';

type SuggestionItemProps = {
  TextComponent?: ReactNode;
  onPress: () => void;
  icon?: IconName;
  /** The suffix of the row's test identifier. */
  index: string;
};

export function SuggestionItem({ TextComponent, onPress, icon = 'search', index }: SuggestionItemProps) {
  const { colors } = useTheme();

  return (
    <Row testID={`${UniqTestIdEnum.AUTOCOMPLETE.SUGGESTION}${index}`} onPress={onPress}>
      <Icon name={icon} size={24} color={colors.labelColor2} />
      <TextArea>{TextComponent}</TextArea>
    </Row>
  );
}

/** The text of a suggestion that is one link. */
export const HitText = styled(Body2).attrs({ numberOfLines: 2 })`
  color: ${({ theme }) => theme.colors.blue};
`;

/**
 * The height is fixed, so rows stay even whether their text takes one line or two.
 */
const Row = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  height: 48px;
`;

/**
 * Without `flex: 1` a long text would run past the edge of the row instead of wrapping.
 */
const TextArea = styled.View`
  flex: 1;
  margin-left: 16px;
`;
