import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import { actionLabel } from '@/i18n/actionLabel';
import { SwipeableRight } from './SwipeableRight';

type Props = {
  /** What goes: a screen reader comes by the buttons of all rows, and before the rows themselves. */
  name?: string | null;
  onPress: () => void;
  height: string;
  width?: string;
  loading?: boolean;
  testID?: string;
};

/** The one button of a swiped row that can only be taken away. */
export function SwipedDelete({ name, height, width, ...button }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const title = t('delete');

  return (
    <SwipeableRight
      itemId=""
      buttons={[
        {
          ...button,
          key: 'delete',
          accessibilityLabel: actionLabel(title, name),
          styleButton: { title, buttonBg: colors.red, buttonHeight: height, buttonWidth: width },
        },
      ]}
    />
  );
}
