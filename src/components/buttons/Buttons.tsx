/*
 * Lays out contact actions side by side, each with an icon and, if given, a translated title on
 * one line. Widths are percentages of the row, and the row spreads what they leave free as gaps
 * between the buttons.
 */
import { useTranslation } from 'react-i18next';
import type { DimensionValue } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import type { TextKey } from '@/i18n/textOf';
import Icon from '../Icon';
import type { IconName } from '../iconName';
import { Pressable } from '../Pressable';
import { Button2 } from '../text/Typography';

export type ContactButton = {
  title?: TextKey;
  /** For screen readers, if the button has no title. */
  label?: TextKey;
  /**
   * Also the button's React key, so two buttons of one row need different icons.
   */
  icon: IconName;
  iconSize: number;
  /** By default all buttons are equally wide. */
  width?: DimensionValue;
  onPress: () => void;
};

/** A row of buttons to contact the seller. */
export function Buttons({ buttons }: { buttons: ContactButton[] }) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // Each default width gives up one percent for the gaps: two buttons take 49% each and leave 2%
  // between them, three take about 32.3% each and leave two gaps of 1.5%.
  return (
    <Row>
      {buttons.map(({ title, label = title, icon, iconSize, width, onPress }) => (
        <Button
          key={icon}
          aria-label={label && t(label)}
          onPress={onPress}
          style={{ width: width ?? `${100 / buttons.length - 1}%` }}
        >
          <Icon name={icon} size={iconSize} color={colors.white} />
          {title && (
            <Title weight="medium" numberOfLines={1}>
              {t(title)}
            </Title>
          )}
        </Button>
      ))}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  max-width: 100%;
`;

const Button = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 40px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.blue};
`;

const Title = styled(Button2)`
  flex-shrink: 1;
  margin-left: 10px;
  color: ${({ theme }) => theme.colors.white};
`;
