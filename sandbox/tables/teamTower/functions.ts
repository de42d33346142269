import { ui } from '../../functions/ui';
import { WATERS } from './tower';

export default [
  ui('TEAM_DUNGEON', '连环坞', { emblem: 'water-fort', box: 'GAMEPLAY_LIST' }),
  ui('TEAM_DUNGEON_TEAM', '招贤|队伍', { emblem: 'three-friends' }),
  ui('TEAM_DUNGEON_APPLY', '招贤|申请', { emblem: 'tied-scroll' }),
  ui('TEAM_DUNGEON_LINEUP_MAIN', '水寨阵容|主攻', { emblem: 'crossed-swords' }),
  ui('TEAM_DUNGEON_LINEUP_ASSIST', '水寨阵容|辅助', { emblem: 'meditation' }),
  ui('TEAM_DUNGEON_CAPTAIN_TASK', '水寨战绩|领军', { emblem: 'hair-crown' }),
  ui('TEAM_DUNGEON_ASSIST_TASK', '水寨战绩|助阵', { emblem: 'joined-fists' }),
  ...WATERS.flatMap(({ id, name, emblem }) => [
    ui(`TEAM_DUNGEON_ACHIEVEMENT_${id}`, `破寨成就|${name}`, { emblem }),
    ui(`TEAM_DUNGEON_RANK_${id}`, `连环坞榜|${name}`, { emblem }),
    ui(`TEAM_DUNGEON_RANK_REWARD_${id}`, `排名奖励|${name}`, { emblem }),
  ]),
];
