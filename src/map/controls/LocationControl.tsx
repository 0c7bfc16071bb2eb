/*
 * Shows the location switch as a map button; the caller holds the on state and changes it in
 * `toggleLocation`.
 */
import { useTranslation } from 'react-i18next';
import { MapButton } from './MapButton';

type Props = { toggleLocation: () => void; locationRunning: boolean };

export function LocationControl({ toggleLocation, locationRunning }: Props) {
  const { t } = useTranslation();

  return (
    <MapButton
      icon="location"
      name={t('my_location')}
      top={68}
      isOn={locationRunning}
      onPress={toggleLocation}
    />
  );
}
