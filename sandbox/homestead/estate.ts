import type { BuildingRecord, StockRecord } from '#features/homestead/buildings/records';
import type { QueueRecord } from '#features/homestead/queues/records';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { InstallationModuleIdx } from '#net/protocol/InstallationModuleIdx';
import { InstallationResourceModuleIdx } from '#net/protocol/InstallationResourceModuleIdx';
import { TimeQueueModuleIdx } from '#net/protocol/TimeQueueModuleIdx';
import { InstallationConfigLO } from '#tables/home/InstallationConfigLO';
import { InstallationLevelConfigLO } from '#tables/home/InstallationLevelConfigLO';
import { InstallationStarAdditionConfigLO } from '#tables/home/InstallationStarAdditionConfigLO';
import pets from '../features/pet';
import { ErrorCode } from '../game/errorCodes';
import { refuse } from '../game/feature';
import type { Player } from '../game/Player';
import { growthAt, HOUSES, STORE_SECONDS } from '../tables/home/buildings';

/** All that the homestead's modules keep of a player. */
export interface Estate {
  buildings: BuildingRecord[];
  queues: QueueRecord[];
  /** Rentals so far, by the type of the queue. */
  rentals: Record<string, number>;
  stocks: StockRecord[];
}

export function newEstate(): Estate {
  const own = { timeQueueType: 'INSTALLATION', endTime: 0, content: null, timeQueueEndTime: -1 };
  return { buildings: [], queues: [{ ...own, key: 1 }], rentals: {}, stocks: [] };
}

export function findBuilding({ buildings }: Estate, id: Id): BuildingRecord {
  return buildings.find((building) => isSameId(building.id, id)) ?? refuse(ErrorCode.NOT_FOUND);
}

export const levelRowOf = ({ baseId, level }: BuildingRecord) =>
  InstallationLevelConfigLO.getMultiOne(['installationId', 'level'], [baseId, level]) ?? refuse(ErrorCode.NOT_FOUND);

/** Adds a building of that level, which is ready. */
export function build(estate: Estate, player: Player, baseId: number, index: number, level = 1): BuildingRecord {
  const id = baseId * 10 + index;
  const building = { id, baseId, index, level, levelUpCdTime: 0, entryPetIds: {}, furnitures: {} };
  estate.buildings.push(building);
  onReady(estate, player, building);
  return building;
}

/** The building begins to work: what it yields gathers, and what it sends by itself comes each time. */
export function onReady(estate: Estate, player: Player, building: BuildingRecord): void {
  const { id = 0, baseId, level } = building;
  if (yieldOf(building)) {
    estate.stocks.push({ installId: id, lastUpdateTime: player.world.now(), rewardTimes: 0, num: 0 });
  }
  if (InstallationConfigLO.get(baseId)?.autoRewards) sendLater(player, building);
  player.tellReached(`HOUSE_${baseId}`, level);
  player.tellReached('HOUSES', estate.buildings.length);
}

/** Finishes the queue's job at its time, also while the player is away. */
export function finishAt(estate: Estate, player: Player, time: number): void {
  player.world.at(time, () => finishDue(estate, player));
}

function finishDue(estate: Estate, player: Player): void {
  const now = player.world.now();
  for (const building of estate.buildings) {
    if (!building.levelUpCdTime || building.levelUpCdTime > now) continue;
    building.levelUpCdTime = 0;
    onReady(estate, player, building);
  }
  for (const queue of estate.queues) {
    if (!queue.content?.id || queue.endTime > now) continue;
    raise(estate, player, findBuilding(estate, queue.content.id));
    Object.assign(queue, { endTime: 0, content: null });
    const { timeQueueType, key } = queue;
    player.push(TimeQueueModuleIdx.MODULE, TimeQueueModuleIdx.PUSH_TIME_QUEUE_OPERATE_END, { timeQueueType, key });
  }
}

export function raise(estate: Estate, player: Player, building: BuildingRecord): void {
  settle(estate, player, building);
  building.level++;
  const { baseId, id: installId, level } = building;
  const push = { baseId, installId, level };
  player.push(InstallationModuleIdx.MODULE, InstallationModuleIdx.PUSH_INSTALL_LEVEL_UP, push);
  player.tellReached(`HOUSE_${baseId}`, level);
}

/** Counts what has gathered until now, before the yield changes or somebody fetches it. */
export function settle({ stocks }: Estate, player: Player, building: BuildingRecord): StockRecord | undefined {
  const stock = stocks.find(({ installId }) => isSameId(installId, building.id ?? 0));
  const house = yieldOf(building);
  if (!stock || !house) return undefined;
  const unitMs = 1000 * house.seconds;
  const since = Math.floor((player.world.now() - stock.lastUpdateTime) / unitMs);
  const units = Math.min(since, Math.floor(STORE_SECONDS / house.seconds) - stock.rewardTimes);
  stock.num += units * unitValueOf(player, building);
  stock.rewardTimes += units;
  stock.lastUpdateTime += since * unitMs;
  return stock;
}

/** Called when others work in the building: counts its store until now, and tells the player. */
export function pushStock(estate: Estate, player: Player, building: BuildingRecord): void {
  const { MODULE, PUSH_REFRESH_RESOURCE } = InstallationResourceModuleIdx;
  const stock = settle(estate, player, building);
  if (stock) player.push(MODULE, PUSH_REFRESH_RESOURCE, [{ ...stock }]);
}

export const yieldOf = ({ baseId }: BuildingRecord) => HOUSES.find(({ id }) => id === baseId)?.yields;

const unitValueOf = (player: Player, building: BuildingRecord) =>
  (levelRowOf(building).content?.[0] ?? 0) * (1 + staffBonusOf(player, building));

/** What the stars of all who work there add to the yield, as a share of it. */
export function staffBonusOf(player: Player, { baseId, entryPetIds }: BuildingRecord): number {
  const roster = player.stateOf(pets).petVoList;
  const staff = Object.values(entryPetIds ?? {});
  const stars = roster.reduce((sum, pet) => sum + (staff.some((id) => isSameId(id, pet.petId)) ? pet.stageLv : 0), 0);
  const stages = InstallationStarAdditionConfigLO.getMulti(['type'], [InstallationConfigLO.get(baseId)?.type ?? '']);
  return stages.filter(({ star }) => star <= stars).at(-1)?.per ?? 0;
}

function sendLater(player: Player, building: BuildingRecord): void {
  const { autoRewards, autoRewardsTime = 0 } = InstallationConfigLO.get(building.baseId) ?? {};
  player.world.at(player.world.now() + 1000 * autoRewardsTime, () => {
    building.autoGatherTime = player.world.now();
    player.push(InstallationModuleIdx.MODULE, InstallationModuleIdx.PUSH_INSTALL_AUTO_REWARD, {
      installationBaseId: building.baseId,
      installationId: building.id,
      autoGatherTime: building.autoGatherTime,
      rewardResults: player.give(autoRewards, growthAt(building.level)),
    });
    sendLater(player, building);
  });
}
