import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import type { BattleMAInfoVo } from '../../sim/data/BattleInitInfo';

/** How a martial art looks in a battle. */
export const artLooks = {
  /** The picture of its shout. The martial arts, which know camps and skins, put a finer one here. */
  shoutURL: (info: BattleMAInfoVo): string => `img_zd_${info.baseId}`,

  starQuality: (info: BattleMAInfoVo): number => MartialArtsStarQualityConfigLO.get(info.star ?? 0)?.quality ?? 0,
};
