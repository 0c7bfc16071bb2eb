/*
 * These two mutations report to the v3 service what happened to a booster. An impression is sent
 * as a POST whose body is `input` with the token, while a press puts `booster_token` into the
 * query string of a GET.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

export const BOOSTER_REGISTER_IMPRESSION: TypedDocumentNode<
  { boosterRegisterImpression: { success: boolean | null } },
  { input: { token: string } }
> = gql`
  mutation boosterRegisterImpression($input: Input!) {
    boosterRegisterImpression(input: $input)
      @rest(endpoint: "v3", type: "BoosterImpression", path: "/booster/impressions", method: "POST") {
      success
    }
  }
`;

/** For stories: a mutation, so that every press is registered. */
export const BOOSTER_REGISTER_CLICK: TypedDocumentNode<
  { pay: { success: boolean | null } },
  { boosterToken: string }
> = gql`
  mutation registerClick($boosterToken: String) {
    pay(booster_token: $boosterToken)
      @rest(endpoint: "v3", type: "RegisterClick", path: "/booster/link?{args}", method: "GET") {
      success
    }
  }
`;
