import { useReactiveVar } from '@apollo/client';
import { setFieldTooltipModal } from '@/state/adForm';

const handleOpenInfoModal = (title: string, description: string) => {
  setFieldTooltipModal({ visibility: true, title, description });
};

const handleCloseInfoModal = () => {
  setFieldTooltipModal({ visibility: false, title: '', description: '' });
};

/** The one window in which all fields explain themselves. */
export const useTooltipModal = () => ({
  modalData: useReactiveVar(setFieldTooltipModal),
  handleOpenInfoModal,
  handleCloseInfoModal,
});
