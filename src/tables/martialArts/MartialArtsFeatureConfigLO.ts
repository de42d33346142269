import { Attrs } from '../core/columns';
import { dict, Int, Lang, table } from '../core/table';

/** What a martial art gains by star or stage. */
export const MartialArtsFeatureConfigLO = table('MartialArtsFeatureConfigLO', {
  id: Int,
  baseId: Int,
  needStage: Int,
  needStar: Int,
  fixedValues: Attrs,
  fixedValuesNew: Attrs,
  desc: Lang,
  descNew: Lang,
  skillTag2Lv: dict(Int),
});
