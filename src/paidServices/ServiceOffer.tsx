/*
 * Lays out an offer inside `PaidScreen`, with the service and its benefits above and the two
 * choices below. The caller decides what accepting and refusing do; nothing is bought here. The
 * loading, error and empty states pass through to `PaidScreen`, which shows them in place of the
 * offer.
 */
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { SuccessLine } from '@/adverts/afterPublication/SuccessLine';
import Button from '@/components/buttons/Button';
import { Pressable } from '@/components/Pressable';
import { Body2, Subtitle1, Subtitle2 } from '@/components/text/Typography';
import type { TextKey } from '@/i18n/textOf';
import { removeAdMultiActionId } from '@/state/paidServices';
import { GreenInfoList } from './GreenInfoList';
import { PaidScreen, type PaidScreenProps } from './PaidScreen';

type Choice = { text: TextKey; onPress: () => void; testID: string };

type Props = Partial<Pick<PaidScreenProps, 'loading' | 'error' | 'refetch' | 'isEmpty'>> & {
  /** The advert that the offer is for. */
  adId: string;
  /**
   * Goes to `PaidScreen` as a key, unlike `title`, which is translated here.
   */
  header: TextKey;
  title: TextKey;
  picture: ReactNode;
  description: ReactNode;
  /**
   * The translated texts become React keys in `GreenInfoList`, so two benefits must not read the
   * same in any language.
   */
  benefits: TextKey[];
  /**
   * The fixed height of a benefit's row, 36 if left out. Texts that wrap may need more.
   */
  benefitHeight?: number;
  /** The margin above the benefits. */
  benefitsMargin?: number;
  accept: Choice;
  refuse: Choice;
};

/** Offers a service after another one was bought, or after an advert was saved. */
export function ServiceOffer({
  adId,
  header,
  title,
  picture,
  description,
  benefits,
  benefitHeight,
  benefitsMargin,
  accept,
  refuse,
  ...state
}: Props) {
  const { t } = useTranslation();

  // closing the last offer ends the flow, so its advert is deselected
  useEffect(
    () => () => {
      // The cleanup keeps the `adId` of its own render, so if the offer changes to another advert,
      // the previous one is deselected and not the new one.
      removeAdMultiActionId(adId);
    },
    [adId],
  );

  // The choices are part of the content and not a `footer`, so they scroll with the offer instead
  // of being pinned.
  return (
    <PaidScreen title={header} {...state}>
      <Page>
        <Block>
          <SuccessLine />
          <Title weight="bold">{t(title)}</Title>
          <Picture>{picture}</Picture>
          <Description>{description}</Description>
          <GreenInfoList
            list={benefits.map((benefit) => t(benefit))}
            itemHeight={benefitHeight}
            mt={benefitsMargin}
          />
        </Block>
        <Block>
          <Button text={t(accept.text)} onPress={accept.onPress} testID={accept.testID} />
          <Refusal onPress={refuse.onPress} testID={refuse.testID}>
            <RefusalText>{t(refuse.text)}</RefusalText>
          </Refusal>
        </Block>
      </Page>
    </PaidScreen>
  );
}

/**
 * Fills the height that the scrolled content leaves, which moves the choices to the bottom. If the
 * offer is taller than the screen, `gap` still keeps them 16px apart from the benefits.
 */
const Page = styled.View`
  flex: 1;
  justify-content: space-between;
  gap: 16px;
  padding-top: 16px;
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

/**
 * The refusal is a mere line of text, so the minimum height gives it a larger area to press.
 */
const Refusal = styled(Pressable)`
  min-height: 48px;
  align-items: center;
  justify-content: center;
`;

const RefusalText = styled(Body2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.blue};
`;
