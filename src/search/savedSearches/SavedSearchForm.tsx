/*
 * Lays out the window for naming a saved search: title field, error, notification switch, and the
 * buttons to cancel and save. The form keeps no state: values come in as props and changes go out
 * through the callbacks, so the caller decides what is stored and when the window closes.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import SimpleButton from '@/components/buttons/SimpleButton';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { Subtitle1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';

type SavedSearchFormProps = {
  isVisible: boolean;
  close: () => void;
  title: string;
  changeTitle: (title: string) => void;
  /**
   * Marks the title field only. It is separate from `error`, so a reason can be shown without
   * marking the field.
   */
  hasError?: boolean;
  /** Stands below the title. */
  error?: ReactNode;
  areNotificationsOn: boolean;
  /**
   * Gets no new value, so the caller has to flip its own. The switch and the row around it share
   * this callback.
   */
  switchNotifications: () => void;
  save: () => void;
  /**
   * Callers that don't check the title can leave it out; saving is then enabled.
   */
  canSave?: boolean;
  isSaving?: boolean;
};

/** The window that names a saved search and switches its notifications. */
export function SavedSearchForm({
  isVisible,
  close,
  title,
  changeTitle,
  hasError,
  error,
  areNotificationsOn,
  switchNotifications,
  save,
  canSave = true,
  isSaving = false,
}: SavedSearchFormProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // The window's own closing and the cancel button both call `close`, and neither calls `save`.
  return (
    <CustomModal
      name={t('save_in_subsription')}
      modalVisibility={isVisible}
      setModalVisibility={close}
      hasOwnCloseButton
    >
      <Content>
        <Heading role="heading" weight="bold">
          {t('save_in_subsription')}
        </Heading>
        <TitleRow>
          <StyledTextInput
            aria-label={t('save_in_subsription')}
            value={title}
            onChangeText={changeTitle}
            hasError={hasError}
          />
        </TitleRow>
        {error}
        <FilterItemButton
          title={t('subscribe_notifications')}
          switcherValue={areNotificationsOn}
          switcherAction={switchNotifications}
          action={switchNotifications}
        />
        <Buttons>
          <SimpleButton type="secondary" text={t('cancel')} textColor={colors.blue} onPress={close} />
          <SimpleButton
            type="primary"
            text={t('save')}
            isActive={canSave}
            loading={isSaving}
            onPress={save}
          />
        </Buttons>
      </Content>
    </CustomModal>
  );
}

/**
 * `gap` spaces the parts, so an `error` that is missing or false leaves no empty space behind.
 */
const Content = styled.View`
  gap: 16px;
  padding: 20px 16px 0;
`;

const Heading = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const TitleRow = styled.View`
  flex-direction: row;
  height: 40px;
`;

/**
 * The negative margin lets the row reach 4px into the content's side padding of 16px, so it starts
 * 12px from the edge.
 */
const Buttons = styled.View`
  flex-direction: row;
  height: 40px;
  margin: 0 -4px;
`;
