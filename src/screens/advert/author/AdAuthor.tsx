import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Avatar } from '@/components/pictures/Avatar';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import useDateFormat from '@/hooks/useDateFormat';
import { openRoute } from '@/routes/openRoute';
import type { AdvertPageData } from '../data/useAdViewData';
import { FollowButton } from './FollowButton';
import type { AuthorAdvert } from './useAdAuthor';

type Props = {
  advert: AuthorAdvert & Pick<AdvertPageData, 'avatar' | 'createdDate' | 'phoneNumbers' | 'contactsOnlyChat'>;
  isOwnAd: boolean;
  onPressPhone: () => void;
};

/** The seller; a press opens their profile. */
export function AdAuthor({ advert, isOwnAd, onPressPhone }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [formatDate] = useDateFormat();
  const { login, avatar, createdDate, phoneNumbers, contactsOnlyChat } = advert;
  const hasPhone = !isOwnAd && !contactsOnlyChat && phoneNumbers.length > 0;
  const registration = Number(createdDate) * 1000;

  const openProfile = login
    ? () => openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login })
    : undefined;

  return (
    <Block
      $isCentered={!hasPhone}
      // otherwise screen readers would take the whole card for one button; they find the name instead
      accessible={false}
      onPress={openProfile}
      testID="ad-author"
    >
      <Avatar picture={avatar} size={79} />
      <Column>
        <Login role="link" weight="medium" numberOfLines={1} onPress={openProfile}>
          {login}
        </Login>
        {hasPhone && !!registration && (
          <Registration>{t('registered_at') + formatDate(registration, 'MMMM yyyy')}</Registration>
        )}
        {hasPhone && (
          <PhoneButton hitSlop={8} onPress={onPressPhone} testID="ad-show-phone">
            <Icon name="phone_2p" size={20} color={colors.blue} />
            <PhoneText weight="medium">{t('show_number')}</PhoneText>
          </PhoneButton>
        )}
      </Column>
      {!isOwnAd && !!login && <FollowButton advert={advert} />}
    </Block>
  );
}

const Block = styled(Pressable)<{ $isCentered: boolean }>`
  flex-direction: row;
  align-items: ${({ $isCentered }) => ($isCentered ? 'center' : 'flex-start')};
  margin-bottom: 16px;
  padding: 16px;
  border-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Column = styled.View`
  flex: 1;
  margin: 0 12px;
`;

const Login = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Registration = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const PhoneButton = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: 8px;
  margin-top: 8px;
`;

const PhoneText = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
