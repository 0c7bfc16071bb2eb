/*
 * Shows one phone number as a row with two separate press areas: the number, to call it, and an
 * icon, to copy it. The row only displays and passes on presses; the parent decides what they do.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Subtitle2 } from '@/components/text/Typography';
import { actionLabel } from '@/i18n/actionLabel';

type Props = {
  /** Digits only. */
  phone: string;
  onPress: () => void;
  onCopyPress: () => void;
};

export function PhoneNumberItem({ phone, onPress, onCopyPress }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // The plus is added here, so `123` is shown as `+123`, and a value that already had one would
  // get two. The copy button holds only an icon, so its label includes the number; otherwise a
  // screen reader couldn't tell the rows apart.
  return (
    <Row>
      <CallButton onPress={onPress} testID="phone-item-wrapper">
        <Icon name="phone_1-1" size={24} color={colors.blue} />
        <PhoneText>{`+${phone}`}</PhoneText>
      </CallButton>
      <CopyButton
        aria-label={actionLabel(t('copy_number'), `+${phone}`)}
        hitSlop={10}
        onPress={onCopyPress}
        testID="phone-item-copy"
      >
        <Icon name="copy_paste" size={24} color={colors.labelColor3} />
      </CopyButton>
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 4px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

/**
 * `flex: 1` gives the call area all the width that the copy button leaves.
 */
const CallButton = styled(Pressable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  gap: 12px;
  padding: 12px;
`;

const PhoneText = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.blue};
`;

const CopyButton = styled(Pressable)`
  padding: 12px;
`;
