import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body2, Caption1, Subtitle3 } from '@/components/text/Typography';
import { BoosterStateEnum } from '@/config/adverts';
import { AdViews, DateText } from '../shared/AdViews';
import { DaysLeftChip } from '../shared/DaysLeftChip';
import { useAdDate } from './AdDate';
import { cornerButtonLabel } from './AdIcon';
import { AdPromote } from './AdPromote';
import { AdStatus } from './AdStatus';
import type { CardBodyProps } from './cardBodyProps';
import { daysLeftOf, rgbaColor } from './findBadges';
import { findStatus } from './findStatus';
import { bodyOf } from './listItem';
import { MyAdCategory } from './MyAdCategory';

const CARD_HEIGHT = 116;
const BODY_LINE = 20;

/** A vacancy has a text instead of a picture and a price. */
export function WorkHorizontalAdItem(props: CardBodyProps) {
  const { item, icon, onIconPress, isMyAd = false, isPromoteButtonVisible } = props;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { label, state, reseted, posted, categories } = item;
  const isPromoted = !!item.token || item.booster?.settings?.state === BoosterStateEnum.RUNNING;
  const hasLabel = label?.state === 'active';
  const daysLeft = daysLeftOf(item, isMyAd);
  const hasChips = isPromoted || hasLabel || daysLeft > 0;
  const body = bodyOf(item);
  const date = useAdDate({ reseted, posted });
  const shownDate = isPromoteButtonVisible ? '' : date;

  // the card has a fixed height: the text gets the lines that remain
  const taken = (findStatus(item) ? 16 : 0) + 26 + (hasChips ? 28 : 4) + (state ? 40 : 24);
  const bodyLines = Math.min(2, Math.floor((CARD_HEIGHT - taken) / BODY_LINE));

  return (
    <>
      <Card>
        <AdStatus item={item} isBesideIcon={!!icon} />
        <Title numberOfLines={1} $isBesideIcon={!!icon} {...props.titlePress}>
          {item.title}
        </Title>
        {icon && (
          <Corner hitSlop={30} aria-label={cornerButtonLabel(t, icon, item.title)} onPress={onIconPress}>
            <Icon
              name={icon}
              size={20}
              color={colors[item.isFavorite ? 'orange' : 'labelColor3']}
              testID="favorite-icon"
            />
          </Corner>
        )}
        {hasChips && (
          <Chips>
            {isPromoted && (
              <BoosterChip role="img" aria-label={t('promoted')}>
                <Icon name="booster" size={14} color={colors.black} />
              </BoosterChip>
            )}
            {hasLabel && (
              <LabelChip $color={label.color ? rgbaColor(label.color) : ''}>
                <LabelText numberOfLines={1}>{label.title}</LabelText>
              </LabelChip>
            )}
            {daysLeft > 0 && <DaysLeftChip days={daysLeft} />}
          </Chips>
        )}
        {!!body && bodyLines > 0 && (
          <Body numberOfLines={bodyLines} $isUnderTitle={!hasChips}>
            {body}
          </Body>
        )}
        <Bottom>
          {state && categories && <MyAdCategory item={item} />}
          {state ? (
            <AdViews viewsCounter={item.viewsCounter} date={shownDate} />
          ) : (
            !!shownDate && <DateText>{shownDate}</DateText>
          )}
        </Bottom>
      </Card>
      {isPromoteButtonVisible && <AdPromote item={item} />}
    </>
  );
}

const Card = styled.View`
  height: ${CARD_HEIGHT}px;
  padding: 0 8px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Title = styled(Subtitle3)<{ $isBesideIcon: boolean }>`
  margin: 8px ${({ $isBesideIcon }) => ($isBesideIcon ? 24 : 0)}px 0 0;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Corner = styled(Pressable)`
  position: absolute;
  top: 4px;
  right: 4px;
  padding: 4px;
`;

const Chips = styled.View`
  flex-direction: row;
  align-items: center;
  height: 20px;
  margin: 4px 0;
`;

const BoosterChip = styled.View`
  align-items: center;
  justify-content: center;
  width: 25px;
  height: 20px;
  margin-right: 4px;
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.labelColor5};
`;

const LabelChip = styled.View<{ $color: string }>`
  flex-shrink: 1;
  height: 16px;
  margin-right: 4px;
  padding: 0 5px;
  border-radius: 8px;
  background-color: ${({ $color }) => $color || 'transparent'};
`;

const LabelText = styled(Caption1)`
  color: ${({ theme }) => theme.colors.white};
`;

const Body = styled(Body2)<{ $isUnderTitle: boolean }>`
  max-width: 93%;
  margin-top: ${({ $isUnderTitle }) => ($isUnderTitle ? 4 : 0)}px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Bottom = styled.View`
  position: absolute;
  bottom: 8px;
  left: 8px;
  width: 100%;
`;
