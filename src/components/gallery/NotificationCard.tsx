/*
 * Renders the notification card in its different forms, one per Case: default type, error type,
 * text without a link, custom children and no props at all. The texts are translation keys
 * borrowed from elsewhere, so they follow the current language.
 */
import { useTranslation } from 'react-i18next';
import NotificationCard, { InfoCardPressableText, InfoCardText } from '@/components/rows/NotificationCard';
import { Case } from './Case';

function Cases() {
  const { t } = useTranslation();
  // The same link object serves the information and error cards. Its handler does nothing, so
  // pressing it leaves the page as it is.
  const link = { text: t('detailed'), onPress: () => {} };

  return (
    <>
      <Case name="information">
        <NotificationCard text={t('onboarding_home_1_description')} link={link} />
      </Case>
      <Case name="error">
        <NotificationCard type="error" text={t('onboarding_home_2_description')} link={link} />
      </Case>
      <Case name="one line">
        <NotificationCard text={t('read_more')} />
      </Case>
      <Case name="rich children">
        <NotificationCard>
          <InfoCardText>
            {t('onboarding_home_1_description')}{' '}
            <InfoCardPressableText onPress={() => {}}>{t('detailed')}</InfoCardPressableText>
          </InfoCardText>
        </NotificationCard>
      </Case>
      <Case name="icon alone">
        <NotificationCard />
      </Case>
    </>
  );
}

export const entry = { title: 'NotificationCard', Cases };
