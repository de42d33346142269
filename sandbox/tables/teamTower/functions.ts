import { ui } from '../../functions/ui';
import { WATERS } from './tower';

export default [
  ui('TEAM_DUNGEON', '连环坞', { emblem: 'castle', box: 'GAMEPLAY_LIST' }),
  ui('TEAM_DUNGEON_TEAM', '招贤|队伍'),
  ui('TEAM_DUNGEON_APPLY', '招贤|申请'),
  ui('TEAM_DUNGEON_LINEUP_MAIN', '水寨阵容|主攻'),
  ui('TEAM_DUNGEON_LINEUP_ASSIST', '水寨阵容|辅助'),
  ui('TEAM_DUNGEON_CAPTAIN_TASK', '水寨战绩|领军'),
  ui('TEAM_DUNGEON_ASSIST_TASK', '水寨战绩|助阵'),
  ...WATERS.flatMap(({ id, name }) => [
    ui(`TEAM_DUNGEON_ACHIEVEMENT_${id}`, `破寨成就|${name}`),
    ui(`TEAM_DUNGEON_RANK_${id}`, `连环坞榜|${name}`),
    ui(`TEAM_DUNGEON_RANK_REWARD_${id}`, `排名奖励|${name}`),
  ]),
];
