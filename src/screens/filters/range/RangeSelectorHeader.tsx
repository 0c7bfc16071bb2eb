/*
 * Draws the top row of the range sheet, with a button to close it, the title and a button to apply
 * the range. It keeps no state: both presses go straight to the parent's callbacks.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2, Subtitle1 } from '@/components/text/Typography';

type Props = { title: string; handleCloseRangeModal: () => void; handleApplyRange: () => void };

export function RangeSelectorHeader({ title, handleCloseRangeModal, handleApplyRange }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Row>
      <Side
        aria-label={t('close')}
        testID={UniqTestIdEnum.MODAL.CLOSE_BUTTON}
        onPress={handleCloseRangeModal}
      >
        <Icon name="close" size={20} color={colors.blue} />
      </Side>
      <Title weight="bold" numberOfLines={2} role="heading">
        {title}
      </Title>
      <Side testID={UniqTestIdEnum.MODAL.ACTIVATE_BUTTON} onPress={handleApplyRange}>
        <Activate>{t('activate')}</Activate>
      </Side>
    </Row>
  );
}

/**
 * A minimum height instead of a fixed one lets the row grow when the title takes two lines.
 */
const Row = styled.View`
  flex-direction: row;
  align-items: center;
  min-height: 50px;
  padding: ${({ theme }) => theme.screenPadding};
`;

// equal sides keep the title in the middle
const Side = styled(Pressable)`
  min-width: 80px;
  height: 100%;
  justify-content: center;
`;

/**
 * The title gets only the width that the two sides leave, so a long one wraps instead of pushing
 * the buttons out.
 */
const Title = styled(Subtitle1)`
  flex: 1;
  margin: 8px 0;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * The side is wider than a short label, so the text is aligned right to end at the row's edge.
 */
const Activate = styled(Body2)`
  text-align: right;
  color: ${({ theme }) => theme.colors.blue};
`;
