/*
 * Defines what each onboarding step lays over the dimmed cabinet: a look-alike of the real row or
 * button, handed to HighlightedRow as the copy. The target ref and the tooltip content pass
 * straight through in the props.
 */
import { useTranslation } from 'react-i18next';
import type { HighlightProps } from '@/components/onboarding/step';
import SettingsItem from '@/components/rows/SettingsItem';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { LoginButton } from '../LoginButton';
import { HighlightedRow } from './HighlightedRow';
import { OwnAdsItem } from './OwnAdsItem';

const { MULTI_ACCOUNTING, MAIN_TABS, PROFILE_TAB, PROFILE } = ScreenNamesEnum;

type Props = Pick<HighlightProps, 'targetRef' | 'children'>;

/**
 * The one highlight here with its tooltip below the row, which its step matches with an arrow at
 * the top.
 */
export const MyAdsItem = (props: Props) => {
  const { t } = useTranslation();

  return (
    <HighlightedRow {...props} isBubbleBelow copy={<OwnAdsItem title={t('my_ads')} mb={0} rightArrow />} />
  );
};

/**
 * This copy has no press handler and doesn't need one, since HighlightedRow lets no touches
 * through to it unless isUsable is set.
 */
export const MyFavourites = (props: Props) => {
  const { t } = useTranslation();

  return (
    <HighlightedRow
      {...props}
      testID="profile-onboarding-1"
      copy={<SettingsItem iconName="favorite_announcement" title={t('favorites')} mb={0} rightArrow />}
    />
  );
};

export const Business = (props: Props) => {
  const { t } = useTranslation();

  return (
    <HighlightedRow
      {...props}
      testID="profile-onboarding-1"
      copy={<SettingsItem iconName="business" title={t('business_Tavlo')} mb={0} rightArrow />}
    />
  );
};

/** Unlike in the other steps, the highlighted button can be pressed. */
export const UnathorizedItem = (props: Props) => {
  // Once signing in is completed, the callback leads back to the profile screen.
  const signIn = () =>
    openRoute(MULTI_ACCOUNTING, { onCompleted: () => openRoute([MAIN_TABS, PROFILE_TAB, PROFILE]) });

  return <HighlightedRow {...props} isUsable copy={<LoginButton onPress={signIn} />} />;
};
