import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Caption2, Subtitle2 } from '@/components/text/Typography';
import type { AccountPhone } from '@/platform/account/types';

type Props = {
  phone: AccountPhone;
  /** Called only for a number that isn't confirmed yet. */
  onConfirm: () => void;
  /** Buttons at the right. */
  children?: ReactNode;
};

/** A number of the signed-in user, as lists show it. */
export const phoneName = ({ phoneNumber, countryCode, nationalNumber }: AccountPhone) =>
  `+${countryCode && nationalNumber ? `${countryCode} ${nationalNumber}` : phoneNumber}`;

export function PhoneRow({ phone, onConfirm, children }: Props) {
  const { t } = useTranslation();

  return (
    <Row>
      <PhoneNumber weight="medium" $isVerified={phone.isVerified}>
        {phoneName(phone)}
      </PhoneNumber>
      {phone.isVerified ? (
        <Confirmed>{t('confirmed_number')}</Confirmed>
      ) : (
        <Confirm role="button" onPress={onConfirm}>
          {t('confirm_number')}
        </Confirm>
      )}
      {children}
    </Row>
  );
}

/** The button below the rows. */
export function AddPhone({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();

  return (
    <Addition weight="medium" role="button" onPress={onPress}>
      + {t('add_phone')}
    </Addition>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  height: 40px;
  padding-right: 12px;
`;

const PhoneNumber = styled(Subtitle2)<{ $isVerified: boolean }>`
  color: ${({ theme: { colors }, $isVerified }) => ($isVerified ? colors.labelColor1 : colors.red)};
`;

const Confirmed = styled(Caption2)`
  flex: 1;
  margin: 0 8px;
  color: ${({ theme }) => theme.colors.green};
`;

const Confirm = styled(Caption2)`
  flex: 1;
  margin: 0 8px;
  color: ${({ theme }) => theme.colors.blue};
`;

const Addition = styled(Subtitle2)`
  align-self: flex-start;
  margin: 8px 0 16px;
  color: ${({ theme }) => theme.colors.blue};
`;
