/*
 * Draws the purchase screen of a cadastral report from the single state object that
 * useCadastralBuyInfo returns. Content first rules out the error, loading and empty states, then
 * shows the outcome above either the purchase block or the download block. The switch between
 * those blocks follows isBought, so a successful purchase changes this screen in place, without
 * navigation. The blocks hold no state of their own: presses go back to the hook's handlers or
 * open another route.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Button from '@/components/buttons/Button';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { columnStyle } from '@/components/screen/Column';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { Caption2, Subtitle1, Subtitle2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { BoughtCadastrIcon } from '@/illustrations/BoughtCadastrIcon';
import { BuyErrorIcon } from '@/illustrations/BuyErrorIcon';
import { BuyIcon } from '@/illustrations/BuyIcon';
import { LateNote } from '@/paidServices/actionQueue/LateNote';
import { PaidLoading } from '@/paidServices/PaidLoading';
import { openRoute } from '@/routes/openRoute';
import { useCadastralBuyInfo } from './useCadastralBuyInfo';

/**
 * Derived from the hook, so a field renamed or removed there becomes a type error in the parts
 * below.
 */
type Report = ReturnType<typeof useCadastralBuyInfo>;

/** Sells the cadastral report of a property, and downloads it. */
export function CadastralBuyInfo() {
  // Call the hook only here and pass its result down. A second call in a child would create
  // separate state, and a purchase made through one would not update the other's bought id.
  const report = useCadastralBuyInfo();

  return (
    <SafeAreaViewContainer bottomInsetsRemove={false}>
      <Header pageTitle="cadastr_buy" />
      <Page>
        <Area style={columnStyle}>
          <Content {...report} />
        </Area>
      </Page>
    </SafeAreaViewContainer>
  );
}

/**
 * The order matters: the hook reports an error only when it has no data, so the error page never
 * replaces a report offer that is already loaded. A finished request without info ends at the
 * empty page.
 */
function Content(report: Report) {
  const { isLandscape } = useDimensionScreen();
  const { error, loading, info, refetch, isBought } = report;

  if (error) return <ErrorPage error={error} refetch={refetch} />;
  if (loading) return <PaidLoading />;
  if (!info) return <EmptyPage text="error" />;
  return (
    <ScreenPressGuard isPaid>
      <Outcome contentContainerStyle={{ alignItems: 'center', paddingTop: isLandscape ? 0 : 56 }}>
        <StatusLine {...report} />
        <Picture {...report} />
      </Outcome>
      {isBought ? <BoughtBlock {...report} /> : <BuyBlock {...report} />}
    </ScreenPressGuard>
  );
}

/**
 * Stays hidden until a purchase fails or a report exists. If both are true, the failure wins, and
 * Picture follows the same order so that text and image agree.
 */
function StatusLine({ hasFailed, isBought }: Report) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  if (!hasFailed && !isBought) return null;
  return (
    <Status>
      <Icon
        name={hasFailed ? 'warning' : 'confirm'}
        size={24}
        color={hasFailed ? colors.red : colors.green}
      />
      <PlainText role="status" weight="medium">
        {t(hasFailed ? 'cadastr_error' : 'cadastr_success')}
      </PlainText>
    </Status>
  );
}

function Picture({ hasFailed, isBought }: Report) {
  if (hasFailed) return <BuyErrorIcon />;
  return isBought ? <BoughtCadastrIcon /> : <BuyIcon />;
}

/**
 * With a price of 50 and 30 in cash, isShort shows the wallet link and canBuy disables the button.
 * With an unknown price the row shows 0 and no wallet link appears, yet the button stays disabled,
 * since canBuy also needs a real price.
 */
function BuyBlock({ price, note, isShort, canBuy, isBusy, isLate, handleBuy }: Report) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <>
      <PriceRow>
        <PlainText>{t('cadastr_buy_price')}</PlainText>
        <PlainText weight="bold">{`${price} ${t('mdl')}`}</PlainText>
      </PriceRow>
      <NoteBox>
        <Icon name="info_infornation" size={24} color={colors.blue} />
        <Note>{note}</Note>
      </NoteBox>
      {isShort && (
        <NoMoney onPress={() => openRoute(ScreenNamesEnum.WALLET)}>
          <NoMoneyText>{t('no_money')}</NoMoneyText>
        </NoMoney>
      )}
      {isLate && <LateNote />}
      <Button text={t('cadastr_buy_info_button')} isActive={canBuy} loading={isBusy} onPress={handleBuy} />
    </>
  );
}

/**
 * The texts follow progress, which is undefined for a report bought earlier: that case shows texts
 * 29 and 31. While the file is being created they are 29 and 30, and once it is ready, 32 and 31.
 * After a failure they return to 29 and 31, and a press on the download tries the creation again.
 */
function BoughtBlock({ adId, progress, isDownloading, handleDownload }: Report) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Card>
      <CardTitle weight="bold">{t('cadastr_example_28')}</CardTitle>
      <CardText>{t(progress === 'ready' ? 'cadastr_example_32' : 'cadastr_example_29')}</CardText>
      <Download disabled={isDownloading} onPress={handleDownload}>
        <Icon name="file" size={24} color={colors.blue} />
        <DownloadText>
          {t(progress === 'creating' ? 'cadastr_example_30' : 'cadastr_example_31')}
        </DownloadText>
      </Download>
      <ToAdvert
        text={t('go_to_ad')}
        onPress={() => openRoute(ScreenNamesEnum.SUBCATEGORY_AD, { id: adId })}
      />
    </Card>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

/**
 * The padding sits here and not on Page, so the page background still reaches the screen edges.
 */
const Area = styled.View`
  flex: 1;
  padding: 0 18px 16px;
`;

/**
 * Takes the height left over by the block below it, which keeps that block at the bottom. It
 * scrolls when the picture doesn't fit, for example in landscape.
 */
const Outcome = styled.ScrollView.attrs({ showsVerticalScrollIndicator: false })`
  flex: 1;
`;

const Status = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  margin-bottom: 50px;
`;

const PlainText = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const PriceRow = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const NoteBox = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 12px;
  margin: 16px 0 24px;
  padding: 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.blue3};
`;

/**
 * Lets a long note wrap beside the icon instead of running out of the row.
 */
const Note = styled(Caption2)`
  flex-shrink: 1;
  line-height: 14px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * Without its own alignment the link would stretch across the column, and presses far from the
 * text would open the wallet.
 */
const NoMoney = styled(Pressable)`
  align-self: center;
  margin-bottom: 24px;
`;

const NoMoneyText = styled(Caption2)`
  text-align: center;
  text-decoration: underline ${({ theme }) => theme.colors.red};
  color: ${({ theme }) => theme.colors.red};
`;

const Card = styled.View`
  padding: 24px 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const CardTitle = styled(Subtitle1)`
  margin-bottom: 16px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const CardText = styled(Subtitle1)`
  margin-bottom: 24px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Download = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;

const DownloadText = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.blue};
`;

const ToAdvert = styled(Button)`
  margin-top: 24px;
`;
