import styled from 'styled-components/native';
import { Subtitle3 } from '@/components/Typography';
import type { Ad_State } from '@/config/schemaTypes';
import { UnavailableAdReason } from './UnavailableAdReason';

type TitleProps = {
  title?: string | null;
  isHighlighted: boolean;
  isAvailable: boolean;
  state?: Ad_State | null;
};

export const Title = ({ title, isHighlighted, isAvailable, state }: TitleProps) => (
  <Block>
    {!isAvailable && <UnavailableAdReason state={state} />}
    <Text numberOfLines={isAvailable ? 2 : 1} $isHighlighted={isHighlighted}>
      {title}
    </Text>
  </Block>
);

const Block = styled.View`
  height: 36px;
  margin-bottom: 7px;
`;

const Text = styled(Subtitle3)<{ $isHighlighted: boolean }>`
  width: 90%;
  color: ${({ theme, $isHighlighted }) => theme.colors[$isHighlighted ? 'green' : 'labelColor1']};
`;
