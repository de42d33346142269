import { BattleType } from '#battle/sim/data/BattleType';
import { KingBattlePhase } from '#features/seekWay/kingBattle/KingBattlePhase';
import { GmModuleIdx as Idx } from '#net/protocol/GmModuleIdx';
import { MonsterFighterLO } from '#tables/battle/MonsterFighterLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { attrReport } from '../battles/attrReport';
import { battleInitInfo } from '../battles/battleReport';
import { type Fighter, monsterFighter } from '../battles/heroFighter';
import { playerFighter } from '../battles/playerFighter';
import { ErrorCode } from '../game/errorCodes';
import { type Answer, bare, feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { amountsOf } from '../game/records';
import { jumpToRealm } from './boundary';
import darkSingle from './darkSingle';
import { attackInLeague } from './groupArena';
import hang from './hang';
import { sendMail } from './mail';
import { settleOrder } from './order';
import { moveSeason, startSeason } from './seekWay';
import { skipTrunkTo } from './task';
import { jumpToLevel } from './teamTower';

const nothing = () => null;

/** A tester can ask for whatever the tables know, also for what no feature keeps yet. */
function thing(player: Player, type: string, code: number, amount: number) {
  return player.canHold(type) ? [{ type, code, amount }] : refuse(ErrorCode.NOT_HERE);
}

interface Letter {
  title: string;
  content: string;
  rewards: string | null;
}

function send(players: readonly Player[], { title, content, rewards }: Letter): void {
  const things = amountsOf(rewards ?? undefined);
  for (const player of players) {
    if (!things.every(({ type }) => player.canHold(type))) refuse(ErrorCode.NOT_HERE);
    sendMail(player, { title, content, rewards: things, system: true });
  }
}

const monster = (id: number) => (MonsterFighterLO.has(id) ? monsterFighter(id) : refuse(ErrorCode.NOT_FOUND));

/** A test battle, for whose result no feature waits. */
const trial = ({ world }: Player, attacker: Fighter, defender: Fighter) =>
  battleInitInfo(world, { type: BattleType.TEST.name, attacker, defender });

const answers: Record<number, Answer<undefined>> = {
  [Idx.GM_REWARD]: (_state, { rewardType, code, amount }, player) =>
    player.give(thing(player, rewardType, code, amount)),
  [Idx.GM_COST]: (_state, { costType, code, amount }, player) => player.take(thing(player, costType, code, amount)),
  [Idx.SEND_SYSTEM_EMAIL]: (_state, letter, player) => send([player], letter),
  [Idx.SEND_SERVER_EMAIL]: (_state, letter, player) => send(player.world.allPlayers(), letter),
  [Idx.PVE_MONSTER]: (_state, { monsterId }, player) => trial(player, playerFighter(player), monster(monsterId)),
  [Idx.MONSTER_V_MONSTER]: (_state, { monsterA, monsterB }, player) =>
    trial(player, monster(monsterA), monster(monsterB)),
  [Idx.GM_ATTR]: (_state, _args, player) => attrReport(player),
  /** The client starts anew after this, and so learns of the new task. */
  [Idx.FINISH_TRUNK_TASK](_state, { taskId }, player) {
    const { id } = TaskTrunkConfigLO.get(taskId) ?? refuse(ErrorCode.NOT_FOUND);
    skipTrunkTo(player, id + 1);
  },
  [Idx.UP_BOUNDARY]: (_state, { level }, player) => jumpToRealm(player, Number(level)),
  [Idx.RESET_OPEN_TIME](_state, { openTime }, player) {
    player.serverOpenedAt = new Date(openTime).getTime() || refuse(ErrorCode.FAILED);
  },
  [Idx.ADD_WINDOWS_SYSTEM_SECONDS](_state, { addSeconds }, player) {
    player.world.passTime(1000 * (Number(addSeconds) || refuse(ErrorCode.FAILED)));
  },
  [Idx.RELOAD_EXCEL]: () => '',
  [Idx.JUMP_VERIFY](_state, _args, player) {
    player.skipsConditions = true;
  },
  [Idx.JUMP_HANG_LEVEL](_state, { settingId }, player) {
    player.stateOf(hang).blocksId = Number(settingId);
    return bare(0);
  },
  [Idx.DARK_SINGLE_JUMP_LEVEL](_state, { level }, player) {
    player.stateOf(darkSingle).singleId = Number(level);
    return bare(0);
  },
  [Idx.JUMP_TEAM_TOWER_LEVEL](_state, { settingId }, player) {
    jumpToLevel(player, Number(settingId));
    return bare(0);
  },
  [Idx.FINISH_CHARGE]: (_state, { orderId }, player) => settleOrder(player, orderId),
  [Idx.VIEW_PRODUCE_RECORD]: () => ({}),
  [Idx.START_SEEK_WAY]: (_state, _args, player) => startSeason(player),
  [Idx.START_KING_BATTLE]: (_state, _args, player) => moveSeason(player, KingBattlePhase.PREPARE.name),
  [Idx.KING_BATTLE_PHASE_HANDLER](_state, { phase }, player) {
    moveSeason(player, KingBattlePhase.getTypeFromOrdinal(phase)?.name ?? refuse(ErrorCode.NOT_FOUND));
  },
  [Idx.CHALLENGE_GROUP_ARENA]: (_state, _args, player) => attackInLeague(player),
  // Everybody takes part already.
  [Idx.ADD_KING_BATTLE_PEOPLES]: nothing,
};

/** What a stage has no use for is refused, so that a tester sees why nothing happens. */
for (const command of Object.values(Idx)) {
  if (command > 0) answers[command] ??= () => refuse(ErrorCode.NOT_HERE);
}

/** The game master's commands. */
export default feature({ module: Idx.MODULE, answers });
