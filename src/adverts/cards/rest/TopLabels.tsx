/*
 * Lays a tinted cover with an eye icon and a caption over a card's picture, for the advert states
 * listed in a table. The state picks the entry, and the entry sets the caption, the icon size and
 * whether the cover fades in. A state without an entry leaves the picture uncovered.
 */
import { useTranslation } from 'react-i18next';
import Animated, { FadeIn, LayoutAnimationConfig } from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Caption1 } from '@/components/text/Typography';
import { AdStates } from '@/config/adverts';
import { type TextKey, textOf } from '@/i18n/textOf';
import type { ListItem } from './listItem';

type StateOverlay = { text: TextKey; glyphSize: number; entering?: FadeIn };

const overlays: Record<string, StateOverlay | undefined> = {
  [AdStates.HIDDEN]: { text: 'hidden', glyphSize: 38, entering: FadeIn.duration(1500) },
  [AdStates.EXPIRED]: { text: 'ad_expired', glyphSize: 30 },
  [AdStates.NEED_PAY]: { text: 'ad_need_pay', glyphSize: 30 },
};

/**
 * Covers the picture of an advert that buyers can't see. Fades in if the seller hides the advert while the card is
 * shown.
 */
export function TopLabels({ item }: { item: ListItem }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const overlay = overlays[item.state ?? ''];

  // The wrapper stays mounted even without a cover, because skipEntering holds back the fade just
  // for children present when the wrapper itself mounts. If it were rendered together with the
  // cover, the 1500 ms fade would never run. The key makes a change of state, such as hidden to
  // expired, mount a new cover.
  return (
    <LayoutAnimationConfig skipEntering>
      {overlay && (
        <Cover key={item.state} entering={overlay.entering}>
          <Icon name="eye_hidden" size={overlay.glyphSize} color={colors.white} />
          <Text weight="bold">{textOf(t, overlay.text)}</Text>
        </Cover>
      )}
    </LayoutAnimationConfig>
  );
}

const Cover = styled(Animated.View)`
  position: absolute;
  align-items: center;
  justify-content: center;
  width: 100%;
  height: 100%;
  background-color: ${({ theme }) => theme.colors.labelsColor};
`;

const Text = styled(Caption1)`
  color: ${({ theme }) => theme.colors.white};
`;
