// Written by `npm run codegen`: change the .graphql files instead.
/* eslint-disable */
/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
import type * as Types from '../config/schemaTypes';

import { gql } from './gql';
import * as Apollo from '@apollo/client';
const defaultOptions = {} as const;
export type GetAccountByLoginQueryVariables = Exact<{
  input: string;
}>;


export type GetAccountByLoginQuery = { getAccountByLogin: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null };

export type GetAccountByIdQueryVariables = Exact<{
  input: string;
}>;


export type GetAccountByIdQuery = { getAccountById: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null };

export type ProfileQueryVariables = Exact<{
  input: Types.Profile_GetProfileRequestInput;
}>;


export type ProfileQuery = { profile: { id: string, coverImage: string | null } | null };

export type UserPhoneNumbersQueryVariables = Exact<{
  input: string;
}>;


export type UserPhoneNumbersQuery = { userPhoneNumbers: { phoneNumbers: Array<{ number: string | null, nationalNumber: string | null, countryCode: string | null }> | null } | null };

export type GetProfileAdsQueryVariables = Exact<{
  input?: Types.Ads_ProfileInput | null | undefined;
}>;


export type GetProfileAdsQuery = { profileAds: { count: number | null, ads: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type OwnProfileQueryVariables = Exact<{ [key: string]: never; }>;


export type OwnProfileQuery = { ownProfile: { id: string, currency: string | null, coverImage: string | null, hideAutoRepublishPopup: boolean | null } | null };

export type GetUserTrackingIdQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUserTrackingIdQuery = { getUserTrackingID: { userTrackingId: string | null } | null };

export type UpsertProfileMutationVariables = Exact<{
  input: Types.Profile_UpsertProfileRequestInput;
}>;


export type UpsertProfileMutation = { upsertProfile: { id: string, currency: string | null, coverImage: string | null, hideAutoRepublishPopup: boolean | null } | null };

export type AdFormFeatureFragmentFragment = { id: number, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null };

export type AdFormControlsFragmentFragment = { type: Types.ControlType | null, title: string | null, units: Array<Types.Unit> | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, infoBox: string | null, bargain: boolean | null, downPayment: boolean | null, feature: { id: number, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null } | null, value: { id: number, type: Types.FeatureType | null, value: unknown } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null };

export type AdFormGroupFragmentFragment = { title: string | null, collapsed: Types.ControlGroupCollapseOption | null, controls: Array<{ type: Types.ControlType | null, title: string | null, units: Array<Types.Unit> | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, infoBox: string | null, bargain: boolean | null, downPayment: boolean | null, feature: { id: number, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null } | null, value: { id: number, type: Types.FeatureType | null, value: unknown } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null };

export type ProductsFragmentFragment = { productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null };

export type AdvertBundlePackageFragmentFragment = { id: string, alias: Types.PackageAlias | null, description: string | null, price: number | null, hash: string | null, duration: number | null, animation: { enabled: boolean | null } | null, frameAndAnimation: { enabled: boolean | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null } | null, benefits: Array<{ icon: string | null, description: { ro: string | null, ru: string | null, key: string | null } | null }> | null };

export type GetAllAdDataQueryVariables = Exact<{
  AdFormInput?: Types.Ad_GetAdFormInput | null | undefined;
  AdPackagesInput: Types.Ad_GetPackagesInput;
  Ad_FreeAdInput?: Types.Ad_FreeAdRestrictionInput | null | undefined;
  withPackages: boolean;
}>;


export type GetAllAdDataQuery = { getAdForm: { categoryId: number | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, groups: Array<{ title: string | null, collapsed: Types.ControlGroupCollapseOption | null, controls: Array<{ units: Array<Types.Unit> | null, priceModes: Array<Types.PriceMode> | null, type: Types.ControlType | null, title: string | null, bargain: boolean | null, downPayment: boolean | null, measurements: Array<Types.Unit> | null, tooltip: { translated: string | null } | null, validator: { required: boolean | null, regexp: string | null, range: { min: number | null, max: number | null } | null } | null, value: { id: number, type: Types.FeatureType | null, value: unknown } | null, feature: { id: number, childId: number | null, parentId: number | null, type: Types.FeatureType | null, options: Array<{ id: number, isTop: boolean | null, title: { translated: string | null } | null }> | null } | null }> | null }> | null } | null, getPackages?: { packages: Array<{ id: string, alias: Types.PackageAlias | null, description: string | null, price: number | null, hash: string | null, duration: number | null, animation: { enabled: boolean | null } | null, frameAndAnimation: { enabled: boolean | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null } | null, benefits: Array<{ icon: string | null, description: { ro: string | null, ru: string | null, key: string | null } | null }> | null }> | null } | null, freeAdRestriction: { freeAdsLimit: number | null, freeAdsCount: number | null, freeAd: boolean | null, publishDate: number | string | null } | null, myAccount: { phones: Array<{ number: string | null, nationalNumber: string | null, countryCode: string | null, verificationDate: number | string | null, isInternational: boolean | null }> | null } | null };

export type GetAdFormQueryVariables = Exact<{
  input?: Types.Ad_GetAdFormInput | null | undefined;
}>;


export type GetAdFormQuery = { getAdForm: { categoryId: number | null, groups: Array<{ title: string | null, collapsed: Types.ControlGroupCollapseOption | null, controls: Array<{ type: Types.ControlType | null, title: string | null, units: Array<Types.Unit> | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, infoBox: string | null, bargain: boolean | null, downPayment: boolean | null, feature: { id: number, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null } | null, value: { id: number, type: Types.FeatureType | null, value: unknown } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null }> | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null } | null };

export type AdFormValidationQueryVariables = Exact<{
  input?: Types.Ad_GetAdFormInput | null | undefined;
}>;


export type AdFormValidationQuery = { getAdForm: { categoryId: number | null, groups: Array<{ controls: Array<{ type: Types.ControlType | null, title: string | null, validator: { required: boolean | null, regexp: string | null, range: { min: number | null, max: number | null } | null } | null, feature: { id: number, type: Types.FeatureType | null } | null }> | null }> | null } | null };

export type GetPackagesQueryVariables = Exact<{
  input?: Types.Ad_GetPackagesInput | null | undefined;
}>;


export type GetPackagesQuery = { getPackages: { packages: Array<{ id: string, alias: Types.PackageAlias | null, description: string | null, price: number | null, hash: string | null, duration: number | null, animation: { enabled: boolean | null } | null, frameAndAnimation: { enabled: boolean | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null } | null, benefits: Array<{ icon: string | null, description: { ro: string | null, ru: string | null, key: string | null } | null }> | null }> | null } | null };

export type UpsertAdMutationVariables = Exact<{
  input?: Types.Ad_AdInput | null | undefined;
}>;


export type UpsertAdMutation = { upsertAd: { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
        | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
        | Record<PropertyKey, never>
       | null, booster:
        | { enable: boolean | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
      | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null } | null };

export type UpsertDraftAdMutationVariables = Exact<{
  input?: Types.Ad_AdInput | null | undefined;
}>;


export type UpsertDraftAdMutation = { upsertDraftAd: { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
        | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
        | Record<PropertyKey, never>
       | null, booster:
        | { enable: boolean | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
      | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null } | null };

export type AdPremoderateMutationVariables = Exact<{
  input: Types.AutoModeration_AdForPremoderationInput;
}>;


export type AdPremoderateMutation = { adPremoderate: { responses: Array<{ featureId: number | null, errorMessage: string | null }> | null } | null };

export type DisplayProductsFragmentFragment = { booster:
    | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
    | Record<PropertyKey, never>
   | null, label:
    | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
    | Record<PropertyKey, never>
   | null, frame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animation:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animationAndFrame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null };

export type BoosterFragment = { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null };

export type LabelFragment = { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null };

export type FrameFragment = { enable: boolean | null };

export type AnimationFragment = { enable: boolean | null };

export type AnimationAndFrameFragment = { enable: boolean | null };

export type PackageProductFragmentFragment = { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
    | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
    | Record<PropertyKey, never>
   | null, booster:
    | { enable: boolean | null, republish: boolean | null }
    | Record<PropertyKey, never>
   | null, label:
    | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
    | Record<PropertyKey, never>
   | null, frame:
    | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
    | Record<PropertyKey, never>
   | null, animation:
    | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
    | Record<PropertyKey, never>
   | null, animationAndFrame:
    | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
    | Record<PropertyKey, never>
   | null };

export type DisplayPackageProductsFragmentFragment = { autoRepublish:
    | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
    | Record<PropertyKey, never>
   | null, booster:
    | { enable: boolean | null, republish: boolean | null }
    | Record<PropertyKey, never>
   | null, label:
    | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
    | Record<PropertyKey, never>
   | null, frame:
    | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
    | Record<PropertyKey, never>
   | null, animation:
    | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
    | Record<PropertyKey, never>
   | null, animationAndFrame:
    | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
    | Record<PropertyKey, never>
   | null };

export type PackageAutoRepublishFragment = { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null };

export type PackageLabelFragment = { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null };

export type PackageFrameFragment = { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null };

export type PackageAnimationFragment = { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null };

export type PackageAnimationAndFrameFragment = { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null };

export type PackageFragmentFragment = { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null };

export type AutorepublishSettingsFragmentFragment = { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null };

export type AccountFragmentFragment = { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null };

export type AdvertGroupFragmentFragment = { title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null };

export type AdvertControlFragmentFragment = { type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null };

export type AdvertStateFragmentFragment = { state: Types.Ad_State | null };

export type AdvertFullFragmentFragment = { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
      | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
      | Record<PropertyKey, never>
     | null, booster:
      | { enable: boolean | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
      | Record<PropertyKey, never>
     | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
    | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
    | Record<PropertyKey, never>
   | null, label:
    | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
    | Record<PropertyKey, never>
   | null, frame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animation:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animationAndFrame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null };

export type AdvertFeaturesFragment = { images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null };

export type AdvertSmallFragmentFragment = { id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
    | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
    | Record<PropertyKey, never>
   | null, label:
    | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
    | Record<PropertyKey, never>
   | null, frame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animation:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animationAndFrame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null };

export type CabinetCategoryFragmentFragment = { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null } | null } | null };

export type CabinetAdvertFragmentFragment = { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null } | null } | null } | null, owner: { id: string } | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
      | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
      | Record<PropertyKey, never>
     | null, booster:
      | { enable: boolean | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
      | Record<PropertyKey, never>
     | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
    | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
    | Record<PropertyKey, never>
   | null, label:
    | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
    | Record<PropertyKey, never>
   | null, frame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animation:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animationAndFrame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null };

export type AdvertProductsFragment = { package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
      | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
      | Record<PropertyKey, never>
     | null, booster:
      | { enable: boolean | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
      | Record<PropertyKey, never>
     | null } | null, booster:
    | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
    | Record<PropertyKey, never>
   | null, label:
    | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
    | Record<PropertyKey, never>
   | null, frame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animation:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null, animationAndFrame:
    | { enable: boolean | null }
    | Record<PropertyKey, never>
   | null };

export type AdvertQueryVariables = Exact<{
  input: Types.AdvertInput;
}>;


export type AdvertQuery = { advert: { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
        | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
        | Record<PropertyKey, never>
       | null, booster:
        | { enable: boolean | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
      | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null } | null };

export type GetAdsByIdsQueryVariables = Exact<{
  input?: Types.Ad_AdIDsInput | null | undefined;
}>;


export type GetAdsByIdsQuery = { getAdsByIds: { ads: Array<{ id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
          | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
          | Record<PropertyKey, never>
         | null, booster:
          | { enable: boolean | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type GetSmallAdsByIdsQueryVariables = Exact<{
  input?: Types.Ad_AdIDsInput | null | undefined;
}>;


export type GetSmallAdsByIdsQuery = { getAdsByIds: { ads: Array<{ id: string, title: string | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
          | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
          | Record<PropertyKey, never>
         | null, booster:
          | { enable: boolean | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type AdViewsQueryVariables = Exact<{
  input: Types.Views_AdViewsRequestInput;
}>;


export type AdViewsQuery = { adViews: { today: number | null, sinceRepublish: number | null, total: number | null } | null };

export type GetMainCurrenciesRatesQueryVariables = Exact<{ [key: string]: never; }>;


export type GetMainCurrenciesRatesQuery = { getMainCurrenciesRates: { mainCurrenciesRates: Array<{ key: Types.Rates_MainCurrency | null, ratios: Array<{ key: Types.Rates_MainCurrency | null, value: number | null }> | null }> | null } | null };

export type ComplaintReasonsListQueryVariables = Exact<{
  input: Types.Complaints_GetReasonsRequestInput;
}>;


export type ComplaintReasonsListQuery = { complaints_ReasonsList: { canComplaint: boolean | null, reasons: Array<{ id: string, requiredDescription: boolean | null, allowedFiles: Types.Complaints_AllowedFiles | null, title: { ro: string | null, ru: string | null, key: string | null } | null }> | null } | null };

export type UpsertViewMutationVariables = Exact<{
  input: Types.Views_UpsertViewRequest;
}>;


export type UpsertViewMutation = { upsertView: boolean | null };

export type ViewedAdMutationVariables = Exact<{
  input: Types.Views_CreateAdViewInput;
}>;


export type ViewedAdMutation = { viewedAd: boolean | null };

export type AddComplaintMutationVariables = Exact<{
  input: Types.Complaints_CreateComplaintInput;
  dateFormat?: Types.DatetimeFormat | null | undefined;
}>;


export type AddComplaintMutation = { addComplaint: { id: string, adId: string | null, adOwnerId: string | null, reasonId: string | null, description: string | null, posted: number | string | null, moderated: number | string | null, files: Array<string> | null, judgement: string | null, count: number | null, complaintAuthor: { login: string | null, userId: string | null } | null, reason: { id: string, requiredDescription: boolean | null, allowedFiles: Types.Complaints_AllowedFiles | null, title: { ro: string | null, ru: string | null, key: string | null } | null } | null, moderator: { login: string | null, userId: string | null } | null } | null };

export type AdvertBoosterFragmentFragment = { booster:
    | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
    | Record<PropertyKey, never>
   | null };

export type GetBoostersSettingsQueryVariables = Exact<{
  input?: Types.Ad_AdIDsInput | null | undefined;
}>;


export type GetBoostersSettingsQuery = { getBoostersSettings: { boosters: Array<{ minClickPrice: number | null, maxClickPrice: number | null, minDailyLimit: number | null, booster: { id: string, budget: number | null, clickPrice: number | null, state: Types.Ad_BoosterState | null, dailyLimit: number | null, period: number | null, republish: boolean | null, totalClicks: number | null } | null }> | null } | null };

export type UpsertBoostersMutationVariables = Exact<{
  input?: Types.Ad_UpsertBoostersInput | null | undefined;
}>;


export type UpsertBoostersMutation = { upsertBoosters: { boosters: Array<{ id: string, state: Types.Ad_BoosterState | null, clickPrice: number | null, dailyLimit: number | null, totalClicks: number | null, budget: number | null, period: number | null, republish: boolean | null }> | null } | null };

export type StopBoostersMutationVariables = Exact<{
  input?: Types.Ad_AdIDsInput | null | undefined;
}>;


export type StopBoostersMutation = { stopBoosters: { boosters: Array<{ id: string, state: Types.Ad_BoosterState | null, clickPrice: number | null, budget: number | null, dailyLimit: number | null, period: number | null, republish: boolean | null, ad: { id: string } | null }> | null } | null };

export type RedirectFragmentFragment = { filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null };

export type CategorySmallFragmentFragment = { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null };

export type CategorySmallAdvertFragment = { id: number, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, icon: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null };

export type FilterFragmentFragment = { id: number, type: Types.FilterType | null, units: Array<Types.Unit> | null, hasSearch: boolean | null, title: { translated: string | null } | null };

export type LabelFragmentFragment = { id: number, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, background: { r: number, g: number, b: number, a: number } | null, gradient: { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null } | null };

export type AutoRepublishFragmentFragment = { count: number | null, totalCount: number | null, enabled: boolean | null, icon: string | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null, description: { key: string | null, ro: string | null, ru: string | null } | null };

export type PackageBoosterFragmentFragment = { enabled: boolean | null, dailyBudget: number | null, clickPrice: number | null, icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null };

export type BundlePackageFragmentFragment = { id: string, alias: Types.PackageAlias | null, price: number | null, hash: string | null, duration: number | null, oldPrice: number | null, description: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null, icon: string | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, booster: { enabled: boolean | null, dailyBudget: number | null, clickPrice: number | null, icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, benefits: Array<{ icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null }> | null };

export type ControlFragmentFragment = { type: Types.ControlType | null, units: Array<Types.Unit> | null, icon: string | null, infoBox: string | null, withLink: boolean | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, shortTitle: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null };

export type GroupFragmentFragment = { collapsed: Types.ControlGroupCollapseOption | null, place: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, controls: Array<{ type: Types.ControlType | null, units: Array<Types.Unit> | null, icon: string | null, infoBox: string | null, withLink: boolean | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, shortTitle: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null };

export type CategoryFieldFragmentFragment = { id: number, access: string | null, url: string | null, icon: string | null, paid: boolean | null, type: Types.CategoryType | null, symlinkTo: number | null, column: number | null, availableViews: Array<string> | null, iconWhite: string | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, groups: Array<{ collapsed: Types.ControlGroupCollapseOption | null, place: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, controls: Array<{ type: Types.ControlType | null, units: Array<Types.Unit> | null, icon: string | null, infoBox: string | null, withLink: boolean | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, shortTitle: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null }> | null, categories: Array<{ id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, redirect: { category: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null, prices: { boosterMin: number | null } | null, limits: { freeAds: number | null, preModeration: boolean | null, isAgeRestriction: boolean | null } | null, bundle: { businessPlans: Array<Types.Accounts_BusinessPlan> | null, dates: { edited: { seconds: number | null, nanos: number | null } | null, added: { seconds: number | null, nanos: number | null } | null } | null, packages: Array<{ id: string, alias: Types.PackageAlias | null, price: number | null, hash: string | null, duration: number | null, oldPrice: number | null, description: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null, icon: string | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, booster: { enabled: boolean | null, dailyBudget: number | null, clickPrice: number | null, icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, benefits: Array<{ icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null }> | null }> | null } | null, labels: Array<{ id: number, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, background: { r: number, g: number, b: number, a: number } | null, gradient: { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null } | null }> | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, titleFeatures: { delimiter: string | null, featureIds: Array<number> | null } | null };

export type CategoryFragmentFragment = { id: number, access: string | null, url: string | null, icon: string | null, paid: boolean | null, type: Types.CategoryType | null, column: number | null, availableViews: Array<string> | null, iconWhite: string | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, categories: Array<{ id: number, access: string | null, url: string | null, icon: string | null, paid: boolean | null, type: Types.CategoryType | null, symlinkTo: number | null, column: number | null, availableViews: Array<string> | null, iconWhite: string | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, groups: Array<{ collapsed: Types.ControlGroupCollapseOption | null, place: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, controls: Array<{ type: Types.ControlType | null, units: Array<Types.Unit> | null, icon: string | null, infoBox: string | null, withLink: boolean | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, shortTitle: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null }> | null, categories: Array<{ id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, redirect: { category: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null, prices: { boosterMin: number | null } | null, limits: { freeAds: number | null, preModeration: boolean | null, isAgeRestriction: boolean | null } | null, bundle: { businessPlans: Array<Types.Accounts_BusinessPlan> | null, dates: { edited: { seconds: number | null, nanos: number | null } | null, added: { seconds: number | null, nanos: number | null } | null } | null, packages: Array<{ id: string, alias: Types.PackageAlias | null, price: number | null, hash: string | null, duration: number | null, oldPrice: number | null, description: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null, icon: string | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, booster: { enabled: boolean | null, dailyBudget: number | null, clickPrice: number | null, icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, benefits: Array<{ icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null }> | null }> | null } | null, labels: Array<{ id: number, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, background: { r: number, g: number, b: number, a: number } | null, gradient: { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null } | null }> | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, titleFeatures: { delimiter: string | null, featureIds: Array<number> | null } | null }> | null, groups: Array<{ collapsed: Types.ControlGroupCollapseOption | null, place: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, controls: Array<{ type: Types.ControlType | null, units: Array<Types.Unit> | null, icon: string | null, infoBox: string | null, withLink: boolean | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, shortTitle: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null }> | null, filters: Array<{ id: number, type: Types.FilterType | null, units: Array<Types.Unit> | null, hasSearch: boolean | null, title: { translated: string | null } | null }> | null, prices: { boosterMin: number | null } | null, limits: { freeAds: number | null, preModeration: boolean | null, isAgeRestriction: boolean | null } | null, parent: { id: number, access: string | null, url: string | null, icon: string | null, paid: boolean | null, type: Types.CategoryType | null, symlinkTo: number | null, column: number | null, availableViews: Array<string> | null, iconWhite: string | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, groups: Array<{ collapsed: Types.ControlGroupCollapseOption | null, place: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, controls: Array<{ type: Types.ControlType | null, units: Array<Types.Unit> | null, icon: string | null, infoBox: string | null, withLink: boolean | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, shortTitle: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null }> | null, categories: Array<{ id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, redirect: { category: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null, prices: { boosterMin: number | null } | null, limits: { freeAds: number | null, preModeration: boolean | null, isAgeRestriction: boolean | null } | null, bundle: { businessPlans: Array<Types.Accounts_BusinessPlan> | null, dates: { edited: { seconds: number | null, nanos: number | null } | null, added: { seconds: number | null, nanos: number | null } | null } | null, packages: Array<{ id: string, alias: Types.PackageAlias | null, price: number | null, hash: string | null, duration: number | null, oldPrice: number | null, description: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null, icon: string | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, booster: { enabled: boolean | null, dailyBudget: number | null, clickPrice: number | null, icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, benefits: Array<{ icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null }> | null }> | null } | null, labels: Array<{ id: number, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, background: { r: number, g: number, b: number, a: number } | null, gradient: { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null } | null }> | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, titleFeatures: { delimiter: string | null, featureIds: Array<number> | null } | null } | null, bundle: { businessPlans: Array<Types.Accounts_BusinessPlan> | null, dates: { edited: { seconds: number | null, nanos: number | null } | null, added: { seconds: number | null, nanos: number | null } | null } | null, packages: Array<{ id: string, alias: Types.PackageAlias | null, price: number | null, hash: string | null, duration: number | null, oldPrice: number | null, description: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null, icon: string | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, booster: { enabled: boolean | null, dailyBudget: number | null, clickPrice: number | null, icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, benefits: Array<{ icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null }> | null }> | null } | null, labels: Array<{ id: number, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, background: { r: number, g: number, b: number, a: number } | null, gradient: { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null } | null }> | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, titleFeatures: { delimiter: string | null, featureIds: Array<number> | null } | null };

export type CategoryTreeQueryVariables = Exact<{
  input: Types.GetCategoryTreeRequestInput;
}>;


export type CategoryTreeQuery = { categoryTree: { categories: Array<{ id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null }> | null } | null };

export type GetCategoryTreeQueryVariables = Exact<{
  input: Types.GetCategoryTreeRequestInput;
}>;


export type GetCategoryTreeQuery = { categoryTree: { categories: Array<{ id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, categories: Array<{ id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null }> | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null }> | null } | null };

export type SubCategoryTreeQueryVariables = Exact<{
  input: Types.GetCategoryTreeRequestInput;
}>;


export type SubCategoryTreeQuery = { categoryTree: { id: number, access: string | null, url: string | null, icon: string | null, paid: boolean | null, type: Types.CategoryType | null, column: number | null, availableViews: Array<string> | null, iconWhite: string | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, categories: Array<{ id: number, access: string | null, url: string | null, icon: string | null, paid: boolean | null, type: Types.CategoryType | null, symlinkTo: number | null, column: number | null, availableViews: Array<string> | null, iconWhite: string | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, groups: Array<{ collapsed: Types.ControlGroupCollapseOption | null, place: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, controls: Array<{ type: Types.ControlType | null, units: Array<Types.Unit> | null, icon: string | null, infoBox: string | null, withLink: boolean | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, shortTitle: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null }> | null, categories: Array<{ id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, redirect: { category: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null, prices: { boosterMin: number | null } | null, limits: { freeAds: number | null, preModeration: boolean | null, isAgeRestriction: boolean | null } | null, bundle: { businessPlans: Array<Types.Accounts_BusinessPlan> | null, dates: { edited: { seconds: number | null, nanos: number | null } | null, added: { seconds: number | null, nanos: number | null } | null } | null, packages: Array<{ id: string, alias: Types.PackageAlias | null, price: number | null, hash: string | null, duration: number | null, oldPrice: number | null, description: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null, icon: string | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, booster: { enabled: boolean | null, dailyBudget: number | null, clickPrice: number | null, icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, benefits: Array<{ icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null }> | null }> | null } | null, labels: Array<{ id: number, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, background: { r: number, g: number, b: number, a: number } | null, gradient: { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null } | null }> | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, titleFeatures: { delimiter: string | null, featureIds: Array<number> | null } | null }> | null, groups: Array<{ collapsed: Types.ControlGroupCollapseOption | null, place: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, controls: Array<{ type: Types.ControlType | null, units: Array<Types.Unit> | null, icon: string | null, infoBox: string | null, withLink: boolean | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, shortTitle: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null }> | null, filters: Array<{ id: number, type: Types.FilterType | null, units: Array<Types.Unit> | null, hasSearch: boolean | null, title: { translated: string | null } | null }> | null, prices: { boosterMin: number | null } | null, limits: { freeAds: number | null, preModeration: boolean | null, isAgeRestriction: boolean | null } | null, parent: { id: number, access: string | null, url: string | null, icon: string | null, paid: boolean | null, type: Types.CategoryType | null, symlinkTo: number | null, column: number | null, availableViews: Array<string> | null, iconWhite: string | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, groups: Array<{ collapsed: Types.ControlGroupCollapseOption | null, place: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, controls: Array<{ type: Types.ControlType | null, units: Array<Types.Unit> | null, icon: string | null, infoBox: string | null, withLink: boolean | null, priceModes: Array<Types.PriceMode> | null, measurements: Array<Types.Unit> | null, bargain: boolean | null, downPayment: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, displayOptions: { height: number | null, width: number | null, offsetRight: number | null, offsetLeft: number | null, searchInOptions: boolean | null } | null, validator: { regexp: string | null, required: boolean | null, range: { min: number | null, max: number | null } | null } | null, shortTitle: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, tooltip: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null }> | null, categories: Array<{ id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, redirect: { category: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null, prices: { boosterMin: number | null } | null, limits: { freeAds: number | null, preModeration: boolean | null, isAgeRestriction: boolean | null } | null, bundle: { businessPlans: Array<Types.Accounts_BusinessPlan> | null, dates: { edited: { seconds: number | null, nanos: number | null } | null, added: { seconds: number | null, nanos: number | null } | null } | null, packages: Array<{ id: string, alias: Types.PackageAlias | null, price: number | null, hash: string | null, duration: number | null, oldPrice: number | null, description: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null, icon: string | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, booster: { enabled: boolean | null, dailyBudget: number | null, clickPrice: number | null, icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, benefits: Array<{ icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null }> | null }> | null } | null, labels: Array<{ id: number, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, background: { r: number, g: number, b: number, a: number } | null, gradient: { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null } | null }> | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, titleFeatures: { delimiter: string | null, featureIds: Array<number> | null } | null } | null, bundle: { businessPlans: Array<Types.Accounts_BusinessPlan> | null, dates: { edited: { seconds: number | null, nanos: number | null } | null, added: { seconds: number | null, nanos: number | null } | null } | null, packages: Array<{ id: string, alias: Types.PackageAlias | null, price: number | null, hash: string | null, duration: number | null, oldPrice: number | null, description: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, autoRepublish: { count: number | null, totalCount: number | null, enabled: boolean | null, icon: string | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, booster: { enabled: boolean | null, dailyBudget: number | null, clickPrice: number | null, icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null } | null, benefits: Array<{ icon: string | null, description: { key: string | null, ro: string | null, ru: string | null } | null }> | null }> | null } | null, labels: Array<{ id: number, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, background: { r: number, g: number, b: number, a: number } | null, gradient: { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null } | null }> | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, titleFeatures: { delimiter: string | null, featureIds: Array<number> | null } | null } | null };

export type GetCategoryQueryVariables = Exact<{
  input: Types.GetCategoryRequestInput;
}>;


export type GetCategoryQuery = { category: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, admixer: { ios: { categoryZoneId: string | null } | null, android: { categoryZoneId: string | null } | null } | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null };

export type CategoryByIdQueryVariables = Exact<{
  input: Types.GetCategoryRequestInput;
}>;


export type CategoryByIdQuery = { category: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, type: Types.CategoryType | null, url: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, type: Types.CategoryType | null, url: string | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null };

export type CategoriesWithCountersQueryVariables = Exact<{
  input: Types.Ads_CategoriesWithCountersInput;
}>;


export type CategoriesWithCountersQuery = { categoriesWithCounters: { categoriesWithCounters: Array<{ id: number, title: string | null, url: string | null, icon: string | null, count: number | null, subcategoriesWithCounters: Array<{ id: number, title: string | null, url: string | null, count: number | null }> | null }> | null } | null };

export type GetFiltersQueryVariables = Exact<{
  input: Types.GetCategoryRequestInput;
}>;


export type GetFiltersQuery = { category: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, filters: Array<{ id: number, type: Types.FilterType | null, units: Array<Types.Unit> | null, hasSearch: boolean | null, features: Array<{ id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, hasChildren: boolean | null, title: { translated: string | null } | null }> | null, title: { translated: string | null } | null } | null, title: { translated: string | null } | null }> | null, title: { translated: string | null } | null } | null, title: { translated: string | null } | null }> | null, title: { translated: string | null } | null }> | null, title: { translated: string | null } | null }> | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null };

export type GetFeatureQueryVariables = Exact<{
  input: Types.FeatureRequestInput;
}>;


export type GetFeatureQuery = { feature: { id: number, type: Types.FeatureType | null, parentId: number | null, childId: number | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, options: Array<{ id: number, parentId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, parentId: number | null, hasChildren: boolean | null, title: { translated: string | null } | null }> | null, title: { translated: string | null } | null } | null, title: { translated: string | null } | null }> | null, title: { translated: string | null } | null } | null, title: { translated: string | null } | null }> | null, title: { translated: string | null } | null } | null, title: { translated: string | null } | null }> | null } | null };

export type GetFeatureOptionsQueryVariables = Exact<{
  input: Types.FeatureRequestInput;
}>;


export type GetFeatureOptionsQuery = { feature: { id: number, type: Types.FeatureType | null, parentId: number | null, childId: number | null, options: Array<{ id: number, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null };

export type UpsertViewCategoryMutationVariables = Exact<{
  input: Types.Views_CreatCategoryViewInput;
}>;


export type UpsertViewCategoryMutation = { viewedCategory: boolean | null };

export type FavoriteAdFragmentFragment = { adId: string, date: number | string | null, updated: number | string | null, note: string | null, id: string, reseted: number | string | null, ad: { id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
      | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null } | null };

export type FavoriteAdSmallFragmentFragment = { adId: string, date: number | string | null, updated: number | string | null, note: string | null, id: string, ad: { id: string, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null } | null };

export type FavoriteCategoryFragment = { count: number | null, category: { id: number, title: { translated: string | null } | null } | null };

export type FavoritesQueryVariables = Exact<{
  input: Types.Favorites_ListRequestInput;
}>;


export type FavoritesQuery = { favorites: { count: number | null, favorites: Array<{ adId: string, date: number | string | null, updated: number | string | null, note: string | null, id: string, reseted: number | string | null, ad: { id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null } | null }> | null, categories: Array<{ count: number | null, subcategories: Array<{ count: number | null, category: { id: number, title: { translated: string | null } | null } | null }> | null, category: { id: number, title: { translated: string | null } | null } | null }> | null } | null };

export type GetOwnFavoritesQueryVariables = Exact<{ [key: string]: never; }>;


export type GetOwnFavoritesQuery = { ownFavorites: { favorites: Array<string> | null } | null };

export type CheckFavoritesQueryVariables = Exact<{
  input: Types.Favorites_CheckRequestInput;
}>;


export type CheckFavoritesQuery = { checkFavorites: { adIds: Array<string> | null } | null };

export type UpsertFavoriteMutationVariables = Exact<{
  input: Types.Favorites_UpsertRequestInput;
}>;


export type UpsertFavoriteMutation = { upsertFavorite: { adId: string, date: number | string | null, updated: number | string | null, note: string | null, id: string, ad: { id: string, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null } | null } | null };

export type DeleteFavoritesMutationVariables = Exact<{
  input: Types.Favorites_DeleteRequestInput;
}>;


export type DeleteFavoritesMutation = { deleteFavorites: boolean | null };

export type EventFragmentFragment = { date: number | string | null, type: Types.Event_Type | null, ip: string | null, adId: string | null, title: { ro: string | null, ru: string | null } | null };

export type OwnEventsQueryVariables = Exact<{
  input: Types.OwnEventsRequest;
}>;


export type OwnEventsQuery = { ownEvents: { count: number | null, events: Array<{ date: number | string | null, type: Types.Event_Type | null, ip: string | null, adId: string | null, title: { ro: string | null, ru: string | null } | null }> | null } | null };

export type HistoryAdvertQueryVariables = Exact<{
  input: Types.AdvertInput;
}>;


export type HistoryAdvertQuery = { advert: { id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
      | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null } | null };

export type UserViewsQueryVariables = Exact<{
  input: Types.Views_ListViewsRequest;
}>;


export type UserViewsQuery = { userViews: { count: number | null, viewedAds: Array<{ adIds: Array<string> | null, ads: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null }> | null }> | null } | null };

export type OwnSearchQueriesQueryVariables = Exact<{
  input: Types.OwnSearchQueriesRequest;
}>;


export type OwnSearchQueriesQuery = { ownSearchQueries: { count: number | null, searchQueries: Array<{ accountId: string | null, searchQuery: string | null, date: number | string | null }> | null } | null };

export type DeleteViewsMutationVariables = Exact<{ [key: string]: never; }>;


export type DeleteViewsMutation = { deleteViews: boolean | null };

export type ClearOwnSearchQueriesMutationVariables = Exact<{ [key: string]: never; }>;


export type ClearOwnSearchQueriesMutation = { clearOwnSearchQueries: boolean | null };

export type BannerFragmentFragment = { id: string, backgroundColor: string | null, images: Array<{ lang: string | null, imageUrl: string | null, destinationUrl: string | null, userId: string | null, text: string | null }> | null };

export type GetHomepageAdsQueryVariables = Exact<{
  BoostersInput: Types.Booster_ViewRequestInput;
  RecommendationsInput: Types.Recommendations_RecommendationsInput;
}>;


export type GetHomepageAdsQuery = { boostersRandomChunks: { chunks: Array<{ token: string | null, ads: Array<{ clickToken: string | null, ad: { id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
            | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
            | Record<PropertyKey, never>
           | null, label:
            | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
            | Record<PropertyKey, never>
           | null, frame:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null, animation:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null, animationAndFrame:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null } | null }> | null }> | null } | null, recommendations: { token: string | null, ads: Array<{ clickToken: string | null, ad: { id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null } | null }> | null } | null };

export type GetInfinityScrollAdsQueryVariables = Exact<{
  input: Types.Ads_InfinitScrollInput;
}>;


export type GetInfinityScrollAdsQuery = { infiniteScrollAds: { count: number | null, reseted: number | string | null, ads: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type GetBannersQueryVariables = Exact<{
  input: Types.BannersListRequestInput;
}>;


export type GetBannersQuery = { banners: { banners: Array<{ id: string, backgroundColor: string | null, images: Array<{ lang: string | null, imageUrl: string | null, destinationUrl: string | null, userId: string | null, text: string | null }> | null }> | null } | null };

export type CategoryProductsFragment = { products: Array<{ type: Types.ProductType | null, price: number | null, productId: string | null, available: boolean | null }> | null };

export type AdViewsFragmentFragment = { adId: string | null, total: number | null };

export type CabinetAdsQueryVariables = Exact<{
  input?: Types.Ads_CabinetInput | null | undefined;
}>;


export type CabinetAdsQuery = { cabinetAds: { ads: Array<{ id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null } | null } | null } | null, owner: { id: string } | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
          | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
          | Record<PropertyKey, never>
         | null, booster:
          | { enable: boolean | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null, counters: { all: number | null, active: number | null, not_active: number | null, draft: number | null, blocked: number | null, hidden: number | null } | null } | null };

export type AdsViewsQueryVariables = Exact<{
  input: Types.Views_AdsViewsRequestInput;
}>;


export type AdsViewsQuery = { adsViews: { views: Array<{ adId: string | null, total: number | null }> | null } | null };

export type DeleteAdsMutationVariables = Exact<{
  input?: Types.Ad_AdIDsInput | null | undefined;
}>;


export type DeleteAdsMutation = { deleteAds: boolean | null };

export type HideAdsMutationVariables = Exact<{
  input?: Types.Ad_AdIDsInput | null | undefined;
}>;


export type HideAdsMutation = { hideAds: { ads: Array<{ id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null } | null } | null } | null, owner: { id: string } | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
          | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
          | Record<PropertyKey, never>
         | null, booster:
          | { enable: boolean | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type ShowAdsMutationVariables = Exact<{
  input?: Types.Ad_AdIDsInput | null | undefined;
}>;


export type ShowAdsMutation = { showAds: { ads: Array<{ id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null } | null } | null } | null, owner: { id: string } | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
          | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
          | Record<PropertyKey, never>
         | null, booster:
          | { enable: boolean | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type GetAdProductSettingsQueryVariables = Exact<{
  input?: Types.Ad_ProductSettingsInput | null | undefined;
}>;


export type GetAdProductSettingsQuery = { getAdProductSettings: { cash: number | null, selectedProduct: { id: string | null, duration: number | null, labelId: number | null, state: Types.Ad_ProductState | null, price: number | null, activeUntil: number | string | null } | null, ad: { package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
          | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
          | Record<PropertyKey, never>
         | null, booster:
          | { enable: boolean | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null } | null } | null, availableProducts: Array<{ productId: string | null, order: number | null, price: number | null, available: boolean | null, labelProductData: { label: number | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null } | null } | null, listHighlightingData: { title: string | null } | null }> | null } | null };

export type ProductInfoQueryVariables = Exact<{
  input?: Types.Ad_ProductInfoInput | null | undefined;
}>;


export type ProductInfoQuery = { productInfo: { product: Array<{ price: number | null, available: boolean | null, adId: string | null, title: string | null, labelId: number | null, note: string | null, id: string | null } | null> | null } | null };

export type MultiProductsInfoQueryVariables = Exact<{
  input?: Types.Ad_MultiProductInfoInput | null | undefined;
}>;


export type MultiProductsInfoQuery = { multiProductInfo: { product: Array<{ price: number | null, available: boolean | null, title: string | null, labelId: number | null, adId: string | null, note: string | null, id: string | null } | null> | null } | null };

export type BuyAdProductMutationVariables = Exact<{
  input?: Types.Ad_BuyAdProductInput | null | undefined;
}>;


export type BuyAdProductMutation = { buyAdProduct: { adWithTransaction: { ad: { id: string, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null } | null, transactionInfo: { id: string } | null } | null } | null };

export type StopAdProductMutationVariables = Exact<{
  input?: Types.Ad_StopProductInput | null | undefined;
}>;


export type StopAdProductMutation = { stopAdProduct: { id: string, booster:
      | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null } | null };

export type GetBoostersChunksQueryVariables = Exact<{
  input: Types.Booster_ViewRequestInput;
}>;


export type GetBoostersChunksQuery = { boostersRandomChunks: { chunks: Array<{ token: string | null, ads: Array<{ clickToken: string | null, ad: { id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
            | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
            | Record<PropertyKey, never>
           | null, label:
            | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
            | Record<PropertyKey, never>
           | null, frame:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null, animation:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null, animationAndFrame:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null } | null }> | null }> | null } | null };

export type GetRecommendationsQueryVariables = Exact<{
  input: Types.Recommendations_RecommendationsInput;
}>;


export type GetRecommendationsQuery = { recommendations: { token: string | null, ads: Array<{ clickToken: string | null, ad: { id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null } | null }> | null } | null };

export type RegisterBoosterImpressionMutationVariables = Exact<{
  input: Types.Booster_RegisterTokenRequestInput;
}>;


export type RegisterBoosterImpressionMutation = { registerBoosterImpressions: boolean | null };

export type RegisterBoosterClickMutationVariables = Exact<{
  input: Types.Booster_RegisterTokenRequestInput;
}>;


export type RegisterBoosterClickMutation = { registerBoosterClick: { id: string | null } | null };

export type RegisterRecommendationsClickMutationVariables = Exact<{
  input: Types.Recommendations_TokenRequestInput;
}>;


export type RegisterRecommendationsClickMutation = { registerRecommendedClick: { adId: string | null } | null };

export type RegisterRecommendationsImpressionMutationVariables = Exact<{
  input: Types.Recommendations_TokenRequestInput;
}>;


export type RegisterRecommendationsImpressionMutation = { registerRecommendedImpressions: boolean | null };

export type StartPackageMutationVariables = Exact<{
  input?: Types.Ad_UpsertPackageInput | null | undefined;
}>;


export type StartPackageMutation = { upsertPackage: { adWithTransaction: { ad: { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
            | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
            | Record<PropertyKey, never>
           | null, booster:
            | { enable: boolean | null, republish: boolean | null }
            | Record<PropertyKey, never>
           | null, label:
            | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
            | Record<PropertyKey, never>
           | null, frame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animation:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animationAndFrame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null } | null, transactionInfo: { id: string } | null } | null } | null };

export type StopPackageMutationVariables = Exact<{
  input?: Types.Ad_StopPackageInput | null | undefined;
}>;


export type StopPackageMutation = { stopPackage: { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
        | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
        | Record<PropertyKey, never>
       | null, booster:
        | { enable: boolean | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
        | Record<PropertyKey, never>
       | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
      | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
      | Record<PropertyKey, never>
     | null, label:
      | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
      | Record<PropertyKey, never>
     | null, frame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animation:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null, animationAndFrame:
      | { enable: boolean | null }
      | Record<PropertyKey, never>
     | null } | null };

export type PayPackageMutationVariables = Exact<{
  input?: Types.AdvertInput | null | undefined;
}>;


export type PayPackageMutation = { payPackage: { adWithTransaction: { ad: { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
            | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
            | Record<PropertyKey, never>
           | null, booster:
            | { enable: boolean | null, republish: boolean | null }
            | Record<PropertyKey, never>
           | null, label:
            | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
            | Record<PropertyKey, never>
           | null, frame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animation:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animationAndFrame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null } | null, transactionInfo: { id: string } | null } | null } | null };

export type PublishAdMutationVariables = Exact<{
  input?: Types.AdvertInput | null | undefined;
}>;


export type PublishAdMutation = { publish: { adWithTransaction: { ad: { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
            | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
            | Record<PropertyKey, never>
           | null, booster:
            | { enable: boolean | null, republish: boolean | null }
            | Record<PropertyKey, never>
           | null, label:
            | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
            | Record<PropertyKey, never>
           | null, frame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animation:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animationAndFrame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null } | null, transactionInfo: { id: string } | null } | null } | null };

export type RepublishAdMutationVariables = Exact<{
  input?: Types.AdvertInput | null | undefined;
}>;


export type RepublishAdMutation = { republish: { adWithTransaction: { ad: { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
            | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
            | Record<PropertyKey, never>
           | null, booster:
            | { enable: boolean | null, republish: boolean | null }
            | Record<PropertyKey, never>
           | null, label:
            | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
            | Record<PropertyKey, never>
           | null, frame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animation:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animationAndFrame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null } | null, transactionInfo: { id: string } | null } | null } | null };

export type RepublishAdsMutationVariables = Exact<{
  input?: Types.Ad_AdIDsInput | null | undefined;
}>;


export type RepublishAdsMutation = { republishAds: { adsWithTransactions: Array<{ ad: { id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
            | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
            | Record<PropertyKey, never>
           | null, booster:
            | { enable: boolean | null, republish: boolean | null }
            | Record<PropertyKey, never>
           | null, label:
            | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
            | Record<PropertyKey, never>
           | null, frame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animation:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null, animationAndFrame:
            | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
            | Record<PropertyKey, never>
           | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null } | null, transactionInfo: { id: string } | null }> | null } | null };

export type StartAutoRepublishAdsMutationVariables = Exact<{
  input?: Types.Ad_StartAutoRepublishAdsInput | null | undefined;
}>;


export type StartAutoRepublishAdsMutation = { startAutoRepublishAds: { ads: Array<{ id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
          | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
          | Record<PropertyKey, never>
         | null, booster:
          | { enable: boolean | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type StopAutoRepublishAdsMutationVariables = Exact<{
  input?: Types.Ad_AdIDsInput | null | undefined;
}>;


export type StopAutoRepublishAdsMutation = { stopAutoRepublishAds: { ads: Array<{ id: string, title: string | null, isExpired: boolean | null, state: Types.Ad_State | null, posted: number | string | null, reseted: number | string | null, expire: number | string | null, autoRepublish: { enabled: boolean | null, republishPrice: number | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null } | null, owner: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, business: { plan: Types.Accounts_BusinessPlan | null, id: string | null, hasDelivery: boolean | null } | null, verification: { isVerified: boolean | null, date: number | string | null } | null } | null, moderation: { status: string | null, blockReasons: Array<Types.BlockReason> | null, blockReasonIllegal: string | null, transferCategories: { categoryId: number | null, subcategoryId: number | null, groupId: number | null } | null } | null, subCategory: { id: number, url: string | null, type: Types.CategoryType | null, admixer: { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, products: Array<{ productId: string | null, price: number | null, i18NCode: string | null, available: boolean | null, type: Types.ProductType | null }> | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, parent: { id: number, url: string | null, type: Types.CategoryType | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null } | null } | null, groups: Array<{ title: string | null, controls: Array<{ type: Types.ControlType | null, title: string | null, option_title: string | null, with_link: boolean | null, feature: { id: number, type: Types.FeatureType | null, value: unknown } | null }> | null }> | null, package: { name: Types.PackageAlias | null, state: Types.Ad_ProductState | null, price: number | null, duration: number | null, startedAt: number | string | null, renewAutomatically: boolean | null, autoRepublish:
          | { enable: boolean | null, schedule: { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null } | null }
          | Record<PropertyKey, never>
         | null, booster:
          | { enable: boolean | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { labelId: number | null, duration: number | null, enable: boolean | null, activeUntil: number | string | null, color: { r: number, g: number, b: number, a: number } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { id: string | null, enable: boolean | null, duration: number | null, activeUntil: number | string | null }
          | Record<PropertyKey, never>
         | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, offerType: { id: number, type: Types.FeatureType | null, value: unknown } | null, map: { id: number, type: Types.FeatureType | null, value: unknown } | null, region: { id: number, type: Types.FeatureType | null, value: unknown } | null, city: { id: number, type: Types.FeatureType | null, value: unknown } | null, district: { id: number, type: Types.FeatureType | null, value: unknown } | null, street: { id: number, type: Types.FeatureType | null, value: unknown } | null, building: { id: number, type: Types.FeatureType | null, value: unknown } | null, body: { id: number, type: Types.FeatureType | null, value: unknown } | null, videos: { id: number, type: Types.FeatureType | null, value: unknown } | null, contacts: { id: number, type: Types.FeatureType | null, value: unknown } | null, downPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type ReviewResponseFragment = { response: { text: string | null, login: string | null, userId: string | null, createdAt: number | string | null, updatedAt: number | string | null } | null };

export type ReviewsTopicQueryVariables = Exact<{
  input: Types.Reviews_GetTopicRequestInput;
}>;


export type ReviewsTopicQuery = { reviewsTopic: { id: string, isDisabled: boolean | null, reviewsStats: { median: number | null, count: number | null, mean: number | null, histogram: Array<{ value: number | null, key: number | null }> | null } | null, currentUserReview: { status: string | null } | null, reviewer: { isBlocked: boolean | null, isPostingLimited: boolean | null, isDisabled: boolean | null } | null } | null };

export type ReviewsListQueryVariables = Exact<{
  input: Types.Reviews_ListRequestInput;
}>;


export type ReviewsListQuery = { reviewsList: { count: number | null, reviews: Array<{ text: string | null, rating: number | null, login: string | null, userId: string, createdAt: number | string | null, updatedAt: number | string | null, topicId: string | null, currentUserReaction: Types.Reviews_Reaction | null, id: string, reactionsStats: { histogram: Array<{ key: number | null, value: number | null }> | null } | null, response: { text: string | null, login: string | null, userId: string | null, createdAt: number | string | null, updatedAt: number | string | null } | null }> | null } | null };

export type UpsertReviewMutationVariables = Exact<{
  input: Types.Reviews_UpsertRequestInput;
  updatedAtInput2?: Types.DatetimeFormat | null | undefined;
}>;


export type UpsertReviewMutation = { upsertReview: { text: string | null, rating: number | null, userId: string, updatedAt: number | string | null, topicId: string | null, login: string | null, currentUserReaction: Types.Reviews_Reaction | null, id: string, reactionsStats: { histogram: Array<{ key: number | null, value: number | null }> | null } | null, response: { text: string | null, login: string | null, updatedAt: number | string | null } | null } | null };

export type DeleteReviewMutationVariables = Exact<{
  input: Types.Reviews_DeleteRequestInput;
}>;


export type DeleteReviewMutation = { deleteReview: boolean | null };

export type InsertReactionMutationVariables = Exact<{
  input: Types.Reviews_InsertReactionRequestInput;
}>;


export type InsertReactionMutation = { insertReaction: { userId: string, currentUserReaction: Types.Reviews_Reaction | null, topicId: string | null, id: string, reactionsStats: { histogram: Array<{ value: number | null, key: number | null }> | null } | null } | null };

export type UpsertResponseMutationVariables = Exact<{
  input: Types.Reviews_UpsertResponseRequestInput;
  updatedAtInput2?: Types.DatetimeFormat | null | undefined;
}>;


export type UpsertResponseMutation = { upsertResponse: { id: string, response: { text: string | null, login: string | null, updatedAt: number | string | null } | null } | null };

export type DeleteResponseMutationVariables = Exact<{
  input: Types.Reviews_DeleteResponseRequestInput;
  updatedAtInput2?: Types.DatetimeFormat | null | undefined;
}>;


export type DeleteResponseMutation = { deleteResponse: { id: string, response: { login: string | null, text: string | null, updatedAt: number | string | null } | null } | null };

export type UpdateUserPolicyMutationVariables = Exact<{
  input: Types.Reviews_UpdateUserPolicyRequestInput;
}>;


export type UpdateUserPolicyMutation = { updateUserPolicy: { id: string, isDisabled: boolean | null } | null };

export type SuggestionsQueryVariables = Exact<{
  input: Types.Ads_SuggestionsInput;
}>;


export type SuggestionsQuery = { suggestions: { suggestions: Array<string | null> | null, mostPopularSuggest: string | null, users: Array<string | null> | null, phones: Array<string | null> | null, inSubcategories: Array<{ text: string | null, subcategory: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null } | null> | null, subcategories: Array<{ id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, parent: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null }> | null } | null };

export type CategoriesAutocompleteQueryVariables = Exact<{
  input?: Types.Ads_SuggestionsInput | null | undefined;
}>;


export type CategoriesAutocompleteQuery = { suggestions: { mostPopularSuggest: string | null, inSubcategories: Array<{ text: string | null, subcategory: { id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null } | null } | null> | null, subcategories: Array<{ id: number, url: string | null, icon: string | null, type: Types.CategoryType | null, title: { translated: string | null } | null, redirect: { category: { id: number, type: Types.CategoryType | null, title: { translated: string | null } | null } | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null }> | null } | null };

export type GetAdsQueryVariables = Exact<{
  input: Types.Ads_SearchInput;
}>;


export type GetAdsQuery = { searchAds: { count: number | null, ads: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type GetCounterAdsQueryVariables = Exact<{
  input: Types.Ads_SearchInput;
}>;


export type GetCounterAdsQuery = { searchAds: { count: number | null } | null };

export type ClustersQueryVariables = Exact<{
  input: Types.Geo_ClustersInput;
}>;


export type ClustersQuery = { clusters: { points: Array<{ id: number, adCount: number | null, buildingCount: number | null, centroid: { lng: number, lat: number } | null, minPrices: Array<{ currency: string | null, value: number | null }> | null }> | null } | null };

export type GetBuildingAdsQueryVariables = Exact<{
  input: Types.Geo_BuildingAdsInput;
}>;


export type GetBuildingAdsQuery = { buildingAds: { ads: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type I18NKeyFragmentFragment = { key: string | null, ro: string | null, ru: string | null };

export type TranslationFragmentFragment = { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null };

export type TranslationSmallFragmentFragment = { translated: string | null };

export type ColorFragmentFragment = { r: number, g: number, b: number, a: number };

export type GradientFragmentFragment = { position: number | null, rotation: number | null, from: { r: number, g: number, b: number, a: number } | null, to: { r: number, g: number, b: number, a: number } | null };

export type DayScheduleFragmentFragment = { times: Array<string> | null, enabled: boolean | null };

export type WeekScheduleFragmentFragment = { monday: { times: Array<string> | null, enabled: boolean | null } | null, tuesday: { times: Array<string> | null, enabled: boolean | null } | null, wednesday: { times: Array<string> | null, enabled: boolean | null } | null, thursday: { times: Array<string> | null, enabled: boolean | null } | null, friday: { times: Array<string> | null, enabled: boolean | null } | null, saturday: { times: Array<string> | null, enabled: boolean | null } | null, sunday: { times: Array<string> | null, enabled: boolean | null } | null };

export type DatesFragmentFragment = { posted: number | string | null, reseted: number | string | null, expire: number | string | null };

export type FeatureValueFragmentFragment = { id: number, type: Types.FeatureType | null, value: unknown };

export type OptionFieldFragmentFragment = { id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null };

export type FeatureFieldFragmentFragment = { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null };

export type FeatureFragmentFragment = { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null };

export type OptionFragmentFragment = { id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, feature: { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, autoModerate: boolean | null, manualModerate: boolean | null, bargain: boolean | null, downPayment: boolean | null, options: Array<{ id: number, parentId: number | null, icon: string | null, mapId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null }> | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null } | null };

export type Option_FragmentFragment = { id: number, parentId: number | null, hasChildren: boolean | null, title: { translated: string | null } | null };

export type Feature_FragmentFragment = { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, title: { translated: string | null } | null };

export type FilterFeatureFragmentFragment = { id: number, fid: number | null, type: Types.FeatureType | null, parentId: number | null, childId: number | null, title: { translated: string | null } | null };

export type FilterOptionFragmentFragment = { id: number, parentId: number | null, hasChildren: boolean | null, title: { translated: string | null, i18n: { key: string | null, ro: string | null, ru: string | null } | null } | null };

export type FilterValueFragmentFragment = { featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null };

export type AdsFiltersValueFragment = { filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> };

export type AdmixerFragmentFragment = { dmpId: string | null, ios: { categoryZoneId: string | null, adZoneId: string | null } | null, android: { categoryZoneId: string | null, adZoneId: string | null } | null };

export type AdmixerCategoryFragmentFragment = { ios: { categoryZoneId: string | null } | null, android: { categoryZoneId: string | null } | null };

export type AdIntervalStatFragmentFragment = { date: number | string | null, count: number | null };

export type BoosterIntervalStatFragmentFragment = { date: number | string | null, impressions: number | null, clicks: number | null, ctr: number | null, price: number | null, package: string | null };

export type AdStatViewsQueryVariables = Exact<{
  id: string;
  input: Types.ViewsStatsInput;
}>;


export type AdStatViewsQuery = { adsViewsStats: { countToday: number | null, totalCount: number | null, views: Array<{ date: number | string | null, count: number | null }> | null } | null, adViews: { sinceRepublish: number | null } | null };

export type AdStatViewsCountersQueryVariables = Exact<{
  id: string;
}>;


export type AdStatViewsCountersQuery = { adViews: { today: number | null, sinceRepublish: number | null, total: number | null, adId: string | null } | null, favoritesCounter: { ads: Array<{ count: number | null }> | null } | null };

export type BoosterStatViewsQueryVariables = Exact<{
  input: Types.ViewsStatsInput;
}>;


export type BoosterStatViewsQuery = { boosterAdStats: { buckets: Array<{ date: number | string | null, impressions: number | null, clicks: number | null, ctr: number | null, price: number | null, package: string | null }> | null, totals: { impressions: number | null, clicks: number | null, ctr: number | null, price: number | null } | null } | null };

export type AdBoosterStatCountersQueryVariables = Exact<{
  input: Types.Ad_AdIDsInput;
}>;


export type AdBoosterStatCountersQuery = { getBoostersSettings: { boosters: Array<{ booster: { budget: number | null, dailySpendings: { amount: number | null, amountSinceStart: number | null } | null } | null }> | null } | null };

export type CommonFieldsSubscriptionFragment = { id: number, type: Types.Subscriptions_SubscriptionType | null, title: string | null, noNotifications: boolean | null, status: Types.Subscriptions_SubscriptionStatus | null, dates: { created: number | string | null, updated: number | string | null, lastViewed: number | string | null, lastNotificationReceived: number | string | null } | null };

export type SearchFieldsSubscriptionFragment = { search: { adImageRequired: boolean | null, oneAdFromEachUserRequired: boolean | null, searchQuery: string | null, categoryId: number | null, subcategoryId: number | null, searchExactMatch: boolean | null, searchTitleOnly: boolean | null, searchStore: boolean | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null };

export type UserAdsFieldsSubscriptionFragment = { userAds: { adImageRequired: boolean | null, subjectUserId: string | null, subjectUser: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, verification: { isVerified: boolean | null } | null } | null, subjectUserAds: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type SubscriptionFragmentFragment = { id: number, type: Types.Subscriptions_SubscriptionType | null, title: string | null, noNotifications: boolean | null, status: Types.Subscriptions_SubscriptionStatus | null, dates: { created: number | string | null, updated: number | string | null, lastViewed: number | string | null, lastNotificationReceived: number | string | null } | null, search: { adImageRequired: boolean | null, oneAdFromEachUserRequired: boolean | null, searchQuery: string | null, categoryId: number | null, subcategoryId: number | null, searchExactMatch: boolean | null, searchTitleOnly: boolean | null, searchStore: boolean | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null, userAds: { adImageRequired: boolean | null, subjectUserId: string | null, subjectUser: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, verification: { isVerified: boolean | null } | null } | null, subjectUserAds: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type UserSubscriptionFragmentFragment = { id: number, type: Types.Subscriptions_SubscriptionType | null, title: string | null, noNotifications: boolean | null, status: Types.Subscriptions_SubscriptionStatus | null, dates: { created: number | string | null, updated: number | string | null, lastViewed: number | string | null, lastNotificationReceived: number | string | null } | null, userAds: { adImageRequired: boolean | null, subjectUserId: string | null, subjectUser: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, verification: { isVerified: boolean | null } | null } | null, subjectUserAds: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
        | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
        | Record<PropertyKey, never>
       | null, label:
        | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
        | Record<PropertyKey, never>
       | null, frame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animation:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null, animationAndFrame:
        | { enable: boolean | null }
        | Record<PropertyKey, never>
       | null }> | null } | null };

export type SearchSubscriptionFragmentFragment = { id: number, type: Types.Subscriptions_SubscriptionType | null, title: string | null, noNotifications: boolean | null, status: Types.Subscriptions_SubscriptionStatus | null, dates: { created: number | string | null, updated: number | string | null, lastViewed: number | string | null, lastNotificationReceived: number | string | null } | null, search: { adImageRequired: boolean | null, oneAdFromEachUserRequired: boolean | null, searchQuery: string | null, categoryId: number | null, subcategoryId: number | null, searchExactMatch: boolean | null, searchTitleOnly: boolean | null, searchStore: boolean | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null };

export type GetUserSubscriptionsQueryVariables = Exact<{
  input: Types.Subscriptions_ListRequestInput;
}>;


export type GetUserSubscriptionsQuery = { subscriptions: { count: number | null, subscriptions: Array<{ id: number, type: Types.Subscriptions_SubscriptionType | null, title: string | null, noNotifications: boolean | null, status: Types.Subscriptions_SubscriptionStatus | null, dates: { created: number | string | null, updated: number | string | null, lastViewed: number | string | null, lastNotificationReceived: number | string | null } | null, userAds: { adImageRequired: boolean | null, subjectUserId: string | null, subjectUser: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, verification: { isVerified: boolean | null } | null } | null, subjectUserAds: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
            | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
            | Record<PropertyKey, never>
           | null, label:
            | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
            | Record<PropertyKey, never>
           | null, frame:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null, animation:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null, animationAndFrame:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null }> | null } | null }> | null } | null };

export type GetSearchSubscriptionsQueryVariables = Exact<{
  input: Types.Subscriptions_ListRequestInput;
}>;


export type GetSearchSubscriptionsQuery = { subscriptions: { count: number | null, subscriptions: Array<{ id: number, type: Types.Subscriptions_SubscriptionType | null, title: string | null, noNotifications: boolean | null, status: Types.Subscriptions_SubscriptionStatus | null, dates: { created: number | string | null, updated: number | string | null, lastViewed: number | string | null, lastNotificationReceived: number | string | null } | null, search: { adImageRequired: boolean | null, oneAdFromEachUserRequired: boolean | null, searchQuery: string | null, categoryId: number | null, subcategoryId: number | null, searchExactMatch: boolean | null, searchTitleOnly: boolean | null, searchStore: boolean | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null }> | null } | null };

export type SubscriptionExistsQueryVariables = Exact<{
  input: Types.Subscriptions_ExistsRequestInput;
}>;


export type SubscriptionExistsQuery = { subscriptionExists: { id: number, type: Types.Subscriptions_SubscriptionType | null, title: string | null, noNotifications: boolean | null, status: Types.Subscriptions_SubscriptionStatus | null, dates: { created: number | string | null, updated: number | string | null, lastViewed: number | string | null, lastNotificationReceived: number | string | null } | null, search: { adImageRequired: boolean | null, oneAdFromEachUserRequired: boolean | null, searchQuery: string | null, categoryId: number | null, subcategoryId: number | null, searchExactMatch: boolean | null, searchTitleOnly: boolean | null, searchStore: boolean | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null, userAds: { adImageRequired: boolean | null, subjectUserId: string | null, subjectUser: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, verification: { isVerified: boolean | null } | null } | null, subjectUserAds: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null }> | null } | null } | null };

export type UpsertSubscriptionMutationVariables = Exact<{
  input: Types.Subscriptions_UpsertRequestInput;
}>;


export type UpsertSubscriptionMutation = { upsertSubscription: { id: number, type: Types.Subscriptions_SubscriptionType | null, title: string | null, noNotifications: boolean | null, status: Types.Subscriptions_SubscriptionStatus | null, dates: { created: number | string | null, updated: number | string | null, lastViewed: number | string | null, lastNotificationReceived: number | string | null } | null, search: { adImageRequired: boolean | null, oneAdFromEachUserRequired: boolean | null, searchQuery: string | null, categoryId: number | null, subcategoryId: number | null, searchExactMatch: boolean | null, searchTitleOnly: boolean | null, searchStore: boolean | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null, userAds: { adImageRequired: boolean | null, subjectUserId: string | null, subjectUser: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, verification: { isVerified: boolean | null } | null } | null, subjectUserAds: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
          | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
          | Record<PropertyKey, never>
         | null, label:
          | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
          | Record<PropertyKey, never>
         | null, frame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animation:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null, animationAndFrame:
          | { enable: boolean | null }
          | Record<PropertyKey, never>
         | null }> | null } | null } | null };

export type UpdateSubscriptionsMutationVariables = Exact<{
  input: Types.Subscriptions_SubscriptionUpdateManyRequestInput;
}>;


export type UpdateSubscriptionsMutation = { updateSubscriptions: { subscriptions: Array<{ id: number, type: Types.Subscriptions_SubscriptionType | null, title: string | null, noNotifications: boolean | null, status: Types.Subscriptions_SubscriptionStatus | null, dates: { created: number | string | null, updated: number | string | null, lastViewed: number | string | null, lastNotificationReceived: number | string | null } | null, search: { adImageRequired: boolean | null, oneAdFromEachUserRequired: boolean | null, searchQuery: string | null, categoryId: number | null, subcategoryId: number | null, searchExactMatch: boolean | null, searchTitleOnly: boolean | null, searchStore: boolean | null, filters: Array<{ filterId: number, op: Types.FilterOp | null, features: Array<{ featureId: number, optionIds: Array<number> | null, unit: Types.Unit | null, range: { min: number | null, max: number | null } | null }> }> | null } | null, userAds: { adImageRequired: boolean | null, subjectUserId: string | null, subjectUser: { id: string, login: string | null, avatar: string | null, createdDate: number | string | null, verification: { isVerified: boolean | null } | null } | null, subjectUserAds: Array<{ id: string, state: Types.Ad_State | null, isExpired: boolean | null, title: string | null, reseted: number | string | null, subCategory: { id: number, parent: { id: number, parent: { id: number } | null } | null } | null, images: { id: number, type: Types.FeatureType | null, value: unknown } | null, price: { id: number, type: Types.FeatureType | null, value: unknown } | null, oldPrice: { id: number, type: Types.FeatureType | null, value: unknown } | null, carBody: { id: number, type: Types.FeatureType | null, value: unknown } | null, carFuel: { id: number, type: Types.FeatureType | null, value: unknown } | null, carDrive: { id: number, type: Types.FeatureType | null, value: unknown } | null, carTransmission: { id: number, type: Types.FeatureType | null, value: unknown } | null, mileage: { id: number, type: Types.FeatureType | null, value: unknown } | null, firstPayment: { id: number, type: Types.FeatureType | null, value: unknown } | null, pricePerMeter: { id: number, type: Types.FeatureType | null, value: unknown } | null, profileStatus: { id: number, type: Types.FeatureType | null, value: unknown } | null, booster:
            | { enable: boolean | null, state: Types.Ad_BoosterState | null, republish: boolean | null }
            | Record<PropertyKey, never>
           | null, label:
            | { enable: boolean | null, title: string | null, color: { r: number, g: number, b: number, a: number } | null, gradient: { to: { r: number, g: number, b: number, a: number } | null, from: { r: number, g: number, b: number, a: number } | null } | null }
            | Record<PropertyKey, never>
           | null, frame:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null, animation:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null, animationAndFrame:
            | { enable: boolean | null }
            | Record<PropertyKey, never>
           | null }> | null } | null }> | null } | null };

export type DeleteSubscriptionMutationVariables = Exact<{
  input: Types.Common_ItemIdInt32Input;
}>;


export type DeleteSubscriptionMutation = { deleteSubscription: boolean | null };

export type DeleteSubscriptionsMutationVariables = Exact<{
  input: Types.Subscriptions_SubscriptionIdsRequestInput;
}>;


export type DeleteSubscriptionsMutation = { deleteSubscriptions: boolean | null };

export const I18NKeyFragmentFragmentDoc = gql`
    fragment i18NKeyFragment on I18NKey {
  key
  ro
  ru
}
    `;
export const TranslationFragmentFragmentDoc = gql`
    fragment TranslationFragment on I18NTr {
  translated
  i18n {
    ...i18NKeyFragment
  }
}
    ${I18NKeyFragmentFragmentDoc}`;
export const OptionFieldFragmentFragmentDoc = gql`
    fragment OptionFieldFragment on Option {
  id
  title {
    ...TranslationFragment
  }
  parentId
  icon
  mapId
  hasChildren
}
    ${TranslationFragmentFragmentDoc}`;
export const FeatureFieldFragmentFragmentDoc = gql`
    fragment FeatureFieldFragment on Feature {
  id
  fid
  type
  options {
    ...OptionFieldFragment
  }
  parentId
  childId
  title {
    ...TranslationFragment
  }
  autoModerate
  manualModerate
  bargain
  downPayment
}
    ${OptionFieldFragmentFragmentDoc}
${TranslationFragmentFragmentDoc}`;
export const AdFormFeatureFragmentFragmentDoc = gql`
    fragment AdFormFeatureFragment on Ad_FormFeature {
  id
  type
  options {
    ...OptionFieldFragment
    feature {
      ...FeatureFieldFragment
    }
  }
  parentId
  childId
}
    ${OptionFieldFragmentFragmentDoc}
${FeatureFieldFragmentFragmentDoc}`;
export const AdFormControlsFragmentFragmentDoc = gql`
    fragment AdFormControlsFragment on Ad_FormControl {
  type
  title
  feature {
    ...AdFormFeatureFragment
  }
  value {
    id
    type
    value
  }
  displayOptions {
    height
    width
    offsetRight
    offsetLeft
    searchInOptions
  }
  validator {
    range {
      min
      max
    }
    regexp
    required
  }
  units
  priceModes
  measurements
  infoBox
  tooltip {
    ...TranslationFragment
  }
  bargain
  downPayment
}
    ${AdFormFeatureFragmentFragmentDoc}
${TranslationFragmentFragmentDoc}`;
export const AdFormGroupFragmentFragmentDoc = gql`
    fragment AdFormGroupFragment on Ad_FormControlGroup {
  title
  collapsed
  controls {
    ...AdFormControlsFragment
  }
}
    ${AdFormControlsFragmentFragmentDoc}`;
export const ProductsFragmentFragmentDoc = gql`
    fragment ProductsFragment on Structure_Product {
  productId
  price
  i18NCode
  available
  type
}
    `;
export const AdvertBundlePackageFragmentFragmentDoc = gql`
    fragment AdvertBundlePackageFragment on Structure_BundlePackagePublic {
  id
  alias
  description
  price
  animation {
    enabled
  }
  frameAndAnimation {
    enabled
  }
  autoRepublish {
    count
    totalCount
    enabled
  }
  benefits {
    icon
    description {
      ro
      ru
      key
    }
  }
  hash
  duration
}
    `;
export const PackageFragmentFragmentDoc = gql`
    fragment PackageFragment on Package {
  name
  state
  price
  duration
  startedAt
}
    `;
export const AdvertStateFragmentFragmentDoc = gql`
    fragment AdvertStateFragment on Advert {
  state
}
    `;
export const DayScheduleFragmentFragmentDoc = gql`
    fragment DayScheduleFragment on RepublisherDaySchedule {
  times
  enabled
}
    `;
export const WeekScheduleFragmentFragmentDoc = gql`
    fragment WeekScheduleFragment on WeekSchedule {
  monday {
    ...DayScheduleFragment
  }
  tuesday {
    ...DayScheduleFragment
  }
  wednesday {
    ...DayScheduleFragment
  }
  thursday {
    ...DayScheduleFragment
  }
  friday {
    ...DayScheduleFragment
  }
  saturday {
    ...DayScheduleFragment
  }
  sunday {
    ...DayScheduleFragment
  }
}
    ${DayScheduleFragmentFragmentDoc}`;
export const AutorepublishSettingsFragmentFragmentDoc = gql`
    fragment AutorepublishSettingsFragment on Ad_AutoRepublishSettingsView {
  schedule {
    ...WeekScheduleFragment
  }
  enabled
  republishPrice
}
    ${WeekScheduleFragmentFragmentDoc}`;
export const DatesFragmentFragmentDoc = gql`
    fragment DatesFragment on Advert {
  posted(input: {timezone: "Europe/Chisinau", getDiff: false})
  reseted(input: {timezone: "Europe/Chisinau", getDiff: false})
  expire(input: {timezone: "Europe/Chisinau", getDiff: false})
}
    `;
export const AccountFragmentFragmentDoc = gql`
    fragment AccountFragment on Account {
  id
  login
  avatar
  createdDate(input: {timezone: "Europe/Chisinau", getDiff: false})
  business {
    plan
    id
    hasDelivery
  }
  verification {
    isVerified
    date(input: {timezone: "Europe/Chisinau", getDiff: false})
  }
}
    `;
export const AdmixerFragmentFragmentDoc = gql`
    fragment AdmixerFragment on Admixer {
  dmpId
  ios {
    categoryZoneId
    adZoneId
  }
  android {
    categoryZoneId
    adZoneId
  }
}
    `;
export const AdvertControlFragmentFragmentDoc = gql`
    fragment AdvertControlFragment on Ad_ViewControl {
  type
  title
  feature {
    id
    type
    value
  }
  option_title
  with_link
}
    `;
export const AdvertGroupFragmentFragmentDoc = gql`
    fragment AdvertGroupFragment on Ad_ViewControlGroup {
  title
  controls {
    ...AdvertControlFragment
  }
}
    ${AdvertControlFragmentFragmentDoc}`;
export const PackageAutoRepublishFragmentDoc = gql`
    fragment PackageAutoRepublish on AutoRepublishSettings {
  enable
  schedule {
    ...WeekScheduleFragment
  }
}
    ${WeekScheduleFragmentFragmentDoc}`;
export const ColorFragmentFragmentDoc = gql`
    fragment ColorFragment on Common_Color {
  r
  g
  b
  a
}
    `;
export const PackageLabelFragmentDoc = gql`
    fragment PackageLabel on LabelSettings {
  labelId
  duration
  enable
  activeUntil(input: {})
  color {
    ...ColorFragment
  }
}
    ${ColorFragmentFragmentDoc}`;
export const PackageFrameFragmentDoc = gql`
    fragment PackageFrame on FrameSettings {
  id
  enable
  duration
  activeUntil(input: {})
}
    `;
export const PackageAnimationFragmentDoc = gql`
    fragment PackageAnimation on AnimationSettings {
  id
  enable
  duration
  activeUntil(input: {})
}
    `;
export const PackageAnimationAndFrameFragmentDoc = gql`
    fragment PackageAnimationAndFrame on AnimationAndFrameSettings {
  id
  enable
  duration
  activeUntil(input: {})
}
    `;
export const DisplayPackageProductsFragmentFragmentDoc = gql`
    fragment DisplayPackageProductsFragment on Package {
  autoRepublish: product(alias: AUTOREPUBLISH) {
    ... on AutoRepublishSettings {
      ...PackageAutoRepublish
    }
  }
  booster: product(alias: BOOSTER) {
    ... on BoosterSettings {
      enable
      republish
    }
  }
  label: product(alias: LABEL) {
    ... on LabelSettings {
      ...PackageLabel
    }
  }
  frame: product(alias: FRAME) {
    ... on FrameSettings {
      ...PackageFrame
    }
  }
  animation: product(alias: ANIMATION) {
    ... on AnimationSettings {
      ...PackageAnimation
    }
  }
  animationAndFrame: product(alias: ANIMATION_AND_FRAME) {
    ... on AnimationAndFrameSettings {
      ...PackageAnimationAndFrame
    }
  }
}
    ${PackageAutoRepublishFragmentDoc}
${PackageLabelFragmentDoc}
${PackageFrameFragmentDoc}
${PackageAnimationFragmentDoc}
${PackageAnimationAndFrameFragmentDoc}`;
export const PackageProductFragmentFragmentDoc = gql`
    fragment PackageProductFragment on Package {
  name
  state
  price
  duration
  startedAt(input: {timezone: "Europe/Chisinau", getDiff: false})
  renewAutomatically
  ...DisplayPackageProductsFragment
}
    ${DisplayPackageProductsFragmentFragmentDoc}`;
export const FeatureValueFragmentFragmentDoc = gql`
    fragment FeatureValueFragment on FeatureValue {
  id
  type
  value
}
    `;
export const BoosterFragmentDoc = gql`
    fragment Booster on BoosterSettings {
  enable
  state
  republish
}
    `;
export const LabelFragmentDoc = gql`
    fragment Label on DisplayLabel {
  enable
  color {
    ...ColorFragment
  }
  gradient {
    to {
      ...ColorFragment
    }
    from {
      ...ColorFragment
    }
  }
  title
}
    ${ColorFragmentFragmentDoc}`;
export const FrameFragmentDoc = gql`
    fragment Frame on DisplayFrame {
  enable
}
    `;
export const AnimationFragmentDoc = gql`
    fragment Animation on DisplayAnimation {
  enable
}
    `;
export const AnimationAndFrameFragmentDoc = gql`
    fragment AnimationAndFrame on DisplayAnimationAndFrame {
  enable
}
    `;
export const DisplayProductsFragmentFragmentDoc = gql`
    fragment DisplayProductsFragment on Advert {
  booster: product(alias: BOOSTER) {
    ... on BoosterSettings {
      ...Booster
    }
  }
  label: displayProduct(alias: LABEL) {
    ... on DisplayLabel {
      ...Label
    }
  }
  frame: displayProduct(alias: FRAME) {
    ... on DisplayFrame {
      ...Frame
    }
  }
  animation: displayProduct(alias: ANIMATION) {
    ... on DisplayAnimation {
      ...Animation
    }
  }
  animationAndFrame: displayProduct(alias: ANIMATION_AND_FRAME) {
    ... on DisplayAnimationAndFrame {
      ...AnimationAndFrame
    }
  }
}
    ${BoosterFragmentDoc}
${LabelFragmentDoc}
${FrameFragmentDoc}
${AnimationFragmentDoc}
${AnimationAndFrameFragmentDoc}`;
export const AdvertFullFragmentFragmentDoc = gql`
    fragment AdvertFullFragment on Advert {
  id
  ...AdvertStateFragment
  autoRepublish {
    ...AutorepublishSettingsFragment
  }
  title
  ...DatesFragment
  owner {
    ...AccountFragment
  }
  moderation {
    status
    blockReasons
    blockReasonIllegal
    transferCategories {
      categoryId
      subcategoryId
      groupId
    }
  }
  subCategory {
    id
    url
    type
    admixer {
      ...AdmixerFragment
    }
    title {
      ...TranslationFragment
    }
    products {
      productId
      price
      i18NCode
      available
      type
    }
    parent {
      id
      url
      type
      title {
        ...TranslationFragment
      }
      parent {
        id
        url
        type
        title {
          ...TranslationFragment
        }
      }
    }
  }
  groups(placement: VIEW_UNSPECIFIED) {
    ...AdvertGroupFragment
  }
  package {
    ...PackageProductFragment
  }
  images: feature(id: 14) {
    ...FeatureValueFragment
  }
  price: feature(id: 2) {
    ...FeatureValueFragment
  }
  carBody: feature(id: 102) {
    ...FeatureValueFragment
  }
  carFuel: feature(id: 151) {
    ...FeatureValueFragment
  }
  carDrive: feature(id: 108) {
    ...FeatureValueFragment
  }
  carTransmission: feature(id: 101) {
    ...FeatureValueFragment
  }
  mileage: feature(id: 104) {
    ...FeatureValueFragment
  }
  offerType: feature(id: 1) {
    ...FeatureValueFragment
  }
  map: feature(id: 3) {
    ...FeatureValueFragment
  }
  region: feature(id: 7) {
    ...FeatureValueFragment
  }
  city: feature(id: 8) {
    ...FeatureValueFragment
  }
  district: feature(id: 9) {
    ...FeatureValueFragment
  }
  street: feature(id: 10) {
    ...FeatureValueFragment
  }
  building: feature(id: 11) {
    ...FeatureValueFragment
  }
  body: feature(id: 13) {
    ...FeatureValueFragment
  }
  videos: feature(id: 15) {
    ...FeatureValueFragment
  }
  contacts: feature(id: 16) {
    ...FeatureValueFragment
  }
  downPayment: feature(id: 1344) {
    ...FeatureValueFragment
  }
  pricePerMeter: feature(id: 1385) {
    ...FeatureValueFragment
  }
  isExpired
  ...DisplayProductsFragment
}
    ${AdvertStateFragmentFragmentDoc}
${AutorepublishSettingsFragmentFragmentDoc}
${DatesFragmentFragmentDoc}
${AccountFragmentFragmentDoc}
${AdmixerFragmentFragmentDoc}
${TranslationFragmentFragmentDoc}
${AdvertGroupFragmentFragmentDoc}
${PackageProductFragmentFragmentDoc}
${FeatureValueFragmentFragmentDoc}
${DisplayProductsFragmentFragmentDoc}`;
export const AdvertFeaturesFragmentDoc = gql`
    fragment AdvertFeatures on Advert {
  images: feature(id: 14) {
    ...FeatureValueFragment
  }
  price: feature(id: 2) {
    ...FeatureValueFragment
  }
  oldPrice: feature(id: 1640) {
    ...FeatureValueFragment
  }
  carBody: feature(id: 102) {
    ...FeatureValueFragment
  }
  carFuel: feature(id: 151) {
    ...FeatureValueFragment
  }
  carDrive: feature(id: 108) {
    ...FeatureValueFragment
  }
  carTransmission: feature(id: 101) {
    ...FeatureValueFragment
  }
  mileage: feature(id: 104) {
    ...FeatureValueFragment
  }
  firstPayment: feature(id: 1344) {
    ...FeatureValueFragment
  }
  pricePerMeter: feature(id: 1385) {
    ...FeatureValueFragment
  }
  profileStatus: feature(id: 795) {
    ...FeatureValueFragment
  }
}
    ${FeatureValueFragmentFragmentDoc}`;
export const CabinetCategoryFragmentFragmentDoc = gql`
    fragment CabinetCategoryFragment on Category {
  id
  url
  type
  title {
    translated
  }
  parent {
    id
    url
    type
    title {
      translated
    }
    parent {
      id
      url
      type
      title {
        translated
      }
    }
  }
}
    `;
export const CabinetAdvertFragmentFragmentDoc = gql`
    fragment CabinetAdvertFragment on Advert {
  id
  title
  isExpired
  ...AdvertStateFragment
  ...AdvertFeatures
  ...DatesFragment
  autoRepublish {
    ...AutorepublishSettingsFragment
  }
  subCategory {
    ...CabinetCategoryFragment
  }
  owner {
    id
  }
  package {
    ...PackageProductFragment
  }
  moderation {
    status
    blockReasons
  }
  ...DisplayProductsFragment
}
    ${AdvertStateFragmentFragmentDoc}
${AdvertFeaturesFragmentDoc}
${DatesFragmentFragmentDoc}
${AutorepublishSettingsFragmentFragmentDoc}
${CabinetCategoryFragmentFragmentDoc}
${PackageProductFragmentFragmentDoc}
${DisplayProductsFragmentFragmentDoc}`;
export const AdvertProductsFragmentDoc = gql`
    fragment AdvertProducts on Advert {
  package {
    ...PackageProductFragment
  }
  ...DisplayProductsFragment
}
    ${PackageProductFragmentFragmentDoc}
${DisplayProductsFragmentFragmentDoc}`;
export const AdvertBoosterFragmentFragmentDoc = gql`
    fragment AdvertBoosterFragment on Advert {
  booster: product(alias: BOOSTER) {
    ... on BoosterSettings {
      ...Booster
    }
  }
}
    ${BoosterFragmentDoc}`;
export const TranslationSmallFragmentFragmentDoc = gql`
    fragment TranslationSmallFragment on I18NTr {
  translated
}
    `;
export const FilterValueFragmentFragmentDoc = gql`
    fragment FilterValueFragment on Ads_FilterValue {
  featureId
  optionIds
  range {
    min
    max
  }
  unit
}
    `;
export const AdsFiltersValueFragmentDoc = gql`
    fragment AdsFiltersValue on Ads_FiltersValue {
  filterId
  op
  features {
    ...FilterValueFragment
  }
}
    ${FilterValueFragmentFragmentDoc}`;
export const RedirectFragmentFragmentDoc = gql`
    fragment RedirectFragment on Redirect {
  filters {
    ...AdsFiltersValue
  }
}
    ${AdsFiltersValueFragmentDoc}`;
export const CategorySmallFragmentFragmentDoc = gql`
    fragment CategorySmallFragment on Category {
  id
  url
  title {
    ...TranslationSmallFragment
  }
  icon
  type
  redirect {
    ...RedirectFragment
    category {
      id
      title {
        ...TranslationSmallFragment
      }
      type
    }
  }
}
    ${TranslationSmallFragmentFragmentDoc}
${RedirectFragmentFragmentDoc}`;
export const CategorySmallAdvertFragmentDoc = gql`
    fragment CategorySmallAdvert on Category {
  id
  title {
    ...TranslationFragment
  }
  icon
  type
  parent {
    id
    title {
      ...TranslationFragment
    }
    icon
  }
}
    ${TranslationFragmentFragmentDoc}`;
export const FeatureFragmentFragmentDoc = gql`
    fragment FeatureFragment on Feature {
  id
  fid
  type
  options {
    ...OptionFieldFragment
    feature {
      ...FeatureFieldFragment
    }
  }
  parentId
  childId
  title {
    ...TranslationFragment
  }
  autoModerate
  manualModerate
  bargain
  downPayment
}
    ${OptionFieldFragmentFragmentDoc}
${FeatureFieldFragmentFragmentDoc}
${TranslationFragmentFragmentDoc}`;
export const ControlFragmentFragmentDoc = gql`
    fragment ControlFragment on Control {
  type
  title {
    ...TranslationFragment
  }
  feature {
    ...FeatureFragment
  }
  displayOptions {
    height
    width
    offsetRight
    offsetLeft
    searchInOptions
  }
  validator {
    range {
      min
      max
    }
    regexp
    required
  }
  units
  shortTitle {
    ...TranslationFragment
  }
  icon
  infoBox
  withLink
  priceModes
  measurements
  bargain
  downPayment
  tooltip {
    ...TranslationFragment
  }
}
    ${TranslationFragmentFragmentDoc}
${FeatureFragmentFragmentDoc}`;
export const GroupFragmentFragmentDoc = gql`
    fragment GroupFragment on ControlGroup {
  title {
    ...TranslationFragment
  }
  collapsed
  controls {
    ...ControlFragment
  }
  place
}
    ${TranslationFragmentFragmentDoc}
${ControlFragmentFragmentDoc}`;
export const AutoRepublishFragmentFragmentDoc = gql`
    fragment AutoRepublishFragment on AutoRepublish {
  count
  totalCount
  enabled
  schedule {
    ...WeekScheduleFragment
  }
  description {
    ...i18NKeyFragment
  }
  icon
}
    ${WeekScheduleFragmentFragmentDoc}
${I18NKeyFragmentFragmentDoc}`;
export const PackageBoosterFragmentFragmentDoc = gql`
    fragment PackageBoosterFragment on PackageBooster {
  enabled
  dailyBudget
  clickPrice
  description {
    ...i18NKeyFragment
  }
  icon
}
    ${I18NKeyFragmentFragmentDoc}`;
export const BundlePackageFragmentFragmentDoc = gql`
    fragment BundlePackageFragment on BundlePackage {
  id
  alias
  description {
    ...TranslationFragment
  }
  price
  autoRepublish {
    ...AutoRepublishFragment
  }
  booster {
    ...PackageBoosterFragment
  }
  benefits {
    icon
    description {
      ...i18NKeyFragment
    }
  }
  hash
  duration
  oldPrice
}
    ${TranslationFragmentFragmentDoc}
${AutoRepublishFragmentFragmentDoc}
${PackageBoosterFragmentFragmentDoc}
${I18NKeyFragmentFragmentDoc}`;
export const GradientFragmentFragmentDoc = gql`
    fragment GradientFragment on Gradient {
  from {
    ...ColorFragment
  }
  to {
    ...ColorFragment
  }
  position
  rotation
}
    ${ColorFragmentFragmentDoc}`;
export const LabelFragmentFragmentDoc = gql`
    fragment LabelFragment on Label {
  id
  title {
    ...TranslationFragment
  }
  background {
    ...ColorFragment
  }
  gradient {
    ...GradientFragment
  }
}
    ${TranslationFragmentFragmentDoc}
${ColorFragmentFragmentDoc}
${GradientFragmentFragmentDoc}`;
export const CategoryFieldFragmentFragmentDoc = gql`
    fragment CategoryFieldFragment on Category {
  id
  title {
    ...TranslationFragment
  }
  groups {
    ...GroupFragment
  }
  categories {
    id
    url
    type
    title {
      ...TranslationFragment
    }
    redirect {
      category {
        id
        title {
          ...TranslationFragment
        }
        url
        type
      }
    }
  }
  parent {
    id
    url
    type
    title {
      ...TranslationFragment
    }
    parent {
      id
      url
      type
      title {
        ...TranslationFragment
      }
    }
  }
  access
  url
  icon
  paid
  prices {
    boosterMin
  }
  limits {
    freeAds
    preModeration
    isAgeRestriction
  }
  type
  symlinkTo
  column
  bundle {
    dates {
      edited {
        seconds
        nanos
      }
      added {
        seconds
        nanos
      }
    }
    businessPlans
    packages {
      ...BundlePackageFragment
    }
  }
  labels {
    ...LabelFragment
  }
  availableViews
  admixer {
    ...AdmixerFragment
  }
  titleFeatures {
    delimiter
    featureIds
  }
  iconWhite
  bargain
  downPayment
}
    ${TranslationFragmentFragmentDoc}
${GroupFragmentFragmentDoc}
${BundlePackageFragmentFragmentDoc}
${LabelFragmentFragmentDoc}
${AdmixerFragmentFragmentDoc}`;
export const FilterFragmentFragmentDoc = gql`
    fragment FilterFragment on Filter {
  id
  type
  title {
    ...TranslationSmallFragment
  }
  units
  hasSearch
}
    ${TranslationSmallFragmentFragmentDoc}`;
export const CategoryFragmentFragmentDoc = gql`
    fragment CategoryFragment on Category {
  id
  title {
    ...TranslationFragment
  }
  categories {
    ...CategoryFieldFragment
  }
  groups {
    ...GroupFragment
  }
  filters {
    ...FilterFragment
  }
  access
  url
  icon
  paid
  prices {
    boosterMin
  }
  limits {
    freeAds
    preModeration
    isAgeRestriction
  }
  type
  column
  parent {
    ...CategoryFieldFragment
  }
  bundle {
    dates {
      edited {
        seconds
        nanos
      }
      added {
        seconds
        nanos
      }
    }
    businessPlans
    packages {
      ...BundlePackageFragment
    }
  }
  labels {
    ...LabelFragment
  }
  availableViews
  admixer {
    ...AdmixerFragment
  }
  titleFeatures {
    delimiter
    featureIds
  }
  iconWhite
  bargain
  downPayment
}
    ${TranslationFragmentFragmentDoc}
${CategoryFieldFragmentFragmentDoc}
${GroupFragmentFragmentDoc}
${FilterFragmentFragmentDoc}
${BundlePackageFragmentFragmentDoc}
${LabelFragmentFragmentDoc}
${AdmixerFragmentFragmentDoc}`;
export const AdvertSmallFragmentFragmentDoc = gql`
    fragment AdvertSmallFragment on Advert {
  id
  state
  isExpired
  title
  reseted(input: {timezone: "Europe/Chisinau", getDiff: false})
  ...AdvertFeatures
  ...DisplayProductsFragment
  subCategory {
    id
    parent {
      id
      parent {
        id
      }
    }
  }
}
    ${AdvertFeaturesFragmentDoc}
${DisplayProductsFragmentFragmentDoc}`;
export const FavoriteAdFragmentFragmentDoc = gql`
    fragment FavoriteAdFragment on Favorites_Favorite {
  ad {
    ...AdvertSmallFragment
  }
  adId
  id: adId
  date(input: {timezone: "Europe/Chisinau", getDiff: false})
  reseted: updated(input: {timezone: "Europe/Chisinau", getDiff: false})
  updated(input: {timezone: "Europe/Chisinau", getDiff: false})
  note
}
    ${AdvertSmallFragmentFragmentDoc}`;
export const FavoriteAdSmallFragmentFragmentDoc = gql`
    fragment FavoriteAdSmallFragment on Favorites_Favorite {
  ad {
    id
    subCategory {
      id
      parent {
        id
        parent {
          id
        }
      }
    }
  }
  adId
  id: adId
  date(input: {timezone: "Europe/Chisinau", getDiff: false})
  updated(input: {timezone: "Europe/Chisinau", getDiff: false})
  note
}
    `;
export const FavoriteCategoryFragmentDoc = gql`
    fragment FavoriteCategory on Favorites_FavoritesCategorie {
  count
  category {
    id
    title {
      translated
    }
  }
}
    `;
export const EventFragmentFragmentDoc = gql`
    fragment EventFragment on Event {
  title {
    ro
    ru
  }
  adId: ad_id
  date(input: {})
  type
  ip
}
    `;
export const BannerFragmentFragmentDoc = gql`
    fragment BannerFragment on Banner {
  id
  images {
    lang
    imageUrl
    destinationUrl
    userId
    text
  }
  backgroundColor
}
    `;
export const CategoryProductsFragmentDoc = gql`
    fragment CategoryProducts on Category {
  products {
    type
    price
    productId
    available
  }
}
    `;
export const AdViewsFragmentFragmentDoc = gql`
    fragment AdViewsFragment on Views_AdViews {
  adId
  total
}
    `;
export const ReviewResponseFragmentDoc = gql`
    fragment ReviewResponse on Reviews_Review {
  response {
    text
    login
    userId
    createdAt(input: {timezone: "Europe/Chisinau", getDiff: false})
    updatedAt(input: {timezone: "Europe/Chisinau", getDiff: false})
  }
}
    `;
export const OptionFragmentFragmentDoc = gql`
    fragment OptionFragment on Option {
  id
  title {
    ...TranslationFragment
  }
  parentId
  icon
  mapId
  hasChildren
  feature {
    ...FeatureFragment
  }
}
    ${TranslationFragmentFragmentDoc}
${FeatureFragmentFragmentDoc}`;
export const Option_FragmentFragmentDoc = gql`
    fragment Option_Fragment on Option {
  id
  title {
    ...TranslationSmallFragment
  }
  parentId
  hasChildren
}
    ${TranslationSmallFragmentFragmentDoc}`;
export const Feature_FragmentFragmentDoc = gql`
    fragment Feature_Fragment on Feature {
  id
  fid
  type
  parentId
  childId
  title {
    ...TranslationSmallFragment
  }
}
    ${TranslationSmallFragmentFragmentDoc}`;
export const FilterFeatureFragmentFragmentDoc = gql`
    fragment FilterFeatureFragment on Feature {
  id
  fid
  type
  parentId
  childId
  title {
    ...TranslationSmallFragment
  }
}
    ${TranslationSmallFragmentFragmentDoc}`;
export const FilterOptionFragmentFragmentDoc = gql`
    fragment FilterOptionFragment on Option {
  id
  title {
    ...TranslationFragment
  }
  parentId
  hasChildren
}
    ${TranslationFragmentFragmentDoc}`;
export const AdmixerCategoryFragmentFragmentDoc = gql`
    fragment AdmixerCategoryFragment on Admixer {
  ios {
    categoryZoneId
  }
  android {
    categoryZoneId
  }
}
    `;
export const AdIntervalStatFragmentFragmentDoc = gql`
    fragment AdIntervalStatFragment on View {
  date(input: {timezone: "Europe/Chisinau", getDiff: false})
  count
}
    `;
export const BoosterIntervalStatFragmentFragmentDoc = gql`
    fragment BoosterIntervalStatFragment on Booster_HistogramBucket {
  date(input: {timezone: "Europe/Chisinau", getDiff: false})
  impressions
  clicks
  ctr
  price
  package
}
    `;
export const CommonFieldsSubscriptionFragmentDoc = gql`
    fragment CommonFieldsSubscription on Subscriptions_SubscriptionTavlo {
  id
  type
  title
  noNotifications
  status
  dates {
    created(input: {timezone: "Europe/Chisinau", getDiff: false})
    updated(input: {timezone: "Europe/Chisinau", getDiff: false})
    lastViewed
    lastNotificationReceived
  }
}
    `;
export const SearchFieldsSubscriptionFragmentDoc = gql`
    fragment SearchFieldsSubscription on Subscriptions_SubscriptionTavlo {
  search {
    adImageRequired
    oneAdFromEachUserRequired
    searchQuery
    categoryId
    subcategoryId
    searchExactMatch
    searchTitleOnly
    searchStore
    filters {
      ...AdsFiltersValue
    }
  }
}
    ${AdsFiltersValueFragmentDoc}`;
export const UserAdsFieldsSubscriptionFragmentDoc = gql`
    fragment UserAdsFieldsSubscription on Subscriptions_SubscriptionTavlo {
  userAds {
    adImageRequired
    subjectUserId
    subjectUser {
      id
      login
      avatar
      createdDate
      verification {
        isVerified
      }
    }
    subjectUserAds {
      ...AdvertSmallFragment
    }
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export const SubscriptionFragmentFragmentDoc = gql`
    fragment SubscriptionFragment on Subscriptions_SubscriptionTavlo {
  ...CommonFieldsSubscription
  ...SearchFieldsSubscription
  ...UserAdsFieldsSubscription
}
    ${CommonFieldsSubscriptionFragmentDoc}
${SearchFieldsSubscriptionFragmentDoc}
${UserAdsFieldsSubscriptionFragmentDoc}`;
export const UserSubscriptionFragmentFragmentDoc = gql`
    fragment UserSubscriptionFragment on Subscriptions_SubscriptionTavlo {
  ...CommonFieldsSubscription
  ...UserAdsFieldsSubscription
}
    ${CommonFieldsSubscriptionFragmentDoc}
${UserAdsFieldsSubscriptionFragmentDoc}`;
export const SearchSubscriptionFragmentFragmentDoc = gql`
    fragment SearchSubscriptionFragment on Subscriptions_SubscriptionTavlo {
  ...CommonFieldsSubscription
  ...SearchFieldsSubscription
}
    ${CommonFieldsSubscriptionFragmentDoc}
${SearchFieldsSubscriptionFragmentDoc}`;
export const GetAccountByLoginDocument = gql`
    query getAccountByLogin($input: String!) {
  getAccountByLogin(input: $input) {
    ...AccountFragment
  }
}
    ${AccountFragmentFragmentDoc}`;
export function useGetAccountByLoginQuery(baseOptions: Apollo.QueryHookOptions<GetAccountByLoginQuery, GetAccountByLoginQueryVariables> & ({ variables: GetAccountByLoginQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetAccountByLoginQuery, GetAccountByLoginQueryVariables>(GetAccountByLoginDocument, options);
      }
export function useGetAccountByLoginLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetAccountByLoginQuery, GetAccountByLoginQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetAccountByLoginQuery, GetAccountByLoginQueryVariables>(GetAccountByLoginDocument, options);
        }
// @ts-ignore
export function useGetAccountByLoginSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetAccountByLoginQuery, GetAccountByLoginQueryVariables>): Apollo.UseSuspenseQueryResult<GetAccountByLoginQuery, GetAccountByLoginQueryVariables>;
export function useGetAccountByLoginSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAccountByLoginQuery, GetAccountByLoginQueryVariables>): Apollo.UseSuspenseQueryResult<GetAccountByLoginQuery | undefined, GetAccountByLoginQueryVariables>;
export function useGetAccountByLoginSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAccountByLoginQuery, GetAccountByLoginQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetAccountByLoginQuery, GetAccountByLoginQueryVariables>(GetAccountByLoginDocument, options);
        }
export type GetAccountByLoginQueryHookResult = ReturnType<typeof useGetAccountByLoginQuery>;
export type GetAccountByLoginLazyQueryHookResult = ReturnType<typeof useGetAccountByLoginLazyQuery>;
export type GetAccountByLoginSuspenseQueryHookResult = ReturnType<typeof useGetAccountByLoginSuspenseQuery>;
export const GetAccountByIdDocument = gql`
    query GetAccountById($input: String!) {
  getAccountById(input: $input) {
    ...AccountFragment
  }
}
    ${AccountFragmentFragmentDoc}`;
export function useGetAccountByIdQuery(baseOptions: Apollo.QueryHookOptions<GetAccountByIdQuery, GetAccountByIdQueryVariables> & ({ variables: GetAccountByIdQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetAccountByIdQuery, GetAccountByIdQueryVariables>(GetAccountByIdDocument, options);
      }
export function useGetAccountByIdLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetAccountByIdQuery, GetAccountByIdQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetAccountByIdQuery, GetAccountByIdQueryVariables>(GetAccountByIdDocument, options);
        }
// @ts-ignore
export function useGetAccountByIdSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetAccountByIdQuery, GetAccountByIdQueryVariables>): Apollo.UseSuspenseQueryResult<GetAccountByIdQuery, GetAccountByIdQueryVariables>;
export function useGetAccountByIdSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAccountByIdQuery, GetAccountByIdQueryVariables>): Apollo.UseSuspenseQueryResult<GetAccountByIdQuery | undefined, GetAccountByIdQueryVariables>;
export function useGetAccountByIdSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAccountByIdQuery, GetAccountByIdQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetAccountByIdQuery, GetAccountByIdQueryVariables>(GetAccountByIdDocument, options);
        }
export type GetAccountByIdQueryHookResult = ReturnType<typeof useGetAccountByIdQuery>;
export type GetAccountByIdLazyQueryHookResult = ReturnType<typeof useGetAccountByIdLazyQuery>;
export type GetAccountByIdSuspenseQueryHookResult = ReturnType<typeof useGetAccountByIdSuspenseQuery>;
export const ProfileDocument = gql`
    query profile($input: Profile_GetProfileRequestInput!) {
  profile(input: $input) {
    id
    coverImage
  }
}
    `;
export function useProfileQuery(baseOptions: Apollo.QueryHookOptions<ProfileQuery, ProfileQueryVariables> & ({ variables: ProfileQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<ProfileQuery, ProfileQueryVariables>(ProfileDocument, options);
      }
export function useProfileLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<ProfileQuery, ProfileQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<ProfileQuery, ProfileQueryVariables>(ProfileDocument, options);
        }
// @ts-ignore
export function useProfileSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<ProfileQuery, ProfileQueryVariables>): Apollo.UseSuspenseQueryResult<ProfileQuery, ProfileQueryVariables>;
export function useProfileSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ProfileQuery, ProfileQueryVariables>): Apollo.UseSuspenseQueryResult<ProfileQuery | undefined, ProfileQueryVariables>;
export function useProfileSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ProfileQuery, ProfileQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<ProfileQuery, ProfileQueryVariables>(ProfileDocument, options);
        }
export type ProfileQueryHookResult = ReturnType<typeof useProfileQuery>;
export type ProfileLazyQueryHookResult = ReturnType<typeof useProfileLazyQuery>;
export type ProfileSuspenseQueryHookResult = ReturnType<typeof useProfileSuspenseQuery>;
export const UserPhoneNumbersDocument = gql`
    query userPhoneNumbers($input: String!) {
  userPhoneNumbers(input: $input) {
    phoneNumbers {
      number
      nationalNumber
      countryCode
    }
  }
}
    `;
export function useUserPhoneNumbersQuery(baseOptions: Apollo.QueryHookOptions<UserPhoneNumbersQuery, UserPhoneNumbersQueryVariables> & ({ variables: UserPhoneNumbersQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<UserPhoneNumbersQuery, UserPhoneNumbersQueryVariables>(UserPhoneNumbersDocument, options);
      }
export function useUserPhoneNumbersLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<UserPhoneNumbersQuery, UserPhoneNumbersQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<UserPhoneNumbersQuery, UserPhoneNumbersQueryVariables>(UserPhoneNumbersDocument, options);
        }
// @ts-ignore
export function useUserPhoneNumbersSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<UserPhoneNumbersQuery, UserPhoneNumbersQueryVariables>): Apollo.UseSuspenseQueryResult<UserPhoneNumbersQuery, UserPhoneNumbersQueryVariables>;
export function useUserPhoneNumbersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<UserPhoneNumbersQuery, UserPhoneNumbersQueryVariables>): Apollo.UseSuspenseQueryResult<UserPhoneNumbersQuery | undefined, UserPhoneNumbersQueryVariables>;
export function useUserPhoneNumbersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<UserPhoneNumbersQuery, UserPhoneNumbersQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<UserPhoneNumbersQuery, UserPhoneNumbersQueryVariables>(UserPhoneNumbersDocument, options);
        }
export type UserPhoneNumbersQueryHookResult = ReturnType<typeof useUserPhoneNumbersQuery>;
export type UserPhoneNumbersLazyQueryHookResult = ReturnType<typeof useUserPhoneNumbersLazyQuery>;
export type UserPhoneNumbersSuspenseQueryHookResult = ReturnType<typeof useUserPhoneNumbersSuspenseQuery>;
export const GetProfileAdsDocument = gql`
    query GetProfileAds($input: Ads_ProfileInput) {
  profileAds(input: $input) {
    ads {
      ...AdvertSmallFragment
    }
    count
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export function useGetProfileAdsQuery(baseOptions?: Apollo.QueryHookOptions<GetProfileAdsQuery, GetProfileAdsQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetProfileAdsQuery, GetProfileAdsQueryVariables>(GetProfileAdsDocument, options);
      }
export function useGetProfileAdsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetProfileAdsQuery, GetProfileAdsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetProfileAdsQuery, GetProfileAdsQueryVariables>(GetProfileAdsDocument, options);
        }
// @ts-ignore
export function useGetProfileAdsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetProfileAdsQuery, GetProfileAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetProfileAdsQuery, GetProfileAdsQueryVariables>;
export function useGetProfileAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetProfileAdsQuery, GetProfileAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetProfileAdsQuery | undefined, GetProfileAdsQueryVariables>;
export function useGetProfileAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetProfileAdsQuery, GetProfileAdsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetProfileAdsQuery, GetProfileAdsQueryVariables>(GetProfileAdsDocument, options);
        }
export type GetProfileAdsQueryHookResult = ReturnType<typeof useGetProfileAdsQuery>;
export type GetProfileAdsLazyQueryHookResult = ReturnType<typeof useGetProfileAdsLazyQuery>;
export type GetProfileAdsSuspenseQueryHookResult = ReturnType<typeof useGetProfileAdsSuspenseQuery>;
export const OwnProfileDocument = gql`
    query OwnProfile {
  ownProfile {
    id
    currency
    coverImage
    hideAutoRepublishPopup
  }
}
    `;
export function useOwnProfileQuery(baseOptions?: Apollo.QueryHookOptions<OwnProfileQuery, OwnProfileQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<OwnProfileQuery, OwnProfileQueryVariables>(OwnProfileDocument, options);
      }
export function useOwnProfileLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<OwnProfileQuery, OwnProfileQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<OwnProfileQuery, OwnProfileQueryVariables>(OwnProfileDocument, options);
        }
// @ts-ignore
export function useOwnProfileSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<OwnProfileQuery, OwnProfileQueryVariables>): Apollo.UseSuspenseQueryResult<OwnProfileQuery, OwnProfileQueryVariables>;
export function useOwnProfileSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<OwnProfileQuery, OwnProfileQueryVariables>): Apollo.UseSuspenseQueryResult<OwnProfileQuery | undefined, OwnProfileQueryVariables>;
export function useOwnProfileSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<OwnProfileQuery, OwnProfileQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<OwnProfileQuery, OwnProfileQueryVariables>(OwnProfileDocument, options);
        }
export type OwnProfileQueryHookResult = ReturnType<typeof useOwnProfileQuery>;
export type OwnProfileLazyQueryHookResult = ReturnType<typeof useOwnProfileLazyQuery>;
export type OwnProfileSuspenseQueryHookResult = ReturnType<typeof useOwnProfileSuspenseQuery>;
export const GetUserTrackingIdDocument = gql`
    query GetUserTrackingID {
  getUserTrackingID {
    userTrackingId
  }
}
    `;
export function useGetUserTrackingIdQuery(baseOptions?: Apollo.QueryHookOptions<GetUserTrackingIdQuery, GetUserTrackingIdQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetUserTrackingIdQuery, GetUserTrackingIdQueryVariables>(GetUserTrackingIdDocument, options);
      }
export function useGetUserTrackingIdLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetUserTrackingIdQuery, GetUserTrackingIdQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetUserTrackingIdQuery, GetUserTrackingIdQueryVariables>(GetUserTrackingIdDocument, options);
        }
// @ts-ignore
export function useGetUserTrackingIdSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetUserTrackingIdQuery, GetUserTrackingIdQueryVariables>): Apollo.UseSuspenseQueryResult<GetUserTrackingIdQuery, GetUserTrackingIdQueryVariables>;
export function useGetUserTrackingIdSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetUserTrackingIdQuery, GetUserTrackingIdQueryVariables>): Apollo.UseSuspenseQueryResult<GetUserTrackingIdQuery | undefined, GetUserTrackingIdQueryVariables>;
export function useGetUserTrackingIdSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetUserTrackingIdQuery, GetUserTrackingIdQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetUserTrackingIdQuery, GetUserTrackingIdQueryVariables>(GetUserTrackingIdDocument, options);
        }
export type GetUserTrackingIdQueryHookResult = ReturnType<typeof useGetUserTrackingIdQuery>;
export type GetUserTrackingIdLazyQueryHookResult = ReturnType<typeof useGetUserTrackingIdLazyQuery>;
export type GetUserTrackingIdSuspenseQueryHookResult = ReturnType<typeof useGetUserTrackingIdSuspenseQuery>;
export const UpsertProfileDocument = gql`
    mutation UpsertProfile($input: Profile_UpsertProfileRequestInput!) {
  upsertProfile(input: $input) {
    id
    currency
    coverImage
    hideAutoRepublishPopup
  }
}
    `;
export type UpsertProfileMutationFn = Apollo.MutationFunction<UpsertProfileMutation, UpsertProfileMutationVariables>;
export function useUpsertProfileMutation(baseOptions?: Apollo.MutationHookOptions<UpsertProfileMutation, UpsertProfileMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertProfileMutation, UpsertProfileMutationVariables>(UpsertProfileDocument, options);
      }
export type UpsertProfileMutationHookResult = ReturnType<typeof useUpsertProfileMutation>;
export const GetAllAdDataDocument = gql`
    query GetAllAdData($AdFormInput: Ad_GetAdFormInput, $AdPackagesInput: Ad_GetPackagesInput!, $Ad_FreeAdInput: Ad_FreeAdRestrictionInput, $withPackages: Boolean!) {
  getAdForm(input: $AdFormInput) {
    categoryId
    products {
      productId
      price
      i18NCode
      available
      type
    }
    groups {
      title
      collapsed
      controls {
        tooltip {
          translated
        }
        validator {
          required
          regexp
          range {
            min
            max
          }
        }
        value {
          id
          type
          value
        }
        units
        priceModes
        type
        title
        bargain
        downPayment
        feature {
          id
          childId
          options {
            id
            isTop
            title {
              translated
            }
          }
          parentId
          type
        }
        measurements
      }
    }
  }
  getPackages(input: $AdPackagesInput) @include(if: $withPackages) {
    packages {
      ...AdvertBundlePackageFragment
    }
  }
  freeAdRestriction(input: $Ad_FreeAdInput) {
    freeAdsLimit
    freeAdsCount
    freeAd
    publishDate(input: {})
  }
  myAccount {
    phones {
      number
      nationalNumber
      countryCode
      verificationDate(input: {})
      isInternational
    }
  }
}
    ${AdvertBundlePackageFragmentFragmentDoc}`;
export function useGetAllAdDataQuery(baseOptions: Apollo.QueryHookOptions<GetAllAdDataQuery, GetAllAdDataQueryVariables> & ({ variables: GetAllAdDataQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetAllAdDataQuery, GetAllAdDataQueryVariables>(GetAllAdDataDocument, options);
      }
export function useGetAllAdDataLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetAllAdDataQuery, GetAllAdDataQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetAllAdDataQuery, GetAllAdDataQueryVariables>(GetAllAdDataDocument, options);
        }
// @ts-ignore
export function useGetAllAdDataSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetAllAdDataQuery, GetAllAdDataQueryVariables>): Apollo.UseSuspenseQueryResult<GetAllAdDataQuery, GetAllAdDataQueryVariables>;
export function useGetAllAdDataSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAllAdDataQuery, GetAllAdDataQueryVariables>): Apollo.UseSuspenseQueryResult<GetAllAdDataQuery | undefined, GetAllAdDataQueryVariables>;
export function useGetAllAdDataSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAllAdDataQuery, GetAllAdDataQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetAllAdDataQuery, GetAllAdDataQueryVariables>(GetAllAdDataDocument, options);
        }
export type GetAllAdDataQueryHookResult = ReturnType<typeof useGetAllAdDataQuery>;
export type GetAllAdDataLazyQueryHookResult = ReturnType<typeof useGetAllAdDataLazyQuery>;
export type GetAllAdDataSuspenseQueryHookResult = ReturnType<typeof useGetAllAdDataSuspenseQuery>;
export const GetAdFormDocument = gql`
    query GetAdForm($input: Ad_GetAdFormInput) {
  getAdForm(input: $input) {
    categoryId
    groups {
      ...AdFormGroupFragment
    }
    products {
      ...ProductsFragment
    }
  }
}
    ${AdFormGroupFragmentFragmentDoc}
${ProductsFragmentFragmentDoc}`;
export function useGetAdFormQuery(baseOptions?: Apollo.QueryHookOptions<GetAdFormQuery, GetAdFormQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetAdFormQuery, GetAdFormQueryVariables>(GetAdFormDocument, options);
      }
export function useGetAdFormLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetAdFormQuery, GetAdFormQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetAdFormQuery, GetAdFormQueryVariables>(GetAdFormDocument, options);
        }
// @ts-ignore
export function useGetAdFormSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetAdFormQuery, GetAdFormQueryVariables>): Apollo.UseSuspenseQueryResult<GetAdFormQuery, GetAdFormQueryVariables>;
export function useGetAdFormSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAdFormQuery, GetAdFormQueryVariables>): Apollo.UseSuspenseQueryResult<GetAdFormQuery | undefined, GetAdFormQueryVariables>;
export function useGetAdFormSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAdFormQuery, GetAdFormQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetAdFormQuery, GetAdFormQueryVariables>(GetAdFormDocument, options);
        }
export type GetAdFormQueryHookResult = ReturnType<typeof useGetAdFormQuery>;
export type GetAdFormLazyQueryHookResult = ReturnType<typeof useGetAdFormLazyQuery>;
export type GetAdFormSuspenseQueryHookResult = ReturnType<typeof useGetAdFormSuspenseQuery>;
export const AdFormValidationDocument = gql`
    query AdFormValidation($input: Ad_GetAdFormInput) {
  getAdForm(input: $input) {
    categoryId
    groups {
      controls {
        validator {
          required
          regexp
          range {
            min
            max
          }
        }
        type
        title
        feature {
          id
          type
        }
      }
    }
  }
}
    `;
export function useAdFormValidationQuery(baseOptions?: Apollo.QueryHookOptions<AdFormValidationQuery, AdFormValidationQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<AdFormValidationQuery, AdFormValidationQueryVariables>(AdFormValidationDocument, options);
      }
export function useAdFormValidationLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<AdFormValidationQuery, AdFormValidationQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<AdFormValidationQuery, AdFormValidationQueryVariables>(AdFormValidationDocument, options);
        }
// @ts-ignore
export function useAdFormValidationSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<AdFormValidationQuery, AdFormValidationQueryVariables>): Apollo.UseSuspenseQueryResult<AdFormValidationQuery, AdFormValidationQueryVariables>;
export function useAdFormValidationSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdFormValidationQuery, AdFormValidationQueryVariables>): Apollo.UseSuspenseQueryResult<AdFormValidationQuery | undefined, AdFormValidationQueryVariables>;
export function useAdFormValidationSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdFormValidationQuery, AdFormValidationQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<AdFormValidationQuery, AdFormValidationQueryVariables>(AdFormValidationDocument, options);
        }
export type AdFormValidationQueryHookResult = ReturnType<typeof useAdFormValidationQuery>;
export type AdFormValidationLazyQueryHookResult = ReturnType<typeof useAdFormValidationLazyQuery>;
export type AdFormValidationSuspenseQueryHookResult = ReturnType<typeof useAdFormValidationSuspenseQuery>;
export const GetPackagesDocument = gql`
    query GetPackages($input: Ad_GetPackagesInput) {
  getPackages(input: $input) {
    packages {
      ...AdvertBundlePackageFragment
    }
  }
}
    ${AdvertBundlePackageFragmentFragmentDoc}`;
export function useGetPackagesQuery(baseOptions?: Apollo.QueryHookOptions<GetPackagesQuery, GetPackagesQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetPackagesQuery, GetPackagesQueryVariables>(GetPackagesDocument, options);
      }
export function useGetPackagesLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetPackagesQuery, GetPackagesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetPackagesQuery, GetPackagesQueryVariables>(GetPackagesDocument, options);
        }
// @ts-ignore
export function useGetPackagesSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetPackagesQuery, GetPackagesQueryVariables>): Apollo.UseSuspenseQueryResult<GetPackagesQuery, GetPackagesQueryVariables>;
export function useGetPackagesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetPackagesQuery, GetPackagesQueryVariables>): Apollo.UseSuspenseQueryResult<GetPackagesQuery | undefined, GetPackagesQueryVariables>;
export function useGetPackagesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetPackagesQuery, GetPackagesQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetPackagesQuery, GetPackagesQueryVariables>(GetPackagesDocument, options);
        }
export type GetPackagesQueryHookResult = ReturnType<typeof useGetPackagesQuery>;
export type GetPackagesLazyQueryHookResult = ReturnType<typeof useGetPackagesLazyQuery>;
export type GetPackagesSuspenseQueryHookResult = ReturnType<typeof useGetPackagesSuspenseQuery>;
export const UpsertAdDocument = gql`
    mutation UpsertAd($input: Ad_AdInput) {
  upsertAd(input: $input) {
    ...AdvertFullFragment
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export type UpsertAdMutationFn = Apollo.MutationFunction<UpsertAdMutation, UpsertAdMutationVariables>;
export function useUpsertAdMutation(baseOptions?: Apollo.MutationHookOptions<UpsertAdMutation, UpsertAdMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertAdMutation, UpsertAdMutationVariables>(UpsertAdDocument, options);
      }
export type UpsertAdMutationHookResult = ReturnType<typeof useUpsertAdMutation>;
export const UpsertDraftAdDocument = gql`
    mutation UpsertDraftAd($input: Ad_AdInput) {
  upsertDraftAd(input: $input) {
    ...AdvertFullFragment
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export type UpsertDraftAdMutationFn = Apollo.MutationFunction<UpsertDraftAdMutation, UpsertDraftAdMutationVariables>;
export function useUpsertDraftAdMutation(baseOptions?: Apollo.MutationHookOptions<UpsertDraftAdMutation, UpsertDraftAdMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertDraftAdMutation, UpsertDraftAdMutationVariables>(UpsertDraftAdDocument, options);
      }
export type UpsertDraftAdMutationHookResult = ReturnType<typeof useUpsertDraftAdMutation>;
export const AdPremoderateDocument = gql`
    mutation AdPremoderate($input: AutoModeration_AdForPremoderationInput!) {
  adPremoderate(input: $input) {
    responses {
      featureId
      errorMessage
    }
  }
}
    `;
export type AdPremoderateMutationFn = Apollo.MutationFunction<AdPremoderateMutation, AdPremoderateMutationVariables>;
export function useAdPremoderateMutation(baseOptions?: Apollo.MutationHookOptions<AdPremoderateMutation, AdPremoderateMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<AdPremoderateMutation, AdPremoderateMutationVariables>(AdPremoderateDocument, options);
      }
export type AdPremoderateMutationHookResult = ReturnType<typeof useAdPremoderateMutation>;
export const AdvertDocument = gql`
    query Advert($input: AdvertInput!) {
  advert(input: $input) {
    ...AdvertFullFragment
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export function useAdvertQuery(baseOptions: Apollo.QueryHookOptions<AdvertQuery, AdvertQueryVariables> & ({ variables: AdvertQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<AdvertQuery, AdvertQueryVariables>(AdvertDocument, options);
      }
export function useAdvertLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<AdvertQuery, AdvertQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<AdvertQuery, AdvertQueryVariables>(AdvertDocument, options);
        }
// @ts-ignore
export function useAdvertSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<AdvertQuery, AdvertQueryVariables>): Apollo.UseSuspenseQueryResult<AdvertQuery, AdvertQueryVariables>;
export function useAdvertSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdvertQuery, AdvertQueryVariables>): Apollo.UseSuspenseQueryResult<AdvertQuery | undefined, AdvertQueryVariables>;
export function useAdvertSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdvertQuery, AdvertQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<AdvertQuery, AdvertQueryVariables>(AdvertDocument, options);
        }
export type AdvertQueryHookResult = ReturnType<typeof useAdvertQuery>;
export type AdvertLazyQueryHookResult = ReturnType<typeof useAdvertLazyQuery>;
export type AdvertSuspenseQueryHookResult = ReturnType<typeof useAdvertSuspenseQuery>;
export const GetAdsByIdsDocument = gql`
    query GetAdsByIds($input: Ad_AdIDsInput) {
  getAdsByIds(input: $input) {
    ads {
      ...AdvertFullFragment
    }
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export function useGetAdsByIdsQuery(baseOptions?: Apollo.QueryHookOptions<GetAdsByIdsQuery, GetAdsByIdsQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetAdsByIdsQuery, GetAdsByIdsQueryVariables>(GetAdsByIdsDocument, options);
      }
export function useGetAdsByIdsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetAdsByIdsQuery, GetAdsByIdsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetAdsByIdsQuery, GetAdsByIdsQueryVariables>(GetAdsByIdsDocument, options);
        }
// @ts-ignore
export function useGetAdsByIdsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetAdsByIdsQuery, GetAdsByIdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetAdsByIdsQuery, GetAdsByIdsQueryVariables>;
export function useGetAdsByIdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAdsByIdsQuery, GetAdsByIdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetAdsByIdsQuery | undefined, GetAdsByIdsQueryVariables>;
export function useGetAdsByIdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAdsByIdsQuery, GetAdsByIdsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetAdsByIdsQuery, GetAdsByIdsQueryVariables>(GetAdsByIdsDocument, options);
        }
export type GetAdsByIdsQueryHookResult = ReturnType<typeof useGetAdsByIdsQuery>;
export type GetAdsByIdsLazyQueryHookResult = ReturnType<typeof useGetAdsByIdsLazyQuery>;
export type GetAdsByIdsSuspenseQueryHookResult = ReturnType<typeof useGetAdsByIdsSuspenseQuery>;
export const GetSmallAdsByIdsDocument = gql`
    query GetSmallAdsByIds($input: Ad_AdIDsInput) {
  getAdsByIds(input: $input) {
    ads {
      id
      images: feature(id: 14) {
        ...FeatureValueFragment
      }
      price: feature(id: 2) {
        ...FeatureValueFragment
      }
      offerType: feature(id: 1) {
        ...FeatureValueFragment
      }
      ...AdvertStateFragment
      autoRepublish {
        ...AutorepublishSettingsFragment
      }
      title
      ...DatesFragment
      owner {
        ...AccountFragment
      }
      subCategory {
        id
        url
        type
        title {
          ...TranslationFragment
        }
        products {
          productId
          price
          i18NCode
          available
          type
        }
        parent {
          id
          url
          type
          title {
            ...TranslationFragment
          }
          parent {
            id
            url
            type
            title {
              ...TranslationFragment
            }
          }
        }
      }
      package {
        ...PackageProductFragment
      }
      ...DisplayProductsFragment
    }
  }
}
    ${FeatureValueFragmentFragmentDoc}
${AdvertStateFragmentFragmentDoc}
${AutorepublishSettingsFragmentFragmentDoc}
${DatesFragmentFragmentDoc}
${AccountFragmentFragmentDoc}
${TranslationFragmentFragmentDoc}
${PackageProductFragmentFragmentDoc}
${DisplayProductsFragmentFragmentDoc}`;
export function useGetSmallAdsByIdsQuery(baseOptions?: Apollo.QueryHookOptions<GetSmallAdsByIdsQuery, GetSmallAdsByIdsQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetSmallAdsByIdsQuery, GetSmallAdsByIdsQueryVariables>(GetSmallAdsByIdsDocument, options);
      }
export function useGetSmallAdsByIdsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetSmallAdsByIdsQuery, GetSmallAdsByIdsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetSmallAdsByIdsQuery, GetSmallAdsByIdsQueryVariables>(GetSmallAdsByIdsDocument, options);
        }
// @ts-ignore
export function useGetSmallAdsByIdsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetSmallAdsByIdsQuery, GetSmallAdsByIdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetSmallAdsByIdsQuery, GetSmallAdsByIdsQueryVariables>;
export function useGetSmallAdsByIdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetSmallAdsByIdsQuery, GetSmallAdsByIdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetSmallAdsByIdsQuery | undefined, GetSmallAdsByIdsQueryVariables>;
export function useGetSmallAdsByIdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetSmallAdsByIdsQuery, GetSmallAdsByIdsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetSmallAdsByIdsQuery, GetSmallAdsByIdsQueryVariables>(GetSmallAdsByIdsDocument, options);
        }
export type GetSmallAdsByIdsQueryHookResult = ReturnType<typeof useGetSmallAdsByIdsQuery>;
export type GetSmallAdsByIdsLazyQueryHookResult = ReturnType<typeof useGetSmallAdsByIdsLazyQuery>;
export type GetSmallAdsByIdsSuspenseQueryHookResult = ReturnType<typeof useGetSmallAdsByIdsSuspenseQuery>;
export const AdViewsDocument = gql`
    query AdViews($input: Views_AdViewsRequestInput!) {
  adViews(input: $input) {
    today
    sinceRepublish
    total
  }
}
    `;
export function useAdViewsQuery(baseOptions: Apollo.QueryHookOptions<AdViewsQuery, AdViewsQueryVariables> & ({ variables: AdViewsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<AdViewsQuery, AdViewsQueryVariables>(AdViewsDocument, options);
      }
export function useAdViewsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<AdViewsQuery, AdViewsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<AdViewsQuery, AdViewsQueryVariables>(AdViewsDocument, options);
        }
// @ts-ignore
export function useAdViewsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<AdViewsQuery, AdViewsQueryVariables>): Apollo.UseSuspenseQueryResult<AdViewsQuery, AdViewsQueryVariables>;
export function useAdViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdViewsQuery, AdViewsQueryVariables>): Apollo.UseSuspenseQueryResult<AdViewsQuery | undefined, AdViewsQueryVariables>;
export function useAdViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdViewsQuery, AdViewsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<AdViewsQuery, AdViewsQueryVariables>(AdViewsDocument, options);
        }
export type AdViewsQueryHookResult = ReturnType<typeof useAdViewsQuery>;
export type AdViewsLazyQueryHookResult = ReturnType<typeof useAdViewsLazyQuery>;
export type AdViewsSuspenseQueryHookResult = ReturnType<typeof useAdViewsSuspenseQuery>;
export const GetMainCurrenciesRatesDocument = gql`
    query GetMainCurrenciesRates {
  getMainCurrenciesRates {
    mainCurrenciesRates {
      key
      ratios {
        key
        value
      }
    }
  }
}
    `;
export function useGetMainCurrenciesRatesQuery(baseOptions?: Apollo.QueryHookOptions<GetMainCurrenciesRatesQuery, GetMainCurrenciesRatesQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetMainCurrenciesRatesQuery, GetMainCurrenciesRatesQueryVariables>(GetMainCurrenciesRatesDocument, options);
      }
export function useGetMainCurrenciesRatesLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetMainCurrenciesRatesQuery, GetMainCurrenciesRatesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetMainCurrenciesRatesQuery, GetMainCurrenciesRatesQueryVariables>(GetMainCurrenciesRatesDocument, options);
        }
// @ts-ignore
export function useGetMainCurrenciesRatesSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetMainCurrenciesRatesQuery, GetMainCurrenciesRatesQueryVariables>): Apollo.UseSuspenseQueryResult<GetMainCurrenciesRatesQuery, GetMainCurrenciesRatesQueryVariables>;
export function useGetMainCurrenciesRatesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetMainCurrenciesRatesQuery, GetMainCurrenciesRatesQueryVariables>): Apollo.UseSuspenseQueryResult<GetMainCurrenciesRatesQuery | undefined, GetMainCurrenciesRatesQueryVariables>;
export function useGetMainCurrenciesRatesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetMainCurrenciesRatesQuery, GetMainCurrenciesRatesQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetMainCurrenciesRatesQuery, GetMainCurrenciesRatesQueryVariables>(GetMainCurrenciesRatesDocument, options);
        }
export type GetMainCurrenciesRatesQueryHookResult = ReturnType<typeof useGetMainCurrenciesRatesQuery>;
export type GetMainCurrenciesRatesLazyQueryHookResult = ReturnType<typeof useGetMainCurrenciesRatesLazyQuery>;
export type GetMainCurrenciesRatesSuspenseQueryHookResult = ReturnType<typeof useGetMainCurrenciesRatesSuspenseQuery>;
export const ComplaintReasonsListDocument = gql`
    query ComplaintReasonsList($input: Complaints_GetReasonsRequestInput!) {
  complaints_ReasonsList(input: $input) {
    reasons {
      id
      title {
        ro
        ru
        key
      }
      requiredDescription
      allowedFiles
    }
    canComplaint
  }
}
    `;
export function useComplaintReasonsListQuery(baseOptions: Apollo.QueryHookOptions<ComplaintReasonsListQuery, ComplaintReasonsListQueryVariables> & ({ variables: ComplaintReasonsListQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<ComplaintReasonsListQuery, ComplaintReasonsListQueryVariables>(ComplaintReasonsListDocument, options);
      }
export function useComplaintReasonsListLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<ComplaintReasonsListQuery, ComplaintReasonsListQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<ComplaintReasonsListQuery, ComplaintReasonsListQueryVariables>(ComplaintReasonsListDocument, options);
        }
// @ts-ignore
export function useComplaintReasonsListSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<ComplaintReasonsListQuery, ComplaintReasonsListQueryVariables>): Apollo.UseSuspenseQueryResult<ComplaintReasonsListQuery, ComplaintReasonsListQueryVariables>;
export function useComplaintReasonsListSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ComplaintReasonsListQuery, ComplaintReasonsListQueryVariables>): Apollo.UseSuspenseQueryResult<ComplaintReasonsListQuery | undefined, ComplaintReasonsListQueryVariables>;
export function useComplaintReasonsListSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ComplaintReasonsListQuery, ComplaintReasonsListQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<ComplaintReasonsListQuery, ComplaintReasonsListQueryVariables>(ComplaintReasonsListDocument, options);
        }
export type ComplaintReasonsListQueryHookResult = ReturnType<typeof useComplaintReasonsListQuery>;
export type ComplaintReasonsListLazyQueryHookResult = ReturnType<typeof useComplaintReasonsListLazyQuery>;
export type ComplaintReasonsListSuspenseQueryHookResult = ReturnType<typeof useComplaintReasonsListSuspenseQuery>;
export const UpsertViewDocument = gql`
    mutation UpsertView($input: Views_UpsertViewRequest!) {
  upsertView(input: $input)
}
    `;
export type UpsertViewMutationFn = Apollo.MutationFunction<UpsertViewMutation, UpsertViewMutationVariables>;
export function useUpsertViewMutation(baseOptions?: Apollo.MutationHookOptions<UpsertViewMutation, UpsertViewMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertViewMutation, UpsertViewMutationVariables>(UpsertViewDocument, options);
      }
export type UpsertViewMutationHookResult = ReturnType<typeof useUpsertViewMutation>;
export const ViewedAdDocument = gql`
    mutation ViewedAd($input: Views_CreateAdViewInput!) {
  viewedAd(input: $input)
}
    `;
export type ViewedAdMutationFn = Apollo.MutationFunction<ViewedAdMutation, ViewedAdMutationVariables>;
export function useViewedAdMutation(baseOptions?: Apollo.MutationHookOptions<ViewedAdMutation, ViewedAdMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<ViewedAdMutation, ViewedAdMutationVariables>(ViewedAdDocument, options);
      }
export type ViewedAdMutationHookResult = ReturnType<typeof useViewedAdMutation>;
export const AddComplaintDocument = gql`
    mutation AddComplaint($input: Complaints_CreateComplaintInput!, $dateFormat: DatetimeFormat) {
  addComplaint(input: $input) {
    id
    adId
    complaintAuthor {
      login
      userId
    }
    adOwnerId
    reasonId
    reason {
      id
      title {
        ro
        ru
        key
      }
      requiredDescription
      allowedFiles
    }
    description
    posted(input: $dateFormat)
    moderated(input: $dateFormat)
    files
    moderator {
      login
      userId
    }
    judgement
    count
  }
}
    `;
export type AddComplaintMutationFn = Apollo.MutationFunction<AddComplaintMutation, AddComplaintMutationVariables>;
export function useAddComplaintMutation(baseOptions?: Apollo.MutationHookOptions<AddComplaintMutation, AddComplaintMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<AddComplaintMutation, AddComplaintMutationVariables>(AddComplaintDocument, options);
      }
export type AddComplaintMutationHookResult = ReturnType<typeof useAddComplaintMutation>;
export const GetBoostersSettingsDocument = gql`
    query GetBoostersSettings($input: Ad_AdIDsInput) {
  getBoostersSettings(input: $input) {
    boosters {
      booster {
        id
        budget
        clickPrice
        state
        dailyLimit
        period
        republish
        totalClicks
      }
      minClickPrice
      maxClickPrice
      minDailyLimit
    }
  }
}
    `;
export function useGetBoostersSettingsQuery(baseOptions?: Apollo.QueryHookOptions<GetBoostersSettingsQuery, GetBoostersSettingsQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetBoostersSettingsQuery, GetBoostersSettingsQueryVariables>(GetBoostersSettingsDocument, options);
      }
export function useGetBoostersSettingsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetBoostersSettingsQuery, GetBoostersSettingsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetBoostersSettingsQuery, GetBoostersSettingsQueryVariables>(GetBoostersSettingsDocument, options);
        }
// @ts-ignore
export function useGetBoostersSettingsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetBoostersSettingsQuery, GetBoostersSettingsQueryVariables>): Apollo.UseSuspenseQueryResult<GetBoostersSettingsQuery, GetBoostersSettingsQueryVariables>;
export function useGetBoostersSettingsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetBoostersSettingsQuery, GetBoostersSettingsQueryVariables>): Apollo.UseSuspenseQueryResult<GetBoostersSettingsQuery | undefined, GetBoostersSettingsQueryVariables>;
export function useGetBoostersSettingsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetBoostersSettingsQuery, GetBoostersSettingsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetBoostersSettingsQuery, GetBoostersSettingsQueryVariables>(GetBoostersSettingsDocument, options);
        }
export type GetBoostersSettingsQueryHookResult = ReturnType<typeof useGetBoostersSettingsQuery>;
export type GetBoostersSettingsLazyQueryHookResult = ReturnType<typeof useGetBoostersSettingsLazyQuery>;
export type GetBoostersSettingsSuspenseQueryHookResult = ReturnType<typeof useGetBoostersSettingsSuspenseQuery>;
export const UpsertBoostersDocument = gql`
    mutation UpsertBoosters($input: Ad_UpsertBoostersInput) {
  upsertBoosters(input: $input) {
    boosters {
      id
      state
      clickPrice
      dailyLimit
      totalClicks
      budget
      period
      republish
    }
  }
}
    `;
export type UpsertBoostersMutationFn = Apollo.MutationFunction<UpsertBoostersMutation, UpsertBoostersMutationVariables>;
export function useUpsertBoostersMutation(baseOptions?: Apollo.MutationHookOptions<UpsertBoostersMutation, UpsertBoostersMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertBoostersMutation, UpsertBoostersMutationVariables>(UpsertBoostersDocument, options);
      }
export type UpsertBoostersMutationHookResult = ReturnType<typeof useUpsertBoostersMutation>;
export const StopBoostersDocument = gql`
    mutation StopBoosters($input: Ad_AdIDsInput) {
  stopBoosters(input: $input) {
    boosters {
      id
      state
      clickPrice
      budget
      dailyLimit
      period
      republish
      ad {
        id
      }
    }
  }
}
    `;
export type StopBoostersMutationFn = Apollo.MutationFunction<StopBoostersMutation, StopBoostersMutationVariables>;
export function useStopBoostersMutation(baseOptions?: Apollo.MutationHookOptions<StopBoostersMutation, StopBoostersMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<StopBoostersMutation, StopBoostersMutationVariables>(StopBoostersDocument, options);
      }
export type StopBoostersMutationHookResult = ReturnType<typeof useStopBoostersMutation>;
export const CategoryTreeDocument = gql`
    query CategoryTree($input: GetCategoryTreeRequestInput!) {
  categoryTree(input: $input) {
    categories {
      ...CategorySmallFragment
      parent {
        ...CategorySmallFragment
        parent {
          ...CategorySmallFragment
        }
      }
    }
  }
}
    ${CategorySmallFragmentFragmentDoc}`;
export function useCategoryTreeQuery(baseOptions: Apollo.QueryHookOptions<CategoryTreeQuery, CategoryTreeQueryVariables> & ({ variables: CategoryTreeQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<CategoryTreeQuery, CategoryTreeQueryVariables>(CategoryTreeDocument, options);
      }
export function useCategoryTreeLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<CategoryTreeQuery, CategoryTreeQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<CategoryTreeQuery, CategoryTreeQueryVariables>(CategoryTreeDocument, options);
        }
// @ts-ignore
export function useCategoryTreeSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<CategoryTreeQuery, CategoryTreeQueryVariables>): Apollo.UseSuspenseQueryResult<CategoryTreeQuery, CategoryTreeQueryVariables>;
export function useCategoryTreeSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CategoryTreeQuery, CategoryTreeQueryVariables>): Apollo.UseSuspenseQueryResult<CategoryTreeQuery | undefined, CategoryTreeQueryVariables>;
export function useCategoryTreeSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CategoryTreeQuery, CategoryTreeQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<CategoryTreeQuery, CategoryTreeQueryVariables>(CategoryTreeDocument, options);
        }
export type CategoryTreeQueryHookResult = ReturnType<typeof useCategoryTreeQuery>;
export type CategoryTreeLazyQueryHookResult = ReturnType<typeof useCategoryTreeLazyQuery>;
export type CategoryTreeSuspenseQueryHookResult = ReturnType<typeof useCategoryTreeSuspenseQuery>;
export const GetCategoryTreeDocument = gql`
    query GetCategoryTree($input: GetCategoryTreeRequestInput!) {
  categoryTree(input: $input) {
    categories {
      ...CategorySmallFragment
      categories {
        ...CategorySmallFragment
        parent {
          ...CategorySmallFragment
        }
      }
      parent {
        ...CategorySmallFragment
      }
    }
  }
}
    ${CategorySmallFragmentFragmentDoc}`;
export function useGetCategoryTreeQuery(baseOptions: Apollo.QueryHookOptions<GetCategoryTreeQuery, GetCategoryTreeQueryVariables> & ({ variables: GetCategoryTreeQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetCategoryTreeQuery, GetCategoryTreeQueryVariables>(GetCategoryTreeDocument, options);
      }
export function useGetCategoryTreeLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetCategoryTreeQuery, GetCategoryTreeQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetCategoryTreeQuery, GetCategoryTreeQueryVariables>(GetCategoryTreeDocument, options);
        }
// @ts-ignore
export function useGetCategoryTreeSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetCategoryTreeQuery, GetCategoryTreeQueryVariables>): Apollo.UseSuspenseQueryResult<GetCategoryTreeQuery, GetCategoryTreeQueryVariables>;
export function useGetCategoryTreeSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetCategoryTreeQuery, GetCategoryTreeQueryVariables>): Apollo.UseSuspenseQueryResult<GetCategoryTreeQuery | undefined, GetCategoryTreeQueryVariables>;
export function useGetCategoryTreeSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetCategoryTreeQuery, GetCategoryTreeQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetCategoryTreeQuery, GetCategoryTreeQueryVariables>(GetCategoryTreeDocument, options);
        }
export type GetCategoryTreeQueryHookResult = ReturnType<typeof useGetCategoryTreeQuery>;
export type GetCategoryTreeLazyQueryHookResult = ReturnType<typeof useGetCategoryTreeLazyQuery>;
export type GetCategoryTreeSuspenseQueryHookResult = ReturnType<typeof useGetCategoryTreeSuspenseQuery>;
export const SubCategoryTreeDocument = gql`
    query SubCategoryTree($input: GetCategoryTreeRequestInput!) {
  categoryTree(input: $input) {
    ...CategoryFragment
  }
}
    ${CategoryFragmentFragmentDoc}`;
export function useSubCategoryTreeQuery(baseOptions: Apollo.QueryHookOptions<SubCategoryTreeQuery, SubCategoryTreeQueryVariables> & ({ variables: SubCategoryTreeQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<SubCategoryTreeQuery, SubCategoryTreeQueryVariables>(SubCategoryTreeDocument, options);
      }
export function useSubCategoryTreeLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<SubCategoryTreeQuery, SubCategoryTreeQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<SubCategoryTreeQuery, SubCategoryTreeQueryVariables>(SubCategoryTreeDocument, options);
        }
// @ts-ignore
export function useSubCategoryTreeSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<SubCategoryTreeQuery, SubCategoryTreeQueryVariables>): Apollo.UseSuspenseQueryResult<SubCategoryTreeQuery, SubCategoryTreeQueryVariables>;
export function useSubCategoryTreeSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<SubCategoryTreeQuery, SubCategoryTreeQueryVariables>): Apollo.UseSuspenseQueryResult<SubCategoryTreeQuery | undefined, SubCategoryTreeQueryVariables>;
export function useSubCategoryTreeSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<SubCategoryTreeQuery, SubCategoryTreeQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<SubCategoryTreeQuery, SubCategoryTreeQueryVariables>(SubCategoryTreeDocument, options);
        }
export type SubCategoryTreeQueryHookResult = ReturnType<typeof useSubCategoryTreeQuery>;
export type SubCategoryTreeLazyQueryHookResult = ReturnType<typeof useSubCategoryTreeLazyQuery>;
export type SubCategoryTreeSuspenseQueryHookResult = ReturnType<typeof useSubCategoryTreeSuspenseQuery>;
export const GetCategoryDocument = gql`
    query GetCategory($input: GetCategoryRequestInput!) {
  category(input: $input) {
    ...CategorySmallFragment
    admixer {
      ...AdmixerCategoryFragment
    }
    parent {
      ...CategorySmallFragment
      parent {
        ...CategorySmallFragment
      }
    }
  }
}
    ${CategorySmallFragmentFragmentDoc}
${AdmixerCategoryFragmentFragmentDoc}`;
export function useGetCategoryQuery(baseOptions: Apollo.QueryHookOptions<GetCategoryQuery, GetCategoryQueryVariables> & ({ variables: GetCategoryQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetCategoryQuery, GetCategoryQueryVariables>(GetCategoryDocument, options);
      }
export function useGetCategoryLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetCategoryQuery, GetCategoryQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetCategoryQuery, GetCategoryQueryVariables>(GetCategoryDocument, options);
        }
// @ts-ignore
export function useGetCategorySuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetCategoryQuery, GetCategoryQueryVariables>): Apollo.UseSuspenseQueryResult<GetCategoryQuery, GetCategoryQueryVariables>;
export function useGetCategorySuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetCategoryQuery, GetCategoryQueryVariables>): Apollo.UseSuspenseQueryResult<GetCategoryQuery | undefined, GetCategoryQueryVariables>;
export function useGetCategorySuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetCategoryQuery, GetCategoryQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetCategoryQuery, GetCategoryQueryVariables>(GetCategoryDocument, options);
        }
export type GetCategoryQueryHookResult = ReturnType<typeof useGetCategoryQuery>;
export type GetCategoryLazyQueryHookResult = ReturnType<typeof useGetCategoryLazyQuery>;
export type GetCategorySuspenseQueryHookResult = ReturnType<typeof useGetCategorySuspenseQuery>;
export const CategoryByIdDocument = gql`
    query CategoryById($input: GetCategoryRequestInput!) {
  category(input: $input) {
    id
    title {
      ...TranslationFragment
    }
    url
    type
    parent {
      id
      type
      title {
        ...TranslationFragment
      }
      url
      parent {
        id
        type
        title {
          ...TranslationFragment
        }
        url
      }
    }
  }
}
    ${TranslationFragmentFragmentDoc}`;
export function useCategoryByIdQuery(baseOptions: Apollo.QueryHookOptions<CategoryByIdQuery, CategoryByIdQueryVariables> & ({ variables: CategoryByIdQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<CategoryByIdQuery, CategoryByIdQueryVariables>(CategoryByIdDocument, options);
      }
export function useCategoryByIdLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<CategoryByIdQuery, CategoryByIdQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<CategoryByIdQuery, CategoryByIdQueryVariables>(CategoryByIdDocument, options);
        }
// @ts-ignore
export function useCategoryByIdSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<CategoryByIdQuery, CategoryByIdQueryVariables>): Apollo.UseSuspenseQueryResult<CategoryByIdQuery, CategoryByIdQueryVariables>;
export function useCategoryByIdSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CategoryByIdQuery, CategoryByIdQueryVariables>): Apollo.UseSuspenseQueryResult<CategoryByIdQuery | undefined, CategoryByIdQueryVariables>;
export function useCategoryByIdSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CategoryByIdQuery, CategoryByIdQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<CategoryByIdQuery, CategoryByIdQueryVariables>(CategoryByIdDocument, options);
        }
export type CategoryByIdQueryHookResult = ReturnType<typeof useCategoryByIdQuery>;
export type CategoryByIdLazyQueryHookResult = ReturnType<typeof useCategoryByIdLazyQuery>;
export type CategoryByIdSuspenseQueryHookResult = ReturnType<typeof useCategoryByIdSuspenseQuery>;
export const CategoriesWithCountersDocument = gql`
    query CategoriesWithCounters($input: Ads_CategoriesWithCountersInput!) {
  categoriesWithCounters(input: $input) {
    categoriesWithCounters {
      id
      title
      url
      icon
      count
      subcategoriesWithCounters {
        id
        title
        url
        count
      }
    }
  }
}
    `;
export function useCategoriesWithCountersQuery(baseOptions: Apollo.QueryHookOptions<CategoriesWithCountersQuery, CategoriesWithCountersQueryVariables> & ({ variables: CategoriesWithCountersQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<CategoriesWithCountersQuery, CategoriesWithCountersQueryVariables>(CategoriesWithCountersDocument, options);
      }
export function useCategoriesWithCountersLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<CategoriesWithCountersQuery, CategoriesWithCountersQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<CategoriesWithCountersQuery, CategoriesWithCountersQueryVariables>(CategoriesWithCountersDocument, options);
        }
// @ts-ignore
export function useCategoriesWithCountersSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<CategoriesWithCountersQuery, CategoriesWithCountersQueryVariables>): Apollo.UseSuspenseQueryResult<CategoriesWithCountersQuery, CategoriesWithCountersQueryVariables>;
export function useCategoriesWithCountersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CategoriesWithCountersQuery, CategoriesWithCountersQueryVariables>): Apollo.UseSuspenseQueryResult<CategoriesWithCountersQuery | undefined, CategoriesWithCountersQueryVariables>;
export function useCategoriesWithCountersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CategoriesWithCountersQuery, CategoriesWithCountersQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<CategoriesWithCountersQuery, CategoriesWithCountersQueryVariables>(CategoriesWithCountersDocument, options);
        }
