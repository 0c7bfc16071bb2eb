/*
 * Reads the payment details of an advert's cadastre report, buys the report and asks for its
 * document. The purchase answers with a `reportId`, and the document query needs one in its path.
 * All three paths start from the advert's id.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

/** Amounts are in lei. */
type CadastreInfo = {
  cash: number | null;
  formId: string | null;
  ad: { categories: { category: string | null; subcategory: string | null } | null } | null;
  product: { price: number | null; note: string | null; productId: string | null } | null;
};

/**
 * Uses the same path as the purchase. Here the method is left out, so the REST link sends a GET,
 * which reads the details and buys nothing.
 */
export const GET_CADASTR_INFO: TypedDocumentNode<
  { cadastrInfo: CadastreInfo | null },
  { adId: string; lang: string }
> = gql`
  query GetCadastrInfo($adId: String, $lang: lang) {
    cadastrInfo(adId: $adId, lang: $lang)
      @rest(
        endpoint: "v3"
        type: "CadastrInfo"
        path: "/user/ads/{args.adId}/cadastr_payment?lang={args.lang}"
      ) {
      cash
      formId: form_id
      ad {
        categories {
          category
          subcategory
        }
      }
      product {
        price
        note
        productId: product_id
      }
    }
  }
`;

/**
 * The answer has just a `message`; no file content is selected.
 */
export const GET_CADASTR_INFO_PDF: TypedDocumentNode<
  { cadastrInfoPdf: { message: string | null } | null },
  { adId: string; reportId: string }
> = gql`
  query GetCadastrInfoPdf($adId: String, $reportId: String) {
    cadastrInfoPdf(adId: $adId, reportId: $reportId)
      @rest(
        endpoint: "v3"
        type: "CadastrInfoPdf"
        path: "/user/ads/{args.adId}/cadastr_create/{args.reportId}"
      ) {
      message
    }
  }
`;

/**
 * The advert's id is needed twice: `adId` fills the path, and `input` becomes the body of the
 * POST.
 */
export const BUY_CADASTR_REPORT: TypedDocumentNode<
  {
    buyCadastrReport: {
      message: string | null;
      reportId: string | null;
      transactionId: string | null;
    } | null;
  },
  { adId: string; input: { adId: string } }
> = gql`
  mutation BuyCadastrReport($adId: String!, $input: Input) {
    buyCadastrReport(adId: $adId, input: $input)
      @rest(
        endpoint: "v3"
        type: "BuyCadastrReport"
        path: "/user/ads/{args.adId}/cadastr_payment"
        method: "POST"
      ) {
      message
      reportId: report_id
      transactionId: transaction_id
    }
  }
`;
