import { TeamDungeonConfigLO } from '#tables/bounty/TeamDungeonConfigLO';
import { TeamDungeonDifficultyConfigLO } from '#tables/bounty/TeamDungeonDifficultyConfigLO';
import { TeamDungeonValueConfigLO } from '#tables/bounty/TeamDungeonValueConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { BountyRecord, BountyTeamInfo } from './records';

/** A wanted man. */
export type Order = TableRow<typeof TeamDungeonConfigLO>;
export type Difficulty = TableRow<typeof TeamDungeonDifficultyConfigLO>;

/** A player's level and record: they decide which difficulties are open. */
export interface Hunter {
  level: number;
  record: BountyRecord | undefined;
}

export function difficultiesOf(order: Order): readonly Difficulty[] {
  return TeamDungeonDifficultyConfigLO.getMulti(['dungeonId'], [order.id]);
}

export function orderOf(difficulty: Difficulty): Order | undefined {
  return TeamDungeonConfigLO.get(difficulty.dungeonId);
}

/** "花面灵狐·凶悍" */
export function nameOf(difficulty: Difficulty | undefined): string {
  return difficulty ? `${orderOf(difficulty)?.name ?? ''}·${difficulty.name}` : '';
}

export function difficultyOfTeam(info: BountyTeamInfo | null | undefined): Difficulty | undefined {
  if (!info) return undefined;
  return TeamDungeonDifficultyConfigLO.getMultiOne(['dungeonId', 'difflculty'], [info.dungeonId, info.difficulty]);
}

/** Whether the one before it is passed, if there is one. */
export function isWithinReach({ lastPassId }: Difficulty, record: BountyRecord | undefined): boolean {
  return lastPassId <= 0 || !!record?.teamDungeonPasses?.includes(lastPassId);
}

/** What keeps the difficulty locked; nothing when it is open. */
export function lockOf(difficulty: Difficulty, { record }: Hunter): string | undefined {
  if (isWithinReach(difficulty, record)) return undefined;
  const before = TeamDungeonDifficultyConfigLO.get(difficulty.lastPassId);
  return before ? `通关${orderOf(before)?.name ?? ''}【${before.name}】解锁` : '暂未解锁';
}

/** What keeps a bounty locked: its level, or else what locks its first difficulty. */
export function lockOfOrder(order: Order, hunter: Hunter): string | undefined {
  if (hunter.level < order.unlockLevel) return `玩家${order.unlockLevel}级解锁`;
  const [first] = difficultiesOf(order);
  return first && lockOf(first, hunter);
}

/** What a hunter goes for after this one: whatever needed it, here or in the next bounties that are open. */
export function nextAfter(difficulty: Difficulty, hunter: Hunter): Difficulty | undefined {
  const orders = TeamDungeonConfigLO.getAll();
  const place = orders.findIndex(({ id }) => id === difficulty.dungeonId);
  const following = orders.slice(place + 1);
  const locked = following.findIndex((order) => lockOfOrder(order, hunter));
  const open = locked < 0 ? following : following.slice(0, locked);
  const own = orders[place] ? difficultiesOf(orders[place]) : [];
  const candidates = [...own, ...open.flatMap((order) => difficultiesOf(order)[0] ?? [])];
  return candidates.find(({ lastPassId }) => lastPassId === difficulty.id);
}

export function helpsLeft({ helpTimes = 0 }: BountyRecord): number {
  return Math.max(0, TeamDungeonValueConfigLO.HELP_TIMES - helpTimes);
}

export function isExhausted(record: BountyRecord): boolean {
  return !(record.battleTimes > 0) && helpsLeft(record) <= 0;
}

/** A victory takes an attempt. A player who has none left has only helped. */
export function countWin(record: BountyRecord, difficultyId: number): void {
  if (record.battleTimes > 0) record.battleTimes--;
  else record.helpTimes = (record.helpTimes ?? 0) + 1;
  const passes = record.teamDungeonPasses ?? [];
  record.teamDungeonPasses = passes.includes(difficultyId) ? passes : [...passes, difficultyId];
}

/** On Mondays a week begins anew, whatever was saved up. */
export function renew(record: BountyRecord, isMonday: boolean): void {
  const { BATTLE_TIMES_DAILY, BATTLE_TIMES_LIMIT } = TeamDungeonValueConfigLO;
  if (isMonday) record.helpTimes = 0;
  record.battleTimes = isMonday
    ? BATTLE_TIMES_DAILY
    : Math.min(BATTLE_TIMES_LIMIT, (record.battleTimes ?? 0) + BATTLE_TIMES_DAILY);
}
