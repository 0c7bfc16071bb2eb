/*
 * Draws a row of three facts about an article, each an icon with its value. A missing or empty
 * date becomes a dash and a missing counter 0, so the row keeps its shape.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import type { BlogItem } from '@/api/rest/blog';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Caption1 } from '@/components/text/Typography';

/**
 * The icon sits inside the text, so both share the single line.
 */
const Fact = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <FactText numberOfLines={1}>
    <Icon name={icon} /> {children}
  </FactText>
);

/** An article's date, views and comments. */
export const ArticleFacts = ({ dates, counters }: Pick<BlogItem, 'dates' | 'counters'>) => (
  <Facts>
    <Fact icon="clock_watch">{dates?.posted || '-'}</Fact>
    <Fact icon="eye_hidden_visible">{counters?.view || 0}</Fact>
    <Fact icon="message">{counters?.comment || 0}</Fact>
  </Facts>
);

const Facts = styled.View`
  flex-direction: row;
  gap: 25px;
`;

/**
 * Lets a long fact be cut short instead of pushing its neighbours out of the row.
 */
const FactText = styled(Caption1)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
