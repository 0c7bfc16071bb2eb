import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { isPackageActive } from '@/adverts/activePackage';
import { BuyedLabel } from '@/adverts/cards/gateway/BuyedLabel';
import { Card } from '@/adverts/cards/gateway/Card';
import { cardImageWidth } from '@/adverts/cards/gateway/constants';
import { BoosterLabel } from '@/adverts/cards/shared/BoosterLabel';
import Icon from '@/components/Icon';
import PackageLabel from '@/components/labels/PackageLabel';
import { Pressable } from '@/components/Pressable';
import { TestIdsEnum } from '@/components/testIds';
import { IS_IOS } from '@/config/device';
import { Ad_State } from '@/config/schemaTypes';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { actionLabel } from '@/i18n/actionLabel';
import { AdStatus } from './AdStatus';
import { CabinetAdFooter } from './CabinetAdFooter';
import { CardBody } from './CardBody';
import { type CabinetAdvert, findAdStatus, isFramed, isJob } from './cabinetAdvert';
import { Image } from './Image';
import { LifespanLabel } from './LifespanLabel';

type Props = {
  ad: CabinetAdvert;
  handlePress: () => void;
  handleLongPress: () => void;
  handleRightIconPress: () => void;
};

/** The card of an own advert. */
export function CabinetAdListItem({ ad, handlePress, handleLongPress, handleRightIconPress }: Props) {
  const { t } = useTranslation();
  const { colors, cardHeight } = useTheme();
  const { width } = useDimensionScreen();
  const hasPicture = !isJob(ad);

  return (
    <Card
      actions={{ handlePressOnAd: handlePress, handleLongPressOnAd: handleLongPress }}
      delayLongPress={IS_IOS ? 300 : undefined}
      isFrameActive={isFramed(ad)}
      direction="row"
      style={{ height: cardHeight }}
      icon={
        <>
          <StatusPlace
            style={{ left: 8 + (hasPicture ? cardImageWidth(width) : 0) }}
            $isButton={ad.state === Ad_State.AdStateDraft}
          >
            <AdStatus item={ad} />
          </StatusPlace>
          <Settings
            aria-label={actionLabel(t('settings'), ad.title)}
            hitSlop={30}
            onPress={handleRightIconPress}
            testID={TestIdsEnum.ITEM_SETTINGS_BUTTON}
          >
            <Icon name="settings" size={22} color={colors.labelColor3} />
          </Settings>
        </>
      }
    >
      {hasPicture && <Picture ad={ad} />}
      <Information $isUnderStatus={!!findAdStatus(ad)}>
        <CardBody ad={ad} />
        <Bottom>
          <CabinetAdFooter ad={ad} />
        </Bottom>
      </Information>
    </Card>
  );
}

function Picture({ ad }: { ad: CabinetAdvert }) {
  const { width } = useDimensionScreen();
  const isBright = ad.state === Ad_State.AdStatePublic || ad.state === Ad_State.AdStateDraft;

  return (
    <Column style={{ width: cardImageWidth(width) }}>
      <Photo $isBright={isBright}>
        <Image ad={ad} />
      </Photo>
      <TopLeft>
        {isPackageActive(ad.package) ? (
          <PackageLabel packageTitle={ad.package?.name} showText={false} iconSize={16} />
        ) : (
          ad.booster?.enable && <BoosterLabel />
        )}
      </TopLeft>
      {ad.label && (
        <TopRight>
          <BuyedLabel label={ad.label} />
        </TopRight>
      )}
      <BottomLeft>
        <LifespanLabel ad={ad} />
      </BottomLeft>
    </Column>
  );
}

const Column = styled.View`
  overflow: hidden;
  border-top-left-radius: 10px;
  border-bottom-left-radius: 10px;
`;

// a dimmed picture is above its labels, so that they are dimmed, too
const Photo = styled.View<{ $isBright: boolean }>`
  flex: 1;
  z-index: ${({ $isBright }) => ($isBright ? 0 : 1)};
  opacity: ${({ $isBright }) => ($isBright ? 1 : 0.5)};
`;

const TopLeft = styled.View`
  position: absolute;
  top: 4px;
  left: 4px;
`;

const TopRight = styled.View`
  position: absolute;
  top: 4px;
  right: 4px;
  max-width: 100px;
`;

const BottomLeft = styled.View`
  position: absolute;
  bottom: 4px;
  left: 4px;
`;

const STATUS_HEIGHT = 16;

const Information = styled.View<{ $isUnderStatus: boolean }>`
  flex: 1;
  padding: ${({ $isUnderStatus }) => 6 + ($isUnderStatus ? STATUS_HEIGHT : 0)}px 8px 6px;
`;

const Bottom = styled.View`
  flex: 1;
  justify-content: flex-end;
`;

// outside the card's button, because a draft's status is a button itself
const StatusPlace = styled.View<{ $isButton: boolean }>`
  pointer-events: ${({ $isButton }) => ($isButton ? 'box-none' : 'none')};
  position: absolute;
  top: 6px;
  right: 34px;
`;

const Settings = styled(Pressable)`
  position: absolute;
  top: 6px;
  right: 6px;
  width: 24px;
  height: 24px;
`;
