/*
 * Builds and sends the events of two flows, the creation of an advert and the onboarding. The
 * creation steps keep their parameters in the shared state of the funnels module, so a later step
 * can leave out what an earlier one gave. The order matters: start and category begin that state
 * anew, while subcategory adds to it. Onboarding events store nothing.
 */
import type { AnalyticsParams } from './analytics';
import { addAnalyticsEvent } from './analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, YandexAnalitycsEventType } from './events';
import { addPersistAnalyticsCreationAdData } from './funnels';

/** Stands for a second analytics service, which isn't connected: sends nothing. */
export const triggerYandexAnalyticsEvent = (
  _type: YandexAnalitycsEventType,
  _params: Record<string, unknown>,
) => {};

type CreationStep = {
  /** 1 if category and subcategory were taken from the current search. */
  with_subcategory: number;
  pattern?: string | null;
};

type OnboardingStep = { location: string; step: number };

/**
 * Spread into a step to set these to null, so that a merge doesn't carry over values from an
 * earlier step.
 */
export const stillUnknown = {
  type: null,
  ad_id: null,
  photos: null,
  characters_title: null,
  characters_description: null,
  filled_fields: null,
  transaction_id: null,
};

const sendCreationStep = (params: AnalyticsParams, replace: boolean) => {
  addPersistAnalyticsCreationAdData(AnalyticsEventsEnum.AD_PUBLISH, params, replace);
  triggerYandexAnalyticsEvent(YandexAnalitycsEventType.CREATE_AD, params);
};

/**
 * Builds the action from the kind and the number: skipping step 2 gives `skip_2`.
 */
const sendOnboardingStep = (kind: 'step' | 'skip', { location, step }: OnboardingStep) =>
  addAnalyticsEvent(AnalyticsEventsEnum.ONBOARDING, { location, action: `${kind}_${step}` });

export const analyticsLogEvent = {
  createAdStart: ({ location, with_subcategory, pattern }: CreationStep & { location: string }) =>
    sendCreationStep(
      {
        location,
        pattern,
        with_subcategory,
        action: AnalyticsActionsEnum.START,
        category: null,
        subcategory: null,
        offer_type: null,
        ...stillUnknown,
      },
      true,
    ),

  // Replaces what the start step stored, so the location has to be given again. An empty
  // `categoryId` is reported as 0.
  createAdCategory: ({
    location,
    with_subcategory,
    categoryId,
    pattern,
  }: CreationStep & { location?: string; categoryId: string | number }) =>
    sendCreationStep(
      {
        location,
        action: AnalyticsActionsEnum.CATEGORY,
        category: Number(categoryId),
        subcategory: null,
        offer_type: null,
        ...stillUnknown,
        with_subcategory,
        pattern: pattern ?? null,
      },
      true,
    ),

  // Location and category come from the stored parameters: after category 0 in 'cabinet', the id
  // '12' sends both again with subcategory 12.
  createAdSubcategory: ({
    subcategoryId,
    with_subcategory,
    pattern,
  }: CreationStep & { subcategoryId: string | number }) =>
    sendCreationStep(
      {
        action: AnalyticsActionsEnum.SUBCATEGORY,
        subcategory: Number(subcategoryId),
        offer_type: null,
        ...stillUnknown,
        with_subcategory,
        pattern: pattern ?? null,
      },
      false,
    ),

  /** Steps count from 1. */
  showOnboardingStep: (step: OnboardingStep) => sendOnboardingStep('step', step),
  skipOnboardingStep: (step: OnboardingStep) => sendOnboardingStep('skip', step),
};
