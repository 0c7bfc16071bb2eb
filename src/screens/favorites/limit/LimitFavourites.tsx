/*
 * Shows a bottom sheet that explains the limit and offers two ways on, the tariffs and the saved
 * searches. The content is a component of its own because `useBottomSheet` reads a context that
 * exists only below the sheet.
 */
import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import CustomBottomSheet from '@/components/sheet/CustomBottomSheet';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import LimitImage from '@/illustrations/LimitImage';
import { useLimitContent } from './useLimitContent';

/** Tells that the user's plan allows no more followed sellers and saved searches. */
export function LimitFavourites() {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();

  return (
    <CustomBottomSheet name={t('favourites_limit_exceeded')} onClose={() => leaveScreen()}>
      <Content />
    </CustomBottomSheet>
  );
}

function Content() {
  const { t } = useTranslation();
  const { close } = useBottomSheet();
  // The handlers get `close` because the way to the saved searches has to close the sheet before
  // it navigates. The button for the tariffs leaves the sheet as it is.
  const { onPressBusiness, onPressTariffs } = useLimitContent(close);

  return (
    <Body>
      <LimitImage />
      <Title role="heading" weight="bold">
        {t('favourites_limit_exceeded')}
      </Title>
      <Description>{t('favourites_limit_exceeded_desc')}</Description>
      <ButtonRow>
        <SimpleButton type="primary" text={t('go_to_tariffs')} onPress={onPressBusiness} />
      </ButtonRow>
      <ButtonRow>
        <SimpleButton type="simple" text={t('to_subscriptions')} onPress={onPressTariffs} />
      </ButtonRow>
    </Body>
  );
}

/**
 * The content is centred in at least 400 px and can still grow beyond that with longer
 * translations.
 */
const Body = styled.View`
  min-height: 400px;
  align-items: center;
  justify-content: center;
  gap: 12px;
  padding: 24px 16px 32px;
`;

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Body2)`
  max-width: 320px;
  margin-bottom: 12px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * `Body` centres its children at their own width, so the full width has to be set here.
 */
const ButtonRow = styled.View`
  flex-direction: row;
  width: 100%;
  height: 40px;
`;
