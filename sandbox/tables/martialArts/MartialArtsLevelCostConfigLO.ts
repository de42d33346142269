import { rows } from '#tables/core/TableWriter';
import { MartialArtsLevelCostConfigLO } from '#tables/martialArts/MartialArtsLevelCostConfigLO';

const LEVELS = Array.from({ length: 130 }, (_, index) => index + 1);

const notes = (level: number) => Math.ceil(level / 5);
const copper = (level: number) => 50 * level;
const paidUpTo = (level: number, price: (level: number) => number) =>
  LEVELS.slice(0, level - 1).reduce((sum, each) => sum + price(each), 0);

export default rows(
  MartialArtsLevelCostConfigLO,
  LEVELS.map((level) => ({
    id: level,
    costItems: `2_1102_${notes(level)},0_0_${copper(level)}`,
    resetCostItems: level > 1 ? `2_1102_${paidUpTo(level, notes)},0_0_${paidUpTo(level, copper)}` : undefined,
  })),
);
