import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { HtmlContent } from '@/components/text/HtmlContent';
import { Body2, Headline5, Subtitle1 } from '@/components/text/Typography';
import { textInHtml } from '@/components/text/textInHtml';
import { webDomainPrefixes } from '@/config/linking';
import { formatCents } from '@/config/utils/formatCents';
import { currentLanguage } from '@/i18n/i18n';
import { openExternal } from '@/routes/openExternal';
import { leiText } from '../money';
import type { AdPackage } from './packageList';

type Props = {
  card: AdPackage;
  /** The first card is the free package. */
  index: number;
  isActive: boolean;
  setActive: (card: AdPackage) => void;
};

export const PackageCard = memo(function PackageCard({ card, index, isActive, setActive }: Props) {
  const { priceText, termText } = usePackageCard(card);
  const { t } = useTranslation();

  if (!card.alias) return null;
  const name = card.alias.slice(card.alias.lastIndexOf('_') + 1);
  const basicBenefit = index === 0 && t('basic_benefit');
  const benefits = (card.benefits ?? []).map(({ icon, description }) => ({
    icon,
    html: description?.[currentLanguage()],
  }));
  const content = [basicBenefit, ...benefits.map(({ html }) => textInHtml(html))];
  return (
    <Card
      role="radio"
      aria-checked={isActive}
      aria-label={[name, termText, ...content, priceText].filter(Boolean).join(', ')}
      testID={`package-${name.toLowerCase()}`}
      onPress={() => setActive(card)}
      $isActive={isActive}
    >
      <Name weight="bold">{name}</Name>
      <Term>{termText}</Term>
      <Benefits>
        {basicBenefit && <BasicBenefit>{basicBenefit}</BasicBenefit>}
        {benefits.map(({ icon, html }, position) => (
          <Benefit key={position} icon={icon} html={html} />
        ))}
      </Benefits>
      <Price weight="bold">{priceText}</Price>
    </Card>
  );
});

function usePackageCard({ price, duration }: AdPackage) {
  const { t } = useTranslation();
  const days = duration ?? 0;
  const lei = formatCents(price);

  return {
    termText: `${t('term')}${days} ${t('day_interval', { count: days, postProcess: 'interval' })}`,
    priceText: lei ? leiText(t, lei) : t('free'),
  };
}

function Benefit({ icon, html }: { icon: string | null; html?: string | null }) {
  if (!html) return null;
  return (
    <BenefitRow>
      <BenefitIcon source={icon} contentFit="contain" />
      <BenefitText>
        <HtmlContent
          html={html}
          contentWidth={360}
          baseUrl={webDomainPrefixes[0] ?? ''}
          onLinkPress={openExternal}
          tagsStyles={benefitStyles}
        />
      </BenefitText>
    </BenefitRow>
  );
}

const benefitStyles = { body: { fontFamily: 'Onest-medium', fontSize: 14, lineHeight: 20 } };

const Card = styled(Pressable)<{ $isActive: boolean }>`
  margin-bottom: 16px;
  padding: 16px;
  border: 4px solid ${({ theme: { colors }, $isActive }) => ($isActive ? colors.blue : colors.cardBackground)};
  border-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Name = styled(Headline5)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Term = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Benefits = styled.View`
  gap: 16px;
  margin: 24px 0;
`;

const BasicBenefit = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const BenefitRow = styled.View`
  flex-direction: row;
  align-items: center;
`;

const BenefitIcon = styled(RemoteImage)`
  width: 34px;
  height: 34px;
`;

const BenefitText = styled.View`
  flex: 1;
  margin: 0 8px 0 12px;
`;

const Price = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
