import { basicPackage } from '@/config/adForm';
import { Ad_ProductInfoType, Ad_ProductState, Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';

export type PaymentParams = ScreenParams[ScreenNamesEnum.PAY_AD];

type PaidPackage = {
  name?: string | null;
  state?: Ad_ProductState | null;
  renewAutomatically?: boolean | null;
  price?: number | null;
};

type Advert = { state?: Ad_State | null; package?: PaidPackage | null };

const isBasic = ({ selectedPackage }: PaymentParams) => selectedPackage?.alias === basicPackage.alias;

const isUnpaid = ({ package: own }: Advert) => own?.state === Ad_ProductState.AdProductStateUnpaid;

/** What is paid for: the package if there is one, else the publication or republication. */
export function getProductType(advert: Advert, params: PaymentParams) {
  const isEdited = params.from === ScreenNamesEnum.EDIT_PACKAGES;
  if ((isUnpaid(advert) || isEdited) && !isBasic(params)) return Ad_ProductInfoType.AdProductInfoTypePackage;
  return advert.state === Ad_State.AdStateNeedPay
    ? Ad_ProductInfoType.AdProductInfoTypePublish
    : Ad_ProductInfoType.AdProductInfoTypeRepublish;
}

/** Whether the user can go back and choose another package. */
export const canChangePackage = (kind: Ad_ProductInfoType | undefined, params: PaymentParams) =>
  kind === Ad_ProductInfoType.AdProductInfoTypePackage && !!params.isMultiPackages;

export const chosenAlias = ({ selectedPackage }: PaymentParams) =>
  selectedPackage?.alias ?? selectedPackage?.name ?? undefined;

/**
 * Whether the chosen package differs from the unpaid one that the advert already has. Only offered packages have an id:
 * without it the service takes no money, but reports a success.
 */
export function isPackageChanged(advert: Advert, params: PaymentParams) {
  const { package: own } = advert;
  const { selectedPackage, renew = !!own?.renewAutomatically } = params;
  if (!selectedPackage?.id) return false;
  return !isUnpaid(advert) || chosenAlias(params) !== own?.name || renew !== !!own?.renewAutomatically;
}

/** Whether the chosen package runs. */
export const hasStarted = (own: PaidPackage | null | undefined, params: PaymentParams) =>
  own?.state === Ad_ProductState.AdProductStateActive && own.name === chosenAlias(params);

type Offer = { id?: string | null; price?: number | null };

/**
 * The current price in cents, or undefined if the package is no longer sold. The advert's own unpaid package has no id,
 * so its price comes from the advert.
 */
export function packagePrice(
  advert: Advert | undefined,
  { selectedPackage }: PaymentParams,
  offers?: Offer[] | null,
) {
  if (selectedPackage && !selectedPackage.id) return advert?.package?.price;
  return offers?.find(({ id }) => id === selectedPackage?.id)?.price;
}
