/*
 * Puts the shared `Button` into its active, inactive, loading and decorated states for the
 * gallery, which finds them through the exported `entry`. Presses do nothing.
 */
import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import Button from '@/components/buttons/Button';
import { Case } from './Case';

const nothing = () => {};

function Cases() {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // The inactive case passes a red background on purpose, to show how the button looks when a
  // colour and `isActive={false}` meet. The loading case stays so for good, as no request stands
  // behind it.
  return (
    <>
      <Case name="active">
        <Button text={t('continue')} onPress={nothing} />
      </Case>
      <Case name="inactive, whatever its colours">
        <Button
          text={t('continue')}
          icon="warning"
          backgroundColor={colors.red}
          isActive={false}
          onPress={nothing}
        />
      </Case>
      <Case name="pressed, with its request on the way">
        <Button text={t('continue')} loading onPress={nothing} />
      </Case>
      <Case name="with a glyph, own colours and weight">
        <Button
          text={t('create_ad')}
          icon="plus"
          textColor={colors.blue}
          textWeight="medium"
          backgroundColor={colors.cardBackground}
          onPress={nothing}
        />
      </Case>
    </>
  );
}

export const entry = { title: 'Button', Cases };
