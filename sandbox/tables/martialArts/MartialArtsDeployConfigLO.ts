import { rows } from '#tables/core/TableWriter';
import { MartialArtsDeployConfigLO } from '#tables/martialArts/MartialArtsDeployConfigLO';

/** The player levels that open the slots. */
const MAIN = [1, 1, 5, 13, 24];
const ASSIST = [8, 15, 35, 60];

const slots = (levels: number[], assistSlot: boolean) =>
  levels.map((level, index) => ({
    id: (assistSlot ? 11 : 1) + index,
    assistSlot,
    slotId: index + 1,
    conId: `LEVEL_${level}`,
  }));

export default rows(MartialArtsDeployConfigLO, [...slots(MAIN, false), ...slots(ASSIST, true)]);
