import { useState } from 'react';
import { tellDone } from '@/i18n/tellDone';
import { useAuth } from '@/platform/account/auth';

export function useDeleteModal(setModalAccountLogin: (login: string) => void) {
  const { removeConnectedAccount } = useAuth();
  const [loading, setLoading] = useState(false);

  const cancelModal = () => setModalAccountLogin('');

  const handleDelete = async (login: string) => {
    setLoading(true);
    await removeConnectedAccount(login);
    tellDone('deleted');
    cancelModal();
    setLoading(false);
  };

  return { loading, cancelModal, handleDelete };
}
