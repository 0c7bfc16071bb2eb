import { useTranslation } from 'react-i18next';
import Animated, { FadeIn, LayoutAnimationConfig } from 'react-native-reanimated';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Caption1 } from '@/components/text/Typography';
import { AdStates } from '@/config/adverts';
import { type TextKey, textOf } from '@/i18n/textOf';
import type { ListItem } from './listItem';

type Veil = { text: TextKey; glyphSize: number; entering?: FadeIn };

const veils: Record<string, Veil | undefined> = {
  [AdStates.HIDDEN]: { text: 'hidden', glyphSize: 38, entering: FadeIn.duration(1500) },
  [AdStates.EXPIRED]: { text: 'ad_expired', glyphSize: 30 },
  [AdStates.NEED_PAY]: { text: 'ad_need_pay', glyphSize: 30 },
};

/** Covers the picture of an advert that nobody else sees. It fades in when the advert is hidden before one's eyes. */
export function TopLabels({ item }: { item: ListItem }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const veil = veils[item.state ?? ''];

  return (
    <LayoutAnimationConfig skipEntering>
      {veil && (
        <Cover key={item.state} entering={veil.entering}>
          <Icon name="eye_hidden" size={veil.glyphSize} color={colors.white} />
          <Text weight="bold">{textOf(t, veil.text)}</Text>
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
