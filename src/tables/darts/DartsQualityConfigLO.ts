import { Float, Int, Lang, Text, table } from '../core/table';

/** Looks of hidden weapons by quality. */
export const DartsQualityConfigLO = table('DartsQualityConfigLO', {
  id: Int,
  name: Lang,
  color: Text,
  strokeColor: Text,
  pzwz: Text,
  pztb: Text,
  qualityAnim: Text,
  handbookBg: Text,
  handbookStrokeColor: Text,
  handbookSpine: Text,
  costNum: Int,
  num: Int,
  successRate: Float,
});
