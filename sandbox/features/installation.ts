import type { InstallationCommands } from '#features/homestead/buildings/records';
import { isSameId } from '#framework/isSameId';
import { InstallationModuleIdx as Idx } from '#net/protocol/InstallationModuleIdx';
import { InstallationConfigLO } from '#tables/home/InstallationConfigLO';
import { InstallationFurnitureConfigLO } from '#tables/home/InstallationFurnitureConfigLO';
import { InstallationFurnitureLevelConfigLO } from '#tables/home/InstallationFurnitureLevelConfigLO';
import { InstallationTaskConfigLO } from '#tables/home/InstallationTaskConfigLO';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { TaskEventConfigLO } from '#tables/tasks/TaskEventConfigLO';
import { TaskTrunkConfigLO } from '#tables/tasks/TaskTrunkConfigLO';
import { levelOf } from '../functions/levels';
import { ErrorCode } from '../game/errorCodes';
import { bare, feature, refuse } from '../game/feature';
import { amountsOf } from '../game/records';
import { HOUR_MS } from '../game/WorldClock';
import {
  build,
  type Estate,
  findBuilding,
  finishAt,
  levelRowOf,
  newEstate,
  pushStock,
  raise,
} from '../homestead/estate';
import { furnitureLimit, HomeItem, MAX_HOUSE_LEVEL } from '../tables/home/buildings';
import { drawTasks, finishTasks, skipTrunkTo, startTasks, taskInfos } from './task';

const TASKS = 'INSTALLATION';
const DONE = bare(0);

/** Kind, copy and level of what a veteran has built. */
const VETERAN_HOUSES: readonly (readonly [baseId: number, index: number, level: number])[] = [
  [1, 1, 12],
  [2, 1, 8],
  [3, 1, 9],
  [4, 1, 11],
  [5, 1, 5],
  [7, 1, 12],
  [7, 2, 10],
  [7, 3, 3],
  [8, 1, 7],
  [9, 1, MAX_HOUSE_LEVEL],
  [101, 1, 4],
  [11, 1, 6],
];

/** The furniture in a building of this level, raised as far as it can be. */
function furnitureOf(baseId: number, level: number): Record<number, number> {
  const pieces = InstallationFurnitureConfigLO.getMulti(['installBaseId'], [baseId]);
  return Object.fromEntries(
    pieces
      .filter(({ installLevel }) => installLevel <= level)
      .map(({ id, installLevel }) => [id, furnitureLimit(installLevel, level)]),
  );
}

