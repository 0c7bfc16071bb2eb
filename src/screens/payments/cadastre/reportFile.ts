import { settings } from '@/platform/settings';

type Report = { adId: string; reportId: string; token: string };

export const reportAddress = ({ adId, reportId, token }: Report) =>
  `${settings.SITE_URL}/api/v3/user/ads/${encodeURIComponent(adId)}/cadastr_download/${encodeURIComponent(
    reportId,
  )}?token=${encodeURIComponent(token)}`;

/** The file name contains the report's id, which must not add folders to the path. */
export function reportFileName(reportId: string) {
  const name = reportId.replace(/[^\w.-]/g, '_');
  return name.includes('pdf') ? name : `${name}.pdf`;
}
