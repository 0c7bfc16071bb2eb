import { useTranslation } from 'react-i18next';
import type { TextProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { Company, CompanyResponse } from '@/api/rest/companies';
import Icon from '@/components/Icon';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { ExpandableBody } from '@/components/text/ExpandableBody';
import { Subtitle1, Subtitle2 } from '@/components/text/Typography';
import { COMPANY_LOGO_URI_PATH, EMPTY_LOGO_PATH } from '@/config/pictures';
import { openExternal } from '@/routes/openExternal';
import { FollowStar } from '@/sellers/following/FollowStar';
import { NotificationsRow } from '@/sellers/following/NotificationsRow';
import { useCompanySubscription } from './useCompanySubscription';

type Props = { company: Company; response: CompanyResponse; reload: () => void };

export function CompanyInfo({ company, response, reload }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const subscription = useCompanySubscription(company.id, response, reload);
  const { logo, name, site, description } = company;
  const { isSubscribed } = subscription;

  return (
    <Block>
      <LogoPlace>
        <Logo source={logo ? COMPANY_LOGO_URI_PATH + logo : EMPTY_LOGO_PATH} />
        <FollowStar
          isFollowed={isSubscribed}
          onPress={subscription.toggleSubscription}
          background={colors.cardBackground}
          testID="company-star"
        >
          <Icon
            name={isSubscribed ? 'favorite_announcement_f' : 'favorite_announcement'}
            size={22}
            color={isSubscribed ? colors.orange : colors.labelColor2}
          />
        </FollowStar>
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
      <NotificationsRow
        text={t('subscribe_notifications')}
        isOn={subscription.notificationsOn}
        onChange={subscription.toggleNotifications}
        mt={24}
        testID="company-notifications"
      />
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

const Logo = styled(RemoteImage).attrs({ contentFit: 'cover' })`
  width: 82px;
  height: 82px;
  border: 2px solid ${({ theme }) => theme.colors.labelColor4};
  border-radius: 40px;
  background-color: white;
`;

const Name = styled(Subtitle1)`
  max-width: 100%;
  margin-top: 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Site = styled(Subtitle2)`
  max-width: 100%;
  margin-top: 4px;
  text-align: center;
  color: ${({ theme }) => theme.colors.blue};
`;

const DescriptionText = styled(Subtitle2)<{ $isLink?: boolean }>`
  max-width: 100%;
  text-align: center;
  color: ${({ theme, $isLink }) => ($isLink ? theme.colors.blue : theme.colors.labelColor1)};
`;

const Description = ({ isLink, ...props }: TextProps & { isLink?: boolean }) => (
  <DescriptionText {...props} $isLink={isLink} />
);
