import { MartialArtsStarQualityConfigLO } from '#tables/martialArts/MartialArtsStarQualityConfigLO';
import type { BattleMAInfoVo } from '../../sim/data/BattleInitInfo';

/** The pictures of martial arts in a battle. */
export const artLooks = {
  /** The picture of the martial art's name. Its feature replaces this by one that depends on camps and skins. */
  shoutURL: (info: BattleMAInfoVo): string => `img_zd_${info.baseId}`,

  starQuality: (info: BattleMAInfoVo): number => MartialArtsStarQualityConfigLO.get(info.star ?? 0)?.quality ?? 0,
};
