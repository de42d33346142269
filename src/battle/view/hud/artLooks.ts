import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import type { BattleMAInfoVo } from '../../sim/data/BattleInitInfo';

/** How a martial art looks in a battle. */
export const artLooks = {
  /** The picture of its shout. Who knows the camps and skins of martial arts puts a finer one here. */
  shoutURL: (info: BattleMAInfoVo): string => `img_zd_${info.baseId}`,

  starQuality: (info: BattleMAInfoVo): number => MartialArtsStarQualityConfigLO.get(info.star ?? 0)?.quality ?? 0,
};
