/** What a booster is measured by: at once the name in the server's answer and the end of its label's text key. */
export enum BoosterStatisticsDataEnum {
  price = 'price',
  clicks = 'clicks',
  ctr = 'ctr',
  impressions = 'impressions',
}

/** The paid services that the spending statistics tell apart. */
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
