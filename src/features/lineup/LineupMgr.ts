import type { DartsVoData } from '#features/darts/DartsVoData';
import type { ImmortalVoData } from '#features/immortal/ImmortalVoData';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import type { MartialArtsVoData } from '#features/martialArts/model/MartialArtsVoData';
import type { PetVo } from '#features/pet/model/PetVo';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { offered } from '#model/lateModel';
import { PlayerModule } from '#model/player/PlayerModule';
import { DartsSlotConfigLO } from '#tables/darts/DartsSlotConfigLO';
import { ImmortalBattleConfigLO } from '#tables/immortal/ImmortalBattleConfigLO';
import { LineupFightCollector } from './LineupFightCollector';
import { LineupModule } from './LineupModule';
import { LineupNetCmd } from './LineupNetCmd';
import { LineupTabType } from './LineupTabType';
import {
  cardIdsOf,
  dropSpent,
  handOutRoles,
  hasPlaceFor,
  holds,
  openPlaces,
  toggle,
  toggleCard,
  togglePet,
} from './lineupRules';
import { copyLineup, emptyLineup, type LineupRecord } from './records';

declare module '#model/lateModel' {
  interface Managers {
    LineupMgr: LineupMgr;
  }
}

const ISCHANGE = 'isChange';
const FIRST_LINEUP = 1;
const NO_LINEUP = -1;

type EditedLineup = LineupRecord & { [ISCHANGE]?: boolean };

/** What the editor works on: copies of all lineups, of which one is current. Without lineups it does nothing. */
@offered('LineupMgr')
@SingletonM
export class LineupMgr extends Listener {
  declare static readonly ins: LineupMgr;
  static readonly LINEUP_NUM = 3;
  static readonly CHANGE_LINEUP = 'CHANGE_LINEUP';

  tabType = LineupTabType.MAIN_MA;
  /** The editor is open. */
  isEditing = false;
  private _lineupType = FIRST_LINEUP;
  private lineupMap: Record<number, EditedLineup> = {};

  /** Takes the saved lineups, and drops all edits. Those of an open editor outlast a reconnection. */
  init(): void {
    const saved = Object.entries(LineupModule.ins.getLineupMap());
    if (!this.isEditing) {
      this.lineupMap = Object.fromEntries(saved.map(([index, { info }]) => [index, copyLineup(info)]));
    }
    // Without saved lineups the login is still under way.
    if (saved.length > 0) this.syncLineupRole();
  }

  /** The number of the current lineup. */
  get lineupType(): number {
    return this._lineupType;
  }

  set lineupType(index: number) {
    if (index === this._lineupType) return;
    this._lineupType = index;
    this.markUnsaved(false);
  }

  getCurrentLineup(): LineupRecord | undefined {
    return this.getLineup(this._lineupType);
  }

  getLineup(index: number): LineupRecord | undefined {
    return this.lineupMap[index];
  }

  // Who stands where

  /** The number of its lineup, or −1. */
  getRoleInLineup(role: number): number {
    return this.indexWhere((lineup) => lineup.role === role);
  }

  /** The number of the lineup whose main slots hold the card, or −1. An assist card may stand in several. */
  getMAPosition(onlyId: number): number {
    return this.indexWhere(({ mainSlot2Id }) => holds(mainSlot2Id, onlyId));
  }

  /** The first card of this one's kind in any lineup, else this one. */
  isSameTypeMartialArtsInLineup(onlyId: number): number {
    const model = MartialArtsModule.ins;
    const baseId = model.martialArtsVoToOnlyId(onlyId)?.baseId;
    return model.cardsOf(this.lineups.flatMap(cardIdsOf)).find((card) => card.baseId === baseId)?.onlyId ?? onlyId;
  }

  /** Whether the current lineup has a free slot for the card, and no lineup has the card or one of its kind. */
  canJoin(card: MartialArtsVoData): boolean {
    const lineup = this.getCurrentLineup();
    const stands = this.lineups.some((each) => cardIdsOf(each).includes(card.onlyId));
    return (
      !!lineup &&
      !stands &&
      hasPlaceFor(lineup, card) &&
      this.isSameTypeMartialArtsInLineup(card.onlyId) === card.onlyId
    );
  }

