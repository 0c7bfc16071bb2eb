/*
 * Shows the pen switch for marking corners; a press asks the caller for the opposite of the
 * current mode.
 */
import { useTranslation } from 'react-i18next';
import { MapButton } from '../controls/MapButton';

type Props = { isDrawDots: boolean; handleDrawDotsMode: (isOn: boolean) => void };

export function DrawDotsTool({ isDrawDots, handleDrawDotsMode }: Props) {
  const { t } = useTranslation();

  return (
    <MapButton
      icon="pen"
      name={t('draw_area')}
      top={218}
      isOn={isDrawDots}
      onPress={() => handleDrawDotsMode(!isDrawDots)}
    />
  );
}
