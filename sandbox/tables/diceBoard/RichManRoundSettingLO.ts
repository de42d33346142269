import { rows } from '#tables/core/TableWriter';
import { RichManRoundSettingLO } from '#tables/diceBoard/RichManRoundSettingLO';
import { art } from '../martialArts/martialArts';
import { DICE_BOARD, dice } from './activities';

const BOXES: readonly (readonly [step: number, rewards: string])[] = [
  [20, '0_1_50'],
  [50, dice(3)],
  [100, '2_1401_3'],
  [180, '2_1103_20'],
  [280, dice(6)],
  [400, '2_1302_2'],
  [550, '2_1003_2'],
  [750, '0_1_980'],
  [1000, art(25)],
];

export default rows(
  RichManRoundSettingLO,
  BOXES.map(([step, rewards], index) => ({
    id: DICE_BOARD * 100 + index + 1,
    promotionId: DICE_BOARD,
    step,
    rewards,
  })),
);
