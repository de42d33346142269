import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { MartialArtsDeployConfigLO } from '#tables/martialArts/MartialArtsDeployConfigLO';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import type { MartialArtsCard } from '../model/MartialArtsCard';
import { isAssistType, MartialArtsType } from '../model/MartialArtsType';
import type { SlotRow } from '../model/rows/rowTypes';
import type { DeployLineup, SlotMap } from '../records';

/** Called with the rows of the slots that have a new card. */
export type OnDeployed = (rowIds: number[]) => void;

/** A card that can stand in a slot. */
export interface SlotCard extends MartialArtsCard {
  readonly onlyId: number;
  isWear(): boolean;
  /** Another card of its kind is deployed. */
  isWearSameBaseId(): boolean;
  isAssist(): boolean;
  squareKapaiIcon(): string;
}

export const groupOf = <Slots>(lineup: { mainSlot2Id: Slots; assistSlot2Id: Slots }, isAssist: boolean): Slots =>
  isAssist ? lineup.assistSlot2Id : lineup.mainSlot2Id;

/**
 * Cards in slots: which slots are open, what may go where, and what a tap or a drag changes. The player's own lineup is
 * one; a mode that lends cards has another. Every change sends the whole lineup.
 */
export abstract class SlotLineup<Card extends SlotCard = SlotCard> extends Listener {
  /** The lineup as the server has it. */
  protected abstract get lineup(): Readonly<DeployLineup>;

  abstract cardOf(onlyId: number | undefined): Card | undefined;

  /** The cards to choose from, of a type or of `ALL`. */
  abstract deployMartialArtsIds(isAssist: boolean, type: string): readonly number[];

  /** Stores the lineup once the server has accepted it. */
  protected abstract send(lineup: DeployLineup, onDeployed?: OnDeployed): Promise<boolean>;

  deployLos(isAssist: boolean): SlotRow[] {
    return MartialArtsDeployConfigLO.getAll().filter((row) => row.assistSlot === isAssist);
  }

  mainDeployLos(): SlotRow[] {
    return this.deployLos(false);
  }

  assistDeployLos(): SlotRow[] {
    return this.deployLos(true);
  }

  assistDeploySloatIds(): number[] {
    return this.assistDeployLos().map((row) => row.slotId);
  }

  /** The slot of the footwork. */
  get qingGongLo(): SlotRow | undefined {
    return this.assistDeployLos()[0];
  }

  /** Whether cards are dragged out of the slot and into it. */
  isMovable(row: SlotRow): boolean {
    return row !== this.qingGongLo;
  }

  get mainTypes(): string[] {
    return MartialArtsTypeConfigLO.getAll().flatMap(({ id }) => (isAssistType(id) ? [] : id));
  }

  get assistTypes(): string[] {
    return MartialArtsTypeConfigLO.getAll().flatMap(({ id }) => (isAssistType(id) ? id : []));
  }

  /** The types whose cards a group takes; there are great arts for both. */
  typesOf(isAssist: boolean): string[] {
    return isAssist ? [...this.assistTypes, MartialArtsType.AN] : this.mainTypes;
  }

  isUnlock(rowId: number, showTips = false): boolean {
    const row = MartialArtsDeployConfigLO.get(rowId);
    return !!row && ConditionMgr.checkCondition(row.conId, showTips);
  }

  deployOnlyId(slotId: number, isAssist: boolean): number | undefined {
    return groupOf(this.lineup, isAssist)[slotId];
  }

  cardIn(row: SlotRow): Card | undefined {
    return this.cardOf(this.deployOnlyId(row.slotId, row.assistSlot));
  }

  slotOf(onlyId: number): SlotRow | undefined {
    return [...this.mainDeployLos(), ...this.assistDeployLos()].find((row) => this.cardIn(row)?.onlyId === onlyId);
  }

  /** Puts a card into the first free slot for it, or takes it off when it is deployed. */
  async deploy(isAssist: boolean, onlyId: number, onDeployed?: OnDeployed): Promise<void> {
    const card = this.cardOf(onlyId);
    if (!card) return;
    if (card.isWear()) return this.lineDownToOnlyId(onlyId);
    if (card.isWearSameBaseId()) return App.tips.toast('不可上阵相同的功法');
    const rows = this.rowsFor(card.battleType);
    const free = rows.find((row) => this.isFree(row));
    if (free) {
      const lineup = this.copyLineup();
      groupOf(lineup, isAssist)[free.slotId] = onlyId;
      await this.send(lineup, onDeployed);
    } else if (rows.every((row) => this.isUnlock(row.id, true))) {
      App.tips.toast('该类型阵位已满');
    }
  }

  async lineDown(rowId: number): Promise<void> {
    const row = MartialArtsDeployConfigLO.get(rowId);
    const card = row && this.cardIn(row);
    if (card) await this.lineDownToOnlyId(card.onlyId);
  }

  async lineDownToOnlyId(onlyId: number, onDone?: (onlyId: number) => void): Promise<void> {
    if (await this.send(this.copyLineup(onlyId))) onDone?.(onlyId);
  }

  /** Moves a card to another slot of its group; a card that stands there takes its place. */
  async changeDeployPos(from: SlotRow, to: SlotRow, onDeployed?: OnDeployed): Promise<void> {
    const moved = this.cardIn(from);
    if (!moved || from === to) return;
    const lineup = this.copyLineup(moved.onlyId);
    const slots = groupOf(lineup, from.assistSlot);
    const displaced = slots[to.slotId];
    if (displaced) slots[from.slotId] = displaced;
    slots[to.slotId] = moved.onlyId;
    await this.send(lineup, onDeployed);
  }

  /** A free slot waits for this card. */
  isAwaited(onlyId: number): boolean {
    const card = this.cardOf(onlyId);
    const isKindFree = !!card && !card.isWear() && !card.isWearSameBaseId();
    return isKindFree && this.rowsFor(card.battleType).some((row) => this.isFree(row));
  }

  protected isFree(row: SlotRow): boolean {
    return this.isUnlock(row.id) && !this.cardIn(row);
  }

  protected rowsFor(battleType: string): SlotRow[] {
    if (!isAssistType(battleType)) return this.mainDeployLos();
    return battleType === MartialArtsType.QING_GONG
      ? this.assistDeployLos().slice(0, 1)
      : this.assistDeployLos().slice(1);
  }

  protected changeDeployLoIds(lineup: DeployLineup): number[] {
    return [...this.mainDeployLos(), ...this.assistDeployLos()].flatMap(({ id, slotId, assistSlot }) => {
      const onlyId = groupOf(lineup, assistSlot)[slotId];
      return onlyId && onlyId !== this.deployOnlyId(slotId, assistSlot) ? id : [];
    });
  }

  private copyLineup(withoutId?: number): DeployLineup {
    const copy = (slots: Readonly<SlotMap>): SlotMap =>
      Object.fromEntries(Object.entries(slots).filter(([, onlyId]) => onlyId !== withoutId && this.cardOf(onlyId)));
    return { mainSlot2Id: copy(this.lineup.mainSlot2Id), assistSlot2Id: copy(this.lineup.assistSlot2Id) };
  }
}
