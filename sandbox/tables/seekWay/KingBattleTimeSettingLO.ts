import { rows } from '#tables/core/TableWriter';
import { KingBattleTimeSettingLO } from '#tables/seekWay/KingBattleTimeSettingLO';

const CELEBRATION = 3 * 24 * 60;

/** Name, minutes since the phase before it, players who are left, and what it is called. */
const PHASES: [id: string, relativeMinute: number, round: number, desc: string][] = [
  ['PREPARE', 0, 0, '筹备'],
  ['PREPARE_END', 5, 0, '名单公布'],
  ['SEA_ELECTION', 5, 0, '整备'],
  ['SEA_ELECTION_5', 1, 0, '入场'],
  ['KING_BATTLE_256', 1, 512, '256强'],
  ['KING_BATTLE_128', 10, 256, '128强'],
  ['KING_BATTLE_64', 10, 128, '64强'],
  ['KING_BATTLE_32', 10, 64, '32强'],
  ['KING_BATTLE_1', 10, 32, '16强'],
  ['KING_BATTLE_2', 10, 16, '八强'],
  ['KING_BATTLE_3', 10, 8, '四强'],
  ['KING_BATTLE_4', 10, 4, '半决赛'],
  ['KING_BATTLE_5', 10, 2, '决赛'],
  ['STOP', 10, 0, '庆典'],
  ['CLEAR', CELEBRATION, 0, '休赛'],
];

export default rows(
  KingBattleTimeSettingLO,
  PHASES.map(([id, relativeMinute, round, desc], index) => ({
    id,
    relativeMinute,
    round,
    desc,
    nextStage: PHASES[index + 1]?.[0] ?? '',
  })),
);
