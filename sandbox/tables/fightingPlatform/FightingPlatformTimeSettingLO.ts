import { rows } from '#tables/core/TableWriter';
import { FightingPlatformTimeSettingLO } from '#tables/fightingPlatform/FightingPlatformTimeSettingLO';
import { CONTESTANTS } from './season';

const HOUR = 60;
/** From Monday at five, when a season begins, to midnight on Saturday. */
const PREPARATION = 4 * 24 * HOUR + 19 * HOUR;

/** Name, minutes since the phase before it, players who are left, and what it is called. */
const PHASES: [id: string, relativeMinute: number, round: number, desc: string][] = [
  ['PREPARE', 0, 0, '报名'],
  ['PREPARE_END', PREPARATION, 0, '名单公布'],
  ['FIRST_GUESS', 18 * HOUR, 0, '八强竞猜'],
  ['BATTLE_32', 2 * HOUR, CONTESTANTS, '六十四强赛'],
  ['BATTLE_16', 10, 32, '三十二强赛'],
  ['BATTLE_8', 10, 16, '十六强赛'],
  ['SECOND_GUESS', 10, 0, '冠军竞猜'],
  ['BATTLE_4', 30, 8, '八强赛'],
  ['BATTLE_2', 10, 4, '半决赛'],
  ['BATTLE_1', 10, 2, '决赛'],
  ['STOP', 10, 0, '庆典'],
  ['CLEAR', 24 * HOUR, 0, '结算'],
];

export default rows(
  FightingPlatformTimeSettingLO,
  PHASES.map(([id, relativeMinute, round, desc], index) => ({
    id,
    relativeMinute,
    round,
    desc,
    nextStage: PHASES[index + 1]?.[0] ?? '',
  })),
);
