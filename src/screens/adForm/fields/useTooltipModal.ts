/*
 * Opens and closes one explanation window through a shared reactive variable; components using the
 * hook render again when it changes, and closing also clears its texts.
 */
import { useReactiveVar } from '@apollo/client';
import { setFieldTooltipModal } from '@/state/adForm';

const handleOpenInfoModal = (title: string, description: string) => {
  setFieldTooltipModal({ visibility: true, title, description });
};

const handleCloseInfoModal = () => {
  setFieldTooltipModal({ visibility: false, title: '', description: '' });
};

/** The window that explains a field. All fields share it. */
export const useTooltipModal = () => ({
  modalData: useReactiveVar(setFieldTooltipModal),
  handleOpenInfoModal,
  handleCloseInfoModal,
});
