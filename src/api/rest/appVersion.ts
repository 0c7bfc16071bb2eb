/*
 * Asks the server which app builds it still supports and where to download a new one.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

export type AppVersionCheck = {
  downloadAppLink: { android: string | null; ios: string | null } | null;
  /** The oldest builds that still work, and the text for users of an older one. */
  minSupportedVersion: {
    android: number | null;
    /**
     * May be text, so convert it before comparing: as text, "10" is less than "9".
     */
    ios: number | string | null;
    title: string | null;
    subtitle: string | null;
    titleButton: string | null;
  } | null;
};

/**
 * The path writes out all arguments, so lang ro gives /version?lang=ro, and a new argument would
 * be sent without a change to the path.
 */
export const GET_APP_VERSION: TypedDocumentNode<{ getAppVersion: AppVersionCheck | null }, { lang: string }> =
  gql`
  query getAppVersion($lang: String) {
    getAppVersion(lang: $lang) @rest(endpoint: "v3", type: "AppVersionCheck", path: "/version?{args}") {
      downloadAppLink: download_app_link {
        android
        ios
      }
      minSupportedVersion: min_supported_version {
        android
        ios
        title
        subtitle
        titleButton: title_button
      }
    }
  }
`;
