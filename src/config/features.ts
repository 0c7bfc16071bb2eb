import { Unit } from './schemaTypes';

/** The gateway's ids of characteristics that the advert's page shows in separate blocks, and not in its list. */
export enum FeatureIdsEnum {
  OFFER_TYPE = 1,
  PRICE = 2,
  MAP = 3,
  REGION = 7,
  CITY = 8,
  DISTRICT = 9,
  STREET = 10,
  BUILDING = 11,
  TITLE = 12,
  BODY = 13,
  IMAGES = 14,
  VIDEOS = 15,
  CONTACTS = 16,
  DOWN_PAYMENT = 1344,
  PRICE_PER_METER = 1385,
  TAGS = 1404,
}

/** Options of the offer type. */
export enum OfferTypeEnum {
  SELL = 776,
  BUY = 777,
  CHANGE = 778,
  RENT_DAY = 903,
  RENT_MONTHS = 912,
  RENT = 922,
  MARKETPLACE_OFFER = 23725,
}

/**
 * Symbols of units and currencies, the same in both languages. A unit without a symbol shows nothing. Forms and cards use
 * the translated names of units instead.
 */
export const unitsText: { [unit in Unit]?: string } = {
  [Unit.UnitAmpere]: 'amper',
  [Unit.UnitAre]: '',
  [Unit.UnitBal]: '',
  [Unit.UnitCelsius]: '°C',
  [Unit.UnitCentimeter]: 'cm',
  [Unit.UnitCentimeterCube]: 'cm3',
  [Unit.UnitCubicMetersPerHour]: 'm3/h',
  [Unit.UnitDecibel]: 'dB',
  [Unit.UnitEur]: '€',
  [Unit.UnitGigabit]: 'Gb',
  [Unit.UnitGigabyte]: 'GB',
  [Unit.UnitGram]: 'g',
  [Unit.UnitHectare]: 'ha',
  [Unit.UnitHorsepower]: '',
  [Unit.UnitInch]: '′′',
  [Unit.UnitKilogram]: 'kg',
  [Unit.UnitKilometer]: 'km',
  [Unit.UnitLiter]: 'l',
  [Unit.UnitLiterPerMinute]: 'l/min',
  [Unit.UnitMdl]: 'MDL',
  [Unit.UnitMegabyte]: 'MB',
  [Unit.UnitMegahertz]: 'MHz',
  [Unit.UnitMegapixel]: 'MP',
  [Unit.UnitMeterSquare]: 'm2',
  [Unit.UnitMile]: 'mi',
  [Unit.UnitMillilitre]: 'ml',
  [Unit.UnitMillimeter]: 'mm',
  [Unit.UnitMonth]: 'month',
  [Unit.UnitNegative]: '',
  [Unit.UnitPagePerMinute]: '',
  [Unit.UnitPositive]: '',
  [Unit.UnitSteamFlow]: '',
  [Unit.UnitTon]: 't',
  [Unit.UnitUsd]: '$',
  [Unit.UnitWatt]: 'W',
  [Unit.UnitX]: '',
};
