import { DartsModule } from '#features/darts/DartsModule';
import { MartialArtsDeployMgr } from '#features/martialArts/deploy/MartialArtsDeployMgr';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { MartialArtsType } from '#features/martialArts/model/MartialArtsType';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import type { SlotRow } from '#features/martialArts/model/rows/rowTypes';
import { PetModule } from '#features/pet/model/PetModule';
import type { PetVo } from '#features/pet/model/PetVo';
import { PetLineupPos } from '#features/pet/model/petTypes';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { DartsSlotConfigLO } from '#tables/darts/DartsSlotConfigLO';
import type { LineupRecord, Places } from './records';

const ASSIST_POSITIONS = [PetLineupPos.ASSIST_ONE, PetLineupPos.ASSIST_TWO];

export function holds(places: Places<Id> | undefined, id: Id): boolean {
  return Object.values(places ?? {}).some((each) => isSameId(each, id));
}

/** The ids of the rows whose condition holds. */
export function openPlaces(rows: readonly { id: number; conditionId: string }[]): number[] {
  return rows.filter(({ conditionId }) => ConditionMgr.checkCondition(conditionId)).map(({ id }) => id);
}

/** Takes the fighter out, or puts it into the first free place of `open`. False when nothing changed. */
export function toggle<Fighter extends Id>(places: Places<Fighter>, id: Fighter, open: readonly number[]): boolean {
  if (removeWhere(places, (each) => isSameId(each, id))) return true;
  const free = open.find((place) => !places[place]);
  if (free !== undefined) places[free] = id;
  return free !== undefined;
}

export function toggleCard(lineup: LineupRecord, card: MartialArtsVoData): void {
  toggle(placesOf(lineup, card), card.onlyId, openSlotsFor(card));
}

export function hasPlaceFor(lineup: LineupRecord, card: MartialArtsVoData): boolean {
  return openSlotsFor(card).some((slot) => !placesOf(lineup, card)[slot]);
}

/** False when all three positions are taken by others. */
export function togglePet(lineup: LineupRecord, petId: Id): boolean {
  if (isSameId(lineup.battlePetId, petId)) lineup.battlePetId = 0;
  else if (!Number(lineup.battlePetId) && !holds(lineup.assistPets, petId)) lineup.battlePetId = petId;
  else return toggle(lineup.assistPets, petId, ASSIST_POSITIONS);
  return true;
}

/** Gives each lineup that has no role of its own the next one that no earlier lineup has, while there is one. */
export function handOutRoles(lineups: readonly Pick<LineupRecord, 'role'>[], owned: readonly number[]): void {
  const used = new Set<number>();
  for (const lineup of lineups) {
    const role = lineup.role && !used.has(lineup.role) ? lineup.role : owned.find((each) => !used.has(each));
    if (role === undefined) return;
    lineup.role = role;
    used.add(role);
  }
}

/** Frees the places of cards and companions that were spent since the lineup was saved. */
export function dropSpent(lineup: LineupRecord): void {
  for (const slots of [lineup.mainSlot2Id, lineup.assistSlot2Id]) {
    removeWhere(slots, (onlyId) => !MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId));
  }
  removeWhere(lineup.assistPets, (petId) => !PetModule.ins.getPet(petId));
  if (!PetModule.ins.getPet(lineup.battlePetId)) lineup.battlePetId = 0;
}

/** The cards of the main slots, then those of the assist slots. */
export function cardIdsOf({ mainSlot2Id, assistSlot2Id }: LineupRecord): number[] {
  return [...Object.values(mainSlot2Id), ...Object.values(assistSlot2Id)];
}

export function cardIn(lineup: LineupRecord, { assistSlot, slotId }: SlotRow): MartialArtsVoData | undefined {
  return MartialArtsModule.ins.martialArtsVoToOnlyId((assistSlot ? lineup.assistSlot2Id : lineup.mainSlot2Id)[slotId]);
}

/** By position, the battle companion first. */
export function petsOf({ battlePetId, assistPets }: LineupRecord): (PetVo | undefined)[] {
  return [battlePetId, ...ASSIST_POSITIONS.map((position) => assistPets[position])].map((id) =>
    PetModule.ins.getPet(id),
  );
}

/** Of a lineup's hidden weapons only that of the first open slot is shown. */
export function shownWeaponOf({ dartsIds }: LineupRecord) {
  const [slot] = openPlaces(DartsSlotConfigLO.getAll());
  const code = slot === undefined ? undefined : dartsIds[slot];
  return { isLocked: slot === undefined, weapon: code ? DartsModule.ins.GetDartsData(code) : undefined };
}

function placesOf({ assistSlot2Id, mainSlot2Id }: LineupRecord, card: MartialArtsVoData): Places<number> {
  return card.isAssist() ? assistSlot2Id : mainSlot2Id;
}

function openSlotsFor(card: MartialArtsVoData): number[] {
  return slotsFor(card).flatMap(({ id, slotId }) => (MartialArtsDeployMgr.ins.isUnlock(id) ? slotId : []));
}

/** The first assist slot belongs to the footwork. */
function slotsFor(card: MartialArtsVoData): SlotRow[] {
  const rows = MartialArtsDeployMgr.ins.deployLos(card.isAssist());
  if (!card.isAssist()) return rows;
  return card.battleType === MartialArtsType.QING_GONG ? rows.slice(0, 1) : rows.slice(1);
}

function removeWhere<Fighter>(places: Places<Fighter>, isMeant: (id: Fighter) => boolean): boolean {
  const meant = Object.entries(places).filter(([, id]) => isMeant(id));
  for (const [place] of meant) delete places[Number(place)];
  return meant.length > 0;
}
