import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { DartsModule } from './DartsModule';
import { DartsMsg } from './DartsMsg';
import { DartsNetCmd } from './DartsNetCmd';
import type { DartsVoData } from './DartsVoData';
import { DartsDeployState, NO_WEAPON } from './dartsTypes';
import { numericEntries, type SlotMap } from './records';
import { DartsGetRewardEmptyScene } from './result/DartsGetRewardEmptyScene';
import { type DartsRow, placeCostOf, type QualityRow, type SlotRow } from './rows';

/** What the player does with hidden weapons in several steps, and what they have chosen on the way. */
@SingletonM
export class DartsStateMgr extends Listener {
  declare static readonly ins: DartsStateMgr;

  private waitingId = NO_WEAPON;
  /** The weapons whose fragments lie in the places of a combination, by the place's index. */
  private readonly places = new Map<number, DartsRow>();
  private readonly collectedIds = new Set<number>();

  releaseAll(): void {
    this.ReleaseCache();
    this.ReleaseTempComposite();
    this.clearCompositeFragmentIds();
  }

  // Slots

  /** The weapon for which the player is choosing a slot. */
  get waiting(): DartsVoData | undefined {
    return DartsModule.ins.GetDartsData(this.waitingId);
  }

  IsSelectDart(id: number): boolean {
    return id === this.waitingId;
  }

  ReleaseCache(): void {
    this.waitingId = NO_WEAPON;
  }

  /** Without a free slot the weapon waits for one. Only the deploy tab lets it choose, so others ask first. */
  takeOnHandler(weapon: DartsVoData): void {
    const { code } = weapon;
    if (this.IsSelectDart(code) || DartsModule.ins.IsInDeploy(code)) return;
    const slot = DartsModule.ins.GetEmptySlot();
    if (slot) {
      deploy({ [slot.id]: code });
      return;
    }
    this.waitingId = code;
    this.updateModel(DartsMsg.DARTS_DEPLOY_SELECT, weapon);
  }

  takeOffHandler(id: number): void {
    const slotId = DartsModule.ins.slotIdOf(id);
    if (!this.IsSelectDart(id) && slotId !== undefined) deploy({ [slotId]: NO_WEAPON });
  }

  /** Puts a weapon in the place of the only one that is deployed; without one, into the first slot. */
  replaceHandler({ code }: DartsVoData): void {
    const model = DartsModule.ins;
    if (model.IsInDeployOne(code) === DartsDeployState.SEVERAL) return;
    const [other] = model.deployed();
    const slotId = other ? model.slotIdOf(other.code) : model.GetCurSlot()?.id;
    if (slotId !== undefined) deploy({ [slotId]: code });
  }

  /** The slot takes the waiting weapon; when none waits, it is emptied. */
  onSlotPutInHandler({ id, conditionId }: SlotRow): void {
    if (!DartsModule.ins.GetSlotData(id) && !ConditionMgr.checkCondition(conditionId, true)) return;
    const { waitingId } = this;
    deploy({ [id]: waitingId }, () => {
      // Another weapon may be waiting by now.
      if (this.IsSelectDart(waitingId)) this.ReleaseCache();
    });
  }

  oneKeyTakeOnHandler(rows: readonly DartsRow[]): void {
    const model = DartsModule.ins;
    const scoreOf = ({ lo, level }: DartsVoData) => 100 * lo.quality + level;
    const candidates = rows
      .flatMap(({ id }) => model.GetDartsData(id) ?? [])
      .filter(({ code }) => !model.IsInDeploy(code))
      .sort((a, b) => scoreOf(b) - scoreOf(a));
    const slots = model.getEmptySlots();
    if (candidates.length === 0) App.tips.toast('没有可装配的暗器');
    else if (slots.length === 0) App.tips.toast('当前槽位已满');
    else {
      const changes = slots.map(({ id }, index) => [id, candidates[index]?.code ?? NO_WEAPON]);
      deploy(Object.fromEntries(changes), () => App.tips.toast('装配成功'));
    }
  }

  // Levels

