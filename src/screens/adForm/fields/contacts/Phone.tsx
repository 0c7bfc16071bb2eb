/*
 * Puts a switch into the row of one account phone; confirming a number opens the confirmation
 * screen at step 2 with that phone, while the chosen state and its change stay with the parent.
 */
import { PhoneRow, phoneName } from '@/account/PhoneRow';
import Switcher from '@/components/buttons/Switcher';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { AccountPhone } from '@/platform/account/types';
import { openRoute } from '@/routes/openRoute';

type Props = { phone: AccountPhone; isChosen: boolean; isDisabled: boolean; onToggle: () => void };

/** A phone number with its switch. Only a confirmed number can be switched on. */
export const Phone = ({ phone, isChosen, isDisabled, onToggle }: Props) => (
  <PhoneRow phone={phone} onConfirm={() => openRoute(ScreenNamesEnum.PHONE_CONFIRMATION, { step: 2, phone })}>
    <Switcher
      value={isChosen}
      onChange={onToggle}
      disabled={!phone.isVerified || isDisabled}
      accessibilityLabel={phoneName(phone)}
    />
  </PhoneRow>
);