export type CategoriesWithCountersQueryHookResult = ReturnType<typeof useCategoriesWithCountersQuery>;
export type CategoriesWithCountersLazyQueryHookResult = ReturnType<typeof useCategoriesWithCountersLazyQuery>;
export type CategoriesWithCountersSuspenseQueryHookResult = ReturnType<typeof useCategoriesWithCountersSuspenseQuery>;
export const GetFiltersDocument = gql`
    query GetFilters($input: GetCategoryRequestInput!) {
  category(input: $input) {
    ...CategorySmallFragment
    filters {
      ...FilterFragment
      features {
        ...Feature_Fragment
        options {
          ...Option_Fragment
          feature {
            ...Feature_Fragment
            options {
              ...Option_Fragment
              feature {
                ...Feature_Fragment
                options {
                  ...Option_Fragment
                }
              }
            }
          }
        }
      }
    }
    parent {
      ...CategorySmallFragment
    }
  }
}
    ${CategorySmallFragmentFragmentDoc}
${FilterFragmentFragmentDoc}
${Feature_FragmentFragmentDoc}
${Option_FragmentFragmentDoc}`;
export function useGetFiltersQuery(baseOptions: Apollo.QueryHookOptions<GetFiltersQuery, GetFiltersQueryVariables> & ({ variables: GetFiltersQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetFiltersQuery, GetFiltersQueryVariables>(GetFiltersDocument, options);
      }
export function useGetFiltersLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetFiltersQuery, GetFiltersQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetFiltersQuery, GetFiltersQueryVariables>(GetFiltersDocument, options);
        }
// @ts-ignore
export function useGetFiltersSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetFiltersQuery, GetFiltersQueryVariables>): Apollo.UseSuspenseQueryResult<GetFiltersQuery, GetFiltersQueryVariables>;
export function useGetFiltersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetFiltersQuery, GetFiltersQueryVariables>): Apollo.UseSuspenseQueryResult<GetFiltersQuery | undefined, GetFiltersQueryVariables>;
export function useGetFiltersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetFiltersQuery, GetFiltersQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetFiltersQuery, GetFiltersQueryVariables>(GetFiltersDocument, options);
        }
