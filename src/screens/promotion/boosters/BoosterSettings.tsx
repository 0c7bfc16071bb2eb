import { useId } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ButtonRow } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { COLUMN_WIDTH } from '@/components/screen/Column';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2, Caption3, Subtitle1 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { BoosterIcon } from '@/illustrations/BoosterIcon';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { openRoute } from '@/routes/openRoute';
import { Auction } from './Auction';
import { AutorepublicationCheckBox } from './AutorepublicationCheckBox';
import { BoosterInput } from './BoosterInput';
import { BOOSTER_MAX_DAILY_LIMIT, NO_LIMIT } from './boosterForm';
import { Picker } from './Picker';
import { useBoosterSettingsActions } from './useBoosterSettingsActions';

const { SAVE_BOOSTER_SETTINGS, STOP_BOOSTER } = UniqTestIdEnum.BOOSTER;

const SIDES = 32;
const WIDE_SIDES = 132;

/** Starts, changes and stops the boosters of the chosen adverts. */
export function BoosterSettings() {
  const { t } = useTranslation();
  const { width, isLandscape } = useDimensionScreen();
  const booster = useBoosterSettingsActions();
  const { form, limits, change, isBudgetWrong, republication } = booster;
  const { dailyLimit, clickPrice, period, republish } = form;
  const isBelowClick = dailyLimit < clickPrice;
  const hintId = useId();

  const isAtMost = dailyLimit === BOOSTER_MAX_DAILY_LIMIT;
  const hint = () => {
    if (isBelowClick) return t('booster_budget_error');
    return isAtMost
      ? `${t('booster_max')}${BOOSTER_MAX_DAILY_LIMIT} MDL`
      : `${t('booster_min')}${limits.minDailyLimit} MDL`;
  };
  const days = t('day_interval', { count: period, postProcess: 'interval' });
  const periodText = period === NO_LIMIT ? t('buster_no_limit') : `${period} ${days}`;
  const canChange = booster.isActive && !booster.hasPackageBooster;

  return (
    <PaidScreen
      title={booster.loading ? undefined : 'booster_title'}
      loading={booster.loading}
      error={booster.error}
      refetch={booster.refetch}
      isEmpty={booster.isEmpty}
      scrollRef={booster.scrollRef}
      isLate={booster.isLate}
    >
      <Column>
        <BoosterIcon />
        <Title weight="medium" $isWrong={isBudgetWrong}>
          {t('booster_budget')}
        </Title>
        <BoosterInput
          ref={booster.budgetRef}
          value={dailyLimit}
          onChange={booster.changeBudget}
          error={isBudgetWrong ? hint() : undefined}
          errorId={hintId}
        />
        {/* announced when it becomes an error or the input reaches the maximum: otherwise a valid budget would sound wrong */}
        <Hint
          key={`${isBudgetWrong}`}
          id={hintId}
          role={isBudgetWrong ? 'alert' : isAtMost ? 'status' : undefined}
          $isWrong={isBelowClick || isBudgetWrong}
        >
          {hint()}
        </Hint>
        <Auction
          values={clickPrice}
          setValues={(price) => change({ clickPrice: price })}
          boosterSettings={limits}
        />
        <Duration>
          {`${t('booster_duration')} `}
          <Subtitle1 weight="bold">{periodText}</Subtitle1>
        </Duration>
        <Picker
          value={period}
          text={periodText}
          label={t('booster_duration')}
          onChange={(days) => change({ period: days })}
          width={Math.min(width - (isLandscape ? WIDE_SIDES : SIDES), COLUMN_WIDTH - SIDES)}
        />
        {republication.isAvailable && (
          <AutorepublicationCheckBox
            price={republication.price}
            checked={republish}
            isSingleAd={booster.isSingle}
            onPress={() => change({ republish: !republish })}
          />
        )}
        <Link role="link" onPress={() => openRoute(ScreenNamesEnum.INFO_WEB_BOOSTER)}>
          {t('booster_link')}
        </Link>
        <ButtonRow>
          <SimpleButton
            type="primary"
            text={t(canChange ? 'save' : 'continue')}
            isActive={clickPrice !== 0 && (canChange ? booster.hasChanges : !booster.hasPackageBooster)}
            onPress={booster.goOn}
            testID={SAVE_BOOSTER_SETTINGS}
          />
          {canChange && (
            <SimpleButton type="secondary" text={t('stop')} onPress={booster.stop} testID={STOP_BOOSTER} />
          )}
        </ButtonRow>
      </Column>
    </PaidScreen>
  );
}

const Column = styled.View`
  align-items: center;
  padding-top: 16px;
`;

const Title = styled(Subtitle1)<{ $isWrong: boolean }>`
  margin: 16px 0 8px;
  color: ${({ theme, $isWrong }) => ($isWrong ? theme.colors.red : theme.colors.labelColor1)};
`;

const Hint = styled(Caption3)<{ $isWrong: boolean }>`
  align-self: flex-start;
  margin-top: 8px;
  color: ${({ theme, $isWrong }) => ($isWrong ? theme.colors.red : theme.colors.labelColor2)};
`;

const Duration = styled(Subtitle1)`
  margin: 24px 0 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Link = styled(Body2)`
  margin: 16px 0;
  color: ${({ theme }) => theme.colors.blue};
`;
