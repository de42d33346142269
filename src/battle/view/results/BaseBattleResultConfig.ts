import type { RewardLike } from '#model/cell/RewardCell';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import type { PanelClass } from '#ui/UIHooks';
import { BattleResult } from '../../sim/data/BattleResult';
import type { BattleParam } from '../room/BattleParam';
import type { BattleReport, ModuleObj } from '../room/BattleReport';

/** What a feature hands to the windows of its result. */
// biome-ignore lint/suspicious/noExplicitAny: every feature has its own record
export type AditionData = any;

/** Decides what follows a battle of one kind. One object serves all battles of the kind. */
export abstract class BaseBattleResultConfig {
  onCloseFun: ((battleType: string) => void) | null = null;
  aditionData: AditionData = null;
  reprot: BattleReport | null = null;
  moduleObj: ModuleObj = null;
  battleType = '';
  /** False for a kind of battle that keeps no records. */
  readonly canReplay: boolean = true;
  /** The flags of the room whose result is shown. */
  protected param: BattleParam | null = null;

  /** `belongToScene` is closed when the battle goes to the background. */
  constructor(readonly belongToScene: PanelClass | null = null) {}

  get isWin(): boolean {
    return this.reprot?.battleResult === BattleResult.ATTACK.name;
  }

  get battleSettingLO(): TableRow<typeof BattleConfigLO> | undefined {
    return BattleConfigLO.get(this.battleType);
  }

  /** The battle that the statistics are about. */
  get countedReport(): BattleReport | null {
    return this.reprot;
  }

  /** What holds as the feature's verdict while the server's is late. */
  get ownVerdict(): ModuleObj {
    return {};
  }

  /** True: what begins when the result closes has its time, and a replay would cover it. */
  get leadsOn(): boolean {
    return false;
  }

  /** True: the window of the result closes by itself after some seconds. */
  autoClose(): boolean {
    return false;
  }

  /** Whether the victory may lead straight to the next level. The answer may come later, and may change. */
  isCanNext?(answer: (canGoOn: boolean) => void): void;

  /** Attacks that level. */
  attackNext?(): void;

  getRewardList(): readonly RewardLike[] {
    return this.moduleObj ? this.wonRewards : (this.aditionData?.rews ?? []);
  }

  /** What was won, under whichever name the feature's verdict has it. */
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

  /** The window of the result calls this when it closes; the room exits then. */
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
