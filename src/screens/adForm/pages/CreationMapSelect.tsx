/*
 * Shows the map with a transparent header and a button over it. The hook holds the place and
 * writes a pressed point into the form when its address arrives, so the button confirms nothing:
 * it just goes back, even while a look-up is pending.
 */
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { useBackButton } from '@/hooks/useBackButton';
import { Map as PlaceMap } from '@/map/Map';
import { useCreationMapSelect } from './useCreationMapSelect';

/** The map on which the seller chooses the advert's place. */
export function CreationMapSelect() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const goBack = useBackButton();
  const { place, handleMapClick } = useCreationMapSelect();

  return (
    <SafeAreaViewContainer>
      <Header transparent name={t('map')} />
      <PlaceMap type="add" mapCentroid={place.center} zoom={place.zoom} handleMapClick={handleMapClick} />
      <ButtonBox style={{ bottom: 24 + bottom }}>
        <SimpleButton type="primary" text={t('continue')} onPress={goBack} />
      </ButtonBox>
    </SafeAreaViewContainer>
  );
}

/**
 * The bottom offset is set inline because it depends on the device: an inset of 34 puts the box 58
 * above the edge.
 */
const ButtonBox = styled.View`
  position: absolute;
  align-self: center;
  width: 70%;
  height: 50px;
  padding: 0 14px;
`;
