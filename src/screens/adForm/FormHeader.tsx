/*
 * Draws the form's header and the window that asks what to do with the draft. The back button and
 * the cross call the same function of useExitForm, and that hook holds the window's visibility and
 * carries out both answers. The header itself neither saves nor navigates.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import Header from '@/components/screen/Header';
import { Body1, Subtitle1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import type { FormDraft } from './draft/useAutosave';
import { useExitForm } from './draft/useExitForm';

type Props = {
  isEdit: boolean;
  /** Without a loaded form, the back button works as on other screens. */
  hasFailed: boolean;
  draft: FormDraft;
  /**
   * Handed on to useExitForm and not called here, so the hook decides when saving starts and what
   * follows it.
   */
  saveDraftAd: () => Promise<unknown>;
  /**
   * Makes the save button inactive and shows it as loading while the advert is being saved.
   */
  isSaving: boolean;
};

/** The form's title and exit buttons. Leaving a form with much in it opens a question about its draft. */
export function FormHeader({ isEdit, hasFailed, draft, saveDraftAd, isSaving }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const exit = useExitForm({ isEdit, draft, saveDraftAd });

  // An undefined action leaves the back button to the header's default, and the cross goes with
  // it. In the window, the text "now" belongs to leaving without saving, and "later" to saving the
  // draft.
  return (
    <>
      <Header
        pageTitle={isEdit ? 'ad_edit_title' : 'ad_creation_title'}
        backBtnCustomAction={hasFailed ? undefined : exit.toggleModalVisibility}
        rightComponent={
          !hasFailed && (
            <Pressable aria-label={t('close')} hitSlop={15} onPress={exit.toggleModalVisibility}>
              <Icon name="close" size={20} color={colors.blue} />
            </Pressable>
          )
        }
      />
      <CustomModal
        withCloseButton
        modalVisibility={exit.modalVisibility}
        setModalVisibility={exit.setModalVisibility}
      >
        <Column>
          <Title weight="bold">{t('draft_head')}</Title>
          <Description>{t('draft_desc')}</Description>
          <Row>
            <SimpleButton type="error" icon="trash" text={t('now')} onPress={exit.exitWithoutSaving} />
            <SimpleButton
              type="primary"
              text={t('later')}
              isActive={!isSaving}
              loading={isSaving}
              onPress={exit.handleSaveDraft}
            />
          </Row>
        </Column>
      </CustomModal>
    </>
  );
}

const Column = styled.View`
  align-items: center;
  padding: 0 16px;
`;

const Title = styled(Subtitle1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Description = styled(Body1)`
  max-width: 300px;
  margin: 12px 0 20px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Row = styled.View`
  width: 100%;
  flex-direction: row;
`;
