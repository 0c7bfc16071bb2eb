/*
 * Connects the question about stopping a package with the hook that stops it. Confirming runs
 * `onConfirm`; the other button only hides the sheet. While the request runs, the confirm button
 * is inactive, and a slow answer replaces the explanation with a notice about the network.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { type StopPackageOptions, usePackagesConfirmModal } from './usePackagesConfirmModal';

/**
 * Visibility stays with the caller, and everything else is handed to the hook unchanged.
 */
type Props = StopPackageOptions & { modalVisibility: boolean };

/** Asks before a running package is stopped. It has to be stopped before another one can be bought. */
export function PackagesConfirmModal({ modalVisibility, ...options }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { loading, isLate, onConfirm } = usePackagesConfirmModal(options);
  // The same setter serves the left button and the hook, which closes the sheet itself after a
  // success. A failed stop doesn't go through that path.
  const { setModalVisibility } = options;

  return (
    <CustomModal
      testID="packages-confirm-modal"
      modalVisibility={modalVisibility}
      setModalVisibility={setModalVisibility}
    >
      <Content>
        <Title weight="bold">{t('reject_package')}</Title>
        <Text>{t(isLate ? 'slow_network' : 'reject_package_info')}</Text>
        <Buttons>
          <SimpleButton
            type="secondary"
            // a sent request can't be cancelled
            text={t(loading ? 'close' : 'cancel')}
            textColor={colors.blue}
            onPress={() => setModalVisibility(false)}
          />
          <SimpleButton
            type="secondary"
            text={t('disable')}
            loading={loading}
            isActive={!loading}
            onPress={onConfirm}
          />
        </Buttons>
      </Content>
    </CustomModal>
  );
}

const Content = styled.View`
  padding: 24px 12px;
`;

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Text = styled(Body2)`
  margin: 16px 0 24px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Buttons = styled.View`
  flex-direction: row;
`;