  isAuxLineup(onlyId: number): boolean {
    return holds(this.getCurrentLineup()?.assistSlot2Id, onlyId);
  }

  isPetLineup(petId: Id): boolean {
    const lineup = this.getCurrentLineup();
    return isSameId(lineup?.battlePetId, petId) || holds(lineup?.assistPets, petId);
  }

  isImmortalLineup(immortalId: number): boolean {
    return holds(this.getCurrentLineup()?.battleMap, immortalId);
  }

  isDartsLineup(code: number): boolean {
    return holds(this.getCurrentLineup()?.dartsIds, code);
  }

  // Edits

  /** Another lineup that has this role gets the current lineup's role in exchange. */
  setLineupRole(role: number): void {
    this.edit((lineup) => {
      const holder = this.getLineup(this.getRoleInLineup(role));
      if (holder) holder.role = lineup.role;
      lineup.role = role;
    });
  }

  /** Also runs at the login and when a role is unlocked, where a lineup's fight power must not pop up. */
  syncLineupRole(saves = false): void {
    handOutRoles(this.lineups, PlayerModule.ins.hadRoles);
    this.markUnsaved(false);
    if (saves) this.save();
  }

  /** Frees the places of cards and companions that were spent: a saved lineup doesn't protect them from that. */
  dropSpent(): void {
    for (const lineup of this.lineups) dropSpent(lineup);
  }

  /** This and the next three put a fighter into the first free place of the current lineup, or take it out. */
  lineupMA(card: MartialArtsVoData): void {
    this.edit((lineup) => toggleCard(lineup, card));
  }

  lineupPet({ petId }: PetVo): void {
    const lineup = this.getCurrentLineup();
    if (lineup && togglePet(lineup, petId)) this.markUnsaved();
  }

  lineupImmortal({ lo }: ImmortalVoData): void {
    this.edit(({ battleMap }) => toggle(battleMap, lo.id, openPlaces(ImmortalBattleConfigLO.getAll())));
  }

  lineupDarts({ lo }: DartsVoData): void {
    this.edit(({ dartsIds }) => toggle(dartsIds, lo.id, openPlaces(DartsSlotConfigLO.getAll())));
  }

  /** Two lineups change places, with their roles. */
  replaceLineup(a: number, b: number): void {
    const { [a]: first, [b]: second } = this.lineupMap;
    if (!first || !second) return;
    Object.assign(this.lineupMap, { [a]: second, [b]: first });
    this.markUnsaved();
  }

  /** Empties the current lineup; its role stays. */
  reset(): void {
    this.edit((lineup) => Object.assign(lineup, emptyLineup(lineup.role)));
  }

  // The end of editing

  isChange(): boolean {
    return this.lineups.some((lineup) => lineup[ISCHANGE]);
  }

  clear(): void {
    this._lineupType = FIRST_LINEUP;
    this.tabType = LineupTabType.MAIN_MA;
    this.forgetChanges();
  }

  /** Sends all lineups, changed or not. */
  save(showsToast = false): void {
    const entries = Object.entries(this.lineupMap).map(([index, lineup]) => [index, copyLineup(lineup)] as const);
    this.forgetChanges();
    if (entries.length > 0) LineupNetCmd.ins.deploy(Object.fromEntries(entries), showsToast);
  }

  /** The lineups by their ascending numbers. */
  private get lineups(): EditedLineup[] {
    return Object.values(this.lineupMap);
  }

  private indexWhere(isMeant: (lineup: LineupRecord) => boolean): number {
    return Number(Object.entries(this.lineupMap).find(([, lineup]) => isMeant(lineup))?.[0] ?? NO_LINEUP);
  }

  private edit(change: (lineup: LineupRecord) => void): void {
    const lineup = this.getCurrentLineup();
    if (!lineup) return;
    change(lineup);
    this.markUnsaved();
  }

  /** The lineup has changed: its fight power is counted anew, and its views are told. */
  private markUnsaved(showsEffect = true): void {
    const lineup = this.lineupMap[this._lineupType];
    if (!lineup) return;
    LineupFightCollector.ins.check(showsEffect);
    lineup[ISCHANGE] = true;
    this.updateModel(LineupMgr.CHANGE_LINEUP);
  }

  private forgetChanges(): void {
    for (const lineup of this.lineups) lineup[ISCHANGE] = false;
  }
}
