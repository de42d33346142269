import { rows } from '#tables/core/TableWriter';
import { LotteryScoreGiftPreviewConfigLO } from '#tables/lottery/LotteryScoreGiftPreviewConfigLO';
import { MARTIAL_ARTS } from '../martialArts/martialArts';
import { ARTS_SCORE, artRewards, CAMPS } from './pools';

const EMBLEMS = { ZHANG_QUAN: 'fist', QUN_GUN: 'tasselled-spear', DAO: 'sparkling-sabre', JIAN: 'piercing-sword' };

export default rows(
  LotteryScoreGiftPreviewConfigLO,
  CAMPS.map((type, index) => ({
    id: index + 1,
    scoreType: ARTS_SCORE,
    rewardId: index + 1,
    type,
    typeIcon: `ui_emblem_${EMBLEMS[type]}`,
    typeDiIcon: `card_pz_${index + 2}`,
    rews: artRewards(MARTIAL_ARTS.filter((art) => art.type === type && art.star === 5)),
  })),
);
