import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { GET_CADASTR_INFO_PDF } from '@/api/rest/cadastre';
import { useAuth } from '@/platform/account/auth';
import { reportAddress, reportFileName } from './reportFile';
import { useDownloadFile } from './useDownloadFile';

/** Of the report's file, which the service draws up after the payment. */
type Progress = 'drawing' | 'ready' | 'failed';

/** The file of a report: one bought just now, or an earlier one, by its id. */
export function useReportFile(adId: string, earlierId: string) {
  const client = useApolloClient();
  const token = useAuth().currentUser?.token ?? '';
  const [boughtId, setBoughtId] = useState('');
  const [progress, setProgress] = useState<Progress>();
  const { downloadFile, isDownloading } = useDownloadFile();
  const reportId = boughtId || earlierId;

  const drawUp = async (bought: string) => {
    setProgress('drawing');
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
    /** Takes up a report as soon as it is paid for. */
    begin: (bought: string) => {
      setBoughtId(bought);
      drawUp(bought).catch(() => {});
    },
    handleDownload: () =>
      downloadFile(async () => {
        if (progress === 'failed') await drawUp(boughtId);
        return { address: reportAddress({ adId, reportId, token }), name: reportFileName(reportId) };
      }),
  };
}
