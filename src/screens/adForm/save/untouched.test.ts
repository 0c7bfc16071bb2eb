/** @jest-environment node */
import path from 'node:path';
import type { GetAllAdDataQuery } from '@/graphql/generated';
import { getFormatData } from '../load/getFormatData';
import { readGroups } from '../readGroups';
import { formatFeaturesNew } from './formatFeaturesNew';

type Advert = { id: string; ownerId: string; subcategoryId: number; features: Record<string, unknown> };

// by `require`: the sandbox isn't part of the app's TypeScript project
const { createTestClient } = require(path.resolve('sandbox/services/gateway/testClient.ts'));

/** Ignores what the form changes by itself: it adds English texts and missing `false` values, and keeps ten photos. */
const contentOf = (features: Advert['features'], id: string) => {
  const value = features[id];
  // The replacer first gets the whole value, under an empty key. A feature that is just `false`
  // therefore gives undefined, the same as a missing feature.
  return JSON.stringify(Array.isArray(value) ? value.slice(0, 10) : value, (key, member) =>
    key === 'en' || member === false ? undefined : member,
  );
};

// Loads each advert with the form's query, turns it into form values, sends these back unedited
// and compares the stored features with the earlier ones.
test('saving an advert without editing it changes nothing', async () => {
  const { run, state } = createTestClient();
  // companies of the business site have no form
  const adverts = Object.values<Advert>(state.adverts).filter(({ ownerId }) => state.accounts[ownerId]);
  const changes: unknown[] = [];

  for (const { id, ownerId, subcategoryId, features } of adverts) {
    const { login, businessPlan } = state.accounts[ownerId];
    const place = { adId: id, categoryId: subcategoryId };
    const { data }: { data: GetAllAdDataQuery } = await run(
      'GetAllAdData',
      { AdFormInput: { id }, AdPackagesInput: place, Ad_FreeAdInput: place, withPackages: true },
      login,
    );
    const { formFields } = getFormatData({
      groups: readGroups(data.getAdForm?.groups as never),
      phones: data.myAccount?.phones ?? [],
    });
    const input = { id, features: formatFeaturesNew(formFields, false, !!businessPlan) };
    const { errors } = await run('UpsertAd', { input }, login);

    const after = state.adverts[id].features;
    // The keys of both sides are joined, so a feature that the save dropped is noticed as well as
    // one that it added.
    for (const feature of Object.keys({ ...features, ...after }))
      if (contentOf(features, feature) !== contentOf(after, feature))
        changes.push([id, feature, features[feature], after[feature]]);
    if (errors) changes.push([id, errors]);
  }
  // The differences are collected and compared once after the loop, so a failure shows them for
  // every advert and not just for the first.
  expect(changes).toEqual([]);
  // With few or no adverts the check above would pass without having tested much.
  expect(adverts.length).toBeGreaterThan(100);
});
