/*
 * Shows the seller's name and picture, the account's phone numbers with switches, and a "messages
 * only" switch where it is offered. The form holds one value with the chosen numbers and the flag,
 * and both kinds of switch replace it as a whole. Choosing a number clears the flag, and setting
 * the flag clears the numbers, so the two don't stand together after a change made here. New
 * numbers are added on a separate confirmation screen.
 */
import { useReactiveVar } from '@apollo/client';
import { memo } from 'react';
import styled from 'styled-components/native';
import { AddPhone } from '@/account/PhoneRow';
import { FieldError } from '@/components/forms/FieldParts';
import { UserStatusBadge } from '@/components/labels/UserStatusBadge';
import { Avatar } from '@/components/pictures/Avatar';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Subtitle1 } from '@/components/text/Typography';
import type { ContactsValue } from '@/config/adFormTypes';
import { RESTRICTED_CATEGORIES_WITHOUT_PHONE } from '@/config/catalogue';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getUserName } from '@/config/utils/getUserName';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVariables, setAdFormVars } from '@/state/adForm';
import type { FieldProps } from '../../types';
import { useFieldController } from '../useFieldController';
import { ContactOnlyMessages } from './ContactOnlyMessages';
import { Phone } from './Phone';

/**
 * Fills in for a value that is still empty or lacks one of the two parts, so the code below can
 * rely on a list and a flag.
 */
const NO_CONTACTS: ContactsValue = { phone_numbers: [], without_number: false };

/** How buyers can reach the seller: by chosen numbers of the account, or by messages only. */
export const CreationContacts = memo(function CreationContacts({ field, form }: FieldProps) {
  const { currentUser } = useAuth();
  const { value, formError, onFormFieldChange } = useFieldController<ContactsValue>(
    form,
    `${field.feature.id}.value`,
  );
  const { chatDisabled } = useReactiveVar(setAdFormVariables);
  const { phone_numbers: chosen, without_number: onlyMessages } = { ...NO_CONTACTS, ...value };

  // Must stay below the hooks, which have to run in the same order on every render.
  if (!currentUser) return <LoadingIndicator size="small" />;

  // Removes the number and compares lengths to learn whether it was there. With A and B chosen,
  // toggling B leaves A, as 1 is less than 2; toggling C leaves both in rest, so C is appended.
  const toggle = (number: string) => {
    const rest = chosen.filter((other) => other !== number);
    const isChosen = rest.length < chosen.length;
    onFormFieldChange({ phone_numbers: isChosen ? rest : [...rest, number], without_number: false });
  };
  // The ids in the list are strings, so the category's id is converted before the comparison.
  const needsPhone = RESTRICTED_CATEGORIES_WITHOUT_PHONE.includes(String(setAdFormVars().category.id));
  // Hidden if the category demands a phone or chat is disabled, since messages then can't be the
  // only contact.
  const offersOnlyMessages = !needsPhone && !chatDisabled;

  return (
    <Field>
      <Person>
        <Avatar picture={currentUser.avatar} size={79} />
        <PersonText>
          <Name weight="bold" numberOfLines={2}>
            {getUserName({ currentUser })}
          </Name>
          <UserStatusBadge />
        </PersonText>
      </Person>
      {currentUser.phones.map((phone) => (
        <Phone
          key={phone.phoneNumber}
          phone={phone}
          isChosen={chosen.includes(phone.phoneNumber)}
          // an account without a number starts with "messages only". Where that isn't offered, it couldn't be switched off
          isDisabled={onlyMessages && offersOnlyMessages}
          onToggle={() => toggle(phone.phoneNumber)}
        />
      ))}
      <AddPhone onPress={() => openRoute(ScreenNamesEnum.PHONE_CONFIRMATION, { step: 1 })} />
      {offersOnlyMessages && (
        <ContactOnlyMessages
          isOn={onlyMessages}
          onToggle={() => onFormFieldChange({ phone_numbers: [], without_number: !onlyMessages })}
        />
      )}
      {!!formError?.message && <FieldError role="alert">{formError.message}</FieldError>}
    </Field>
  );
});

const Field = styled.View`
  margin-bottom: 8px;
`;

const Person = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: 8px;
`;

const PersonText = styled.View`
  flex: 1;
  gap: 4px;
  margin-left: 12px;
`;

const Name = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