export type GetFiltersQueryHookResult = ReturnType<typeof useGetFiltersQuery>;
export type GetFiltersLazyQueryHookResult = ReturnType<typeof useGetFiltersLazyQuery>;
export type GetFiltersSuspenseQueryHookResult = ReturnType<typeof useGetFiltersSuspenseQuery>;
export const GetFeatureDocument = gql`
    query GetFeature($input: FeatureRequestInput!) {
  feature(input: $input) {
    id
    type
    title {
      ...TranslationFragment
    }
    options {
      ...Option_Fragment
      feature {
        ...Feature_Fragment
        options {
          ...Option_Fragment
          feature {
            ...Feature_Fragment
            options {
              ...Option_Fragment
              feature {
                ...Feature_Fragment
                options {
                  ...Option_Fragment
                }
              }
            }
          }
        }
      }
    }
    parentId
    childId
  }
}
    ${TranslationFragmentFragmentDoc}
${Option_FragmentFragmentDoc}
${Feature_FragmentFragmentDoc}`;
export function useGetFeatureQuery(baseOptions: Apollo.QueryHookOptions<GetFeatureQuery, GetFeatureQueryVariables> & ({ variables: GetFeatureQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetFeatureQuery, GetFeatureQueryVariables>(GetFeatureDocument, options);
      }
export function useGetFeatureLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetFeatureQuery, GetFeatureQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetFeatureQuery, GetFeatureQueryVariables>(GetFeatureDocument, options);
        }
// @ts-ignore
export function useGetFeatureSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetFeatureQuery, GetFeatureQueryVariables>): Apollo.UseSuspenseQueryResult<GetFeatureQuery, GetFeatureQueryVariables>;
export function useGetFeatureSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetFeatureQuery, GetFeatureQueryVariables>): Apollo.UseSuspenseQueryResult<GetFeatureQuery | undefined, GetFeatureQueryVariables>;
export function useGetFeatureSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetFeatureQuery, GetFeatureQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetFeatureQuery, GetFeatureQueryVariables>(GetFeatureDocument, options);
        }
