/*
 * Runs the removal behind the confirmation dialog: it turns on the loading flag, waits until the
 * account is removed, announces this, and closes the dialog by emptying the login.
 */
import { useState } from 'react';
import { announceDone } from '@/i18n/announceDone';
import { useAuth } from '@/platform/account/auth';

export function useDeleteModal(setModalAccountLogin: (login: string) => void) {
  const { removeConnectedAccount } = useAuth();
  const [loading, setLoading] = useState(false);

  const cancelModal = () => setModalAccountLogin('');

  const handleDelete = async (login: string) => {
    setLoading(true);
    await removeConnectedAccount(login);
    announceDone('deleted');
    cancelModal();
    setLoading(false);
  };

  return { loading, cancelModal, handleDelete };
}
