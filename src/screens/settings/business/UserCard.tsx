/*
 * Draws one account as a pressable row of picture, name and, if there is a plan, a green badge. A
 * press hands the login to the caller, which decides what happens next. The heading style that
 * stands above such rows is shared from here too.
 */
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Avatar } from '@/components/pictures/Avatar';
import { Caption1, Subtitle2 } from '@/components/text/Typography';

type Props = {
  login?: string;
  avatar?: string | null;
  /** The plan, for the account that owns it. */
  type?: string | null;
  onPress: (login: string) => void;
};

/** One account of a business group. */
export function UserCard({ login = '', avatar, type, onPress }: Props) {
  const { colors } = useTheme();

  // The double negation matters for an empty plan: a bare empty string would end up as text
  // outside a text element, which React Native doesn't allow.
  return (
    <Card pressedOpacity={1} onPress={() => onPress(login)} testID={`user-card-${login}`}>
      <Avatar picture={avatar} size={50} />
      <Login weight="bold" numberOfLines={1}>
        {login}
      </Login>
      {!!type && (
        <Plan>
          <Icon name="control" size={14} color={colors.white} />
          <PlanName>{type.toUpperCase()}</PlanName>
        </Plan>
      )}
    </Card>
  );
}

const Card = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  height: 82px;
  margin-bottom: 8px;
  padding: 0 16px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

/**
 * Takes the width that the picture and the badge leave, so the badge stays at the right edge.
 */
const Login = styled(Subtitle2)`
  flex: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Plan = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 4px;
  height: 24px;
  padding: 0 10px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.green};
`;

const PlanName = styled(Caption1)`
  color: ${({ theme }) => theme.colors.white};
`;

export const BlockTitle = styled(Subtitle2)`
  margin: 8px 0;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
