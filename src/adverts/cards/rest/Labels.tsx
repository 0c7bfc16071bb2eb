import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import PackageLabel from '@/components/labels/PackageLabel';
import { Caption1 } from '@/components/text/Typography';
import { textOf } from '@/i18n/textOf';
import { BoosterLabel } from '../shared/BoosterLabel';
import { DaysLeftChip } from '../shared/DaysLeftChip';
import { findBadges } from './findBadges';
import type { ListItem } from './listItem';
import { fuelType, transmissionType } from './optionTitles';

type LabelsProps = { item: ListItem; isHorizontal: boolean; isMyAd?: boolean };

const gradient = ['#285FE2', '#924FF3', '#C920CF', '#DC327B'] as const;
const [left, right] = [
  { x: 0, y: 0.5 },
  { x: 1, y: 0.5 },
];

const getThreeFirstLabelCharacters = (text: string) => `${text.slice(0, 3)}.`;

/** The badges over a card's picture; touches go through to the card. */
export function Labels({ item, isHorizontal, isMyAd = false }: LabelsProps) {
  const { t } = useTranslation();
  const badges = findBadges(item, isMyAd);
  const { label, promotion, daysLeft, fuel, transmission, isAgency } = badges;
  const shortTitle = (option?: { title: string }) =>
    getThreeFirstLabelCharacters(option ? textOf(t, option.title) : '');

  return (
    <>
      <Top>
        {badges.packageTitle !== undefined && (
          <PackageLabel packageTitle={badges.packageTitle} showText={false} iconSize={16} />
        )}
        {badges.isPromoted && <BoosterLabel />}
        <Space />
        {label && (
          <Label $color={label.color}>
            {label.isGradient && <Gradient colors={gradient} start={left} end={right} />}
            <LabelText weight="medium" numberOfLines={1}>
              {label.title}
            </LabelText>
          </Label>
        )}
      </Top>
      <Bottom $isHorizontal={isHorizontal}>
        {daysLeft > 0 && <DaysLeftChip days={daysLeft} />}
        {promotion && (
          <Promotion $color={promotion.color}>
            <Caption1 numberOfLines={1} style={{ color: promotion.textColor }}>
              {promotion.title}
            </Caption1>
          </Promotion>
        )}
        {(fuel || transmission || isAgency) && (
          <Business>
            {fuel && <BusinessChip {...{ isHorizontal }} glyph="engine" text={shortTitle(fuelType[fuel])} />}
            {transmission && (
              <BusinessChip
                isHorizontal={isHorizontal}
                glyph="transmission"
                text={shortTitle(transmissionType[transmission])}
              />
            )}
            {isAgency && <BusinessChip isHorizontal={isHorizontal} text={t('agency')} />}
          </Business>
        )}
      </Bottom>
    </>
  );
}

type BusinessChipProps = { glyph?: IconName; text: string; isHorizontal: boolean };

function BusinessChip({ glyph, text, isHorizontal }: BusinessChipProps) {
  const { colors } = useTheme();

  return (
    <Chip $isHorizontal={isHorizontal}>
      {glyph && <Icon name={glyph} size={12} color={colors.white} />}
      <ChipText weight="medium" numberOfLines={1} $isBesideGlyph={!!glyph}>
        {text}
      </ChipText>
    </Chip>
  );
}

const Top = styled.View`
  pointer-events: none;
  position: absolute;
  top: 4px;
  right: 4px;
  left: 4px;
  flex-direction: row;
  align-items: flex-start;
`;

const Space = styled.View`
  flex: 1;
`;

const Label = styled.View<{ $color: string }>`
  flex-shrink: 1;
  overflow: hidden;
  border-radius: 8px;
  padding: 0 6px;
  background-color: ${({ $color }) => $color || 'transparent'};
`;

const Gradient = styled(LinearGradient)`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
`;

const LabelText = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;

// a vertical card has its corner button at the right
const Bottom = styled.View<{ $isHorizontal: boolean }>`
  pointer-events: none;
  position: absolute;
  bottom: 4px;
  left: 4px;
  right: ${({ $isHorizontal }) => ($isHorizontal ? 4 : 46)}px;
  align-items: flex-start;
  gap: 4px;
`;

const Promotion = styled.View<{ $color: string }>`
  height: 16px;
  max-width: 100%;
  padding: 0 6px;
  border-radius: 8px;
  background-color: ${({ $color }) => $color};
`;

const Business = styled.View`
  flex-direction: row;
  flex-wrap: wrap-reverse;
  overflow: hidden;
`;

const Chip = styled.View<{ $isHorizontal: boolean }>`
  flex-direction: row;
  align-items: center;
  height: 16px;
  margin: ${({ $isHorizontal }) => ($isHorizontal ? '2px 4px 0 0' : '4px 6px 0 0')};
  padding: 0 5px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.labelsColor};
`;

const ChipText = styled(Caption1)<{ $isBesideGlyph: boolean }>`
  margin-left: ${({ $isBesideGlyph }) => ($isBesideGlyph ? 3 : 0)}px;
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;
