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

/** What is paid for: the package, else the publication, else one more. */
export function getProductType(advert: Advert, params: PaymentParams) {
  const isEdited = params.from === ScreenNamesEnum.EDIT_PACKAGES;
  if ((isUnpaid(advert) || isEdited) && !isBasic(params)) return Ad_ProductInfoType.AdProductInfoTypePackage;
  return advert.state === Ad_State.AdStateNeedPay
    ? Ad_ProductInfoType.AdProductInfoTypePublish
    : Ad_ProductInfoType.AdProductInfoTypeRepublish;
}

/** Another package can be chosen in place of this one. */
export const canChangePackage = (kind: Ad_ProductInfoType | undefined, params: PaymentParams) =>
  kind === Ad_ProductInfoType.AdProductInfoTypePackage && !!params.isMultiPackages;

export const chosenAlias = ({ selectedPackage }: PaymentParams) =>
  selectedPackage?.alias ?? selectedPackage?.name ?? undefined;

/**
 * Whether the advert gets another package than the one that waits for its payment. Only an offered one has an id, and
 * without it the service takes no money but says that all is well.
 */
export function isPackageChanged(advert: Advert, params: PaymentParams) {
  const { package: own } = advert;
  const { selectedPackage, renew = !!own?.renewAutomatically } = params;
  if (!selectedPackage?.id) return false;
  return !isUnpaid(advert) || chosenAlias(params) !== own?.name || renew !== !!own?.renewAutomatically;
}

/** Whether the advert has the chosen package now. */
export const hasStarted = (own: PaidPackage | null | undefined, params: PaymentParams) =>
  own?.state === Ad_ProductState.AdProductStateActive && own.name === chosenAlias(params);

type Offer = { id?: string | null; price?: number | null };

/**
 * The current price in cents; none once the package is off sale. The advert's own package, which waits for its payment,
 * has no id and brings its price itself.
 */
export function packagePrice(
  advert: Advert | undefined,
  { selectedPackage }: PaymentParams,
  offers?: Offer[] | null,
) {
  if (selectedPackage && !selectedPackage.id) return advert?.package?.price;
  return offers?.find(({ id }) => id === selectedPackage?.id)?.price;
}
