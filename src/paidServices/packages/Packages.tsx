/*
 * Lays out the choice of packages as one radio group under a row that leads to the explanation of
 * packages. The selection lives with the caller: a pressed card goes out through
 * `onPackageChange`, and the new `selectedPackageId` marks the active card on the next render.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { PackageCard } from './PackageCard';
import type { AdPackage } from './packageList';

type Props = {
  /**
   * The order matters, because the card at index 0 gets the text of the basic benefit. Ids have to
   * be unique, since they serve as keys and decide which card is active.
   */
  packages: AdPackage[];
  selectedPackageId: string;
  /** Also called when the selected package is pressed. */
  onPackageChange: (card: AdPackage) => void;
};

export function Packages({ packages, selectedPackageId, onPackageChange }: Props) {
  const { t } = useTranslation();

  return (
    <>
      <AdditionalInfo />
      <View role="radiogroup" aria-label={t('lift_packages')}>
        {packages.map((card, index) => (
          <PackageCard
            key={card.id}
            card={card}
            index={index}
            isActive={card.id === selectedPackageId}
            setActive={onPackageChange}
          />
        ))}
      </View>
    </>
  );
}

/**
 * Sits outside the radio group, as it is a link and not one of the choices.
 */
function AdditionalInfo() {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <InfoRow role="link" onPress={() => openRoute(ScreenNamesEnum.INFO_WEB_PACKAGES)}>
      <InfoText weight="medium">{t('lift_packages')}</InfoText>
      <Icon name="info_infornation" size={24} color={colors.labelColor2} />
    </InfoRow>
  );
}

const InfoRow = styled(Pressable)`
  align-self: flex-start;
  flex-direction: row;
  align-items: center;
  margin: 5px 0 16px;
`;

const InfoText = styled(Subtitle1)`
  margin-right: 4px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
