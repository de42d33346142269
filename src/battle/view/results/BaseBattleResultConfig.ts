import type { RewardLike } from '#model/cell/RewardCell';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { PanelClass } from '#ui/UIHooks';
import { BattleResult } from '../../sim/data/BattleResult';
import type { BattleParam } from '../room/BattleParam';
import type { BattleReport, ModuleObj } from '../room/BattleReport';

/** Data from a feature for the result windows. */
// biome-ignore lint/suspicious/noExplicitAny: every feature has its own record
export type AditionData = any;

/** Decides what follows a battle of one kind. All battles of the kind share one object. */
export abstract class BaseBattleResultConfig {
  onCloseFun: ((battleType: string) => void) | null = null;
  aditionData: AditionData = null;
  reprot: BattleReport | null = null;
  moduleObj: ModuleObj = null;
  battleType = '';
  /** False for kinds of battles without stored records. */
  readonly canReplay: boolean = true;
  /** The flags of the room whose result is shown. */
  protected param: BattleParam | null = null;

  /** `belongToScene` is the feature's scene, which is closed when the battle goes to the background. */
  constructor(readonly belongToScene: PanelClass | null = null) {}

  get isWin(): boolean {
    return this.reprot?.battleResult === BattleResult.ATTACK.name;
  }

  get battleSettingLO(): TableRow<typeof BattleConfigLO> | undefined {
    return BattleConfigLO.get(this.battleType);
  }

  /** The battle shown in the statistics. */
  get countedReport(): BattleReport | null {
    return this.reprot;
  }

  /** Used as the feature's result while that of the server is late. */
  get ownVerdict(): ModuleObj {
    return {};
  }

  /** True if something with a time limit starts when the result closes. A replay would cover it, so there is none. */
  get leadsOn(): boolean {
    return false;
  }

  /** True if the result window closes by itself after some seconds. */
  autoClose(): boolean {
    return false;
  }

  /** Tells whether the next level can follow directly. The answer can come later and can change. */
  isCanNext?(answer: (canGoOn: boolean) => void): void;

  /** Starts the battle for the next level. */
  attackNext?(): void;

  getRewardList(): readonly RewardLike[] {
    return this.moduleObj ? this.wonRewards : (this.aditionData?.rews ?? []);
  }

  /** The rewards, under whatever name the feature's result has them. */
  protected get wonRewards(): readonly RewardRecord[] {
    const verdict = this.moduleObj;
    return (
      verdict?.rewardResults ??
      verdict?.rewardResult ??
      verdict?.rewards ??
      verdict?.vo?.rewards ??
      verdict?.moduleObj?.rewardResult ??
      verdict?.rewardResultList ??
      []
    );
  }

  init(reprot: BattleReport, aditionData?: AditionData): void {
    this.reprot = reprot;
    this.aditionData = aditionData;
    this.battleType = reprot.battleInitInfo.type;
  }

  runResult(onClose: (battleType: string) => void, moduleObj: ModuleObj, param: BattleParam | null = null): void {
    this.onCloseFun = onClose;
    this.moduleObj = moduleObj;
    this.param = param;
    this.openResult(this.isWin, moduleObj, this.aditionData);
  }

  /** Called when the result window closes. The room exits then. */
  closeResult(isReset = true): void {
    if (isReset) this.param?.reset();
    this.onCloseFun?.(this.battleType);
  }

  exit(): void {
    this.aditionData = this.reprot = null;
    this.onDispose();
  }

  protected abstract openResult(isWin: boolean, moduleObj: ModuleObj, aditionData: AditionData): void;

  protected onDispose(): void {}
}