export type GetFeatureQueryHookResult = ReturnType<typeof useGetFeatureQuery>;
export type GetFeatureLazyQueryHookResult = ReturnType<typeof useGetFeatureLazyQuery>;
export type GetFeatureSuspenseQueryHookResult = ReturnType<typeof useGetFeatureSuspenseQuery>;
export const GetFeatureOptionsDocument = gql`
    query GetFeatureOptions($input: FeatureRequestInput!) {
  feature(input: $input) {
    id
    type
    options {
      id
      title {
        ...TranslationFragment
      }
    }
    parentId
    childId
    title {
      ...TranslationFragment
    }
  }
}
    ${TranslationFragmentFragmentDoc}`;
export function useGetFeatureOptionsQuery(baseOptions: Apollo.QueryHookOptions<GetFeatureOptionsQuery, GetFeatureOptionsQueryVariables> & ({ variables: GetFeatureOptionsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetFeatureOptionsQuery, GetFeatureOptionsQueryVariables>(GetFeatureOptionsDocument, options);
      }
export function useGetFeatureOptionsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetFeatureOptionsQuery, GetFeatureOptionsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetFeatureOptionsQuery, GetFeatureOptionsQueryVariables>(GetFeatureOptionsDocument, options);
        }
// @ts-ignore
export function useGetFeatureOptionsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetFeatureOptionsQuery, GetFeatureOptionsQueryVariables>): Apollo.UseSuspenseQueryResult<GetFeatureOptionsQuery, GetFeatureOptionsQueryVariables>;
export function useGetFeatureOptionsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetFeatureOptionsQuery, GetFeatureOptionsQueryVariables>): Apollo.UseSuspenseQueryResult<GetFeatureOptionsQuery | undefined, GetFeatureOptionsQueryVariables>;
export function useGetFeatureOptionsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetFeatureOptionsQuery, GetFeatureOptionsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetFeatureOptionsQuery, GetFeatureOptionsQueryVariables>(GetFeatureOptionsDocument, options);
        }
