import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';

type HitRowProps = {
  /** The typed text, shown in bold before the title, followed by its `completion`. */
  typed?: string;
  completion?: string;
  title: string;
  /** A seller's login or phone number. */
  name?: string;
  isSeller?: boolean;
  /** Whether it is one of the user's previous searches. */
  isPrevious?: boolean;
  onPress: () => void;
};

export function HitRow({ typed, completion, title, name, isSeller, isPrevious, onPress }: HitRowProps) {
  const { colors } = useTheme();

  return (
    <Row onPress={onPress}>
      {!isPrevious && <Icon name="search" size={22} color={colors.labelColor3} />}
      <Text numberOfLines={1}>
        {!!typed && <Body2 weight="bold">{typed}</Body2>}
        {completion}
        <Body2 style={{ color: isPrevious ? colors.labelColor1 : colors.blue }}>
          {title}
          {!!name && <Body2 weight="bold">{` ${name} `}</Body2>}
        </Body2>
      </Text>
      {isPrevious && <Icon name="addition" size={22} color={colors.labelColor3} />}
      {isSeller && <Icon name="arow_right_2p" size={22} color={colors.labelColor3} />}
    </Row>
  );
}

const Row = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  height: 25px;
  margin: 0 8px 15px 0;
`;

const Text = styled(Body2)`
  flex: 1;
  color: ${({ theme }) => theme.colors.labelColor3};
`;
