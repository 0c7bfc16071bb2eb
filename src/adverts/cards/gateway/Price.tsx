import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { getAdPrice, type PriceFeature } from '@/adverts/prices';
import { Subtitle1 } from '@/components/Typography';

export function Price({ price }: { price?: PriceFeature }) {
  // the unit's name follows the interface language
  useTranslation();
  const text = getAdPrice({ price });

  return (
    <Block>
      {text && (
        <Text weight="bold" numberOfLines={1}>
          {text}
        </Text>
      )}
    </Block>
  );
}

const Block = styled.View`
  height: 24px;
`;

const Text = styled(Subtitle1)`
  margin-bottom: 4px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
