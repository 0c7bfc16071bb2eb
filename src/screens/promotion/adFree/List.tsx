/*
 * Draws the ad-free offer as an introduction, as a purchase with dates, price and consent, or as a
 * running subscription that can be disabled or resumed. The parent owns the introduction and
 * consent flags and hands in the loaded info with a way to reload it. The price and the cash give
 * a debt, which decides between paying and topping up the wallet. Pressing the button to buy,
 * resume or disable goes through useAdFreeChange, whose busy and late flags come back into this
 * layout.
 */
import type { ReactNode } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import type { AdFreeState } from '@/api/rest/adFree';
import Button from '@/components/buttons/Button';
import { Consent } from '@/components/forms/Consent';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';
import NotificationCard, { InfoCardPressableText, InfoCardText } from '@/components/rows/NotificationCard';
import { Body2, Caption3, Headline5, Subtitle2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { AdsBlockIcon } from '@/illustrations/AdsBlockIcon';
import { LateNote } from '@/paidServices/actionQueue/LateNote';
import { shortageOf } from '@/paidServices/money';
import { NotEnoughMoneyWarning } from '@/paidServices/NotEnoughMoneyWarning';
import { openRoute } from '@/routes/openRoute';
import { openRules } from '@/routes/openRules';
import { useAdFreeChange } from './useAdFreeChange';

const openAdFreeRules = () => openRules('#pages-adblock');

type Props = {
  blockAdsInfo: AdFreeState;
  /**
   * Loads the info again. BlockAds resolves it to true when the answer equals the data on the
   * screen, that is, when nothing has changed yet.
   */
  refresh: () => Promise<unknown>;
  /** Shows the introduction instead of the purchase. */
  isIntro: boolean;
  /**
   * Clears the flag in the parent, which sets it by itself only while it is undefined, so a later
   * reload does not bring the introduction back.
   */
  endIntro: () => void;
  /** The user has accepted the rules. */
  hasAccepted: boolean;
  setHasAccepted: (hasAccepted: boolean) => void;
};

/** Describes the ad-free subscription, and lets the user buy, cancel or resume it. */
export function List({ blockAdsInfo, refresh, isIntro, endIntro, hasAccepted, setHasAccepted }: Props) {
  const { t } = useTranslation();
  const { subscription, productInfo, cash, dateFrom, dateEnd } = blockAdsInfo;

  // A missing price becomes 0, and the pay button stays inactive for it, so nothing can be bought
  // before a price is known.
  const price = productInfo?.price ?? 0;
  const { buy, resume, disable, isBusy, isLate } = useAdFreeChange({ price, refresh });
  // Missing cash counts as an empty wallet. In the test a price of 49 with cash of 50 leaves no
  // debt, so the pay button appears.
  const debt = shortageOf(price, cash ?? 0);
  const daysLeft = subscription?.daysUntilExpire ?? 0;
  // Consent and the warning about money belong to a new purchase, so a subscriber who disables or
  // resumes sees neither.
  const isOffered = !isIntro && !subscription;
  // An empty formatted date falls back too, because of the || operator. Without a subscription the
  // offered period is shown: dateFrom '1' and dateEnd '30' give "1 - 30".
  const dates = `${subscription?.activatedAtFmt || dateFrom} - ${subscription?.activeUntilFmt || dateEnd}`;
  // This compares the raw field, since daysLeft turns a missing subscription into 0 and would
  // select the first text for it as well.
  const introNote =
    subscription?.daysUntilExpire === 0 ? 'block_ads_info_canceled' : 'block_ads_info_expired';

  // The order of the checks matters: the introduction hides the other actions, and a cancelled
  // subscription is still a subscription, so it has to be caught before the general case that
  // offers to disable it.
  const button = () => {
    if (isIntro) return <Button text={t('turn_on')} onPress={endIntro} />;
    if (subscription?.isCanceled) return <Button text={t('resume')} loading={isBusy} onPress={resume} />;
    if (subscription) return <Button text={t('disable')} loading={isBusy} onPress={disable} />;
    // With a debt the button leads to the cards instead of buying. Otherwise it needs both the
    // accepted rules and a price above 0.
    return debt > 0 ? (
      <Button text={t('replenish_account')} onPress={() => openRoute(ScreenNamesEnum.MY_CREDIT_CARDS)} />
    ) : (
      <Button text={t('pay')} isActive={hasAccepted && price > 0} loading={isBusy} onPress={buy} />
    );
  };

  return (
    <Page>
      <Picture>
        <AdsBlockIcon />
      </Picture>
      {isIntro && <Title weight="medium">{t('block_ads_title')}</Title>}
      <DescriptionAdsText>{t('block_ads_description')}</DescriptionAdsText>
      <Block icon="time" note={isIntro && t('block_ads_duration_desc')}>
        {t('block_ads_duration_title')}
        <Subtitle2 weight="bold">{isIntro && !daysLeft ? `30 ${t('days')}` : dates}</Subtitle2>
      </Block>
      <Block icon="money" note={isIntro && t('block_ads_price_desc')}>
        {isIntro ? t('block_ads_price_title') : `${t('total')} `}
        <Subtitle2 weight="bold">
          {isIntro ? t('block_ads_price') : `${price} ${t('block_ads_mdl')}`}
        </Subtitle2>
      </Block>
      <NotificationCard mt={16}>
        <InfoCardText>
          <Trans
            i18nKey={isIntro ? introNote : 'block_ads_info_text'}
            components={{ 0: <InfoCardPressableText role="link" onPress={openAdFreeRules} /> }}
          />
        </InfoCardText>
      </NotificationCard>
      {isOffered && (
        <Consent label={t('rules_agree')} isGiven={hasAccepted} onToggle={() => setHasAccepted(!hasAccepted)}>
          <Pressable accessible={false} onPress={() => setHasAccepted(!hasAccepted)}>
            <Text>
              <Trans
                i18nKey="block_ads_rules_text"
                components={{ 1: <Link role="link" onPress={openAdFreeRules} /> }}
              />
            </Text>
          </Pressable>
        </Consent>
      )}
      {isOffered && debt > 0 && <NotEnoughMoneyWarning debt={debt} mt={16} />}
      {daysLeft > 0 && (
        <DescriptionAdsText>
          {`${t('remain')}: `}
          <Body2 weight="medium">
            {`${daysLeft} ${t('day_interval', { count: daysLeft, postProcess: 'interval' })}`}
          </Body2>
        </DescriptionAdsText>
      )}
      <Action>{button()}</Action>
      {isLate && <LateNote />}
    </Page>
  );
}

/**
 * A row with an icon, a fact and an optional note. The note is false outside the introduction, and
 * the double negation also keeps an empty string from being rendered directly inside a View, which
 * React Native does not allow.
 */
function Block({ icon, note, children }: { icon: IconName; note: string | false; children: ReactNode }) {
  const { colors } = useTheme();

  return (
    <Row>
      <Icon name={icon} size={24} color={colors.blue} />
      <Facts>
        <Fact>{children}</Fact>
        {!!note && <Note>{note}</Note>}
      </Facts>
    </Row>
  );
}

const Page = styled.View`
  flex: 1;
`;

const Picture = styled.View`
  align-items: center;
  margin: 24px 0;
`;

const Title = styled(Headline5)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const DescriptionAdsText = styled(Body2)`
  margin: 8px 0 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 12px 0;
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.separator};
`;

/**
 * Takes the width that the icon leaves, so that long texts wrap instead of running out of the row.
 */
const Facts = styled.View`
  flex: 1;
`;

const Fact = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Note = styled(Caption3)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Text = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Link = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Action = styled.View`
  margin-top: 16px;
`;
