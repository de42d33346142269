import { App } from '#framework/App';
import { MINUTE_MS } from '#framework/core/durations';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { hasId, withIds } from '#framework/tally';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { FurnaceModuleIdx } from '#net/protocol/FurnaceModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { ElixirConfigLO } from '#tables/home/ElixirConfigLO';
import { ElixirInstallationConfigLO } from '#tables/home/ElixirInstallationConfigLO';
import { ElixirStageConfigLO } from '#tables/home/ElixirStageConfigLO';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationType } from '../buildings/InstallationType';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { FurnaceMsg } from './FurnaceMsg';
import type { FurnaceInfo, SmeltLog, SmeltRecord } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    FurnaceModule: FurnaceModule;
  }
}

export type Elixir = TableRow<typeof ElixirConfigLO>;

export const SmeltState = {
  IDLE: 0,
  /** Some batches may be ready already. */
  RUNNING: 1,
  /** All are ready, and not all of them taken out. */
  DONE: 2,
} as const;
export type SmeltState = (typeof SmeltState)[keyof typeof SmeltState];

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { finishAmount: 0, collectAmount: 0 };

/** The elixir furnace: its recipes, and the batches that smelt one after the other. */
@MVCRegister('FurnaceModule')
export class FurnaceModule extends BaseModule {
  declare static readonly ins: FurnaceModule;
  static override readonly moduleId = FurnaceModuleIdx.MODULE;

  elixiSmeltInfo: SmeltRecord | undefined;
  /** The recipe that the player has chosen for the next batches. */
  selectElixirId: number | undefined;
  /** The latest last. */
  records: SmeltLog[] = [];
  private activeIds: readonly number[] = [];
  /** Batches that were ready by the server's word. */
  private readyForSure = 0;
  private readonly nextBatch = new Deadline();

  override onInit(info: FurnaceInfo = {}): void {
    // What the player is about to smelt outlasts a reconnection.
    if (this.elixiSmeltState !== SmeltState.IDLE) this.selectElixirId = undefined;
    this.updateModuleInfo(info);
    TimerMgr.whenSetBack(this.recount);
  }

  getBuild(): InstallationVoData | undefined {
    return InstallationModule.ins.firstOfType(InstallationType.ELIXIR);
  }

  // Recipes

  elixirLo(id: number | undefined): Elixir | undefined {
    return id === undefined ? undefined : ElixirConfigLO.get(id);
  }

  get currentElixirLo(): Elixir | undefined {
    return this.elixirLo(this.elixiSmeltInfo?.elixirId);
  }

  /** The groups in which the furnace can smelt something. */
  get elixirStages(): TableRow<typeof ElixirStageConfigLO>[] {
    return ElixirStageConfigLO.getAll().filter(({ id }) => this.elixirsOf(id).length > 0);
  }

  /** The recipes of a group that the furnace can smelt. */
  elixirsOf(stage: number): Elixir[] {
    return ElixirConfigLO.getMulti(['stage'], [stage]).filter((elixir) => this.elixiSmeltIsUnlock(elixir));
  }

  elixiSmeltIsActive({ id }: Elixir): boolean {
    return hasId(this.activeIds, id);
  }

  elixiSmeltIsUnlock({ unlockLevel }: Elixir, showTips = false): boolean {
    if ((this.getBuild()?.level ?? 0) >= unlockLevel) return true;
    if (showTips) App.tips.toast(`需要建筑等级${unlockLevel}`);
    return false;
  }

  /** How many batches the player's materials are enough for. */
  maxSelectNum({ costItems }: Elixir): number {
    const parsers = costItems?.parserList ?? [];
    return parsers.length > 0 ? Math.min(...parsers.map((each) => Math.floor(each.getTotalNum() / each.amount))) : 0;
  }

  setSelectElixirId(id: number | undefined): void {
    this.selectElixirId = id;
    this.updateModel(FurnaceMsg.INSTALLATION_ELIXIR_SELECT);
  }

  /** Back to what smelts now, if anything does. */
  clearSelectElixirId(): void {
    this.setSelectElixirId(this.elixiSmeltState === SmeltState.IDLE ? undefined : this.elixiSmeltInfo?.elixirId);
  }

  // Batches

  get elixiSmeltState(): SmeltState {
    const smelt = this.elixiSmeltInfo;
    if (!smelt) return SmeltState.IDLE;
    if (smelt.finishTime > TimerMgr.time) return SmeltState.RUNNING;
    return smelt.collectAmount < smelt.finishAmount ? SmeltState.DONE : SmeltState.IDLE;
  }

