/*
 * Shows the fixed footer twice: filled with amounts above a button, and low with the button alone.
 * Both cases set a height, which gives the footer a bounded parent and clips what goes beyond it.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { InfoRowAmount } from '@/components/rows/InfoRowAmount';
import { FixedFooterWrapper } from '@/components/screen/FixedFooterWrapper';
import { Case } from './Case';

function Cases() {
  const { t } = useTranslation();

  // The second title repeats the word 12 times to test a long label beside its amount. The sums
  // agree: 1 250 + 12 = 1 262.
  return (
    <>
      <Case isWide name="with amounts" height={230}>
        <FixedFooterWrapper>
          <InfoRowAmount title={t('price')} amount="1 250 MDL" />
          <InfoRowAmount title={`${t('price')} `.repeat(12)} amount="12 MDL" />
          <InfoRowAmount title={t('total')} amount="1 262 MDL" mt={16} />
          <Line>
            <SimpleButton type="primary" text={t('pay')} />
          </Line>
        </FixedFooterWrapper>
      </Case>
      <Case isWide name="low" height={130}>
        <FixedFooterWrapper minHeight={84}>
          <Line>
            <SimpleButton type="primary" text={t('pay')} />
          </Line>
        </FixedFooterWrapper>
      </Case>
    </>
  );
}

const Line = styled.View`
  flex-direction: row;
  height: 40px;
  margin-top: 12px;
`;

export const entry = { title: 'FixedFooterWrapper', Cases };
