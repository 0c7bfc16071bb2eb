/*
 * Shows a seller's login and phone numbers, and starts a call when a number is pressed. The
 * numbers come from a query of their own, so the block passes through a spinner or an error page
 * with a retry before it appears. A long list is cut short until the user asks for the rest.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData } from '@/analytics/funnels';
import SimpleButton from '@/components/buttons/SimpleButton';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { PageArea } from '@/components/screen/PageArea';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body2 } from '@/components/text/Typography';
import { api } from '@/graphql/api';
import type { AccountFragmentFragment } from '@/graphql/generated';
import { callPhone, formatPhone } from '@/sellers/calls';
import { atTabStart } from '../SellerTabs';

/**
 * With 7 numbers, the first 5 and the button appear. With exactly 5 there is nothing to unfold, so
 * the button is absent.
 */
const SHOWN_AT_FIRST = 5;

export function SellerContacts({ user }: { user: AccountFragmentFragment }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [showsAll, setShowsAll] = useState(false);
  // `notifyOnNetworkStatusChange` makes `loading` true during a refetch as well, so a retry from
  // the error page is visible.
  const { data, loading, error, refetch } = api.account_profile.GetPhoneNumbers({
    variables: { input: user.id },
    notifyOnNetworkStatusChange: true,
  });

  // Numbers that are already there stay on screen while they are fetched again.
  if (loading && !data) return <LoadingIndicator size="small" style={atTabStart} />;
  if (error) {
    return (
      <PageArea>
        <ErrorPage error={error} refetch={refetch} />
      </PageArea>
    );
  }

  // A missing answer and an empty list look the same: one bold placeholder in place of the
  // numbers.
  const phones = data?.userPhoneNumbers?.phoneNumbers ?? [];
  // Records the press, then dials. It gets the full `number`, while the row displays the formatted
  // `nationalNumber`; a row without `number` ignores the press. The advert's fields are null
  // because the call starts from a profile, not from an advert.
  const callUser = (number: string) => {
    addPersistAnalyticsCreationAdData(
      AnalyticsEventsEnum.PHONE_CALL_CLICK,
      {
        location: AnalyticsLocationsEnum.USER_PROFILE,
        type: 'by_number',
        action: AnalyticsActionsEnum.START,
        ad_id: null,
        category: null,
        subcategory: null,
      },
      true,
    );
    callPhone(number);
  };

  // `slice(0, undefined)` returns the whole list, which is how `showsAll` lifts the limit.
  return (
    <Block testID="seller-contacts">
      <Row>
        <Label>{t('sellers_name')}</Label>
        <Value weight="bold">{user.login}</Value>
      </Row>
      <Row>
        <Label>{t('sellers_phones')}</Label>
        <Phones>
          {phones
            .slice(0, showsAll ? undefined : SHOWN_AT_FIRST)
            .map(({ number, nationalNumber, countryCode }) => (
              <Phone
                key={number}
                role="link"
                hitSlop={{ left: 16 }}
                onPress={() => number && callUser(number)}
              >
                <Icon name="phone_1" size={16} color={colors.blue} />
                <Body2 style={{ color: colors.blue }}>
                  {nationalNumber ? formatPhone(nationalNumber, countryCode ?? '') : t('undefined')}
                </Body2>
              </Phone>
            ))}
          {!phones.length && <Value weight="bold">{t('undefined')}</Value>}
        </Phones>
      </Row>
      {phones.length > SHOWN_AT_FIRST && (
        <More>
          <SimpleButton
            type="simple"
            text={t(showsAll ? 'show_less' : 'show_more')}
            icon={showsAll ? 'arow_up_2p' : 'arow_down_2p'}
            onPress={() => setShowsAll(!showsAll)}
          />
        </More>
      )}
    </Block>
  );
}

const Block = styled.View`
  gap: 8px;
  padding: 0 16px 24px;
`;

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: 16px;
  padding: 10px 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Label = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * Without shrinking, a long login would run out of the row, as React Native's views don't shrink
 * by default.
 */
const Value = styled(Body2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Phones = styled.View`
  align-items: flex-end;
`;

/**
 * The minimum height keeps a row easy to press, though its icon is only 16 high.
 */
const Phone = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  min-height: 36px;
`;

const More = styled.View`
  height: 40px;
`;
