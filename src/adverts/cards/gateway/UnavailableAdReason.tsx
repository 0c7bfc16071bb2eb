/*
 * Shows a warning glyph and the translated reason why an advert is unavailable. The state picks a
 * text key, and the text is split in two so that EndPreservingText can keep its end when room is
 * short.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Caption2 } from '@/components/text/Typography';
import { Ad_State } from '@/config/schemaTypes';
import { type TextKey, textOf } from '@/i18n/textOf';
import { EndPreservingText } from '../shared/EndPreservingText';

/**
 * A state without an entry, such as AdStateDraft, reads as expired, and so does a missing state.
 */
const reasons: Partial<Record<Ad_State, TextKey>> = {
  [Ad_State.AdStateBlocked]: 'ad_is_blocked',
  [Ad_State.AdStateHidden]: 'hidden',
  [Ad_State.AdStateRemoved]: 'myad_deleted',
};

export function UnavailableAdReason({ state }: { state?: Ad_State | null }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // "Anunțul este blocat" gives the start "Anunțul este" and the end "blocat". A single word, such
  // as "Expirat", becomes the end and leaves the start empty.
  const words = textOf(t, (state && reasons[state]) ?? 'ad_expired').split(' ');

  return (
    <Line>
      <Glyph name="warning" size={16} color={colors.red} />
      {/* keeps the last word: "Anunțul este …" would say nothing */}
      <Reason>
        <EndPreservingText Text={Word} start={words.slice(0, -1).join(' ')} end={words.at(-1) ?? ''} />
      </Reason>
    </Line>
  );
}

const Line = styled.View`
  flex-direction: row;
`;

const Glyph = styled(Icon)`
  top: -4px;
  margin-right: 4px;
`;

const Reason = styled.View`
  flex-shrink: 1;
  flex-direction: row;
`;

/**
 * The weight is fixed here because EndPreservingText receives the component itself, not an element
 * with props.
 */
const Word = styled(Caption2).attrs({ weight: 'medium' })`
  color: ${({ theme }) => theme.colors.red};
`;