export default feature<Estate, InstallationCommands>({
  module: Idx.MODULE,
  state(player) {
    startTasks(player, TASKS, InstallationTaskConfigLO.getAll());
    return newEstate();
  },
  loginData: ({ buildings }, player) => ({
    installationVos: buildings,
    taskTaskInfos: taskInfos(player, TASKS),
  }),
  stages: {
    /** The day on which the valley opens: nothing stands there yet. */
    emptyValley(_estate, player) {
      const opening = levelOf('INSTALLATION');
      const levels = LevelSettingLO.getAll().filter(({ id }) => id < opening);
      const exp = levels.reduce((sum, level) => sum + level.exp, 0);
      player.give([{ type: 'EXP', code: 0, amount: exp }, ...amountsOf('0_0_200000,0_1_500')]);
      const events = TaskEventConfigLO.getAll().filter(
        ({ type, complete }) => type === 'LEVEL' && complete === opening,
      );
      const reached = TaskTrunkConfigLO.getAll().find(({ eventId }) => events.some(({ id }) => id === eventId));
      if (reached) skipTrunkTo(player, reached.id + 1);
    },
    veteran(estate, player) {
      for (const [baseId, index, level] of VETERAN_HOUSES) {
        build(estate, player, baseId, index, level).furnitures = furnitureOf(baseId, level);
      }
      // The tea garden is being raised, and the stores have filled for a while.
      const now = player.world.now();
      const tea = findBuilding(estate, 81);
      const [queue] = estate.queues;
      const endTime = now + 800 * levelRowOf(tea).time;
      if (queue) Object.assign(queue, { endTime, content: { ...tea } });
      finishAt(estate, player, endTime);
      for (const [at, stock] of estate.stocks.entries()) stock.lastUpdateTime = now - (at % 3) * 5 * HOUR_MS;
      findBuilding(estate, 71).entryPetIds = { 0: 3 };
      player.give(`2_${HomeItem.ORE}_900,2_${HomeItem.TEA}_420`);
      finishTasks(player, TASKS, [1, 2]);
    },
  },
  attrSource: 'INSTALLATION',
  attrs: ({ buildings }) => buildings.flatMap((building) => levelRowOf(building).fixedValues ?? []),
  privileges: ({ buildings }) => buildings.flatMap((building) => levelRowOf(building).privilegedIds ?? []),
  answers: {
    [Idx.COMMON_INFO]: ({ buildings }) => ({ installationVos: buildings }),
    [Idx.COMMON_BUY](estate, { baseId, index }, player) {
      const kind = InstallationConfigLO.get(baseId) ?? refuse(ErrorCode.NOT_FOUND);
      if (index < 1 || index > kind.limit) refuse(ErrorCode.NOT_FOUND);
      if (estate.buildings.some((each) => each.baseId === baseId && each.index === index)) refuse('这里已经动工');
      const costs = player.take(kind.buyCosts);
      const building = { id: baseId * 10 + index, baseId, index, level: 1, levelUpCdTime: 0 };
      building.levelUpCdTime = player.world.now() + 1000 * levelRowOf(building).time;
      estate.buildings.push(building);
      finishAt(estate, player, building.levelUpCdTime);
      return { installationVo: building, costs };
    },
    [Idx.COMMON_LEVEL_UP](estate, { installationId, immediate }, player) {
      const building = findBuilding(estate, installationId);
      const { time, levelUpCost } = levelRowOf(building);
      const now = player.world.now();
      if (building.level >= MAX_HOUSE_LEVEL) refuse('建筑已满级');
      if (estate.queues.some(({ content }) => isSameId(content?.id, installationId))) refuse('正在升级中');
      if (immediate) {
        const costs = player.take([
          ...(levelUpCost?.list ?? []),
          { type: 'CURRENCY', code: 1, amount: Math.ceil(time / 60) },
        ]);
        player.world.at(now, () => raise(estate, player, building));
        return { timeQueueVo: null, costs };
      }
      const queue =
        estate.queues.find((each) => !each.content && (each.timeQueueEndTime < 0 || each.timeQueueEndTime > now)) ??
        refuse('没有空闲的工匠');
      const costs = player.take(levelUpCost);
      Object.assign(queue, { endTime: now + 1000 * time, content: { ...building } });
      finishAt(estate, player, queue.endTime);
      return { timeQueueVo: queue, costs };
    },
    [Idx.ENTER](estate, { installationId, index2PetId }, player) {
      const building = findBuilding(estate, installationId);
      const newcomers = Object.values(index2PetId).filter((id) => id !== null);
      const others = estate.buildings.flatMap(({ id, entryPetIds }) =>
        id === building.id ? [] : Object.values(entryPetIds ?? {}),
      );
      if (others.some((id) => newcomers.some((petId) => isSameId(id, petId)))) refuse('侠客已在别处入驻');
      pushStock(estate, player, building);
      building.entryPetIds = { ...building.entryPetIds, ...index2PetId };
      player.tell('HOUSE_STAFF', newcomers.length);
      return DONE;
    },
    [Idx.LEAVE](estate, { installationId, index }, player) {
      const building = findBuilding(estate, installationId);
      pushStock(estate, player, building);
      const { [index]: _gone, ...others } = building.entryPetIds ?? {};
      building.entryPetIds = others;
      return DONE;
    },
    [Idx.FURNITURE_LEVEL_UP](estate, { installId, furnitureId }, player) {
      const building = findBuilding(estate, installId);
      const piece = InstallationFurnitureConfigLO.get(furnitureId) ?? refuse(ErrorCode.NOT_FOUND);
      const level = building.furnitures?.[furnitureId] ?? 1;
      const row = (of: number) =>
        InstallationFurnitureLevelConfigLO.getMultiOne(['levelType', 'level'], [piece.levelType, of]);
      if ((row(level + 1)?.installLevel ?? Number.POSITIVE_INFINITY) > building.level) refuse('请先提升建筑等级');
      const costs = player.take(row(level)?.costItemList);
      building.furnitures = { ...building.furnitures, [furnitureId]: level + 1 };
      player.tell('FURNITURE_UP');
      return { costs };
    },
    [Idx.DRAW_TASK_REWARD](_estate, { taskId }, player) {
      drawTasks(player, TASKS, [taskId]);
      return player.give(InstallationTaskConfigLO.get(taskId)?.rewards);
    },
  },
});
