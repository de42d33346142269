import { Int, Lang, Text, table } from '../core/table';

/** Qualities of spirit pets. "quailtyImg" and "baseQuailtyImg" are spelt as in the data. */
export const SuperPetQualityConfigLO = table('SuperPetQualityConfigLO', {
  id: Int,
  qualityName: Lang,
  levelLimit: Int,
  skillLevelLimit: Int,
  quailtyImg: Text,
  baseQuailtyImg: Text,
  handBookDiImg: Text,
  handbookColor: Text,
  handbookStrokeColor: Text,
});
