/*
 * Draws the corner icon of a card and words its label for screen readers.
 */
import type { TFunction } from 'i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { actionLabel } from '@/i18n/actionLabel';
import { type TextKey, textOf } from '@/i18n/textOf';

/**
 * An icon without an entry here is labelled as "favorites", so a new kind of button needs its own
 * key.
 */
const names: Partial<Record<IconName, TextKey>> = { settings: 'settings', trash: 'delete' };

/** The label of the corner button for screen readers. */
export const cornerButtonLabel = (t: TFunction, icon?: IconName, title?: string | null) =>
  icon && actionLabel(textOf(t, names[icon] ?? 'favorites'), title);

export function AdIcon({ icon, isFavorite = false }: { icon?: IconName; isFavorite?: boolean }) {
  const { colors } = useTheme();
  // The favourite mark wins over the icon's own colour, even for the trash.
  const color = isFavorite ? 'orange' : icon === 'trash' ? 'red' : 'labelColor3';

  // The holder is drawn without an icon too, which keeps its 30 px in the layout.
  return <Holder testID="ad-icon">{icon && <Icon name={icon} size={22} color={colors[color]} />}</Holder>;
}

const Holder = styled.View`
  align-items: center;
  width: 30px;
  height: 30px;
  padding-top: 8px;
`;