export type GetFeatureOptionsQueryHookResult = ReturnType<typeof useGetFeatureOptionsQuery>;
export type GetFeatureOptionsLazyQueryHookResult = ReturnType<typeof useGetFeatureOptionsLazyQuery>;
export type GetFeatureOptionsSuspenseQueryHookResult = ReturnType<typeof useGetFeatureOptionsSuspenseQuery>;
export const UpsertViewCategoryDocument = gql`
    mutation UpsertViewCategory($input: Views_CreatCategoryViewInput!) {
  viewedCategory(input: $input)
}
    `;
export type UpsertViewCategoryMutationFn = Apollo.MutationFunction<UpsertViewCategoryMutation, UpsertViewCategoryMutationVariables>;
export function useUpsertViewCategoryMutation(baseOptions?: Apollo.MutationHookOptions<UpsertViewCategoryMutation, UpsertViewCategoryMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertViewCategoryMutation, UpsertViewCategoryMutationVariables>(UpsertViewCategoryDocument, options);
      }
export type UpsertViewCategoryMutationHookResult = ReturnType<typeof useUpsertViewCategoryMutation>;
export const FavoritesDocument = gql`
    query Favorites($input: Favorites_ListRequestInput!) {
  favorites(input: $input) {
    favorites {
      ...FavoriteAdFragment
    }
    categories {
      ...FavoriteCategory
      subcategories: categories {
        ...FavoriteCategory
      }
    }
    count
  }
}
    ${FavoriteAdFragmentFragmentDoc}
${FavoriteCategoryFragmentDoc}`;
export function useFavoritesQuery(baseOptions: Apollo.QueryHookOptions<FavoritesQuery, FavoritesQueryVariables> & ({ variables: FavoritesQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<FavoritesQuery, FavoritesQueryVariables>(FavoritesDocument, options);
      }
export function useFavoritesLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<FavoritesQuery, FavoritesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<FavoritesQuery, FavoritesQueryVariables>(FavoritesDocument, options);
        }
// @ts-ignore
export function useFavoritesSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<FavoritesQuery, FavoritesQueryVariables>): Apollo.UseSuspenseQueryResult<FavoritesQuery, FavoritesQueryVariables>;
export function useFavoritesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<FavoritesQuery, FavoritesQueryVariables>): Apollo.UseSuspenseQueryResult<FavoritesQuery | undefined, FavoritesQueryVariables>;
export function useFavoritesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<FavoritesQuery, FavoritesQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<FavoritesQuery, FavoritesQueryVariables>(FavoritesDocument, options);
        }
