/*
 * Shows the icon and text that `findAdStatus` gives for an advert, or nothing if it gives none.
 * Only a draft can be pressed: its fields are copied into the shared form state, and then the form
 * opens.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { alertBlockedAccount, isBlockedAccount } from '@/account/alertBlockedAccount';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Caption2 } from '@/components/text/Typography';
import { initialCreationVars } from '@/config/adForm';
import { Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { actionLabel } from '@/i18n/actionLabel';
import { currentLanguage } from '@/i18n/i18n';
import { textOf } from '@/i18n/textOf';
import { advertInForm } from '@/ownAdverts/adFormVars';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { type CabinetAdvert, findAdStatus } from './cabinetAdvert';

/** The advert's status. A draft's status opens the draft in the form. */
export function AdStatus({ item }: { item: CabinetAdvert }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { currentUser } = useAuth();
  const status = findAdStatus(item);
  if (!status) return null;

  // A blocked account gets an alert and the form state stays untouched. Otherwise later spreads
  // win: the advert's fields replace the initial values, which remain where the advert has none.
  const handleDraft = () => {
    if (isBlockedAccount(currentUser)) {
      alertBlockedAccount();
      return;
    }
    // replace all variables, so that the form shows nothing of the previous advert
    setAdFormVars({ ...initialCreationVars, lang: currentLanguage(), ...advertInForm(item) });
    // Must follow `setAdFormVars`, so that the form opens with this draft's values.
    openRoute(ScreenNamesEnum.AD_FORM_ALL_STEPS);
  };

  const text = textOf(t, status.text);
  const isDraft = item.state === Ad_State.AdStateDraft;

  // Other states get neither a handler nor a label of their own. The row is 16 high, and `hitSlop`
  // extends the touch area to 36.
  return (
    <Line
      aria-label={isDraft ? actionLabel(text, item.title) : undefined}
      hitSlop={{ top: 10, bottom: 10 }}
      onPress={isDraft ? handleDraft : undefined}
    >
      {status.glyph && (
        <Icon name={status.glyph} size={status.glyphSize ?? 14} color={colors[status.color]} />
      )}
      <Text weight="medium" numberOfLines={1} style={{ color: colors[status.color] }}>
        {text}
      </Text>
    </Line>
  );
}

/**
 * The maximum width and the shrinking text let a long status be cut off instead of growing beyond
 * its place.
 */
const Line = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  max-width: 100%;
  gap: 4px;
  height: 16px;
`;

// leaves room for capital letters with accents
const Text = styled(Caption2)`
  flex-shrink: 1;
  line-height: 16px;
`;
