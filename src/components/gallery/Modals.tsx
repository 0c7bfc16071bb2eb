/*
 * Opens the kit's windows, sheets, toast and alerts from a column of buttons, and shows the
 * interval select beside them. Three ways of control meet here: the four modals follow one `open`
 * string, the two sheets are moved through refs, and the toast listens to a shared value. Files
 * from the upload window come back into state and are listed under the buttons.
 */
import type BottomSheet from '@gorhom/bottom-sheet';
import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSharedValue } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { UPLOAD_ORVANIMEDIA_TEMPLATES, type UploadedFile } from '@/api/uploadFile';
import Button from '@/components/buttons/Button';
import SimpleButton from '@/components/buttons/SimpleButton';
import ImageUploadModal from '@/components/pictures/ImageUploadModal';
import CustomBottomSheet from '@/components/sheet/CustomBottomSheet';
import { ModalSheet, ModalSheetHost } from '@/components/sheet/ModalSheet';
import { Body1 } from '@/components/text/Typography';
import ConfirmModal from '@/components/windows/ConfirmModal';
import ConfirmSimpleModal from '@/components/windows/ConfirmSimpleModal';
import CustomModal from '@/components/windows/CustomModal';
import { SelectOption } from '@/components/windows/SelectOption';
import ToastNotification from '@/components/windows/ToastNotification';
import { showAlert } from '@/platform/alert';
import { Case } from './Case';

/**
 * Turns 15 into `{ value: 15, text: '15 min' }`. The selected values, 30 and 60, must be among
 * these.
 */
const intervals = [15, 30, 60, 90, 120, 180, 240].map((value) => ({ value, text: `${value} min` }));

function Cases() {
  const { t } = useTranslation();
  // The name of the open modal, or an empty string for none. One string for all four means that
  // two can't be open at once. The names set by the buttons must match those compared below.
  const [open, setOpen] = useState('');
  // Within this component the setter hides the global timer function of the same name.
  const [interval, setInterval] = useState(30);
  const [files, setFiles] = useState<UploadedFile[]>([]);
  // Starts closed because of `index={-1}`, and is moved with `expand` and `close`.
  const sheet = useRef<BottomSheet>(null);
  // Has other methods than the sheet above: `present` and `dismiss`.
  const modalSheet = useRef<BottomSheetModal>(null);
  // A Reanimated value, so setting it doesn't render this component again.
  const showToast = useSharedValue(false);
  // Serves as the visibility setter of all four modals as well as their confirm and cancel action.
  // It takes no parameters, so whatever a window passes to it is ignored and the result is always
  // closed.
  const close = () => setOpen('');
  // Shows an alert with a cancelling and a destructive button. The latter opens a second alert
  // with a title alone, which also covers one alert following another.
  const askForRemoval = () =>
    showAlert(t('label_remove_question'), t('label_remove_description'), [
      { text: t('cancel'), style: 'cancel' },
      { text: t('remove'), style: 'destructive', onPress: () => showAlert(t('no_network')) },
    ]);

  // The first select hides the option 15 and follows `interval`; the second is disabled and stays
  // at 60. The sheets and the toast stand in cases 240 high, which bound them and clip the rest,
  // so the snap point of 160 fits. The four modals come after the cases, as they need no place of
  // their own in the column.
  return (
    <>
      <Case name="SelectOption, and disabled">
        <Column>
          <SelectOption
            name="Interval"
            testID="select-interval"
            options={intervals}
            selectedOption={interval}
            hideOption={[15]}
            onChange={setInterval}
          />
          <SelectOption
            name="Interval"
            options={intervals}
            selectedOption={60}
            disabled
            onChange={setInterval}
          />
        </Column>
      </Case>
      <Case name="Overlays">
        <Column>
          <Button text="CustomModal" onPress={() => setOpen('custom')} />
          <Button text="ConfirmModal" onPress={() => setOpen('confirm')} />
          <Button text="ConfirmSimpleModal" onPress={() => setOpen('simple')} />
          <Button text="ImageUploadModal" onPress={() => setOpen('upload')} />
          <Button text="CustomBottomSheet" onPress={() => sheet.current?.expand()} />
          <Button text="ModalSheet" onPress={() => modalSheet.current?.present()} />
          <Button
            text="ToastNotification"
            onPress={() => {
              // Set from the press handler, not while rendering, as Reanimated expects.
              showToast.value = true;
            }}
          />
          <Button text="showAlert" onPress={askForRemoval} />
          {files.map(({ id, filename }) => (
            <Line key={id}>{filename}</Line>
          ))}
        </Column>
      </Case>
      <Case name="CustomBottomSheet and ToastNotification stand here" height={240}>
        <ToastNotification showToast={showToast} message={t('number_copied')} duration={1500} />
        <CustomBottomSheet ref={sheet} index={-1}>
          <SheetContent>
            <Line>{t('logout')}</Line>
            <Button text={t('close')} onPress={() => sheet.current?.close()} />
          </SheetContent>
        </CustomBottomSheet>
      </Case>
      <Case name="ModalSheet stands here" height={240}>
        <ModalSheetHost>
          <ModalSheet ref={modalSheet} name={t('sort_type')} snapPoints={[160]}>
            <SheetContent>
              <Line>{t('sort_type')}</Line>
              <Button text={t('close')} onPress={() => modalSheet.current?.dismiss()} />
            </SheetContent>
          </ModalSheet>
        </ModalSheetHost>
      </Case>

      <CustomModal
        withCloseButton
        withActivateButton
        activateButtonAction={() => {}}
        modalVisibility={open === 'custom'}
        setModalVisibility={close}
      >
        <Line>{t('available_10_photos')}</Line>
      </CustomModal>
      <ConfirmModal
        visibility={open === 'confirm'}
        setVisibility={close}
        onConfirm={close}
        title={t('label_remove_question')}
        text={t('label_remove_description')}
        link="detailed"
      />
      <ConfirmSimpleModal
        open={open === 'simple'}
        onClose={close}
        title={t('label_remove_question')}
        description={t('label_remove_description')}
        renderButtons={() => (
          <>
            <SimpleButton type="tertiary" text={t('cancel')} onPress={close} />
            <SimpleButton type="primary" text={t('remove')} onPress={close} />
          </>
        )}
      />
      <ImageUploadModal
        place="gallery"
        modalVisibility={open === 'upload'}
        setModalVisibility={close}
        selectionLimit={3}
        onImageUpload={setFiles}
        uploadTemplate={UPLOAD_ORVANIMEDIA_TEMPLATES.default}
      />
    </>
  );
}

const Column = styled.View`
  gap: 8px;
`;

/**
 * Used both for the text inside the windows and for the names of uploaded files.
 */
const Line = styled(Body1)`
  padding: 0 16px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * The padding belongs to the content here, as it is the direct child of both sheets.
 */
const SheetContent = styled.View`
  gap: 12px;
  padding: 16px;
`;

export const entry = { title: 'Modals', Cases };
