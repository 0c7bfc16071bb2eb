import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body1, Caption3, Headline6, Subtitle1 } from '@/components/text/Typography';
import { AuctionActionsEnum } from '@/config/adverts';
import { BoosterDiagram } from '@/illustrations/BoosterDiagram';
import { announce } from '@/platform/announce';
import { type BoosterLimits, countOfClickPrice, legendOf, stepClickPrice } from './boosterForm';

const { DECREASE_CLICK_PRICE, INCREASE_CLICK_PRICE } = UniqTestIdEnum.BOOSTER;

type Props = { values: number; setValues: (price: number) => void; boosterSettings: BoosterLimits };

/** Sets the price of a click, and shows how it affects the advert's position. */
export function Auction({ values: price, setValues, boosterSettings }: Props) {
  const { t } = useTranslation();
  const { minClickPrice: min, maxClickPrice: max } = boosterSettings;
  const step = (direction: 1 | -1) => {
    const next = stepClickPrice(price, direction);
    setValues(next);
    announce(`${next.toFixed(2)} ${t('lei').trim()}`);
  };

  return (
    <Block>
      <Title weight="medium">{t('price_click')}</Title>
      <Stepper>
        <Step
          text={AuctionActionsEnum.DECREASE}
          name={`${t('price_click')} −`}
          isDisabled={price <= min}
          onPress={() => step(-1)}
          testID={DECREASE_CLICK_PRICE}
        />
        <Price weight="bold">{price.toFixed(2)}</Price>
        <Step
          text={AuctionActionsEnum.INCREASE}
          name={`${t('price_click')} +`}
          isDisabled={price >= max}
          onPress={() => step(1)}
          testID={INCREASE_CLICK_PRICE}
        />
      </Stepper>
      <Box>
        <Text>{t('best_position')}</Text>
        <Diagram>
          <BoosterDiagram />
        </Diagram>
        <Line>
          {legendOf(boosterSettings).map((value, i) => (
            <Text key={i}>
              {`${value} ${t('bani_interval', { count: countOfClickPrice(value), postProcess: 'interval' })}`}
            </Text>
          ))}
        </Line>
        <Line>
          <Mark>
            <RedSquare />
            <Text>{t('auction_low')}</Text>
          </Mark>
          <Mark>
            <GreenSquare />
            <Text>{t('auction_high')}</Text>
          </Mark>
        </Line>
      </Box>
    </Block>
  );
}

type StepProps = { text: string; name: string; isDisabled: boolean; onPress: () => void; testID: string };

const Step = ({ text, name, isDisabled, onPress, testID }: StepProps) => (
  <StepButton aria-label={name} disabled={isDisabled} onPress={onPress} testID={testID}>
    <StepText weight="medium" $isDisabled={isDisabled}>
      {text}
    </StepText>
  </StepButton>
);

const Block = styled.View`
  width: 100%;
  margin-top: 24px;
`;

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Stepper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 24px;
  margin: 8px 0 16px;
`;

const StepButton = styled(Pressable)`
  align-items: center;
  justify-content: center;
  width: 44px;
  height: 44px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

const StepText = styled(Headline6)<{ $isDisabled: boolean }>`
  color: ${({ theme, $isDisabled }) => ($isDisabled ? theme.colors.labelColor3 : theme.colors.blue)};
`;

const Price = styled(Body1)`
  min-width: 56px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Box = styled.View`
  gap: 8px;
  padding: 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background5WithoutOpacity};
`;

const Diagram = styled.View`
  width: 90%;
  align-self: center;
`;

const Line = styled.View`
  flex-flow: row wrap;
  justify-content: space-between;
  row-gap: 4px;
  column-gap: 8px;
`;

const Text = styled(Caption3)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Mark = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 6px;
`;

const Square = styled.View`
  width: 8px;
  height: 8px;
  border-radius: 2px;
`;

const RedSquare = styled(Square)`
  background-color: ${({ theme }) => theme.colors.red};
`;

const GreenSquare = styled(Square)`
  background-color: ${({ theme }) => theme.colors.green};
`;