export type FavoritesQueryHookResult = ReturnType<typeof useFavoritesQuery>;
export type FavoritesLazyQueryHookResult = ReturnType<typeof useFavoritesLazyQuery>;
export type FavoritesSuspenseQueryHookResult = ReturnType<typeof useFavoritesSuspenseQuery>;
export const GetOwnFavoritesDocument = gql`
    query GetOwnFavorites {
  ownFavorites {
    favorites
  }
}
    `;
export function useGetOwnFavoritesQuery(baseOptions?: Apollo.QueryHookOptions<GetOwnFavoritesQuery, GetOwnFavoritesQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetOwnFavoritesQuery, GetOwnFavoritesQueryVariables>(GetOwnFavoritesDocument, options);
      }
export function useGetOwnFavoritesLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetOwnFavoritesQuery, GetOwnFavoritesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetOwnFavoritesQuery, GetOwnFavoritesQueryVariables>(GetOwnFavoritesDocument, options);
        }
// @ts-ignore
export function useGetOwnFavoritesSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetOwnFavoritesQuery, GetOwnFavoritesQueryVariables>): Apollo.UseSuspenseQueryResult<GetOwnFavoritesQuery, GetOwnFavoritesQueryVariables>;
export function useGetOwnFavoritesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetOwnFavoritesQuery, GetOwnFavoritesQueryVariables>): Apollo.UseSuspenseQueryResult<GetOwnFavoritesQuery | undefined, GetOwnFavoritesQueryVariables>;
export function useGetOwnFavoritesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetOwnFavoritesQuery, GetOwnFavoritesQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetOwnFavoritesQuery, GetOwnFavoritesQueryVariables>(GetOwnFavoritesDocument, options);
        }
export type GetOwnFavoritesQueryHookResult = ReturnType<typeof useGetOwnFavoritesQuery>;
export type GetOwnFavoritesLazyQueryHookResult = ReturnType<typeof useGetOwnFavoritesLazyQuery>;
export type GetOwnFavoritesSuspenseQueryHookResult = ReturnType<typeof useGetOwnFavoritesSuspenseQuery>;
export const CheckFavoritesDocument = gql`
    query CheckFavorites($input: Favorites_CheckRequestInput!) {
  checkFavorites(input: $input) {
    adIds
  }
}
    `;
export function useCheckFavoritesQuery(baseOptions: Apollo.QueryHookOptions<CheckFavoritesQuery, CheckFavoritesQueryVariables> & ({ variables: CheckFavoritesQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<CheckFavoritesQuery, CheckFavoritesQueryVariables>(CheckFavoritesDocument, options);
      }
export function useCheckFavoritesLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<CheckFavoritesQuery, CheckFavoritesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<CheckFavoritesQuery, CheckFavoritesQueryVariables>(CheckFavoritesDocument, options);
        }
// @ts-ignore
export function useCheckFavoritesSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<CheckFavoritesQuery, CheckFavoritesQueryVariables>): Apollo.UseSuspenseQueryResult<CheckFavoritesQuery, CheckFavoritesQueryVariables>;
export function useCheckFavoritesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CheckFavoritesQuery, CheckFavoritesQueryVariables>): Apollo.UseSuspenseQueryResult<CheckFavoritesQuery | undefined, CheckFavoritesQueryVariables>;
export function useCheckFavoritesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CheckFavoritesQuery, CheckFavoritesQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<CheckFavoritesQuery, CheckFavoritesQueryVariables>(CheckFavoritesDocument, options);
        }
export type CheckFavoritesQueryHookResult = ReturnType<typeof useCheckFavoritesQuery>;
export type CheckFavoritesLazyQueryHookResult = ReturnType<typeof useCheckFavoritesLazyQuery>;
export type CheckFavoritesSuspenseQueryHookResult = ReturnType<typeof useCheckFavoritesSuspenseQuery>;
export const UpsertFavoriteDocument = gql`
    mutation UpsertFavorite($input: Favorites_UpsertRequestInput!) {
  upsertFavorite(input: $input) {
    ...FavoriteAdSmallFragment
  }
}
    ${FavoriteAdSmallFragmentFragmentDoc}`;
export type UpsertFavoriteMutationFn = Apollo.MutationFunction<UpsertFavoriteMutation, UpsertFavoriteMutationVariables>;
export function useUpsertFavoriteMutation(baseOptions?: Apollo.MutationHookOptions<UpsertFavoriteMutation, UpsertFavoriteMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertFavoriteMutation, UpsertFavoriteMutationVariables>(UpsertFavoriteDocument, options);
      }
export type UpsertFavoriteMutationHookResult = ReturnType<typeof useUpsertFavoriteMutation>;
export const DeleteFavoritesDocument = gql`
    mutation DeleteFavorites($input: Favorites_DeleteRequestInput!) {
  deleteFavorites(input: $input)
}
    `;
export type DeleteFavoritesMutationFn = Apollo.MutationFunction<DeleteFavoritesMutation, DeleteFavoritesMutationVariables>;
export function useDeleteFavoritesMutation(baseOptions?: Apollo.MutationHookOptions<DeleteFavoritesMutation, DeleteFavoritesMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<DeleteFavoritesMutation, DeleteFavoritesMutationVariables>(DeleteFavoritesDocument, options);
      }
export type DeleteFavoritesMutationHookResult = ReturnType<typeof useDeleteFavoritesMutation>;
export const OwnEventsDocument = gql`
    query OwnEvents($input: OwnEventsRequest!) {
  ownEvents(input: $input) {
    events {
      ...EventFragment
    }
    count
  }
}
    ${EventFragmentFragmentDoc}`;
export function useOwnEventsQuery(baseOptions: Apollo.QueryHookOptions<OwnEventsQuery, OwnEventsQueryVariables> & ({ variables: OwnEventsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<OwnEventsQuery, OwnEventsQueryVariables>(OwnEventsDocument, options);
      }
export function useOwnEventsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<OwnEventsQuery, OwnEventsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<OwnEventsQuery, OwnEventsQueryVariables>(OwnEventsDocument, options);
        }
// @ts-ignore
export function useOwnEventsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<OwnEventsQuery, OwnEventsQueryVariables>): Apollo.UseSuspenseQueryResult<OwnEventsQuery, OwnEventsQueryVariables>;
export function useOwnEventsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<OwnEventsQuery, OwnEventsQueryVariables>): Apollo.UseSuspenseQueryResult<OwnEventsQuery | undefined, OwnEventsQueryVariables>;
export function useOwnEventsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<OwnEventsQuery, OwnEventsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<OwnEventsQuery, OwnEventsQueryVariables>(OwnEventsDocument, options);
        }
export type OwnEventsQueryHookResult = ReturnType<typeof useOwnEventsQuery>;
export type OwnEventsLazyQueryHookResult = ReturnType<typeof useOwnEventsLazyQuery>;
export type OwnEventsSuspenseQueryHookResult = ReturnType<typeof useOwnEventsSuspenseQuery>;
export const HistoryAdvertDocument = gql`
    query HistoryAdvert($input: AdvertInput!) {
  advert(input: $input) {
    ...AdvertSmallFragment
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export function useHistoryAdvertQuery(baseOptions: Apollo.QueryHookOptions<HistoryAdvertQuery, HistoryAdvertQueryVariables> & ({ variables: HistoryAdvertQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<HistoryAdvertQuery, HistoryAdvertQueryVariables>(HistoryAdvertDocument, options);
      }
export function useHistoryAdvertLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<HistoryAdvertQuery, HistoryAdvertQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<HistoryAdvertQuery, HistoryAdvertQueryVariables>(HistoryAdvertDocument, options);
        }
// @ts-ignore
export function useHistoryAdvertSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<HistoryAdvertQuery, HistoryAdvertQueryVariables>): Apollo.UseSuspenseQueryResult<HistoryAdvertQuery, HistoryAdvertQueryVariables>;
export function useHistoryAdvertSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<HistoryAdvertQuery, HistoryAdvertQueryVariables>): Apollo.UseSuspenseQueryResult<HistoryAdvertQuery | undefined, HistoryAdvertQueryVariables>;
export function useHistoryAdvertSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<HistoryAdvertQuery, HistoryAdvertQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<HistoryAdvertQuery, HistoryAdvertQueryVariables>(HistoryAdvertDocument, options);
        }
export type HistoryAdvertQueryHookResult = ReturnType<typeof useHistoryAdvertQuery>;
export type HistoryAdvertLazyQueryHookResult = ReturnType<typeof useHistoryAdvertLazyQuery>;
export type HistoryAdvertSuspenseQueryHookResult = ReturnType<typeof useHistoryAdvertSuspenseQuery>;
export const UserViewsDocument = gql`
    query UserViews($input: Views_ListViewsRequest!) {
  userViews(input: $input) {
    viewedAds {
      adIds
      ads {
        ...AdvertSmallFragment
      }
    }
    count
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export function useUserViewsQuery(baseOptions: Apollo.QueryHookOptions<UserViewsQuery, UserViewsQueryVariables> & ({ variables: UserViewsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<UserViewsQuery, UserViewsQueryVariables>(UserViewsDocument, options);
      }
export function useUserViewsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<UserViewsQuery, UserViewsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<UserViewsQuery, UserViewsQueryVariables>(UserViewsDocument, options);
        }
// @ts-ignore
export function useUserViewsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<UserViewsQuery, UserViewsQueryVariables>): Apollo.UseSuspenseQueryResult<UserViewsQuery, UserViewsQueryVariables>;
export function useUserViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<UserViewsQuery, UserViewsQueryVariables>): Apollo.UseSuspenseQueryResult<UserViewsQuery | undefined, UserViewsQueryVariables>;
export function useUserViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<UserViewsQuery, UserViewsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<UserViewsQuery, UserViewsQueryVariables>(UserViewsDocument, options);
        }
export type UserViewsQueryHookResult = ReturnType<typeof useUserViewsQuery>;
export type UserViewsLazyQueryHookResult = ReturnType<typeof useUserViewsLazyQuery>;
export type UserViewsSuspenseQueryHookResult = ReturnType<typeof useUserViewsSuspenseQuery>;
export const OwnSearchQueriesDocument = gql`
    query OwnSearchQueries($input: OwnSearchQueriesRequest!) {
  ownSearchQueries(input: $input) {
    searchQueries {
      accountId
      searchQuery
      date
    }
    count
  }
}
    `;
export function useOwnSearchQueriesQuery(baseOptions: Apollo.QueryHookOptions<OwnSearchQueriesQuery, OwnSearchQueriesQueryVariables> & ({ variables: OwnSearchQueriesQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<OwnSearchQueriesQuery, OwnSearchQueriesQueryVariables>(OwnSearchQueriesDocument, options);
      }
export function useOwnSearchQueriesLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<OwnSearchQueriesQuery, OwnSearchQueriesQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<OwnSearchQueriesQuery, OwnSearchQueriesQueryVariables>(OwnSearchQueriesDocument, options);
        }
// @ts-ignore
export function useOwnSearchQueriesSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<OwnSearchQueriesQuery, OwnSearchQueriesQueryVariables>): Apollo.UseSuspenseQueryResult<OwnSearchQueriesQuery, OwnSearchQueriesQueryVariables>;
export function useOwnSearchQueriesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<OwnSearchQueriesQuery, OwnSearchQueriesQueryVariables>): Apollo.UseSuspenseQueryResult<OwnSearchQueriesQuery | undefined, OwnSearchQueriesQueryVariables>;
export function useOwnSearchQueriesSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<OwnSearchQueriesQuery, OwnSearchQueriesQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<OwnSearchQueriesQuery, OwnSearchQueriesQueryVariables>(OwnSearchQueriesDocument, options);
        }
export type OwnSearchQueriesQueryHookResult = ReturnType<typeof useOwnSearchQueriesQuery>;
export type OwnSearchQueriesLazyQueryHookResult = ReturnType<typeof useOwnSearchQueriesLazyQuery>;
export type OwnSearchQueriesSuspenseQueryHookResult = ReturnType<typeof useOwnSearchQueriesSuspenseQuery>;
export const DeleteViewsDocument = gql`
    mutation deleteViews {
  deleteViews
}
    `;
export type DeleteViewsMutationFn = Apollo.MutationFunction<DeleteViewsMutation, DeleteViewsMutationVariables>;
export function useDeleteViewsMutation(baseOptions?: Apollo.MutationHookOptions<DeleteViewsMutation, DeleteViewsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<DeleteViewsMutation, DeleteViewsMutationVariables>(DeleteViewsDocument, options);
      }
export type DeleteViewsMutationHookResult = ReturnType<typeof useDeleteViewsMutation>;
export const ClearOwnSearchQueriesDocument = gql`
    mutation clearOwnSearchQueries {
  clearOwnSearchQueries
}
    `;
export type ClearOwnSearchQueriesMutationFn = Apollo.MutationFunction<ClearOwnSearchQueriesMutation, ClearOwnSearchQueriesMutationVariables>;
export function useClearOwnSearchQueriesMutation(baseOptions?: Apollo.MutationHookOptions<ClearOwnSearchQueriesMutation, ClearOwnSearchQueriesMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<ClearOwnSearchQueriesMutation, ClearOwnSearchQueriesMutationVariables>(ClearOwnSearchQueriesDocument, options);
      }
export type ClearOwnSearchQueriesMutationHookResult = ReturnType<typeof useClearOwnSearchQueriesMutation>;
export const GetHomepageAdsDocument = gql`
    query GetHomepageAds($BoostersInput: Booster_ViewRequestInput!, $RecommendationsInput: Recommendations_RecommendationsInput!) {
  boostersRandomChunks(input: $BoostersInput) {
    chunks {
      token
      ads {
        clickToken
        ad {
          ...AdvertSmallFragment
        }
      }
    }
  }
  recommendations(input: $RecommendationsInput) {
    token
    ads {
      clickToken
      ad {
        ...AdvertSmallFragment
      }
    }
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export function useGetHomepageAdsQuery(baseOptions: Apollo.QueryHookOptions<GetHomepageAdsQuery, GetHomepageAdsQueryVariables> & ({ variables: GetHomepageAdsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetHomepageAdsQuery, GetHomepageAdsQueryVariables>(GetHomepageAdsDocument, options);
      }
export function useGetHomepageAdsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetHomepageAdsQuery, GetHomepageAdsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetHomepageAdsQuery, GetHomepageAdsQueryVariables>(GetHomepageAdsDocument, options);
        }
// @ts-ignore
export function useGetHomepageAdsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetHomepageAdsQuery, GetHomepageAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetHomepageAdsQuery, GetHomepageAdsQueryVariables>;
export function useGetHomepageAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetHomepageAdsQuery, GetHomepageAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetHomepageAdsQuery | undefined, GetHomepageAdsQueryVariables>;
export function useGetHomepageAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetHomepageAdsQuery, GetHomepageAdsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetHomepageAdsQuery, GetHomepageAdsQueryVariables>(GetHomepageAdsDocument, options);
        }
export type GetHomepageAdsQueryHookResult = ReturnType<typeof useGetHomepageAdsQuery>;
export type GetHomepageAdsLazyQueryHookResult = ReturnType<typeof useGetHomepageAdsLazyQuery>;
export type GetHomepageAdsSuspenseQueryHookResult = ReturnType<typeof useGetHomepageAdsSuspenseQuery>;
export const GetInfinityScrollAdsDocument = gql`
    query GetInfinityScrollAds($input: Ads_InfinitScrollInput!) {
  infiniteScrollAds(input: $input) {
    ads {
      ...AdvertSmallFragment
    }
    count
    reseted
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export function useGetInfinityScrollAdsQuery(baseOptions: Apollo.QueryHookOptions<GetInfinityScrollAdsQuery, GetInfinityScrollAdsQueryVariables> & ({ variables: GetInfinityScrollAdsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetInfinityScrollAdsQuery, GetInfinityScrollAdsQueryVariables>(GetInfinityScrollAdsDocument, options);
      }
export function useGetInfinityScrollAdsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetInfinityScrollAdsQuery, GetInfinityScrollAdsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetInfinityScrollAdsQuery, GetInfinityScrollAdsQueryVariables>(GetInfinityScrollAdsDocument, options);
        }
// @ts-ignore
export function useGetInfinityScrollAdsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetInfinityScrollAdsQuery, GetInfinityScrollAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetInfinityScrollAdsQuery, GetInfinityScrollAdsQueryVariables>;
export function useGetInfinityScrollAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetInfinityScrollAdsQuery, GetInfinityScrollAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetInfinityScrollAdsQuery | undefined, GetInfinityScrollAdsQueryVariables>;
export function useGetInfinityScrollAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetInfinityScrollAdsQuery, GetInfinityScrollAdsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetInfinityScrollAdsQuery, GetInfinityScrollAdsQueryVariables>(GetInfinityScrollAdsDocument, options);
        }
export type GetInfinityScrollAdsQueryHookResult = ReturnType<typeof useGetInfinityScrollAdsQuery>;
export type GetInfinityScrollAdsLazyQueryHookResult = ReturnType<typeof useGetInfinityScrollAdsLazyQuery>;
export type GetInfinityScrollAdsSuspenseQueryHookResult = ReturnType<typeof useGetInfinityScrollAdsSuspenseQuery>;
export const GetBannersDocument = gql`
    query GetBanners($input: BannersListRequestInput!) {
  banners(input: $input) {
    banners {
      ...BannerFragment
    }
  }
}
    ${BannerFragmentFragmentDoc}`;
export function useGetBannersQuery(baseOptions: Apollo.QueryHookOptions<GetBannersQuery, GetBannersQueryVariables> & ({ variables: GetBannersQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetBannersQuery, GetBannersQueryVariables>(GetBannersDocument, options);
      }
export function useGetBannersLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetBannersQuery, GetBannersQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetBannersQuery, GetBannersQueryVariables>(GetBannersDocument, options);
        }
// @ts-ignore
export function useGetBannersSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetBannersQuery, GetBannersQueryVariables>): Apollo.UseSuspenseQueryResult<GetBannersQuery, GetBannersQueryVariables>;
export function useGetBannersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetBannersQuery, GetBannersQueryVariables>): Apollo.UseSuspenseQueryResult<GetBannersQuery | undefined, GetBannersQueryVariables>;
export function useGetBannersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetBannersQuery, GetBannersQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetBannersQuery, GetBannersQueryVariables>(GetBannersDocument, options);
        }
export type GetBannersQueryHookResult = ReturnType<typeof useGetBannersQuery>;
export type GetBannersLazyQueryHookResult = ReturnType<typeof useGetBannersLazyQuery>;
export type GetBannersSuspenseQueryHookResult = ReturnType<typeof useGetBannersSuspenseQuery>;
export const CabinetAdsDocument = gql`
    query CabinetAds($input: Ads_CabinetInput) {
  cabinetAds(input: $input) {
    ads {
      ...CabinetAdvertFragment
    }
    counters {
      all
      active
      not_active
      draft
      blocked
      hidden
    }
  }
}
    ${CabinetAdvertFragmentFragmentDoc}`;
export function useCabinetAdsQuery(baseOptions?: Apollo.QueryHookOptions<CabinetAdsQuery, CabinetAdsQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<CabinetAdsQuery, CabinetAdsQueryVariables>(CabinetAdsDocument, options);
      }
export function useCabinetAdsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<CabinetAdsQuery, CabinetAdsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<CabinetAdsQuery, CabinetAdsQueryVariables>(CabinetAdsDocument, options);
        }
// @ts-ignore
export function useCabinetAdsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<CabinetAdsQuery, CabinetAdsQueryVariables>): Apollo.UseSuspenseQueryResult<CabinetAdsQuery, CabinetAdsQueryVariables>;
export function useCabinetAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CabinetAdsQuery, CabinetAdsQueryVariables>): Apollo.UseSuspenseQueryResult<CabinetAdsQuery | undefined, CabinetAdsQueryVariables>;
export function useCabinetAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CabinetAdsQuery, CabinetAdsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<CabinetAdsQuery, CabinetAdsQueryVariables>(CabinetAdsDocument, options);
        }
export type CabinetAdsQueryHookResult = ReturnType<typeof useCabinetAdsQuery>;
export type CabinetAdsLazyQueryHookResult = ReturnType<typeof useCabinetAdsLazyQuery>;
export type CabinetAdsSuspenseQueryHookResult = ReturnType<typeof useCabinetAdsSuspenseQuery>;
export const AdsViewsDocument = gql`
    query AdsViews($input: Views_AdsViewsRequestInput!) {
  adsViews(input: $input) {
    views {
      ...AdViewsFragment
    }
  }
}
    ${AdViewsFragmentFragmentDoc}`;
