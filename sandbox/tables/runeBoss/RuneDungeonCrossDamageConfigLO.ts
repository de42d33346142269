import { rows } from '#tables/core/TableWriter';
import { RuneDungeonCrossDamageConfigLO } from '#tables/runeBoss/RuneDungeonCrossDamageConfigLO';
import { GROUPS } from './bosses';

const DAMAGES = [100_000, 300_000, 600_000, 1_000_000, 2_000_000, 3_500_000, 5_000_000, 8_000_000];
const THINGS = ['0_0_20000', '2_1102_10', '0_1_50', '2_1304_2', '2_1305_1', '0_1_100', '2_1401_2', '2_1801_5'];

export default rows(
  RuneDungeonCrossDamageConfigLO,
  GROUPS.flatMap(({ day, factor }, group) =>
    DAMAGES.map((damage, index) => {
      const [type, code, amount] = (THINGS[index] ?? '').split('_');
      const rewards = `${type}_${code}_${Math.ceil(Number(amount) * factor)}`;
      return { id: 100 * (group + 1) + index + 1, day, damage, rewards };
    }),
  ),
);
