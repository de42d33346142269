import { Float, Int, Lang, Text, table } from '../core/table';

/** Stages of aptitude. `inheritRate` is the share of its experience that a pet passes on. */
export const SuperPetIntelligenceInfoConfigLO = table('SuperPetIntelligenceInfoConfigLO', {
  id: Int,
  inheritRate: Float,
  inheriteTips: Lang,
  intelligenceName: Lang,
  intelligenceDiImg: Text,
  intelligenceColor: Text,
  intelligenceStrokeColor: Text,
});
