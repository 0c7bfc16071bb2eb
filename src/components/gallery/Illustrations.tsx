/*
 * Puts the app's illustrations on one wrapping sheet, without a caption for each. Most are drawn
 * with their default props; the sand clock gets a colour from the theme, and the super app logos
 * are built from the page configuration.
 */
import styled, { useTheme } from 'styled-components/native';
import { halvicSuperAppPages, superAppPages } from '@/config/superApps';
import { DeletionConfirmed, DeletionOffered, DeletionRequested } from '@/illustrations/AccountDeletion';
import { AdsBlockIcon } from '@/illustrations/AdsBlockIcon';
import { BoosterIcon } from '@/illustrations/BoosterIcon';
import { BoughtCadastrIcon } from '@/illustrations/BoughtCadastrIcon';
import { BuyErrorIcon } from '@/illustrations/BuyErrorIcon';
import { BuyIcon } from '@/illustrations/BuyIcon';
import { HardUpdateIcon } from '@/illustrations/HardUpdateIcon';
import LimitImage from '@/illustrations/LimitImage';
import { Logo } from '@/illustrations/Logo';
import { LogoMarketplace } from '@/illustrations/LogoMarketplace';
import { Onboarding_Home } from '@/illustrations/OnboardingHome';
import { PayAdIcon } from '@/illustrations/PayAdIcon';
import PremoderateIcon from '@/illustrations/PremoderateIcon';
import { SandClockIcon } from '@/illustrations/SandClockIcon';
import { SuccessPreviewIcon } from '@/illustrations/SuccessPreviewIcon';
import { SuperAppLogo } from '@/illustrations/superApps/SuperAppLogo';
import { UpdateIcon } from '@/illustrations/UpdateIcon';
import { ZidaveZa } from '@/illustrations/ZidaveZa';

/**
 * The logos are those of all `superAppPages` plus the first of `halvicSuperAppPages`, which must
 * not be empty, since taking `logo` from `undefined` would throw. `logo` is also the key, so the
 * added one must differ from the others.
 */
function Cases() {
  const { colors } = useTheme();

  return (
    <Pictures>
      <Logo />
      <LogoMarketplace />
      <ZidaveZa />
      <SandClockIcon color={colors.labelColor1} />
      <Onboarding_Home />
      <HardUpdateIcon />
      <PremoderateIcon />
      <UpdateIcon />
      <PayAdIcon />
      <AdsBlockIcon />
      <BoosterIcon />
      <BuyIcon />
      <BoughtCadastrIcon />
      <BuyErrorIcon />
      <SuccessPreviewIcon />
      <LimitImage />
      <DeletionOffered />
      <DeletionConfirmed />
      <DeletionRequested />
      {[...superAppPages, halvicSuperAppPages[0]].map(({ logo }) => (
        <SuperAppLogo key={logo} logo={logo} />
      ))}
    </Pictures>
  );
}

/**
 * The pictures differ in size, so they are centred within their line and wrap to the next one.
 */
const Pictures = styled.View`
  flex-flow: row wrap;
  align-items: center;
  gap: 16px;
`;

export const entry = { title: 'Illustrations', Cases };
