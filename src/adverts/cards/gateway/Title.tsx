import styled from 'styled-components/native';
import { Subtitle3 } from '@/components/text/Typography';
import type { Ad_State } from '@/config/schemaTypes';
import { UnavailableAdReason } from './UnavailableAdReason';

type TitleProps = {
  title?: string | null;
  isHighlighted: boolean;
  isAvailable: boolean;
  state?: Ad_State | null;
  /** The card's icon is to the right of it. */
  isBesideIcon: boolean;
};

export const Title = ({ title, isHighlighted, isAvailable, state, isBesideIcon }: TitleProps) => (
  <Block $isBesideIcon={isBesideIcon}>
    {!isAvailable && <UnavailableAdReason state={state} />}
    <Text numberOfLines={isAvailable ? 2 : 1} $isHighlighted={isHighlighted}>
      {title}
    </Text>
  </Block>
);

const Block = styled.View<{ $isBesideIcon: boolean }>`
  max-width: 90%;
  height: 36px;
  margin: 0 ${({ $isBesideIcon }) => ($isBesideIcon ? 22 : 0)}px 7px 0;
`;

const Text = styled(Subtitle3)<{ $isHighlighted: boolean }>`
  color: ${({ theme, $isHighlighted }) => theme.colors[$isHighlighted ? 'green' : 'labelColor1']};
`;
