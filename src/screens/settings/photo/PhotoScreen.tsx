/*
 * Shows the user's picture and lets them replace it. A picked picture goes from the upload window
 * into the form's `avatar` field and is submitted at once, without a press on the save button.
 * That button appears only while the field differs from the stored picture, thus during a save and
 * after a failure. A success is reported by the toast.
 */
import { useState } from 'react';
import { useController } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { UPLOAD_ORVANIMEDIA_TEMPLATES } from '@/api/uploadFile';
import { ButtonRow } from '@/components/buttons/MainButtons';
import SimpleButton from '@/components/buttons/SimpleButton';
import { FormScreen } from '@/components/forms/FormScreen';
import { RulesText } from '@/components/forms/RulesText';
import { Submit } from '@/components/forms/Submit';
import { Avatar } from '@/components/pictures/Avatar';
import ImageUploadModal from '@/components/pictures/ImageUploadModal';
import { useAuth } from '@/platform/account/auth';
import { changeOwnData } from '@/platform/account/signIn';
import { SavedToast } from '../ownData/SavedToast';
import { checkUser, useOwnDataForm } from '../ownData/useOwnDataForm';

/** Saves a picture as soon as it was picked. After a failure the picture stays, with a button to try again. */
export function PhotoScreen({ onPressRules }: { onPressRules: () => void }) {
  const { t } = useTranslation();
  const { avatar = '' } = useAuth().currentUser ?? {};
  const [isPicking, setIsPicking] = useState(false);
  // The name lets a picture whose save failed after the screen was left wait for its user, who
  // finds it in the form on the next visit.
  const form = useOwnDataForm({
    name: 'photo',
    stored: { avatar },
    save: (picked) => changeOwnData('avatar', picked),
    check: (picked) => checkUser((user) => user.avatar === picked.avatar),
  });
  // No text input belongs to this field: the upload sets it through `onChange`.
  const { field } = useController({ control: form.control, name: 'avatar' });
  // Derived, so no flag has to be reset: after a failed change from "a.jpg" to "b.jpg" the two
  // differ and the button stays. Once the user's data has "b.jpg", they match and it goes.
  const isUnsaved = field.value !== avatar;

  return (
    <>
      <FormScreen>
        <LargeAvatar picture={field.value} size={160} accessibilityLabel={t('photo')} />
        {isUnsaved && (
          <Submit
            text={t('save')}
            failure={form.failure}
            isSubmitting={form.isSubmitting}
            onPress={form.submit}
          />
        )}
        <ChangeRow>
          <SimpleButton
            type="tertiary"
            big
            isActive={!form.isSubmitting}
            text={t('change_photo')}
            onPress={() => setIsPicking(true)}
          />
        </ChangeRow>
        <RulesText textKey="photo_rules" onPress={[onPressRules]} />
      </FormScreen>
      <ImageUploadModal
        modalVisibility={isPicking}
        setModalVisibility={setIsPicking}
        selectionLimit={1}
        uploadTemplate={UPLOAD_ORVANIMEDIA_TEMPLATES.avatar}
        place="own photo"
        onImageUpload={([picked]) => {
          // Must come before `submit`, which reads the form's values: otherwise the former picture
          // would be sent.
          field.onChange(picked?.filenameWithMetadata);
          form.submit();
        }}
      />
      <SavedToast times={form.saved} />
    </>
  );
}

const LargeAvatar = styled(Avatar)`
  align-self: center;
  margin: 16px 0 24px;
`;

const ChangeRow = styled(ButtonRow)`
  margin: 0 -4px 16px;
`;
