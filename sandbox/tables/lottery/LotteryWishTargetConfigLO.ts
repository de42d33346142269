import { rows } from '#tables/core/TableWriter';
import { LotteryWishTargetConfigLO } from '#tables/lottery/LotteryWishTargetConfigLO';
import { COMPANIONS, FRAGMENTS } from '../pet/companions';
import { artReward, artsOfStar, COMPANION_WISHES, WISH_THEME } from './pools';

export default rows(LotteryWishTargetConfigLO, [
  ...artsOfStar(5).map((art) => ({
    id: art.id,
    parameter: WISH_THEME,
    reward: artReward(art),
    conditionId: art.type === 'XIN_FA' ? 'LEVEL_50' : '',
  })),
  ...COMPANIONS.filter(({ quality }) => quality >= 4).map(({ id, fragment }) => ({
    id: 100 + id,
    parameter: COMPANION_WISHES,
    reward: `2_${fragment}_${FRAGMENTS}`,
  })),
]);
