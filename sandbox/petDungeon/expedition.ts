import { eventTotalBaseAttrsObj } from '#features/petDungeon/attributes';
import { daysOf, levelAfter } from '#features/petDungeon/levels';
import type { Gains, PastEvent, PetDungeonInfo } from '#features/petDungeon/records';
import { newRun } from '#features/petDungeon/run/newRun';
import { PetDungeonBuffConfigLO } from '#tables/petDungeon/PetDungeonBuffConfigLO';
import { PetDungeonEventConfigLO } from '#tables/petDungeon/PetDungeonEventConfigLO';
import { PetDungeonExpConfigLO } from '#tables/petDungeon/PetDungeonExpConfigLO';
import { refuse } from '../game/feature';
import { amountsOf } from '../game/records';
import { bossId, eventsOf, monsterId, SKILLS } from '../tables/petDungeon/dungeon';

/** What the server keeps of a player's companion dungeon. */
export interface Expedition extends PetDungeonInfo {
  /** Offers dealt so far. */
  dealt: number;
  /** Buffs that are offered after those of a box, because its experience has raised the level. */
  nextBuffIds: number[];
  /** Whether the player has reached the dungeon's level. */
  isFound: boolean;
}

const OFFERS = 3;

const maxLife = (expedition: Expedition) => Math.round(eventTotalBaseAttrsObj(expedition).HP ?? 0);
export const currentRow = ({ lvEventIds, eventIndex }: Expedition) =>
  PetDungeonEventConfigLO.get(lvEventIds[eventIndex] ?? 0);
export const isBossAhead = (expedition: Expedition) => expedition.monsterId === bossId(levelAfter(expedition.level));

/** Picks some of the things, others every time. */
function deal<Thing>(expedition: Expedition, things: readonly Thing[]): Thing[] {
  const from = OFFERS * expedition.dealt++;
  return Array.from({ length: OFFERS }, (_, place) => things[(from + place) % things.length] as Thing);
}

export const dealBuffs = (expedition: Expedition) =>
  deal(
    expedition,
    PetDungeonBuffConfigLO.getAll().map(({ id }) => id),
  );

export function enter(expedition: Expedition): void {
  const life = maxLife({ ...expedition, obtainBuffIds: [] });
  const waitSelectSkillIds = deal(expedition, SKILLS);
  Object.assign(expedition, newRun(), { curHp: life, maxHp: life, waitSelectSkillIds, nextBuffIds: [] });
}

export function beginDay(expedition: Expedition): void {
  const level = levelAfter(expedition.level);
  const { days, waitSelectSkillIds, finishEvent, lvEventIds, eventIndex, lv2MaxDays } = expedition;
  if (waitSelectSkillIds.length > 0) refuse('请先选择功法');
  if (days > 0 && (!finishEvent || eventIndex < lvEventIds.length - 1)) refuse('今天的路还没有走完');
  if (days >= (daysOf(level).at(-1) ?? 0)) refuse('前方只剩下首领了');
  lv2MaxDays[level] = Math.max(days, lv2MaxDays[level] ?? 0);
  Object.assign(expedition, { days: days + 1, lvEventIds: eventsOf(level, days + 1), eventIndex: -1 });
  goOn(expedition);
}

export function goOn(expedition: Expedition): void {
  expedition.eventIndex++;
  const type = currentRow(expedition)?.eventType ?? refuse('今天的路已经走完了');
  expedition.finishEvent = false;
  if (type === 'BUFF') expedition.waitSelectBuffIds = dealBuffs(expedition);
  if (type.startsWith('MONSTER')) {
    expedition.monsterId = monsterId(levelAfter(expedition.level), expedition.days);
  }
}

/** What the current event has for the player. */
export function met(expedition: Expedition): { eventId: number; eventData: number | number[] | null } {
  const { waitSelectBuffIds, monsterId: monster } = expedition;
  return {
    eventId: currentRow(expedition)?.id ?? 0,
    eventData: waitSelectBuffIds.length > 0 ? [...waitSelectBuffIds] : monster || null,
  };
}

/** The current event is over. After the last one the boss comes. */
export function finish(expedition: Expedition, outcome: Partial<PastEvent> = {}): void {
  const { days, lvEventIds, eventIndex, curHp } = expedition;
  const level = levelAfter(expedition.level);
  expedition.eventRecords.push({ eventId: currentRow(expedition)?.id ?? 0, days, ...outcome });
  const isLast = eventIndex === lvEventIds.length - 1 && days === daysOf(level).at(-1);
  Object.assign(expedition, { finishEvent: true, monsterId: isLast && curHp > 0 ? bossId(level) : 0 });
}

/** Puts what the current event gives into the pack. */
export function packRewards(expedition: Expedition) {
  const rewards = amountsOf(currentRow(expedition)?.rewards);
  expedition.pack.push(...rewards);
  return rewards;
}

/** Adds experience. Each level that it brings offers buffs. */
export function gainExp(expedition: Expedition, addExp: number): Gains {
  expedition.exp += addExp;
  const needed = PetDungeonExpConfigLO.get(expedition.expLv)?.exp ?? 0;
  if (expedition.exp < needed || !PetDungeonExpConfigLO.has(expedition.expLv + 1)) return { addExp };
  Object.assign(expedition, { expLv: expedition.expLv + 1, exp: expedition.exp - needed });
  expedition.waitSelectBuffIds = dealBuffs(expedition);
  return { addExp, waitSelectBuffIds: [...expedition.waitSelectBuffIds] };
}

/** The buffs of the box are chosen first, then those of the level that its experience may have brought. */
export function winBox(expedition: Expedition, addExp: number): Gains {
  const nextBuffIds = gainExp(expedition, addExp).waitSelectBuffIds ?? [];
  Object.assign(expedition, { waitSelectBuffIds: dealBuffs(expedition), nextBuffIds });
  return { addExp, waitSelectBuffIds: [...expedition.waitSelectBuffIds] };
}

/** A higher maximum adds the same to the present life. */
export function growLife(expedition: Expedition): { curHp: number; maxHp: number } {
  const maxHp = maxLife(expedition);
  const curHp = expedition.curHp > 0 ? expedition.curHp + Math.max(0, maxHp - expedition.maxHp) : 0;
  Object.assign(expedition, { curHp: Math.min(curHp, maxHp), maxHp });
  return { curHp: expedition.curHp, maxHp };
}
