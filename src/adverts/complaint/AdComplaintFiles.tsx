/*
 * Draws a row that opens the upload dialog, and below it the pictures chosen so far. Only the
 * dialog's visibility is state here. The list of pictures belongs to the parent, and both an
 * upload and a removal hand it a whole new array through setFiles.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import { UPLOAD_ORVANIMEDIA_TEMPLATES } from '@/api/uploadFile';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import ImageUploadModal from '@/components/pictures/ImageUploadModal';
import { Body2 } from '@/components/text/Typography';
import { IMAGE_UPLOAD_LIBRARY_LIMIT } from '@/config/limits';
import { ImagePreview } from './ImagePreview';

type Props = {
  /** Addresses on the media host. */
  files: string[];
  setFiles: (files: string[]) => void;
  /**
   * Only adds the red star to the label. ComplaintForm checks by itself whether pictures are still
   * lacking before it lets the complaint be sent.
   */
  requiredFiles: boolean;
  /** The complaint that they belong to. */
  place: string;
  /**
   * ComplaintForm passes a function that returns all it has collected: reason, description and
   * files. It also restores a value of that shape from readPendingPhoto under the same place, so
   * the two must stay in step.
   */
  readTyped: () => unknown;
};

const Label = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const LabelText = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Star = styled(Body2)`
  color: ${({ theme }) => theme.colors.red};
`;

/** Uploads the pictures that prove a complaint. */
export function AdComplaintFiles({ files, setFiles, requiredFiles, place, readTyped }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The dialog gets the setter too, since nothing in this component sets it back to false.
  const [modalVisibility, setModalVisibility] = useState(false);

  return (
    <>
      <Label onPress={() => setModalVisibility(true)}>
        <Icon name="file" size={24} color={colors.blue} />
        <LabelText>
          {t('complaint_file')}
          {requiredFiles && <Star> *</Star>}
        </LabelText>
      </Label>
      <ImagePreview files={files} setFiles={setFiles} />
      <ImageUploadModal
        modalVisibility={modalVisibility}
        setModalVisibility={setModalVisibility}
        selectionLimit={IMAGE_UPLOAD_LIBRARY_LIMIT}
        uploadTemplate={UPLOAD_ORVANIMEDIA_TEMPLATES.complaint}
        place={place}
        readTyped={readTyped}
        onImageUpload={(uploaded) => setFiles([...files, ...uploaded.map(({ storeUrl }) => storeUrl ?? '')])}
      />
    </>
  );
}
