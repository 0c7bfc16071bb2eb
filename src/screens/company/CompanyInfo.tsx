import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import type { TextProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { Company, CompanyResponse } from '@/api/rest/companies';
import Switcher from '@/components/buttons/Switcher';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { ExpandableBody } from '@/components/text/ExpandableBody';
import { Body2, Subtitle1, Subtitle2 } from '@/components/text/Typography';
import { COMPANY_LOGO_URI_PATH, EMPTY_LOGO_PATH } from '@/config/pictures';
import { openExternal } from '@/routes/openExternal';
import { useCompanySubscription } from './useCompanySubscription';

type Props = { company: Company; response: CompanyResponse; reload: () => void };

export function CompanyInfo({ company, response, reload }: Props) {
  const { t } = useTranslation();
  const { colors, shadow } = useTheme();
  const subscription = useCompanySubscription(company.id, response, reload);
  const { logo, name, site, description } = company;
  const { isSubscribed } = subscription;

  return (
    <Block>
      <LogoPlace>
        <Logo source={logo ? COMPANY_LOGO_URI_PATH + logo : EMPTY_LOGO_PATH} />
        <Star
          aria-label={t('follow')}
          aria-pressed={isSubscribed}
          hitSlop={8}
          onPress={subscription.toggleSubscription}
          style={{ boxShadow: shadow.shadowButton }}
          testID="company-star"
        >
          <Icon
            name={isSubscribed ? 'favorite_announcement_f' : 'favorite_announcement'}
            size={22}
            color={isSubscribed ? colors.orange : colors.labelColor2}
          />
        </Star>
      </LogoPlace>
      <Name role="heading" weight="bold">
        {name}
      </Name>
      {!!site && (
        <Site role="link" onPress={() => openExternal(site)}>
          {site}
        </Site>
      )}
      <ExpandableBody
        key={description}
        descriptionText={description}
        minNumberOfLines={8}
        DescriptionWrapper={Description}
        alignCenter
      />
      <Notifications>
        <Label>{t('subscribe_notifications')}</Label>
        <Switcher
          value={subscription.notificationsOn}
          onChange={subscription.toggleNotifications}
          accessibilityLabel={t('subscribe_notifications')}
          testID="company-notifications"
        />
      </Notifications>
    </Block>
  );
}

const Block = styled.View`
  align-items: center;
  padding: 16px;
`;

const LogoPlace = styled.View`
  width: 82px;
  height: 82px;
`;

const Logo = styled(Image).attrs({ contentFit: 'cover' })`
  width: 82px;
  height: 82px;
  border: 2px solid ${({ theme }) => theme.colors.labelColor4};
  border-radius: 40px;
  background-color: white;
`;

const Star = styled(Pressable)`
  position: absolute;
  right: -6px;
  bottom: -6px;
  align-items: center;
  justify-content: center;
  width: 32px;
  height: 32px;
  border-radius: 16px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Name = styled(Subtitle1)`
  margin-top: 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Site = styled(Subtitle2)`
  margin-top: 4px;
  text-align: center;
  color: ${({ theme }) => theme.colors.blue};
`;

const DescriptionText = styled(Subtitle2)<{ $isLink?: boolean }>`
  text-align: center;
  color: ${({ theme, $isLink }) => ($isLink ? theme.colors.blue : theme.colors.labelColor1)};
`;

const Description = ({ isLink, ...props }: TextProps & { isLink?: boolean }) => (
  <DescriptionText {...props} $isLink={isLink} />
);

const Notifications = styled.View`
  align-self: stretch;
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
  min-height: 40px;
  margin-top: 24px;
  padding: 0 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Label = styled(Body2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
