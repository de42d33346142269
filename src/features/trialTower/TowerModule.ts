import { MonsterLineups } from '#battle/net/MonsterLineups';
import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleType } from '#battle/sim/data/BattleType';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { SkipChoice } from '#battle/view/room/SkipChoice';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { UiId } from '#framework/UiId';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { functionTitle } from '#model/gainWay/functionTitle';
import { keepRedPoints } from '#model/keepRedPoints';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { TowerModuleIdx } from '#net/protocol/TowerModuleIdx';
import { BattleConfigLO } from '#tables/battle/BattleConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { TowerDiffConfigLO } from '#tables/tower/TowerDiffConfigLO';
import { TowerLevelConfigLO } from '#tables/tower/TowerLevelConfigLO';
import { TowerValueConfigLO } from '#tables/tower/TowerValueConfigLO';
import { type Floor, firstFloor, floorsOf, nextLevelLo, nextNodeRewardLo } from './floors';
import type { TowerInfo, TowerSkip, TowerVerdict } from './records';
import { TowerDaily } from './TowerDaily';
import { TowerMsg } from './TowerMsg';
import { TowerNetCmd } from './TowerNetCmd';

declare module '#framework/modules/Modules' {
  interface Modules {
    TowerModule: TowerModule;
  }
}

/** Client value: the difficulty that the player has gone on to. */
const DIFFICULTY_KEY = 'tower_0';

export type Difficulty = TableRow<typeof TowerDiffConfigLO>;

/** How the player stands to a difficulty. */
export const DiffState = { CLIMBING: 1, LOCKED: 2, WAITING: 3, CLEARED: 4 } as const;

/** How far the player has climbed the trial tower. The floor above the highest passed one is the current one. */
@MVCRegister('TowerModule')
export class TowerModule extends BaseModule {
  declare static readonly ins: TowerModule;
  static override readonly moduleId = TowerModuleIdx.MODULE;

  info: TowerInfo | undefined;
  readonly daily = new TowerDaily(this);
  readonly skip = new SkipChoice('TOWER_JUMP_ATTACK_111', { conditionId: () => TowerValueConfigLO.JUMP_CONDITION_ID });

