/*
 * Puts a title and, if there is any, the remaining time above the switch for the days.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';
import { ValidityDaysSwitch } from './ValidityDaysSwitch';

/**
 * Taking the switch's own props keeps the two in step: a prop added there is accepted here and
 * passed on through days.
 */
type Props = ComponentProps<typeof ValidityDaysSwitch> & {
  /** The remaining time as text, or "". */
  remaining: string;
};

/** The number of days to buy, and the remaining time of a running product. */
export function Validity({ remaining, ...days }: Props) {
  const { t } = useTranslation();

  // The double negation matters: an empty string would otherwise be rendered directly inside a
  // view, where React Native allows no bare text.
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
