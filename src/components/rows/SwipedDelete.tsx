import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import { actionLabel } from '@/i18n/actionLabel';
import { SwipeableRight } from './SwipeableRight';

type Props = {
  /** The row's name, for screen readers: they come to the button without having read the row. */
  name?: string | null;
  onPress: () => void;
  height: string;
  width?: string;
  loading?: boolean;
  testID?: string;
};

/** For swiped rows whose only action is to delete them. */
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
