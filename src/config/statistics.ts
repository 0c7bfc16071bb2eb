/** The metrics of a booster. The values are names in the server's answer and suffixes of translation keys. */
export enum BoosterStatisticsDataEnum {
  price = 'price',
  clicks = 'clicks',
  ctr = 'ctr',
  impressions = 'impressions',
}

/** The paid services in the spending statistics. */
export enum StatsTypeEnum {
  autorepublish = 'autorepublish',
  frameAnimation = 'frame_animation',
  republish = 'republish',
  frame = 'frame',
  publish = 'publish',
  label = 'label',
  booster = 'booster',
  animation = 'animation',
  business = 'Tavlo_business',
  adBlock = 'ad_block',
  wideCard = 'wide_card',
  packages = 'packages',
}
