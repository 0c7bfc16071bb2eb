import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';
import { ValidityDaysSwitch } from './ValidityDaysSwitch';

type Props = ComponentProps<typeof ValidityDaysSwitch> & {
  /** How long the product still runs, in words; "" shows nothing. */
  remaining: string;
};

/** The days of a product, and what is left of a running one. */
export function Validity({ remaining, ...days }: Props) {
  const { t } = useTranslation();

  return (
    <Block testID="validity-block">
      <Line>
        <Text weight="bold">{t('validity_title')}</Text>
        {!!remaining && (
          <Text>
            {`${t('remain')}: `}
            <Text weight="bold">{remaining}</Text>
          </Text>
        )}
      </Line>
      <ValidityDaysSwitch {...days} />
    </Block>
  );
}

const Block = styled.View`
  gap: 12px;
  margin-top: 16px;
`;

const Line = styled.View`
  flex-flow: row wrap;
  justify-content: space-between;
`;

const Text = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
