/*
 * Shows the title and text of a field's explanation in a window. It takes no props: content and
 * visibility come from useTooltipModal, so the form needs just one such window, not one for each
 * field.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Body1, Subtitle1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { useTooltipModal } from './fields/useTooltipModal';

/** The explanation of a field, opened by its `FieldTooltip`. */
export function FieldTooltipModal() {
  const { t } = useTranslation();
  // The same handler serves the close button and the window's own way of closing, so both end in
  // the hook that holds the visibility.
  const { modalData, handleCloseInfoModal } = useTooltipModal();
  const { visibility, title, description } = modalData;

  return (
    <CustomModal modalVisibility={visibility} setModalVisibility={handleCloseInfoModal}>
      <Column>
        <Title weight="bold">{title}</Title>
        <Description>{description}</Description>
        <Row>
          <SimpleButton type="simple" text={t('close')} onPress={handleCloseInfoModal} />
        </Row>
      </Column>
    </CustomModal>
  );
}

const Column = styled.View`
  align-items: center;
  padding: 24px 16px 0;
  gap: 12px;
`;

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Body1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Row = styled.View`
  flex-direction: row;
`;