export function useAdsViewsQuery(baseOptions: Apollo.QueryHookOptions<AdsViewsQuery, AdsViewsQueryVariables> & ({ variables: AdsViewsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<AdsViewsQuery, AdsViewsQueryVariables>(AdsViewsDocument, options);
      }
export function useAdsViewsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<AdsViewsQuery, AdsViewsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<AdsViewsQuery, AdsViewsQueryVariables>(AdsViewsDocument, options);
        }
// @ts-ignore
export function useAdsViewsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<AdsViewsQuery, AdsViewsQueryVariables>): Apollo.UseSuspenseQueryResult<AdsViewsQuery, AdsViewsQueryVariables>;
export function useAdsViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdsViewsQuery, AdsViewsQueryVariables>): Apollo.UseSuspenseQueryResult<AdsViewsQuery | undefined, AdsViewsQueryVariables>;
export function useAdsViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdsViewsQuery, AdsViewsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<AdsViewsQuery, AdsViewsQueryVariables>(AdsViewsDocument, options);
        }
export type AdsViewsQueryHookResult = ReturnType<typeof useAdsViewsQuery>;
export type AdsViewsLazyQueryHookResult = ReturnType<typeof useAdsViewsLazyQuery>;
export type AdsViewsSuspenseQueryHookResult = ReturnType<typeof useAdsViewsSuspenseQuery>;
export const DeleteAdsDocument = gql`
    mutation DeleteAds($input: Ad_AdIDsInput) {
  deleteAds(input: $input)
}
    `;
export type DeleteAdsMutationFn = Apollo.MutationFunction<DeleteAdsMutation, DeleteAdsMutationVariables>;
export function useDeleteAdsMutation(baseOptions?: Apollo.MutationHookOptions<DeleteAdsMutation, DeleteAdsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<DeleteAdsMutation, DeleteAdsMutationVariables>(DeleteAdsDocument, options);
      }
export type DeleteAdsMutationHookResult = ReturnType<typeof useDeleteAdsMutation>;
export const HideAdsDocument = gql`
    mutation HideAds($input: Ad_AdIDsInput) {
  hideAds(input: $input) {
    ads {
      ...CabinetAdvertFragment
    }
  }
}
    ${CabinetAdvertFragmentFragmentDoc}`;
export type HideAdsMutationFn = Apollo.MutationFunction<HideAdsMutation, HideAdsMutationVariables>;
export function useHideAdsMutation(baseOptions?: Apollo.MutationHookOptions<HideAdsMutation, HideAdsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<HideAdsMutation, HideAdsMutationVariables>(HideAdsDocument, options);
      }
export type HideAdsMutationHookResult = ReturnType<typeof useHideAdsMutation>;
export const ShowAdsDocument = gql`
    mutation ShowAds($input: Ad_AdIDsInput) {
  showAds(input: $input) {
    ads {
      ...CabinetAdvertFragment
    }
  }
}
    ${CabinetAdvertFragmentFragmentDoc}`;
export type ShowAdsMutationFn = Apollo.MutationFunction<ShowAdsMutation, ShowAdsMutationVariables>;
export function useShowAdsMutation(baseOptions?: Apollo.MutationHookOptions<ShowAdsMutation, ShowAdsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<ShowAdsMutation, ShowAdsMutationVariables>(ShowAdsDocument, options);
      }
export type ShowAdsMutationHookResult = ReturnType<typeof useShowAdsMutation>;
export const GetAdProductSettingsDocument = gql`
    query GetAdProductSettings($input: Ad_ProductSettingsInput) {
  getAdProductSettings(input: $input) {
    selectedProduct {
      id
      duration
      labelId
      state
      price
      activeUntil(input: {})
    }
    ad {
      package {
        ...PackageProductFragment
      }
    }
    cash
    availableProducts {
      productId
      order
      price
      available
      labelProductData {
        color {
          r
          g
          b
          a
        }
        gradient {
          from {
            r
            g
            b
            a
          }
          to {
            r
            g
            b
            a
          }
          position
          rotation
        }
        label
        title
      }
      listHighlightingData {
        title
      }
    }
  }
}
    ${PackageProductFragmentFragmentDoc}`;
export function useGetAdProductSettingsQuery(baseOptions?: Apollo.QueryHookOptions<GetAdProductSettingsQuery, GetAdProductSettingsQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetAdProductSettingsQuery, GetAdProductSettingsQueryVariables>(GetAdProductSettingsDocument, options);
      }
export function useGetAdProductSettingsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetAdProductSettingsQuery, GetAdProductSettingsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetAdProductSettingsQuery, GetAdProductSettingsQueryVariables>(GetAdProductSettingsDocument, options);
        }
// @ts-ignore
export function useGetAdProductSettingsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetAdProductSettingsQuery, GetAdProductSettingsQueryVariables>): Apollo.UseSuspenseQueryResult<GetAdProductSettingsQuery, GetAdProductSettingsQueryVariables>;
export function useGetAdProductSettingsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAdProductSettingsQuery, GetAdProductSettingsQueryVariables>): Apollo.UseSuspenseQueryResult<GetAdProductSettingsQuery | undefined, GetAdProductSettingsQueryVariables>;
export function useGetAdProductSettingsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAdProductSettingsQuery, GetAdProductSettingsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetAdProductSettingsQuery, GetAdProductSettingsQueryVariables>(GetAdProductSettingsDocument, options);
        }
export type GetAdProductSettingsQueryHookResult = ReturnType<typeof useGetAdProductSettingsQuery>;
export type GetAdProductSettingsLazyQueryHookResult = ReturnType<typeof useGetAdProductSettingsLazyQuery>;
export type GetAdProductSettingsSuspenseQueryHookResult = ReturnType<typeof useGetAdProductSettingsSuspenseQuery>;
export const ProductInfoDocument = gql`
    query ProductInfo($input: Ad_ProductInfoInput) {
  productInfo(input: $input) {
    product {
      price
      available
      adId
      title
      labelId
      note
      id
    }
  }
}
    `;
export function useProductInfoQuery(baseOptions?: Apollo.QueryHookOptions<ProductInfoQuery, ProductInfoQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<ProductInfoQuery, ProductInfoQueryVariables>(ProductInfoDocument, options);
      }
export function useProductInfoLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<ProductInfoQuery, ProductInfoQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<ProductInfoQuery, ProductInfoQueryVariables>(ProductInfoDocument, options);
        }
// @ts-ignore
export function useProductInfoSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<ProductInfoQuery, ProductInfoQueryVariables>): Apollo.UseSuspenseQueryResult<ProductInfoQuery, ProductInfoQueryVariables>;
export function useProductInfoSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ProductInfoQuery, ProductInfoQueryVariables>): Apollo.UseSuspenseQueryResult<ProductInfoQuery | undefined, ProductInfoQueryVariables>;
export function useProductInfoSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ProductInfoQuery, ProductInfoQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<ProductInfoQuery, ProductInfoQueryVariables>(ProductInfoDocument, options);
        }
export type ProductInfoQueryHookResult = ReturnType<typeof useProductInfoQuery>;
export type ProductInfoLazyQueryHookResult = ReturnType<typeof useProductInfoLazyQuery>;
export type ProductInfoSuspenseQueryHookResult = ReturnType<typeof useProductInfoSuspenseQuery>;
export const MultiProductsInfoDocument = gql`
    query MultiProductsInfo($input: Ad_MultiProductInfoInput) {
  multiProductInfo(input: $input) {
    product {
      price
      available
      title
      labelId
      adId
      note
      id
    }
  }
}
    `;
export function useMultiProductsInfoQuery(baseOptions?: Apollo.QueryHookOptions<MultiProductsInfoQuery, MultiProductsInfoQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<MultiProductsInfoQuery, MultiProductsInfoQueryVariables>(MultiProductsInfoDocument, options);
      }
export function useMultiProductsInfoLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<MultiProductsInfoQuery, MultiProductsInfoQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<MultiProductsInfoQuery, MultiProductsInfoQueryVariables>(MultiProductsInfoDocument, options);
        }
// @ts-ignore
export function useMultiProductsInfoSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<MultiProductsInfoQuery, MultiProductsInfoQueryVariables>): Apollo.UseSuspenseQueryResult<MultiProductsInfoQuery, MultiProductsInfoQueryVariables>;
export function useMultiProductsInfoSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<MultiProductsInfoQuery, MultiProductsInfoQueryVariables>): Apollo.UseSuspenseQueryResult<MultiProductsInfoQuery | undefined, MultiProductsInfoQueryVariables>;
export function useMultiProductsInfoSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<MultiProductsInfoQuery, MultiProductsInfoQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<MultiProductsInfoQuery, MultiProductsInfoQueryVariables>(MultiProductsInfoDocument, options);
        }
export type MultiProductsInfoQueryHookResult = ReturnType<typeof useMultiProductsInfoQuery>;
export type MultiProductsInfoLazyQueryHookResult = ReturnType<typeof useMultiProductsInfoLazyQuery>;
export type MultiProductsInfoSuspenseQueryHookResult = ReturnType<typeof useMultiProductsInfoSuspenseQuery>;
export const BuyAdProductDocument = gql`
    mutation BuyAdProduct($input: Ad_BuyAdProductInput) {
  buyAdProduct(input: $input) {
    adWithTransaction {
      ad {
        id
        ...DisplayProductsFragment
      }
      transactionInfo {
        id
      }
    }
  }
}
    ${DisplayProductsFragmentFragmentDoc}`;
export type BuyAdProductMutationFn = Apollo.MutationFunction<BuyAdProductMutation, BuyAdProductMutationVariables>;
export function useBuyAdProductMutation(baseOptions?: Apollo.MutationHookOptions<BuyAdProductMutation, BuyAdProductMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<BuyAdProductMutation, BuyAdProductMutationVariables>(BuyAdProductDocument, options);
      }
export type BuyAdProductMutationHookResult = ReturnType<typeof useBuyAdProductMutation>;
export const StopAdProductDocument = gql`
    mutation StopAdProduct($input: Ad_StopProductInput) {
  stopAdProduct(input: $input) {
    id
    ...DisplayProductsFragment
  }
}
    ${DisplayProductsFragmentFragmentDoc}`;
export type StopAdProductMutationFn = Apollo.MutationFunction<StopAdProductMutation, StopAdProductMutationVariables>;
export function useStopAdProductMutation(baseOptions?: Apollo.MutationHookOptions<StopAdProductMutation, StopAdProductMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<StopAdProductMutation, StopAdProductMutationVariables>(StopAdProductDocument, options);
      }
export type StopAdProductMutationHookResult = ReturnType<typeof useStopAdProductMutation>;
export const GetBoostersChunksDocument = gql`
    query GetBoostersChunks($input: Booster_ViewRequestInput!) {
  boostersRandomChunks(input: $input) {
    chunks {
      ads {
        ad {
          ...AdvertSmallFragment
        }
        clickToken
      }
      token
    }
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export function useGetBoostersChunksQuery(baseOptions: Apollo.QueryHookOptions<GetBoostersChunksQuery, GetBoostersChunksQueryVariables> & ({ variables: GetBoostersChunksQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetBoostersChunksQuery, GetBoostersChunksQueryVariables>(GetBoostersChunksDocument, options);
      }
export function useGetBoostersChunksLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetBoostersChunksQuery, GetBoostersChunksQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetBoostersChunksQuery, GetBoostersChunksQueryVariables>(GetBoostersChunksDocument, options);
        }
// @ts-ignore
export function useGetBoostersChunksSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetBoostersChunksQuery, GetBoostersChunksQueryVariables>): Apollo.UseSuspenseQueryResult<GetBoostersChunksQuery, GetBoostersChunksQueryVariables>;
export function useGetBoostersChunksSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetBoostersChunksQuery, GetBoostersChunksQueryVariables>): Apollo.UseSuspenseQueryResult<GetBoostersChunksQuery | undefined, GetBoostersChunksQueryVariables>;
export function useGetBoostersChunksSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetBoostersChunksQuery, GetBoostersChunksQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetBoostersChunksQuery, GetBoostersChunksQueryVariables>(GetBoostersChunksDocument, options);
        }
export type GetBoostersChunksQueryHookResult = ReturnType<typeof useGetBoostersChunksQuery>;
export type GetBoostersChunksLazyQueryHookResult = ReturnType<typeof useGetBoostersChunksLazyQuery>;
export type GetBoostersChunksSuspenseQueryHookResult = ReturnType<typeof useGetBoostersChunksSuspenseQuery>;
export const GetRecommendationsDocument = gql`
    query GetRecommendations($input: Recommendations_RecommendationsInput!) {
  recommendations(input: $input) {
    ads {
      ad {
        ...AdvertSmallFragment
      }
      clickToken
    }
    token
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export function useGetRecommendationsQuery(baseOptions: Apollo.QueryHookOptions<GetRecommendationsQuery, GetRecommendationsQueryVariables> & ({ variables: GetRecommendationsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetRecommendationsQuery, GetRecommendationsQueryVariables>(GetRecommendationsDocument, options);
      }
export function useGetRecommendationsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetRecommendationsQuery, GetRecommendationsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetRecommendationsQuery, GetRecommendationsQueryVariables>(GetRecommendationsDocument, options);
        }
// @ts-ignore
export function useGetRecommendationsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetRecommendationsQuery, GetRecommendationsQueryVariables>): Apollo.UseSuspenseQueryResult<GetRecommendationsQuery, GetRecommendationsQueryVariables>;
export function useGetRecommendationsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetRecommendationsQuery, GetRecommendationsQueryVariables>): Apollo.UseSuspenseQueryResult<GetRecommendationsQuery | undefined, GetRecommendationsQueryVariables>;
export function useGetRecommendationsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetRecommendationsQuery, GetRecommendationsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetRecommendationsQuery, GetRecommendationsQueryVariables>(GetRecommendationsDocument, options);
        }
export type GetRecommendationsQueryHookResult = ReturnType<typeof useGetRecommendationsQuery>;
export type GetRecommendationsLazyQueryHookResult = ReturnType<typeof useGetRecommendationsLazyQuery>;
export type GetRecommendationsSuspenseQueryHookResult = ReturnType<typeof useGetRecommendationsSuspenseQuery>;
export const RegisterBoosterImpressionDocument = gql`
    mutation RegisterBoosterImpression($input: Booster_RegisterTokenRequestInput!) {
  registerBoosterImpressions(input: $input)
}
    `;
export type RegisterBoosterImpressionMutationFn = Apollo.MutationFunction<RegisterBoosterImpressionMutation, RegisterBoosterImpressionMutationVariables>;
export function useRegisterBoosterImpressionMutation(baseOptions?: Apollo.MutationHookOptions<RegisterBoosterImpressionMutation, RegisterBoosterImpressionMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<RegisterBoosterImpressionMutation, RegisterBoosterImpressionMutationVariables>(RegisterBoosterImpressionDocument, options);
      }
export type RegisterBoosterImpressionMutationHookResult = ReturnType<typeof useRegisterBoosterImpressionMutation>;
export const RegisterBoosterClickDocument = gql`
    mutation RegisterBoosterClick($input: Booster_RegisterTokenRequestInput!) {
  registerBoosterClick(input: $input) {
    id
  }
}
    `;
export type RegisterBoosterClickMutationFn = Apollo.MutationFunction<RegisterBoosterClickMutation, RegisterBoosterClickMutationVariables>;
export function useRegisterBoosterClickMutation(baseOptions?: Apollo.MutationHookOptions<RegisterBoosterClickMutation, RegisterBoosterClickMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<RegisterBoosterClickMutation, RegisterBoosterClickMutationVariables>(RegisterBoosterClickDocument, options);
      }
export type RegisterBoosterClickMutationHookResult = ReturnType<typeof useRegisterBoosterClickMutation>;
export const RegisterRecommendationsClickDocument = gql`
    mutation RegisterRecommendationsClick($input: Recommendations_TokenRequestInput!) {
  registerRecommendedClick(input: $input) {
    adId
  }
}
    `;
export type RegisterRecommendationsClickMutationFn = Apollo.MutationFunction<RegisterRecommendationsClickMutation, RegisterRecommendationsClickMutationVariables>;
export function useRegisterRecommendationsClickMutation(baseOptions?: Apollo.MutationHookOptions<RegisterRecommendationsClickMutation, RegisterRecommendationsClickMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<RegisterRecommendationsClickMutation, RegisterRecommendationsClickMutationVariables>(RegisterRecommendationsClickDocument, options);
      }
export type RegisterRecommendationsClickMutationHookResult = ReturnType<typeof useRegisterRecommendationsClickMutation>;
export const RegisterRecommendationsImpressionDocument = gql`
    mutation RegisterRecommendationsImpression($input: Recommendations_TokenRequestInput!) {
  registerRecommendedImpressions(input: $input)
}
    `;
export type RegisterRecommendationsImpressionMutationFn = Apollo.MutationFunction<RegisterRecommendationsImpressionMutation, RegisterRecommendationsImpressionMutationVariables>;
export function useRegisterRecommendationsImpressionMutation(baseOptions?: Apollo.MutationHookOptions<RegisterRecommendationsImpressionMutation, RegisterRecommendationsImpressionMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<RegisterRecommendationsImpressionMutation, RegisterRecommendationsImpressionMutationVariables>(RegisterRecommendationsImpressionDocument, options);
      }