  get canCollectAmount(): number {
    const smelt = this.elixiSmeltInfo;
    return smelt ? Math.max(0, smelt.finishAmount - smelt.collectAmount) : 0;
  }

  /** How long one batch takes. The furnace's level as it was in the beginning counts. */
  get singleSmeltTime(): number {
    return this.smeltTimeOf(this.currentElixirLo, this.elixiSmeltInfo?.installationLv);
  }

  /** How long one batch takes that a furnace of this level begins; by default, the player's own. */
  smeltTimeOf(elixir: Elixir | undefined, level = this.getBuild()?.level ?? 0): number {
    const saved = ElixirInstallationConfigLO.get(level)?.shortenMinutes ?? 0;
    return Math.max(0, (elixir?.smeltMinutes ?? 0) * MINUTE_MS * (1 - saved));
  }

  get totalSmeltTime(): number {
    return this.singleSmeltTime * (this.elixiSmeltInfo?.amount ?? 0);
  }

  // Changes

  updateModuleInfo({ elixiSmeltInfo, activeElixirIds = [], records = [] }: FurnaceInfo): void {
    this.activeIds = activeElixirIds;
    this.records = [...records];
    this.store(elixiSmeltInfo);
    this.updateModel(FurnaceMsg.INSTALLATION_ELIXIR_UPDATE);
  }

  updateActivate(id: number): void {
    this.activeIds = withIds(this.activeIds, id).map(Number);
    this.updateModel(FurnaceMsg.INSTALLATION_ELIXIR_ACTIVATE);
  }

  updateSmelt(smelt: SmeltRecord): void {
    this.store(smelt);
    this.tell(FurnaceMsg.INSTALLATION_ELIXIR_SMELT);
  }

  updateElixiSmeltInfo(smelt: SmeltRecord): void {
    this.store(smelt);
    this.tell(FurnaceMsg.INSTALLATION_ELIXIR_UPDATE);
  }

  /** `taken`: how many were ready when the player reached for them. */
  updateCollect(taken: number, log: SmeltLog | null | undefined): void {
    const smelt = this.elixiSmeltInfo;
    if (!smelt) return;
    smelt.collectAmount = taken;
    if (taken >= smelt.amount) this.store(undefined);
    this.clearSelectElixirId();
    this.note(log);
    this.updateModel(FurnaceMsg.INSTALLATION_ELIXIR_UPDATE);
  }

  updateCancel(log: SmeltLog | null | undefined): void {
    this.note(log);
    this.store(undefined);
    this.clearSelectElixirId();
    this.updateModel(FurnaceMsg.INSTALLATION_ELIXIR_FINISH);
  }

  private store(smelt: SmeltRecord | null | undefined): void {
    this.elixiSmeltInfo = smelt ? { ...NOTHING_YET, ...smelt } : undefined;
    this.readyForSure = smelt?.finishAmount ?? 0;
    this.count();
  }

  private readonly recount = (): void => {
    this.count();
    this.tell(FurnaceMsg.INSTALLATION_ELIXIR_UPDATE);
  };

  /** What has become ready by now, and when the next batch will be. */
  private count(): void {
    const smelt = this.elixiSmeltInfo;
    this.nextBatch.clear();
    if (!smelt) return;
    const leftMs = smelt.finishTime - TimerMgr.time;
    const batchMs = this.singleSmeltTime;
    if (leftMs <= 0 || batchMs <= 0) {
      Object.assign(smelt, { finishAmount: smelt.amount, singleEndTime: smelt.finishTime });
      return;
    }
    // The batch that runs may take longer than those to come: the furnace was raised meanwhile.
    const left = Math.min(Math.ceil(leftMs / batchMs), Math.max(1, smelt.amount - this.readyForSure));
    smelt.finishAmount = Math.max(this.readyForSure, smelt.amount - left);
    smelt.singleEndTime = smelt.finishTime - (left - 1) * batchMs;
    this.nextBatch.set(smelt.singleEndTime, this.recount);
  }

  private tell(event: string): void {
    const isOver = this.elixiSmeltState !== SmeltState.RUNNING;
    this.updateModel(isOver ? FurnaceMsg.INSTALLATION_ELIXIR_FINISH : event);
  }

  private note(log: SmeltLog | null | undefined): void {
    if (!log) return;
    const known = this.records.find(({ elixirId, time }) => elixirId === log.elixirId && time === log.time);
    if (known) known.rewardStr = log.rewardStr;
    else this.records.push(log);
  }
}
