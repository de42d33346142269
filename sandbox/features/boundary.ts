import type { BoundaryCommands, BoundaryInfo } from '#main/tasks/realm/records';
import { BoundaryModuleIdx as Idx } from '#net/protocol/BoundaryModuleIdx';
import { BoundaryConfigLO } from '#tables/tasks/BoundaryConfigLO';
import { BoundaryTaskConfigLO } from '#tables/tasks/BoundaryTaskConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { VETERAN_REALM } from '../tables/tasks/realms';
import { drawTasks, endTasks, finishTasks, startTasks, taskInfos } from './task';

interface Realm {
  current: number;
}

const TYPE = 'BOUNDARY_TASK';

/** The player's realm. Its tasks count what happened before it too. */
const boundary = feature<Realm, BoundaryCommands>({
  module: Idx.MODULE,
  state(player) {
    startRealmTasks(player, 1);
    return { current: 1 };
  },
  loginData: ({ current }, player): BoundaryInfo => ({ current, taskInfos: taskInfos(player, TYPE) }),
  stages: {
    veteran: (realm, player) => enterRealm(realm, VETERAN_REALM, player),
    /** Only a tap is missing for the next realm. */
    realmDone: (_realm, player) => finishTasks(player, TYPE),
  },
  attrSource: 'BOUNDARY',
  attrs: ({ current }) => BoundaryConfigLO.get(current)?.fixedValues ?? [],
  answers: {
    [Idx.COMMON_RECEIVE_REWARDS]: (_realm, { taskId }, player) => pay([taskId], player),
    [Idx.RECEIVE_ALL_TASK_REWARD]: (_realm, { taskSet }, player) => pay(taskSet, player),
    [Idx.COMMAND_DAILY_DRAW]: () => null,
    [Idx.COMMON_BOUNDARY_UPGRADE](realm, _args, player) {
      if (!BoundaryConfigLO.has(realm.current + 1)) refuse('已达最高境界');
      if (Object.values(taskInfos(player, TYPE)).some((task) => !task.draw)) refuse('境界任务尚未完成');
      enterRealm(realm, realm.current + 1, player);
      return [];
    },
  },
});
export default boundary;

/** For testers: the client learns of it at the next login. */
export function jumpToRealm(player: Player, id: number): void {
  if (!BoundaryConfigLO.has(id)) refuse(ErrorCode.NOT_FOUND);
  enterRealm(player.stateOf(boundary), id, player);
}

function enterRealm(realm: Realm, id: number, player: Player): void {
  realm.current = player.realm = id;
  startRealmTasks(player, id);
  player.tellReached('BOUNDARY', id);
}

function startRealmTasks(player: Player, realmId: number): void {
  const rows = BoundaryTaskConfigLO.getMulti(['boundaryId'], [realmId]);
  endTasks(player, TYPE);
  startTasks(
    player,
    TYPE,
    rows.map(({ id, taskEventId }) => ({ id, eventId: taskEventId })),
    { countsPast: true },
  );
}

function pay(ids: readonly string[], player: Player) {
  drawTasks(player, TYPE, ids);
  return ids.flatMap((id) => player.give(BoundaryTaskConfigLO.get(id)?.rewards));
}