export type RegisterRecommendationsImpressionMutationHookResult = ReturnType<typeof useRegisterRecommendationsImpressionMutation>;
export const StartPackageDocument = gql`
    mutation StartPackage($input: Ad_UpsertPackageInput) {
  upsertPackage(input: $input) {
    adWithTransaction {
      ad {
        ...AdvertFullFragment
      }
      transactionInfo {
        id
      }
    }
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export type StartPackageMutationFn = Apollo.MutationFunction<StartPackageMutation, StartPackageMutationVariables>;
export function useStartPackageMutation(baseOptions?: Apollo.MutationHookOptions<StartPackageMutation, StartPackageMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<StartPackageMutation, StartPackageMutationVariables>(StartPackageDocument, options);
      }
export type StartPackageMutationHookResult = ReturnType<typeof useStartPackageMutation>;
export const StopPackageDocument = gql`
    mutation StopPackage($input: Ad_StopPackageInput) {
  stopPackage(input: $input) {
    ...AdvertFullFragment
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export type StopPackageMutationFn = Apollo.MutationFunction<StopPackageMutation, StopPackageMutationVariables>;
export function useStopPackageMutation(baseOptions?: Apollo.MutationHookOptions<StopPackageMutation, StopPackageMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<StopPackageMutation, StopPackageMutationVariables>(StopPackageDocument, options);
      }
export type StopPackageMutationHookResult = ReturnType<typeof useStopPackageMutation>;
export const PayPackageDocument = gql`
    mutation PayPackage($input: AdvertInput) {
  payPackage(input: $input) {
    adWithTransaction {
      ad {
        ...AdvertFullFragment
      }
      transactionInfo {
        id
      }
    }
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export type PayPackageMutationFn = Apollo.MutationFunction<PayPackageMutation, PayPackageMutationVariables>;
export function usePayPackageMutation(baseOptions?: Apollo.MutationHookOptions<PayPackageMutation, PayPackageMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<PayPackageMutation, PayPackageMutationVariables>(PayPackageDocument, options);
      }
export type PayPackageMutationHookResult = ReturnType<typeof usePayPackageMutation>;
export const PublishAdDocument = gql`
    mutation PublishAd($input: AdvertInput) {
  publish(input: $input) {
    adWithTransaction {
      ad {
        ...AdvertFullFragment
      }
      transactionInfo {
        id
      }
    }
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export type PublishAdMutationFn = Apollo.MutationFunction<PublishAdMutation, PublishAdMutationVariables>;
export function usePublishAdMutation(baseOptions?: Apollo.MutationHookOptions<PublishAdMutation, PublishAdMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<PublishAdMutation, PublishAdMutationVariables>(PublishAdDocument, options);
      }
export type PublishAdMutationHookResult = ReturnType<typeof usePublishAdMutation>;
export const RepublishAdDocument = gql`
    mutation RepublishAd($input: AdvertInput) {
  republish(input: $input) {
    adWithTransaction {
      ad {
        ...AdvertFullFragment
        subCategory {
          ...CategoryProducts
        }
      }
      transactionInfo {
        id
      }
    }
  }
}
    ${AdvertFullFragmentFragmentDoc}
${CategoryProductsFragmentDoc}`;
export type RepublishAdMutationFn = Apollo.MutationFunction<RepublishAdMutation, RepublishAdMutationVariables>;
export function useRepublishAdMutation(baseOptions?: Apollo.MutationHookOptions<RepublishAdMutation, RepublishAdMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<RepublishAdMutation, RepublishAdMutationVariables>(RepublishAdDocument, options);
      }
export type RepublishAdMutationHookResult = ReturnType<typeof useRepublishAdMutation>;
export const RepublishAdsDocument = gql`
    mutation RepublishAds($input: Ad_AdIDsInput) {
  republishAds(input: $input) {
    adsWithTransactions {
      ad {
        ...AdvertFullFragment
        subCategory {
          ...CategoryProducts
        }
      }
      transactionInfo {
        id
      }
    }
  }
}
    ${AdvertFullFragmentFragmentDoc}
${CategoryProductsFragmentDoc}`;
export type RepublishAdsMutationFn = Apollo.MutationFunction<RepublishAdsMutation, RepublishAdsMutationVariables>;
export function useRepublishAdsMutation(baseOptions?: Apollo.MutationHookOptions<RepublishAdsMutation, RepublishAdsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<RepublishAdsMutation, RepublishAdsMutationVariables>(RepublishAdsDocument, options);
      }
export type RepublishAdsMutationHookResult = ReturnType<typeof useRepublishAdsMutation>;
export const StartAutoRepublishAdsDocument = gql`
    mutation StartAutoRepublishAds($input: Ad_StartAutoRepublishAdsInput) {
  startAutoRepublishAds(input: $input) {
    ads {
      ...AdvertFullFragment
    }
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export type StartAutoRepublishAdsMutationFn = Apollo.MutationFunction<StartAutoRepublishAdsMutation, StartAutoRepublishAdsMutationVariables>;
export function useStartAutoRepublishAdsMutation(baseOptions?: Apollo.MutationHookOptions<StartAutoRepublishAdsMutation, StartAutoRepublishAdsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<StartAutoRepublishAdsMutation, StartAutoRepublishAdsMutationVariables>(StartAutoRepublishAdsDocument, options);
      }
export type StartAutoRepublishAdsMutationHookResult = ReturnType<typeof useStartAutoRepublishAdsMutation>;
export const StopAutoRepublishAdsDocument = gql`
    mutation StopAutoRepublishAds($input: Ad_AdIDsInput) {
  stopAutoRepublishAds(input: $input) {
    ads {
      ...AdvertFullFragment
    }
  }
}
    ${AdvertFullFragmentFragmentDoc}`;
export type StopAutoRepublishAdsMutationFn = Apollo.MutationFunction<StopAutoRepublishAdsMutation, StopAutoRepublishAdsMutationVariables>;
export function useStopAutoRepublishAdsMutation(baseOptions?: Apollo.MutationHookOptions<StopAutoRepublishAdsMutation, StopAutoRepublishAdsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<StopAutoRepublishAdsMutation, StopAutoRepublishAdsMutationVariables>(StopAutoRepublishAdsDocument, options);
      }
export type StopAutoRepublishAdsMutationHookResult = ReturnType<typeof useStopAutoRepublishAdsMutation>;
export const ReviewsTopicDocument = gql`
    query ReviewsTopic($input: Reviews_GetTopicRequestInput!) {
  reviewsTopic(input: $input) {
    id
    isDisabled
    reviewsStats {
      median
      count
      histogram {
        value
        key
      }
      mean
    }
    currentUserReview {
      status
    }
    reviewer {
      isBlocked
      isPostingLimited
      isDisabled
    }
  }
}
    `;
export function useReviewsTopicQuery(baseOptions: Apollo.QueryHookOptions<ReviewsTopicQuery, ReviewsTopicQueryVariables> & ({ variables: ReviewsTopicQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<ReviewsTopicQuery, ReviewsTopicQueryVariables>(ReviewsTopicDocument, options);
      }
export function useReviewsTopicLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<ReviewsTopicQuery, ReviewsTopicQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<ReviewsTopicQuery, ReviewsTopicQueryVariables>(ReviewsTopicDocument, options);
        }
// @ts-ignore
export function useReviewsTopicSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<ReviewsTopicQuery, ReviewsTopicQueryVariables>): Apollo.UseSuspenseQueryResult<ReviewsTopicQuery, ReviewsTopicQueryVariables>;
export function useReviewsTopicSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ReviewsTopicQuery, ReviewsTopicQueryVariables>): Apollo.UseSuspenseQueryResult<ReviewsTopicQuery | undefined, ReviewsTopicQueryVariables>;
export function useReviewsTopicSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ReviewsTopicQuery, ReviewsTopicQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<ReviewsTopicQuery, ReviewsTopicQueryVariables>(ReviewsTopicDocument, options);
        }
export type ReviewsTopicQueryHookResult = ReturnType<typeof useReviewsTopicQuery>;
export type ReviewsTopicLazyQueryHookResult = ReturnType<typeof useReviewsTopicLazyQuery>;
export type ReviewsTopicSuspenseQueryHookResult = ReturnType<typeof useReviewsTopicSuspenseQuery>;
export const ReviewsListDocument = gql`
    query ReviewsList($input: Reviews_ListRequestInput!) {
  reviewsList(input: $input) {
    count
    reviews {
      text
      rating
      login
      id: userId
      userId
      createdAt(input: {timezone: "Europe/Chisinau", getDiff: false})
      updatedAt(input: {timezone: "Europe/Chisinau", getDiff: false})
      reactionsStats {
        histogram {
          key
          value
        }
      }
      ...ReviewResponse
      topicId
      currentUserReaction
    }
  }
}
    ${ReviewResponseFragmentDoc}`;
export function useReviewsListQuery(baseOptions: Apollo.QueryHookOptions<ReviewsListQuery, ReviewsListQueryVariables> & ({ variables: ReviewsListQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<ReviewsListQuery, ReviewsListQueryVariables>(ReviewsListDocument, options);
      }
export function useReviewsListLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<ReviewsListQuery, ReviewsListQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<ReviewsListQuery, ReviewsListQueryVariables>(ReviewsListDocument, options);
        }
// @ts-ignore
export function useReviewsListSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<ReviewsListQuery, ReviewsListQueryVariables>): Apollo.UseSuspenseQueryResult<ReviewsListQuery, ReviewsListQueryVariables>;
export function useReviewsListSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ReviewsListQuery, ReviewsListQueryVariables>): Apollo.UseSuspenseQueryResult<ReviewsListQuery | undefined, ReviewsListQueryVariables>;
export function useReviewsListSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ReviewsListQuery, ReviewsListQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<ReviewsListQuery, ReviewsListQueryVariables>(ReviewsListDocument, options);
        }
export type ReviewsListQueryHookResult = ReturnType<typeof useReviewsListQuery>;
export type ReviewsListLazyQueryHookResult = ReturnType<typeof useReviewsListLazyQuery>;
export type ReviewsListSuspenseQueryHookResult = ReturnType<typeof useReviewsListSuspenseQuery>;
export const UpsertReviewDocument = gql`
    mutation UpsertReview($input: Reviews_UpsertRequestInput!, $updatedAtInput2: DatetimeFormat) {
  upsertReview(input: $input) {
    text
    rating
    userId
    id: userId
    updatedAt(input: $updatedAtInput2)
    topicId
    login
    reactionsStats {
      histogram {
        key
        value
      }
    }
    response {
      text
      login
      updatedAt(input: $updatedAtInput2)
    }
    currentUserReaction
  }
}
    `;
export type UpsertReviewMutationFn = Apollo.MutationFunction<UpsertReviewMutation, UpsertReviewMutationVariables>;
export function useUpsertReviewMutation(baseOptions?: Apollo.MutationHookOptions<UpsertReviewMutation, UpsertReviewMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertReviewMutation, UpsertReviewMutationVariables>(UpsertReviewDocument, options);
      }
export type UpsertReviewMutationHookResult = ReturnType<typeof useUpsertReviewMutation>;
export const DeleteReviewDocument = gql`
    mutation DeleteReview($input: Reviews_DeleteRequestInput!) {
  deleteReview(input: $input)
}
    `;
export type DeleteReviewMutationFn = Apollo.MutationFunction<DeleteReviewMutation, DeleteReviewMutationVariables>;
export function useDeleteReviewMutation(baseOptions?: Apollo.MutationHookOptions<DeleteReviewMutation, DeleteReviewMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<DeleteReviewMutation, DeleteReviewMutationVariables>(DeleteReviewDocument, options);
      }
export type DeleteReviewMutationHookResult = ReturnType<typeof useDeleteReviewMutation>;
export const InsertReactionDocument = gql`
    mutation InsertReaction($input: Reviews_InsertReactionRequestInput!) {
  insertReaction(input: $input) {
    userId
    id: userId
    reactionsStats {
      histogram {
        value
        key
      }
    }
    currentUserReaction
    topicId
  }
}
    `;
export type InsertReactionMutationFn = Apollo.MutationFunction<InsertReactionMutation, InsertReactionMutationVariables>;
export function useInsertReactionMutation(baseOptions?: Apollo.MutationHookOptions<InsertReactionMutation, InsertReactionMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<InsertReactionMutation, InsertReactionMutationVariables>(InsertReactionDocument, options);
      }
export type InsertReactionMutationHookResult = ReturnType<typeof useInsertReactionMutation>;
export const UpsertResponseDocument = gql`
    mutation UpsertResponse($input: Reviews_UpsertResponseRequestInput!, $updatedAtInput2: DatetimeFormat) {
  upsertResponse(input: $input) {
    response {
      text
      login
      updatedAt(input: $updatedAtInput2)
    }
    id: userId
  }
}
    `;
export type UpsertResponseMutationFn = Apollo.MutationFunction<UpsertResponseMutation, UpsertResponseMutationVariables>;
export function useUpsertResponseMutation(baseOptions?: Apollo.MutationHookOptions<UpsertResponseMutation, UpsertResponseMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertResponseMutation, UpsertResponseMutationVariables>(UpsertResponseDocument, options);
      }
export type UpsertResponseMutationHookResult = ReturnType<typeof useUpsertResponseMutation>;
export const DeleteResponseDocument = gql`
    mutation DeleteResponse($input: Reviews_DeleteResponseRequestInput!, $updatedAtInput2: DatetimeFormat) {
  deleteResponse(input: $input) {
    id: userId
    response {
      login
      text
      updatedAt(input: $updatedAtInput2)
    }
  }
}
    `;
export type DeleteResponseMutationFn = Apollo.MutationFunction<DeleteResponseMutation, DeleteResponseMutationVariables>;
export function useDeleteResponseMutation(baseOptions?: Apollo.MutationHookOptions<DeleteResponseMutation, DeleteResponseMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<DeleteResponseMutation, DeleteResponseMutationVariables>(DeleteResponseDocument, options);
      }
export type DeleteResponseMutationHookResult = ReturnType<typeof useDeleteResponseMutation>;
export const UpdateUserPolicyDocument = gql`
    mutation UpdateUserPolicy($input: Reviews_UpdateUserPolicyRequestInput!) {
  updateUserPolicy(input: $input) {
    id
    isDisabled
  }
}
    `;
export type UpdateUserPolicyMutationFn = Apollo.MutationFunction<UpdateUserPolicyMutation, UpdateUserPolicyMutationVariables>;
export function useUpdateUserPolicyMutation(baseOptions?: Apollo.MutationHookOptions<UpdateUserPolicyMutation, UpdateUserPolicyMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpdateUserPolicyMutation, UpdateUserPolicyMutationVariables>(UpdateUserPolicyDocument, options);
      }
export type UpdateUserPolicyMutationHookResult = ReturnType<typeof useUpdateUserPolicyMutation>;
export const SuggestionsDocument = gql`
    query Suggestions($input: Ads_SuggestionsInput!) {
  suggestions(input: $input) {
    suggestions
    inSubcategories {
      text
      subcategory {
        ...CategorySmallFragment
        parent {
          ...CategorySmallFragment
          parent {
            ...CategorySmallFragment
          }
        }
      }
    }
    mostPopularSuggest
    subcategories {
      ...CategorySmallFragment
      parent {
        ...CategorySmallFragment
        parent {
          ...CategorySmallFragment
        }
      }
    }
    users
    phones
  }
}
    ${CategorySmallFragmentFragmentDoc}`;
export function useSuggestionsQuery(baseOptions: Apollo.QueryHookOptions<SuggestionsQuery, SuggestionsQueryVariables> & ({ variables: SuggestionsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<SuggestionsQuery, SuggestionsQueryVariables>(SuggestionsDocument, options);
      }
export function useSuggestionsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<SuggestionsQuery, SuggestionsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<SuggestionsQuery, SuggestionsQueryVariables>(SuggestionsDocument, options);
        }
// @ts-ignore
export function useSuggestionsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<SuggestionsQuery, SuggestionsQueryVariables>): Apollo.UseSuspenseQueryResult<SuggestionsQuery, SuggestionsQueryVariables>;
export function useSuggestionsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<SuggestionsQuery, SuggestionsQueryVariables>): Apollo.UseSuspenseQueryResult<SuggestionsQuery | undefined, SuggestionsQueryVariables>;
export function useSuggestionsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<SuggestionsQuery, SuggestionsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<SuggestionsQuery, SuggestionsQueryVariables>(SuggestionsDocument, options);
        }
export type SuggestionsQueryHookResult = ReturnType<typeof useSuggestionsQuery>;
export type SuggestionsLazyQueryHookResult = ReturnType<typeof useSuggestionsLazyQuery>;
export type SuggestionsSuspenseQueryHookResult = ReturnType<typeof useSuggestionsSuspenseQuery>;
export const CategoriesAutocompleteDocument = gql`
    query CategoriesAutocomplete($input: Ads_SuggestionsInput) {
  suggestions(input: $input) {
    inSubcategories {
      text
      subcategory {
        ...CategorySmallFragment
      }
    }
    mostPopularSuggest
    subcategories {
      ...CategorySmallFragment
    }
  }
}
    ${CategorySmallFragmentFragmentDoc}`;
export function useCategoriesAutocompleteQuery(baseOptions?: Apollo.QueryHookOptions<CategoriesAutocompleteQuery, CategoriesAutocompleteQueryVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<CategoriesAutocompleteQuery, CategoriesAutocompleteQueryVariables>(CategoriesAutocompleteDocument, options);
      }
export function useCategoriesAutocompleteLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<CategoriesAutocompleteQuery, CategoriesAutocompleteQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<CategoriesAutocompleteQuery, CategoriesAutocompleteQueryVariables>(CategoriesAutocompleteDocument, options);
        }
// @ts-ignore
export function useCategoriesAutocompleteSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<CategoriesAutocompleteQuery, CategoriesAutocompleteQueryVariables>): Apollo.UseSuspenseQueryResult<CategoriesAutocompleteQuery, CategoriesAutocompleteQueryVariables>;
export function useCategoriesAutocompleteSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CategoriesAutocompleteQuery, CategoriesAutocompleteQueryVariables>): Apollo.UseSuspenseQueryResult<CategoriesAutocompleteQuery | undefined, CategoriesAutocompleteQueryVariables>;
export function useCategoriesAutocompleteSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<CategoriesAutocompleteQuery, CategoriesAutocompleteQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<CategoriesAutocompleteQuery, CategoriesAutocompleteQueryVariables>(CategoriesAutocompleteDocument, options);
        }
export type CategoriesAutocompleteQueryHookResult = ReturnType<typeof useCategoriesAutocompleteQuery>;
export type CategoriesAutocompleteLazyQueryHookResult = ReturnType<typeof useCategoriesAutocompleteLazyQuery>;
export type CategoriesAutocompleteSuspenseQueryHookResult = ReturnType<typeof useCategoriesAutocompleteSuspenseQuery>;
export const GetAdsDocument = gql`
    query GetAds($input: Ads_SearchInput!) {
  searchAds(input: $input) {
    ads {
      ...AdvertSmallFragment
    }
    count
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export function useGetAdsQuery(baseOptions: Apollo.QueryHookOptions<GetAdsQuery, GetAdsQueryVariables> & ({ variables: GetAdsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetAdsQuery, GetAdsQueryVariables>(GetAdsDocument, options);
      }
export function useGetAdsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetAdsQuery, GetAdsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetAdsQuery, GetAdsQueryVariables>(GetAdsDocument, options);
        }
// @ts-ignore
export function useGetAdsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetAdsQuery, GetAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetAdsQuery, GetAdsQueryVariables>;
export function useGetAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAdsQuery, GetAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetAdsQuery | undefined, GetAdsQueryVariables>;
export function useGetAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetAdsQuery, GetAdsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetAdsQuery, GetAdsQueryVariables>(GetAdsDocument, options);
        }
export type GetAdsQueryHookResult = ReturnType<typeof useGetAdsQuery>;
export type GetAdsLazyQueryHookResult = ReturnType<typeof useGetAdsLazyQuery>;
export type GetAdsSuspenseQueryHookResult = ReturnType<typeof useGetAdsSuspenseQuery>;
export const GetCounterAdsDocument = gql`
    query GetCounterAds($input: Ads_SearchInput!) {
  searchAds(input: $input) {
    count
  }
}
    `;
export function useGetCounterAdsQuery(baseOptions: Apollo.QueryHookOptions<GetCounterAdsQuery, GetCounterAdsQueryVariables> & ({ variables: GetCounterAdsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetCounterAdsQuery, GetCounterAdsQueryVariables>(GetCounterAdsDocument, options);
      }
export function useGetCounterAdsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetCounterAdsQuery, GetCounterAdsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetCounterAdsQuery, GetCounterAdsQueryVariables>(GetCounterAdsDocument, options);
        }
// @ts-ignore
export function useGetCounterAdsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetCounterAdsQuery, GetCounterAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetCounterAdsQuery, GetCounterAdsQueryVariables>;
export function useGetCounterAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetCounterAdsQuery, GetCounterAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetCounterAdsQuery | undefined, GetCounterAdsQueryVariables>;
export function useGetCounterAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetCounterAdsQuery, GetCounterAdsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetCounterAdsQuery, GetCounterAdsQueryVariables>(GetCounterAdsDocument, options);
        }
export type GetCounterAdsQueryHookResult = ReturnType<typeof useGetCounterAdsQuery>;
export type GetCounterAdsLazyQueryHookResult = ReturnType<typeof useGetCounterAdsLazyQuery>;
export type GetCounterAdsSuspenseQueryHookResult = ReturnType<typeof useGetCounterAdsSuspenseQuery>;
export const ClustersDocument = gql`
    query Clusters($input: Geo_ClustersInput!) {
  clusters(input: $input) {
    points {
      id
      adCount
      buildingCount
      centroid {
        lng
        lat
      }
      minPrices {
        currency
        value
      }
    }
  }
}
    `;
export function useClustersQuery(baseOptions: Apollo.QueryHookOptions<ClustersQuery, ClustersQueryVariables> & ({ variables: ClustersQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<ClustersQuery, ClustersQueryVariables>(ClustersDocument, options);
      }
export function useClustersLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<ClustersQuery, ClustersQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<ClustersQuery, ClustersQueryVariables>(ClustersDocument, options);
        }
// @ts-ignore
export function useClustersSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<ClustersQuery, ClustersQueryVariables>): Apollo.UseSuspenseQueryResult<ClustersQuery, ClustersQueryVariables>;
export function useClustersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ClustersQuery, ClustersQueryVariables>): Apollo.UseSuspenseQueryResult<ClustersQuery | undefined, ClustersQueryVariables>;
export function useClustersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<ClustersQuery, ClustersQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<ClustersQuery, ClustersQueryVariables>(ClustersDocument, options);
        }
export type ClustersQueryHookResult = ReturnType<typeof useClustersQuery>;
export type ClustersLazyQueryHookResult = ReturnType<typeof useClustersLazyQuery>;
export type ClustersSuspenseQueryHookResult = ReturnType<typeof useClustersSuspenseQuery>;
export const GetBuildingAdsDocument = gql`
    query GetBuildingAds($input: Geo_BuildingAdsInput!) {
  buildingAds(input: $input) {
    ads {
      ...AdvertSmallFragment
    }
  }
}
    ${AdvertSmallFragmentFragmentDoc}`;
export function useGetBuildingAdsQuery(baseOptions: Apollo.QueryHookOptions<GetBuildingAdsQuery, GetBuildingAdsQueryVariables> & ({ variables: GetBuildingAdsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetBuildingAdsQuery, GetBuildingAdsQueryVariables>(GetBuildingAdsDocument, options);
      }
export function useGetBuildingAdsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetBuildingAdsQuery, GetBuildingAdsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetBuildingAdsQuery, GetBuildingAdsQueryVariables>(GetBuildingAdsDocument, options);
        }
// @ts-ignore
export function useGetBuildingAdsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetBuildingAdsQuery, GetBuildingAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetBuildingAdsQuery, GetBuildingAdsQueryVariables>;
export function useGetBuildingAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetBuildingAdsQuery, GetBuildingAdsQueryVariables>): Apollo.UseSuspenseQueryResult<GetBuildingAdsQuery | undefined, GetBuildingAdsQueryVariables>;
export function useGetBuildingAdsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetBuildingAdsQuery, GetBuildingAdsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetBuildingAdsQuery, GetBuildingAdsQueryVariables>(GetBuildingAdsDocument, options);
        }
export type GetBuildingAdsQueryHookResult = ReturnType<typeof useGetBuildingAdsQuery>;
export type GetBuildingAdsLazyQueryHookResult = ReturnType<typeof useGetBuildingAdsLazyQuery>;
export type GetBuildingAdsSuspenseQueryHookResult = ReturnType<typeof useGetBuildingAdsSuspenseQuery>;
export const AdStatViewsDocument = gql`
    query AdStatViews($id: String!, $input: ViewsStatsInput!) {
  adsViewsStats(input: $input) {
    views {
      ...AdIntervalStatFragment
    }
    countToday
    totalCount
  }
  adViews(input: {adId: $id}) {
    sinceRepublish
  }
}
    ${AdIntervalStatFragmentFragmentDoc}`;
export function useAdStatViewsQuery(baseOptions: Apollo.QueryHookOptions<AdStatViewsQuery, AdStatViewsQueryVariables> & ({ variables: AdStatViewsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<AdStatViewsQuery, AdStatViewsQueryVariables>(AdStatViewsDocument, options);
      }
export function useAdStatViewsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<AdStatViewsQuery, AdStatViewsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<AdStatViewsQuery, AdStatViewsQueryVariables>(AdStatViewsDocument, options);
        }
// @ts-ignore
export function useAdStatViewsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<AdStatViewsQuery, AdStatViewsQueryVariables>): Apollo.UseSuspenseQueryResult<AdStatViewsQuery, AdStatViewsQueryVariables>;
export function useAdStatViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdStatViewsQuery, AdStatViewsQueryVariables>): Apollo.UseSuspenseQueryResult<AdStatViewsQuery | undefined, AdStatViewsQueryVariables>;
export function useAdStatViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdStatViewsQuery, AdStatViewsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<AdStatViewsQuery, AdStatViewsQueryVariables>(AdStatViewsDocument, options);
        }
export type AdStatViewsQueryHookResult = ReturnType<typeof useAdStatViewsQuery>;
export type AdStatViewsLazyQueryHookResult = ReturnType<typeof useAdStatViewsLazyQuery>;
export type AdStatViewsSuspenseQueryHookResult = ReturnType<typeof useAdStatViewsSuspenseQuery>;
export const AdStatViewsCountersDocument = gql`
    query AdStatViewsCounters($id: String!) {
  adViews(input: {adId: $id}) {
    today
    sinceRepublish
    total
    adId
  }
  favoritesCounter(input: {adIds: [$id]}) {
    ads {
      count
    }
  }
}
    `;
export function useAdStatViewsCountersQuery(baseOptions: Apollo.QueryHookOptions<AdStatViewsCountersQuery, AdStatViewsCountersQueryVariables> & ({ variables: AdStatViewsCountersQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<AdStatViewsCountersQuery, AdStatViewsCountersQueryVariables>(AdStatViewsCountersDocument, options);
      }
export function useAdStatViewsCountersLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<AdStatViewsCountersQuery, AdStatViewsCountersQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<AdStatViewsCountersQuery, AdStatViewsCountersQueryVariables>(AdStatViewsCountersDocument, options);
        }
// @ts-ignore
export function useAdStatViewsCountersSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<AdStatViewsCountersQuery, AdStatViewsCountersQueryVariables>): Apollo.UseSuspenseQueryResult<AdStatViewsCountersQuery, AdStatViewsCountersQueryVariables>;
export function useAdStatViewsCountersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdStatViewsCountersQuery, AdStatViewsCountersQueryVariables>): Apollo.UseSuspenseQueryResult<AdStatViewsCountersQuery | undefined, AdStatViewsCountersQueryVariables>;
export function useAdStatViewsCountersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdStatViewsCountersQuery, AdStatViewsCountersQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<AdStatViewsCountersQuery, AdStatViewsCountersQueryVariables>(AdStatViewsCountersDocument, options);
        }
export type AdStatViewsCountersQueryHookResult = ReturnType<typeof useAdStatViewsCountersQuery>;
export type AdStatViewsCountersLazyQueryHookResult = ReturnType<typeof useAdStatViewsCountersLazyQuery>;
export type AdStatViewsCountersSuspenseQueryHookResult = ReturnType<typeof useAdStatViewsCountersSuspenseQuery>;
export const BoosterStatViewsDocument = gql`
    query BoosterStatViews($input: ViewsStatsInput!) {
  boosterAdStats(input: $input) {
    buckets {
      ...BoosterIntervalStatFragment
    }
    totals {
      impressions
      clicks
      ctr
      price
    }
  }
}
    ${BoosterIntervalStatFragmentFragmentDoc}`;
export function useBoosterStatViewsQuery(baseOptions: Apollo.QueryHookOptions<BoosterStatViewsQuery, BoosterStatViewsQueryVariables> & ({ variables: BoosterStatViewsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<BoosterStatViewsQuery, BoosterStatViewsQueryVariables>(BoosterStatViewsDocument, options);
      }
export function useBoosterStatViewsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<BoosterStatViewsQuery, BoosterStatViewsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<BoosterStatViewsQuery, BoosterStatViewsQueryVariables>(BoosterStatViewsDocument, options);
        }
// @ts-ignore
export function useBoosterStatViewsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<BoosterStatViewsQuery, BoosterStatViewsQueryVariables>): Apollo.UseSuspenseQueryResult<BoosterStatViewsQuery, BoosterStatViewsQueryVariables>;
export function useBoosterStatViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<BoosterStatViewsQuery, BoosterStatViewsQueryVariables>): Apollo.UseSuspenseQueryResult<BoosterStatViewsQuery | undefined, BoosterStatViewsQueryVariables>;
export function useBoosterStatViewsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<BoosterStatViewsQuery, BoosterStatViewsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<BoosterStatViewsQuery, BoosterStatViewsQueryVariables>(BoosterStatViewsDocument, options);
        }
export type BoosterStatViewsQueryHookResult = ReturnType<typeof useBoosterStatViewsQuery>;
export type BoosterStatViewsLazyQueryHookResult = ReturnType<typeof useBoosterStatViewsLazyQuery>;
export type BoosterStatViewsSuspenseQueryHookResult = ReturnType<typeof useBoosterStatViewsSuspenseQuery>;
export const AdBoosterStatCountersDocument = gql`
    query AdBoosterStatCounters($input: Ad_AdIDsInput!) {
  getBoostersSettings(input: $input) {
    boosters {
      booster {
        budget
        dailySpendings {
          amount
          amountSinceStart
        }
      }
    }
  }
}
    `;
export function useAdBoosterStatCountersQuery(baseOptions: Apollo.QueryHookOptions<AdBoosterStatCountersQuery, AdBoosterStatCountersQueryVariables> & ({ variables: AdBoosterStatCountersQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<AdBoosterStatCountersQuery, AdBoosterStatCountersQueryVariables>(AdBoosterStatCountersDocument, options);
      }
export function useAdBoosterStatCountersLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<AdBoosterStatCountersQuery, AdBoosterStatCountersQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<AdBoosterStatCountersQuery, AdBoosterStatCountersQueryVariables>(AdBoosterStatCountersDocument, options);
        }
// @ts-ignore
export function useAdBoosterStatCountersSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<AdBoosterStatCountersQuery, AdBoosterStatCountersQueryVariables>): Apollo.UseSuspenseQueryResult<AdBoosterStatCountersQuery, AdBoosterStatCountersQueryVariables>;
export function useAdBoosterStatCountersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdBoosterStatCountersQuery, AdBoosterStatCountersQueryVariables>): Apollo.UseSuspenseQueryResult<AdBoosterStatCountersQuery | undefined, AdBoosterStatCountersQueryVariables>;
export function useAdBoosterStatCountersSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<AdBoosterStatCountersQuery, AdBoosterStatCountersQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<AdBoosterStatCountersQuery, AdBoosterStatCountersQueryVariables>(AdBoosterStatCountersDocument, options);
        }
export type AdBoosterStatCountersQueryHookResult = ReturnType<typeof useAdBoosterStatCountersQuery>;
export type AdBoosterStatCountersLazyQueryHookResult = ReturnType<typeof useAdBoosterStatCountersLazyQuery>;
export type AdBoosterStatCountersSuspenseQueryHookResult = ReturnType<typeof useAdBoosterStatCountersSuspenseQuery>;
export const GetUserSubscriptionsDocument = gql`
    query GetUserSubscriptions($input: Subscriptions_ListRequestInput!) {
  subscriptions(input: $input) {
    subscriptions {
      ...UserSubscriptionFragment
    }
    count
  }
}
    ${UserSubscriptionFragmentFragmentDoc}`;
export function useGetUserSubscriptionsQuery(baseOptions: Apollo.QueryHookOptions<GetUserSubscriptionsQuery, GetUserSubscriptionsQueryVariables> & ({ variables: GetUserSubscriptionsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetUserSubscriptionsQuery, GetUserSubscriptionsQueryVariables>(GetUserSubscriptionsDocument, options);
      }
export function useGetUserSubscriptionsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetUserSubscriptionsQuery, GetUserSubscriptionsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetUserSubscriptionsQuery, GetUserSubscriptionsQueryVariables>(GetUserSubscriptionsDocument, options);
        }
// @ts-ignore
export function useGetUserSubscriptionsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetUserSubscriptionsQuery, GetUserSubscriptionsQueryVariables>): Apollo.UseSuspenseQueryResult<GetUserSubscriptionsQuery, GetUserSubscriptionsQueryVariables>;
export function useGetUserSubscriptionsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetUserSubscriptionsQuery, GetUserSubscriptionsQueryVariables>): Apollo.UseSuspenseQueryResult<GetUserSubscriptionsQuery | undefined, GetUserSubscriptionsQueryVariables>;
export function useGetUserSubscriptionsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetUserSubscriptionsQuery, GetUserSubscriptionsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetUserSubscriptionsQuery, GetUserSubscriptionsQueryVariables>(GetUserSubscriptionsDocument, options);
        }
export type GetUserSubscriptionsQueryHookResult = ReturnType<typeof useGetUserSubscriptionsQuery>;
export type GetUserSubscriptionsLazyQueryHookResult = ReturnType<typeof useGetUserSubscriptionsLazyQuery>;
export type GetUserSubscriptionsSuspenseQueryHookResult = ReturnType<typeof useGetUserSubscriptionsSuspenseQuery>;
export const GetSearchSubscriptionsDocument = gql`
    query GetSearchSubscriptions($input: Subscriptions_ListRequestInput!) {
  subscriptions(input: $input) {
    subscriptions {
      ...SearchSubscriptionFragment
    }
    count
  }
}
    ${SearchSubscriptionFragmentFragmentDoc}`;
export function useGetSearchSubscriptionsQuery(baseOptions: Apollo.QueryHookOptions<GetSearchSubscriptionsQuery, GetSearchSubscriptionsQueryVariables> & ({ variables: GetSearchSubscriptionsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<GetSearchSubscriptionsQuery, GetSearchSubscriptionsQueryVariables>(GetSearchSubscriptionsDocument, options);
      }
export function useGetSearchSubscriptionsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<GetSearchSubscriptionsQuery, GetSearchSubscriptionsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<GetSearchSubscriptionsQuery, GetSearchSubscriptionsQueryVariables>(GetSearchSubscriptionsDocument, options);
        }
// @ts-ignore
export function useGetSearchSubscriptionsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<GetSearchSubscriptionsQuery, GetSearchSubscriptionsQueryVariables>): Apollo.UseSuspenseQueryResult<GetSearchSubscriptionsQuery, GetSearchSubscriptionsQueryVariables>;
export function useGetSearchSubscriptionsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetSearchSubscriptionsQuery, GetSearchSubscriptionsQueryVariables>): Apollo.UseSuspenseQueryResult<GetSearchSubscriptionsQuery | undefined, GetSearchSubscriptionsQueryVariables>;
export function useGetSearchSubscriptionsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<GetSearchSubscriptionsQuery, GetSearchSubscriptionsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<GetSearchSubscriptionsQuery, GetSearchSubscriptionsQueryVariables>(GetSearchSubscriptionsDocument, options);
        }
export type GetSearchSubscriptionsQueryHookResult = ReturnType<typeof useGetSearchSubscriptionsQuery>;
export type GetSearchSubscriptionsLazyQueryHookResult = ReturnType<typeof useGetSearchSubscriptionsLazyQuery>;
export type GetSearchSubscriptionsSuspenseQueryHookResult = ReturnType<typeof useGetSearchSubscriptionsSuspenseQuery>;
export const SubscriptionExistsDocument = gql`
    query SubscriptionExists($input: Subscriptions_ExistsRequestInput!) {
  subscriptionExists(input: $input) {
    ...SubscriptionFragment
  }
}
    ${SubscriptionFragmentFragmentDoc}`;
export function useSubscriptionExistsQuery(baseOptions: Apollo.QueryHookOptions<SubscriptionExistsQuery, SubscriptionExistsQueryVariables> & ({ variables: SubscriptionExistsQueryVariables; skip?: boolean; } | { skip: boolean; }) ) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useQuery<SubscriptionExistsQuery, SubscriptionExistsQueryVariables>(SubscriptionExistsDocument, options);
      }
export function useSubscriptionExistsLazyQuery(baseOptions?: Apollo.LazyQueryHookOptions<SubscriptionExistsQuery, SubscriptionExistsQueryVariables>) {
          const options = {...defaultOptions, ...baseOptions}
          return Apollo.useLazyQuery<SubscriptionExistsQuery, SubscriptionExistsQueryVariables>(SubscriptionExistsDocument, options);
        }
// @ts-ignore
export function useSubscriptionExistsSuspenseQuery(baseOptions?: Apollo.SuspenseQueryHookOptions<SubscriptionExistsQuery, SubscriptionExistsQueryVariables>): Apollo.UseSuspenseQueryResult<SubscriptionExistsQuery, SubscriptionExistsQueryVariables>;
export function useSubscriptionExistsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<SubscriptionExistsQuery, SubscriptionExistsQueryVariables>): Apollo.UseSuspenseQueryResult<SubscriptionExistsQuery | undefined, SubscriptionExistsQueryVariables>;
export function useSubscriptionExistsSuspenseQuery(baseOptions?: Apollo.SkipToken | Apollo.SuspenseQueryHookOptions<SubscriptionExistsQuery, SubscriptionExistsQueryVariables>) {
          const options = baseOptions === Apollo.skipToken ? baseOptions : {...defaultOptions, ...baseOptions}
          return Apollo.useSuspenseQuery<SubscriptionExistsQuery, SubscriptionExistsQueryVariables>(SubscriptionExistsDocument, options);
        }
export type SubscriptionExistsQueryHookResult = ReturnType<typeof useSubscriptionExistsQuery>;
export type SubscriptionExistsLazyQueryHookResult = ReturnType<typeof useSubscriptionExistsLazyQuery>;
export type SubscriptionExistsSuspenseQueryHookResult = ReturnType<typeof useSubscriptionExistsSuspenseQuery>;
export const UpsertSubscriptionDocument = gql`
    mutation UpsertSubscription($input: Subscriptions_UpsertRequestInput!) {
  upsertSubscription(input: $input) {
    ...SubscriptionFragment
  }
}
    ${SubscriptionFragmentFragmentDoc}`;
export type UpsertSubscriptionMutationFn = Apollo.MutationFunction<UpsertSubscriptionMutation, UpsertSubscriptionMutationVariables>;
export function useUpsertSubscriptionMutation(baseOptions?: Apollo.MutationHookOptions<UpsertSubscriptionMutation, UpsertSubscriptionMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpsertSubscriptionMutation, UpsertSubscriptionMutationVariables>(UpsertSubscriptionDocument, options);
      }
export type UpsertSubscriptionMutationHookResult = ReturnType<typeof useUpsertSubscriptionMutation>;
export const UpdateSubscriptionsDocument = gql`
    mutation UpdateSubscriptions($input: Subscriptions_SubscriptionUpdateManyRequestInput!) {
  updateSubscriptions(input: $input) {
    subscriptions {
      ...SubscriptionFragment
    }
  }
}
    ${SubscriptionFragmentFragmentDoc}`;
export type UpdateSubscriptionsMutationFn = Apollo.MutationFunction<UpdateSubscriptionsMutation, UpdateSubscriptionsMutationVariables>;
export function useUpdateSubscriptionsMutation(baseOptions?: Apollo.MutationHookOptions<UpdateSubscriptionsMutation, UpdateSubscriptionsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<UpdateSubscriptionsMutation, UpdateSubscriptionsMutationVariables>(UpdateSubscriptionsDocument, options);
      }
export type UpdateSubscriptionsMutationHookResult = ReturnType<typeof useUpdateSubscriptionsMutation>;
export const DeleteSubscriptionDocument = gql`
    mutation DeleteSubscription($input: Common_ItemIdInt32Input!) {
  deleteSubscription(input: $input)
}
    `;
export type DeleteSubscriptionMutationFn = Apollo.MutationFunction<DeleteSubscriptionMutation, DeleteSubscriptionMutationVariables>;
export function useDeleteSubscriptionMutation(baseOptions?: Apollo.MutationHookOptions<DeleteSubscriptionMutation, DeleteSubscriptionMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<DeleteSubscriptionMutation, DeleteSubscriptionMutationVariables>(DeleteSubscriptionDocument, options);
      }
export type DeleteSubscriptionMutationHookResult = ReturnType<typeof useDeleteSubscriptionMutation>;
export const DeleteSubscriptionsDocument = gql`
    mutation DeleteSubscriptions($input: Subscriptions_SubscriptionIdsRequestInput!) {
  deleteSubscriptions(input: $input)
}
    `;
export type DeleteSubscriptionsMutationFn = Apollo.MutationFunction<DeleteSubscriptionsMutation, DeleteSubscriptionsMutationVariables>;
export function useDeleteSubscriptionsMutation(baseOptions?: Apollo.MutationHookOptions<DeleteSubscriptionsMutation, DeleteSubscriptionsMutationVariables>) {
        const options = {...defaultOptions, ...baseOptions}
        return Apollo.useMutation<DeleteSubscriptionsMutation, DeleteSubscriptionsMutationVariables>(DeleteSubscriptionsDocument, options);
      }
export type DeleteSubscriptionsMutationHookResult = ReturnType<typeof useDeleteSubscriptionsMutation>;