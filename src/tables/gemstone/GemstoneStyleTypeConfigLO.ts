import { Int, Lang, Text, table } from '../core/table';

/** Styles that gemstones form. */
export const GemstoneStyleTypeConfigLO = table('GemstoneStyleTypeConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  icon: Text,
  kIcon: Text,
  bgIcon: Text,
  styleDiIcon: Text,
  upBannerIcon: Text,
  /** Its animations below and above a card. */
  downName: Text,
  upName: Text,
});
