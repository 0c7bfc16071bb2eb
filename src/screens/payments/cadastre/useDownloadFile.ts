/*
 * Runs the caller's preparation and the saving as one request, then tells the user where the
 * document is and offers to open it.
 */
import { useTranslation } from 'react-i18next';
import { useOneRequest } from '@/hooks/useOneRequest';
import { showAlert } from '@/platform/alert';
import { saveDocument } from '@/platform/documents';
import { isOffline } from '@/platform/fetch';

/** Saves a document on the phone, and offers to open it. */
export function useDownloadFile() {
  const { t } = useTranslation();
  const { run, isRunning: isDownloading } = useOneRequest();

  const downloadFile = async (getFile: () => Promise<{ address: string; name: string }>) => {
    const saved = await run(
      async () => {
        // Called inside run, so a failure while preparing the file gets the same alert as a failed
        // save, and nothing is saved.
        const { address, name } = await getFile();
        return saveDocument(address, name);
      },
      {
        showFailure: (error) =>
          showAlert(t('report_not_saved'), isOffline(error) ? t('network_failed') : error.message, [
            { text: 'OK' },
          ]),
      },
    );
    const document = saved?.answer;
    // After a failure there is no document, and showFailure has already told the user.
    if (!document) return;
    showAlert(t('file_saved_to'), document.place, [
      { text: t('close'), style: 'cancel' },
      { text: t('display'), onPress: () => document.show().catch(() => showAlert(t('error'))) },
    ]);
  };

  return { downloadFile, isDownloading };
}
