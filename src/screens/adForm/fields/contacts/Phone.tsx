import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Switcher from '@/components/buttons/Switcher';
import { Caption2, Subtitle2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { AccountPhone } from '@/platform/account/types';
import { openRoute } from '@/routes/openRoute';

type Props = { phone: AccountPhone; isChosen: boolean; isDisabled: boolean; onToggle: () => void };

/** Only a confirmed number can stand on an advert. */
export function Phone({ phone, isChosen, isDisabled, onToggle }: Props) {
  const { t } = useTranslation();
  const number = `+${phone.countryCode} ${phone.nationalNumber}`;

  return (
    <Row>
      <PhoneNumber weight="medium" $isVerified={phone.isVerified}>
        {number}
      </PhoneNumber>
      {phone.isVerified ? (
        <Confirmed>{t('confirmed_number')}</Confirmed>
      ) : (
        <Confirm
          role="button"
          onPress={() => openRoute(ScreenNamesEnum.PHONE_CONFIRMATION, { step: 2, phone })}
        >
          {t('confirm_number')}
        </Confirm>
      )}
      <Switcher
        value={isChosen}
        onChange={onToggle}
        disabled={!phone.isVerified || isDisabled}
        accessibilityLabel={number}
      />
    </Row>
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
