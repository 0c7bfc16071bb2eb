/*
 * Asks whether the user may complain about an advert, together with the reasons to choose from,
 * and sends the complaint. Both documents use the same path of the v3 endpoint, one reading it and
 * the other posting to it. The id of a chosen reason from the first answer becomes the reasonId of
 * the second request.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

export type ComplaintReason = {
  id: number;
  title: string;
  descriptionRequired: boolean | null;
  allowedFiles: boolean | null;
  requiredFiles: boolean | null;
};

export const CAN_COMPLAIN_ON_AD: TypedDocumentNode<
  { canComplainRes: { canComplaint: boolean | null; complaintReasons: ComplaintReason[] | null } | null },
  { adId: string; lang: string }
> = gql`
  query CanComplain($adId: String!, $lang: String) {
    canComplainRes(adId: $adId, lang: $lang)
      @rest(endpoint: "v3", type: "ComplaintReasons", path: "/ads/{args.adId}/complaints?lang={args.lang}") {
      canComplaint: can_complaint
      complaintReasons: complaint_reasons {
        id
        title
        descriptionRequired: description_required
        allowedFiles: allowed_files
        requiredFiles: required_files
      }
    }
  }
`;

/**
 * The variables go to two places: adId fills the path, while input becomes the request body. No
 * fields are selected, so the answer stays unknown to the types.
 */
export const COMPLAIN_ON_AD: TypedDocumentNode<
  { complain: unknown },
  { adId: string; reasonId: number; description?: string; files?: string[] }
> = gql`
  mutation AdComplain($adId: String!, $reasonId: Int!, $description: String, $files: [String]) {
    complain(adId: $adId, input: { reason_id: $reasonId, description: $description, files: $files })
      @rest(
        endpoint: "v3"
        type: "AdComplain"
        path: "/ads/{args.adId}/complaints"
        method: "POST"
        bodySerializer: "formSimpleSerializer"
      )
  }
`;
