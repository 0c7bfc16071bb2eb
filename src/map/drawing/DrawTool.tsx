/*
 * Shows the switch for drawing an area; the mode lives with the caller, which gets the wanted
 * value on a press.
 */
import { useTranslation } from 'react-i18next';
import { MapButton } from '../controls/MapButton';

type Props = { isDrawMode: boolean; handleDrawMode: (isOn: boolean) => void };

export function DrawTool({ isDrawMode, handleDrawMode }: Props) {
  const { t } = useTranslation();

  return (
    <MapButton
      icon="building"
      name={t('draw_area')}
      top={220}
      isOn={isDrawMode}
      onPress={() => handleDrawMode(!isDrawMode)}
    />
  );
}
