/*
 * Draws a settings row that loads the user's adverts and shows their total count.
 */
import { useQuery } from '@apollo/client';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { GET_USER_OWN_ADS } from '@/api/rest/ownAds';
import SettingsItem from '@/components/rows/SettingsItem';
import { ProfileCounter } from '../ProfileCounter';

/** The row of the user's adverts, with their number. */
export function OwnAdsItem(props: ComponentProps<typeof SettingsItem>) {
  const { language } = useTranslation().i18n;
  // The number comes from totalCounter, not from the length of the loaded page, so pageSize
  // doesn't limit it. A new language changes the variables and so starts another query.
  const { data, loading, error } = useQuery(GET_USER_OWN_ADS, {
    variables: { args: 'all', pageSize: 10, lang: language },
  });

  return (
    <SettingsItem
      {...props}
      iconName="announcement"
      value={
        <ProfileCounter loading={loading} error={error}>
          {data?.userOwnAdsResponse?.totalCounter ?? 0}
        </ProfileCounter>
      }
    />
  );
}
