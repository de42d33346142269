import { Int, Lang, Text, table } from '../core/table';

/** Looks of the qualities. */
export const QualityConfigLO = table('QualityConfigLO', {
  id: Int,
  name: Lang,
  url: Text,
  qualityBgImg: Text,
  qualityFrameImg: Text,
  /** Skeleton of the effect on cells. */
  eff: Text,
  color: Text,
  /** Spelled so in the data. */
  storkeColor: Text,
  buffColor: Text,
  buffStrokeColor: Text,
});
