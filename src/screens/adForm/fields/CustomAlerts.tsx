/*
 * Shows up to two notices in the advert form: the rules of certain subcategories, and the limit on
 * free adverts. A table maps a subcategory id to its text, and the offer type decides whether a
 * rule meant for sales applies. The limit notice depends on the account's business plan and on the
 * restriction kept in the form's state. Both texts go through RuleText, which turns part of a
 * translation into a link to the rules.
 */
import { memo } from 'react';
import { Trans, useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Caption2 } from '@/components/text/Typography';
import Alert from '@/components/windows/Alert';
import { OptionIdsEnum, SubcategoriesIdsEnum } from '@/config/catalogue';
import useDateFormat from '@/hooks/useDateFormat';
import { useAuth } from '@/platform/account/auth';
import { openRules } from '@/routes/openRules';
import { setAdFormVars } from '@/state/adForm';

type RuleKey = 'work_rules' | 'real_estate_abroad_rules' | 'medicine_fireworks_rules';

/** The rules of some subcategories. */
const rules: Record<string, { textKey: RuleKey; isOnlyForSale?: true }> = {
  [SubcategoriesIdsEnum.WORK_ABROAD]: { textKey: 'work_rules' },
  [SubcategoriesIdsEnum.REAL_ESTATE_ABROAD]: { textKey: 'real_estate_abroad_rules' },
  [SubcategoriesIdsEnum.MEDICINES_VITAMINS]: { textKey: 'medicine_fireworks_rules', isOnlyForSale: true },
  [SubcategoriesIdsEnum.FIREWORKS]: { textKey: 'medicine_fireworks_rules', isOnlyForSale: true },
};

/** The rules and limits that the seller should know for this offer type. */
export const CustomAlerts = memo(function CustomAlerts({ offerType }: { offerType: string | number }) {
  const { t } = useTranslation();
  const [formatDate] = useDateFormat();
  const { currentUser } = useAuth();
  // A plain read, without a subscription: a change of this state alone doesn't render the notices
  // again.
  const { subcategory, freeAdRestriction } = setAdFormVars();
  // Undefined for a subcategory outside the table, and then no rule notice appears.
  const rule = rules[subcategory.id];
  // Counted in seconds and multiplied by 1000 before formatting, so 1700000000 becomes
  // 1700000000000. Without it the limit notice stays, but has no date.
  const freeFrom = freeAdRestriction?.publishDate;

  return (
    <>
      {rule && (!rule.isOnlyForSale || String(offerType) === OptionIdsEnum.SELL) && (
        <Notice>
          <Alert text={<RuleText textKey={rule.textKey} anchor="#pages-rule14" />} />
        </Notice>
      )}
      {!currentUser?.businessPlan && !freeAdRestriction?.freeAd && (
        <Notice>
          <Alert
            text={
              <Caption2>
                <RuleText textKey="limit_ads" anchor="#pages-conditions" />
                {!!freeFrom && t('limit_ads_info') + formatDate(Number(freeFrom) * 1000, 'dd MMM yyyy HH:mm')}
              </Caption2>
            }
          />
        </Notice>
      )}
    </>
  );
});

/**
 * The key 1 in the components must match the numbered tag in the translated text, or the link is
 * lost.
 */
function RuleText({ textKey, anchor }: { textKey: RuleKey | 'limit_ads'; anchor: string }) {
  const openRule = () => openRules(anchor);

  return (
    <Caption2>
      <Trans i18nKey={textKey} components={{ 1: <Link role="link" onPress={openRule} /> }} />
    </Caption2>
  );
}

/**
 * The negative side margins widen the notice by 16px on each side of its parent's content.
 */
const Notice = styled.View`
  margin: 16px -16px 0;
`;

const Link = styled(Caption2)`
  color: ${({ theme }) => theme.colors.blue};
`;
