/*
 * Lists the account's phone numbers, with a button to remove each of them in edit mode. That
 * button remembers the number and opens a window, and the removal starts when the user confirms
 * there. Adding or confirming a number is left to the caller through onPhoneConfirm.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AddPhone, PhoneRow, phoneName } from '@/account/PhoneRow';
import { FormScreen } from '@/components/forms/FormScreen';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import ConfirmModal from '@/components/windows/ConfirmModal';
import type { ScreenNamesEnum } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';
import { useAuth } from '@/platform/account/auth';
import { removePhone } from '@/platform/account/signIn';
import type { AccountPhone } from '@/platform/account/types';
import { SavedToast } from '../ownData/SavedToast';
import { HEIGHT_WITH_TABS } from '../ownData/SettingsTabsComponent';
import { useOwnDataChange } from '../ownData/useOwnDataChange';

type Props = {
  editMode: boolean;
  /** Adds a number, or confirms one. */
  onPhoneConfirm: (params: ScreenParams[typeof ScreenNamesEnum.PHONE_CONFIRMATION]) => void;
};

/**
 * Extends the 22-point icon by 10 on each side, so about 42 by 42 points react to a touch.
 */
const TOUCH_AREA = { top: 10, bottom: 10, left: 10, right: 10 };

export function PhoneScreen({ editMode, onPhoneConfirm }: Props) {
  const { t } = useTranslation();
  const { phones = [] } = useAuth().currentUser ?? {};
  const { change, isRunning, saved } = useOwnDataChange();
  // The number that the window asks about. It is kept apart from isAsking and isn't cleared on
  // closing, so the title doesn't lose its text while the window goes away.
  const [leaving, setLeaving] = useState<AccountPhone>();
  const [isAsking, setIsAsking] = useState(false);

  const remove = async ({ phoneNumber }: AccountPhone) => {
    // The first function sends the removal, the second tells from the user's data whether it took
    // effect: the number must be absent from the list. With no phones left, this holds too.
    await change(
      () => removePhone(phoneNumber),
      (user) => !user.phones.some((phone) => phone.phoneNumber === phoneNumber),
    );
    // Runs after the change has ended, so the window stays open and can show its loading state
    // until then.
    setIsAsking(false);
  };

  return (
    <>
      <FormScreen headerHeight={HEIGHT_WITH_TABS}>
        {phones.map((phone) => (
          <PhoneRow
            key={phone.phoneNumber}
            phone={phone}
            onConfirm={() => onPhoneConfirm({ step: 2, phone })}
          >
            {editMode && (
              <Pressable
                aria-label={`${t('remove')} ${phoneName(phone)}`}
                hitSlop={TOUCH_AREA}
                onPress={() => {
                  // Both updates happen in one press handler and React renders them together, so
                  // the window doesn't open with the previous number.
                  setLeaving(phone);
                  setIsAsking(true);
                }}
              >
                <Trash name="trash" size={22} />
              </Pressable>
            )}
          </PhoneRow>
        ))}
        <AddPhone onPress={() => onPhoneConfirm({ step: 1 })} />
      </FormScreen>
      <ConfirmModal
        visibility={isAsking}
        setVisibility={setIsAsking}
        title={leaving && t('phone_remove', { phone: phoneName(leaving) })}
        actionButton="remove"
        loading={isRunning}
        onConfirm={() => leaving && remove(leaving)}
      />
      <SavedToast times={saved} />
    </>
  );
}

const Trash = styled(Icon)`
  color: ${({ theme }) => theme.colors.red};
`;
