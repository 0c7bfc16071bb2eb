import type { ReactNode } from 'react';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';
import { Subtitle2 } from '@/components/text/Typography';

type Props = {
  icon: IconName;
  /** A translated text. */
  title: string;
  testID?: string;
  /** Faded and disabled. */
  blured?: boolean;
  rightComponent?: ReactNode;
  onPress: () => void;
};

export function ModalItem({ icon, title, testID, blured = false, rightComponent, onPress }: Props) {
  const { colors } = useTheme();

  return (
    <Row testID={testID} disabled={blured} $isFaded={blured} onPress={onPress}>
      <Icon name={icon} size={18} color={colors.blue} />
      <Title numberOfLines={1}>{title}</Title>
      {rightComponent}
    </Row>
  );
}

const Row = styled(Pressable)<{ $isFaded: boolean }>`
  height: 40px;
  flex-direction: row;
  align-items: center;
  padding: 0 16px;
  opacity: ${({ $isFaded }) => ($isFaded ? 0.5 : 1)};
`;

const Title = styled(Subtitle2)`
  flex: 1;
  margin: 0 12px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
