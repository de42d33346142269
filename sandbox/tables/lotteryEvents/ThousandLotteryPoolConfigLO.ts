import { rows } from '#tables/core/TableWriter';
import { ThousandLotteryPoolConfigLO } from '#tables/lottery/ThousandLotteryPoolConfigLO';
import { art, MARTIAL_ARTS } from '../martialArts/martialArts';
import { THOUSAND } from './activities';

/** The chances are those of three, four and five stars, and of the great arts. */
const pool = (poolId: string, chances: readonly number[]) =>
  chances.flatMap((chance, rank) => {
    const arts = MARTIAL_ARTS.filter(({ star, isGreat }) => chance > 0 && star + Number(isGreat) === 3 + rank);
    return arts.map(({ id }) => ({ poolId, rewards: art(id), odd: chance / arts.length }));
  });

export default rows(
  ThousandLotteryPoolConfigLO,
  [...pool('pool_common', [0.7, 0.26, 0.04, 0]), ...pool('pool_Special', [0.5, 0.34, 0.12, 0.04])].map(
    (row, index) => ({ id: THOUSAND * 100 + 1 + index, ...row }),
  ),
);