  oneKeyUpgradeHandler(): void {
    const raised = DartsModule.ins.weapons.filter((weapon) => weapon.IsCanUpgrade());
    if (raised.length === 0) App.tips.toast('没有可强化的暗器');
    else
      DartsNetCmd.ins.levelUp(Object.fromEntries(raised.map((weapon) => [weapon.code, weapon.GetCanUpgradeLevel()])));
  }

  oneKeyUpgradeRed(): boolean {
    return DartsModule.ins.canUpgradeAny();
  }

  GetLastLevel(id: number): number {
    return DartsModule.ins.GetDartsData(id)?.level ?? 0;
  }

  // Combining

  /** The quality of the fragments in the places; none while all are free. */
  get CompositeQuality(): QualityRow | undefined {
    const [placed] = this.places.values();
    return placed && DartsQualityConfigLO.get(placed.quality);
  }

  GetComposite(index: number): DartsRow | undefined {
    return this.places.get(index);
  }

  /** How many places this weapon's fragments fill. */
  GetCompositeNum(id: number): number {
    return [...this.places.values()].filter((row) => row.id === id).length;
  }

  /** Whether its fragments are enough for one more place. */
  canPlace({ id, quality }: DartsRow): boolean {
    return DartsModule.ins.GetDartsFragmentAmount(id) >= (this.GetCompositeNum(id) + 1) * placeCostOf(quality);
  }

  AddTempComposite(row: DartsRow): void {
    if (!this.fitsSelection(row)) App.tips.toast('只能选择同品质暗器碎片');
    else if (!this.place(row)) App.tips.toast('槽位已满');
    else this.updateModel(DartsMsg.DARTS_SYNTHESIS_SELECT);
  }

  SubTempComposite(index: number): void {
    this.places.delete(index);
    this.updateModel(DartsMsg.DARTS_SYNTHESIS_SELECT);
  }

  /** Takes the candidates best quality first, and uses the lowest quality that has fragments enough. */
  onOneKeyPutInComposite(rows: readonly DartsRow[]): void {
    if (rows.length === 0) {
      App.tips.toast('当前没有可合成暗器碎片');
      return;
    }
    const enough = DartsModule.ins.combinableQualities();
    const isEnough = ({ quality }: DartsRow) => Number(enough.includes(quality));
    for (const row of [...rows].reverse().sort((a, b) => isEnough(b) - isEnough(a))) {
      while (this.fitsSelection(row) && this.canPlace(row)) if (!this.place(row)) break;
    }
    if (this.places.size === 0) App.tips.toast('没有满足条件合成的暗器碎片');
    this.updateModel(DartsMsg.DARTS_SYNTHESIS_SELECT);
  }

  ReleaseTempComposite(): void {
    this.places.clear();
  }

  // Making weapons from their own fragments

  clearCompositeFragmentIds(): void {
    this.collectedIds.clear();
  }

  addCompositeFragmentId(id: number): void {
    this.collectedIds.add(id);
  }

  /** Makes every collected weapon that can still be made. The name is given, as is the next. */
  getDartsCompositeFragmentIds(): void {
    make([...this.collectedIds]);
  }

  /** Makes one weapon. */
  getDartsCompositeFragmentOneId(id: number): void {
    make([id]);
  }

  private fitsSelection({ quality }: DartsRow): boolean {
    return (this.CompositeQuality?.id ?? quality) === quality;
  }

  /** Into the lowest free place; false when there is none. */
  private place(row: DartsRow): boolean {
    let index = 0;
    while (this.places.has(index)) index++;
    if (index >= (DartsQualityConfigLO.get(row.quality)?.num ?? 0)) return false;
    this.places.set(index, row);
    return true;
  }
}

/** Sends the slots as they are, with these changes; `NO_WEAPON` empties a slot. */
function deploy(changes: SlotMap, onDone?: () => void): void {
  const slots = numericEntries({ ...DartsModule.ins.GetDeploy(), ...changes }).filter(([, id]) => id > 0);
  DartsNetCmd.ins.deploy(Object.fromEntries(slots), onDone);
}

function make(wanted: readonly number[]): void {
  const ids = wanted.filter((id) => {
    const row = DartsConfigLO.get(id);
    return row && DartsModule.ins.canMake(row);
  });
  if (ids.length > 0) DartsNetCmd.ins.compositeFragment(ids, (rewards) => DartsGetRewardEmptyScene.openUI(rewards));
}