  override onInit(info?: TowerInfo): void {
    this.info = info;
    this.updateModel(TowerMsg.TOWER_LOGIN_UPDATE);
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.TOWER, [this], {
      [RedPointId.TOWER_DAILY]: () => this.daily.isUnlocked && this.daily.dailyRed,
    });
  }

  override onZeroHour(): void {
    this.daily.beginDay();
  }

  updateTowerInfo(info: TowerInfo | null | undefined): void {
    if (info) this.onInit(info);
  }

  get passed(): Floor | undefined {
    return TowerLevelConfigLO.get(this.info?.levelId ?? 0);
  }

  /** The number of the highest passed floor in its difficulty; 0 before the first. */
  get passlevel(): number {
    return this.passed?.level ?? 0;
  }

  /** The floor to be fought; nothing when the whole tower is cleared. */
  get current(): Floor | undefined {
    const { passed } = this;
    return passed ? nextLevelLo(passed) : firstFloor();
  }

  get isLimit(): boolean {
    return !!this.passed && !this.current;
  }

  get curDiffLo(): Difficulty | undefined {
    return TowerDiffConfigLO.get(this.stored);
  }

  /** The current floor opens a difficulty that the player has not gone on to. */
  get isNeedSelectDiff(): boolean {
    const { passed, current } = this;
    return !!passed && !!current && current.difficulty !== passed.difficulty && current.difficulty !== this.stored;
  }

  /**
   * Goes on to a difficulty that waits, unless `isQuiet`, and says whether it did. When none waits, it only corrects
   * the stored difficulty.
   */
  updateDiff(isQuiet = false): boolean {
    const { current } = this;
    if (!current || current.difficulty === this.stored) return false;
    if (this.isNeedSelectDiff && isQuiet) return false;
    const isNew = this.isNeedSelectDiff;
    ClientDataModule.ins.setValue(DIFFICULTY_KEY, current.difficulty);
    if (isNew) this.updateModel(TowerMsg.TOWER_DIFF_UPDATE);
    return isNew;
  }

  isDiffState(difficulty: number): number {
    const { current } = this;
    if (!current) return this.isLimit ? DiffState.CLEARED : DiffState.LOCKED;
    if (difficulty !== current.difficulty) {
      return difficulty > current.difficulty ? DiffState.LOCKED : DiffState.CLEARED;
    }
    return this.isNeedSelectDiff ? DiffState.WAITING : DiffState.CLIMBING;
  }

  /** The difficulties, with the player's own first. */
  get diffLosSort(): Difficulty[] {
    const own = this.curDiffLo;
    return [...(own ? [own] : []), ...TowerDiffConfigLO.getAll().filter((row) => row !== own)];
  }

  /** The passed floor, while its box waits: the player has to open it before the next floor. */
  get nodeRewardLo(): Floor | undefined {
    return this.passed && this.hasClosedBox(this.passed) ? this.passed : undefined;
  }

  hasClosedBox({ id, nodeRewards }: Floor): boolean {
    return !!nodeRewards && !this.isBoxOpened(id);
  }

  isBoxOpened(floorId: number): boolean {
    return this.info?.drawNodeIds?.includes(floorId) ?? false;
  }

  /** How far it is from the last box to the next one; nothing when none follows in the difficulty. */
  get nodeTotalPro(): { pro: number; totalPro: number } | undefined {
    const { nodeRewardLo, current } = this;
    const from = nodeRewardLo ?? current;
    const target = from && current && nextNodeRewardLo(from);
    if (!target) return undefined;
    const before = floorsOf(from.difficulty)
      .filter(({ level, nodeRewards }) => nodeRewards && level < from.level)
      .at(-1);
    const start = before?.level ?? 0;
    return { pro: (nodeRewardLo ? from.level : from.level - 1) - start, totalPro: target.level - start };
  }

  updateNodeRew(floorId: number): void {
    if (this.info && !this.isBoxOpened(floorId)) this.info.drawNodeIds = [...(this.info.drawNodeIds ?? []), floorId];
    this.updateModel(TowerMsg.TOWER_NODE_REW_UPDATE);
  }

  /** The player is so much stronger than the current floor's monster that nobody needs to see the battle. */
  checkOverwhelmingly(): boolean {
    const { current } = this;
    const fight = current && MonsterLineups.ins.peek(current.monsterId)?.fighterModelInfo.fight;
    if (!fight || !ConditionMgr.checkCondition(TowerValueConfigLO.OVERWHELMINGLY_CONDITION_ID)) return false;
    const lead = ((PlayerModule.ins.fight - fight) / fight) * 100;
    return lead > (BattleConfigLO.get(BattleType.TOWER.name)?.overwhelmingly ?? Number.POSITIVE_INFINITY);
  }

  attackS2C({ battleInitInfo }: { battleInitInfo: BattleInitInfo }): void {
    const onOver = (isWin = false, verdict?: TowerVerdict | null) => this.attackEnd(isWin, verdict);
    this.skip.applyTo(BattleRoomMgr.ins.enter(battleInitInfo, onOver));
  }

  /** Called when the battle's room has closed. */
  attackEnd(isWin: boolean, verdict?: TowerVerdict | null): void {
    if (verdict?.levelId) this.pass(verdict.levelId);
    // No verdict has come: the server may know of the win.
    else if (isWin) TowerNetCmd.ins.towerInfo();
  }

  attackOverwhelmingly({ curLevelId, rewardResults = [] }: TowerSkip): void {
    const { current } = this;
    if (curLevelId === this.info?.levelId && rewardResults.length === 0 && current && nextLevelLo(current)) {
      TowerNetCmd.ins.attack(current.id);
      return;
    }
    this.pass(curLevelId);
    RewardModel.ins.writeIn(RewardModel.ins.mergeReward(rewardResults), RewardWriteMode.TIPS);
  }

  /** A line for lists of modes. */
  getTrainDesc(): string {
    const { passed } = this;
    // Before the first visit nothing is remembered.
    const difficulty = this.curDiffLo ?? TowerDiffConfigLO.get(passed?.difficulty ?? 0);
    const floor = passed && passed.difficulty === difficulty?.id ? passed.level : 0;
    const name = difficulty ? `${difficulty.name}-` : '';
    return `${name}${functionTitle(UiId.TOWER)}<color=#89FF8E>${floor}层</color>`;
  }

  private get stored(): number {
    return Number(ClientDataModule.ins.getValue(DIFFICULTY_KEY) ?? 0);
  }

  private pass(floorId: number): void {
    this.info ??= {};
    if (this.info.levelId === floorId) return;
    this.info.levelId = floorId;
    this.updateModel(TowerMsg.TOWER_LEVEL_UPDATE);
  }
}
