/*
 * Tracks the file of a report and downloads it on request. A new purchase starts the file's
 * creation at once, while a report bought earlier goes straight to the download, with progress
 * left undefined.
 */
import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { GET_CADASTR_INFO_PDF } from '@/api/rest/cadastre';
import { useAuth } from '@/platform/account/auth';
import { reportAddress, reportFileName } from './reportFile';
import { useDownloadFile } from './useDownloadFile';

/** The state of the report's file, which the service creates after the payment. */
type Progress = 'creating' | 'ready' | 'failed';

/** The file of a report that was bought now or earlier. */
export function useReportFile(adId: string, earlierId: string) {
  const client = useApolloClient();
  const token = useAuth().currentUser?.token ?? '';
  const [boughtId, setBoughtId] = useState('');
  const [progress, setProgress] = useState<Progress>();
  const { downloadFile, isDownloading } = useDownloadFile();
  const reportId = boughtId || earlierId;

  // Rethrows after recording the failure, so that handleDownload stops before it builds an address
  // for a missing file.
  const createFile = async (bought: string) => {
    setProgress('creating');
    try {
      await client.query({
        query: GET_CADASTR_INFO_PDF,
        variables: { adId, reportId: bought },
        fetchPolicy: 'network-only',
      });
      setProgress('ready');
    } catch (failure) {
      setProgress('failed');
      throw failure;
    }
  };

  return {
    isBought: !!reportId,
    progress,
    isDownloading,
    /** Call it after the purchase. */
    showBought: (bought: string) => {
      // Set before the creation starts, so the report counts as bought even if its file fails.
      setBoughtId(bought);
      createFile(bought).catch(() => {});
    },
    handleDownload: () =>
      downloadFile(async () => {
        // Only a new purchase can lead to "failed", so boughtId is set here. The retry must
        // succeed before the address is returned.
        if (progress === 'failed') await createFile(boughtId);
        return { address: reportAddress({ adId, reportId, token }), name: reportFileName(reportId) };
      }),
  };
}
