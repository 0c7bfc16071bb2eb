import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { SuccessLine } from '@/adverts/afterPublication/SuccessLine';
import Button from '@/components/buttons/Button';
import { Pressable } from '@/components/Pressable';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2, Subtitle1, Subtitle2 } from '@/components/text/Typography';
import { GreenInfoList } from '@/paidServices/GreenInfoList';
import { lightImpact } from '@/platform/haptics';
import { RepubIndicator } from './RepubIndicator';
import { useAutoRepublicationPreview } from './useAutoRepublicationPreview';

const { GO_TO_AUTOREPUBLISH, NOT_NOW } = UniqTestIdEnum.AUTOREPUBLISH;

/** Offers automatic republication behind another success. */
export function AutoRepublicationPreview() {
  const { t } = useTranslation();
  const { goToAutoRepublication, onPressNotNow } = useAutoRepublicationPreview();
  useEffect(lightImpact, []);

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="set_auto_republication" />
      <ScreenPressGuard>
        <Page>
          <Block>
            <SuccessLine />
            <Title weight="bold">{t('autorepublicator')}</Title>
            <Picture>
              <RepubIndicator />
            </Picture>
            <Description>{t('autorepublicator_description')}</Description>
            <GreenInfoList
              list={[
                t('autorepublicator_key_one'),
                t('autorepublicator_key_two'),
                t('autorepublicator_key_three'),
              ]}
            />
          </Block>
          <Block>
            <Button
              text={t('set_auto_republication')}
              onPress={goToAutoRepublication}
              testID={GO_TO_AUTOREPUBLISH}
            />
            <Refusal onPress={onPressNotNow} testID={NOT_NOW}>
              <RefusalText>{t('not_now')}</RefusalText>
            </Refusal>
          </Block>
        </Page>
      </ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}

const Page = styled.ScrollView.attrs({
  contentContainerStyle: { flexGrow: 1, justifyContent: 'space-between' },
})`
  flex: 1;
  padding: 16px 16px 0;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Block = styled.View``;

const Title = styled(Subtitle1)`
  margin: 16px 0;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Picture = styled.View`
  align-items: center;
`;

const Description = styled(Subtitle2)`
  margin-top: 16px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Refusal = styled(Pressable)`
  min-height: 48px;
  align-items: center;
  justify-content: center;
  margin-bottom: 8px;
`;

const RefusalText = styled(Body2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.blue};
`;
