import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { lateView, openView } from '#model/openView';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { HangModuleIdx } from '#net/protocol/HangModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { HangChapterSettingLO } from '#tables/hang/HangChapterSettingLO';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import type { BattleInitInfo } from '../../sim/data/BattleInitInfo';
import { CHInitBattleLayerTask } from '../../view/idle/CHInitBattleLayerTask';
import { BattleRoomMgr } from '../../view/room/BattleRoomMgr';
import { HangBattleMgr } from './HangBattleMgr';
import { HangMsg } from './HangMsg';
import { HangNetCmd } from './HangNetCmd';
import { HangSweepHelper } from './HangSweepHelper';
import type { HangBattleResult, HangVo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    HangModule: HangModule;
  }
}

export type HangBlock = TableRow<typeof HangBlocksSettingLO>;

/** The player's progress along the main line: a chain of blocks in chapters, with a boss at the end of each block. */
@MVCRegister('HangModule')
export class HangModule extends BaseModule {
  declare static readonly ins: HangModule;
  static override readonly moduleId = HangModuleIdx.MODULE;

  override initPriority = 99;
  vo = withDefaults();
  /** How often the server has refused a chapter reward since the login. */
  private chapterRefusals = 0;
  /** True if a chapter began in a series of battles. Its change is shown when the series ends. */
  private isSwitchPending = false;

  override onInit(vo?: Partial<HangVo>): void {
    const before = this.moduleInit ? this.vo.blocksId : null;
    this.vo = withDefaults(vo);
    this.chapterRefusals = 0;
    if (before === null) CHInitBattleLayerTask.fetchMapAhead(this.curChapter);
    if (before === null || before === this.blocksId) return;
    // If the connection was lost during a battle, the server knows its result better.
    if (!BattleRoomMgr.ins.isFighting) this.switchChapter();
    this.updateModel(HangMsg.ATTACK_END);
  }

  override onEnterGame(): void {
    const figure = HangBattleMgr.ins.serverBattle ? undefined : PlayerModule.ins.getPlayerModelURL();
    if (figure) App.loader.fetchAhead([figure], SkeletonData);
    HangSweepHelper.ins.checkRed();
  }

  override onZeroHour(): void {
    this.vo.sweepTimes = this.vo.buySweepTimes = 0;
    this.updateModel(HangMsg.ZERO_HOUR);
  }

  /** Id of the last beaten block. 0 before the first. */
  get blocksId(): number {
    return this.vo.blocksId;
  }

  get curChapter(): number {
    return this.showBlockLO().chapter;
  }

  /** True if the shown block is beaten and no other follows it. */
  get isCurChapterLastBlock(): boolean {
    return this.getNextId() !== this.showBlockLO().id;
  }

  /** Id of the block to challenge next. Undefined if all are beaten. */
  getNextId(): number | undefined {
    return this.blocksId ? HangBlocksSettingLO.get(this.blocksId)?.nextId || undefined : firstBlock().id;
  }

  /** The block whose monsters come: the one to challenge next, or the last of all. */
  showBlockLO(): HangBlock {
    const passed = HangBlocksSettingLO.get(this.blocksId);
    return (passed && HangBlocksSettingLO.get(passed.nextId)) ?? passed ?? firstBlock();
  }

  checkIsAllAttack(): boolean {
    return this.getNextId() === undefined;
  }

  /** Whether the block is the last of its chapter. */
  checkIsLastBlock(block: HangBlock): boolean {
    return HangBlocksSettingLO.get(block.nextId)?.chapter !== block.chapter;
  }

  /** True if the block is in another chapter than the last beaten one. */
  checkCanSwitchChapter(targetId = this.getNextId()): boolean {
    const passed = HangBlocksSettingLO.get(this.blocksId);
    const target = HangBlocksSettingLO.get(targetId ?? 0);
    return !!passed && !!target && passed.chapter !== target.chapter && HangChapterSettingLO.has(target.chapter);
  }

  /** Starts the battle after the server has allowed the challenge. */
  attackS2C({ battleInitInfo }: { battleInitInfo: BattleInitInfo }, backOut: boolean): void {
    lateView('MainBossEnterWin')?.closeUI();
    const blockId = this.getNextId();
    const rooms = BattleRoomMgr.ins;
    const isRunning = rooms.isRunning(battleInitInfo?.type);
    const onComplete = (isWin = false, result?: HangBattleResult | null, isUnjudged = false) => {
      // If the result got lost with the connection, the new login data have told it already.
      this.attackBack(isWin && (!isUnjudged || this.blocksId === blockId), result, blockId);
      // Without a result the server may not know of the win, so its state is asked for.
      if (isWin && !result?.rewardResult) HangNetCmd.ins.getInfo();
    };
    const param = rooms.enter(battleInitInfo, onComplete, blockId);
    if (param && !isRunning) param.isBackOut = backOut;
    this.updateModel(HangMsg.ATTACK);
  }

  /** Called when the room of the battle has closed. Takes the block's id, as new login data may contain the win. */
  attackBack(isWin: boolean, result?: HangBattleResult | null, blockId = this.showBlockLO().id): void {
    const goesOn = !!result?.autoToNext;
    if (isWin) this.pass(blockId);
    const isNewChapter = isWin && this.checkCanSwitchChapter();
    if (isNewChapter && goesOn) {
      this.isSwitchPending = true;
      return;
    }
    if (isNewChapter || (this.isSwitchPending && !goesOn)) {
      this.switchChapter(this.isSwitchPending);
      this.isSwitchPending = false;
    }
    if (isWin && !isNewChapter) this.offerFirstGift();
    this.updateModel(HangMsg.ATTACK_END, result);
  }

  /** Offers the first gift at its point of the story. */
  offerFirstGift(): void {
    if (this.blocksId === HangConfigValueLO.PLOT_POINTID) openView('FirstGiftEnterWin');
  }

  sweep(rewards: readonly RewardRecord[]): void {
    this.vo.sweepTimes++;
    this.showIncome(rewards);
    this.updateModel(HangMsg.SWEEP);
    HangSweepHelper.ins.checkRed();
  }

  /** The window leaves the experience out. Its message comes after the window, as it would cover the rewards. */
  showIncome(rewards: readonly RewardRecord[]): void {
    const exp = rewards.filter(({ type }) => type === RewardType.EXP.name);
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS, { onPopRemoveHandler: () => RewardModel.ins.writeIn(exp) });
  }

  /** Called when the rewards for the time away have been drawn. */
  drawOffline(rewards: readonly RewardRecord[]): void {
    Object.assign(this.vo, { offlineIdleMinute: 0, offlineRewards: [] });
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS, { forceShow: true });
  }

  updateBuySweepTimes(count: number): void {
    this.vo.buySweepTimes += count;
    this.updateModel(HangMsg.BUY_SWEEP_COUNT);
  }

  drawChapterS2C(id: number): void {
    if (this.vo.drawChapterIds.includes(id)) {
      App.tips.toast(`${id}章节已领取过了！！`);
      return;
    }
    this.vo.drawChapterIds.push(id);
    this.updateModel(HangMsg.RECEIVE_CHAPTER_REWARD);
  }

  /** False after two refusals until the next login, as such a server gives out the chapter rewards by itself. */
  get offersChapterRewards(): boolean {
    return this.chapterRefusals < 2;
  }

  onChapterRefused(): void {
    this.chapterRefusals++;
    this.updateModel(HangMsg.RECEIVE_CHAPTER_REWARD);
  }

  /** Makes the idle battle show the chapter of the player's progress. */
  switchChapter(force = false): void {
    this.updateModel(HangMsg.SWITCH_CHAPTER, force);
  }

  private pass(blockId: number): void {
    this.vo.blocksId = blockId;
    // Beginners are sent back to the main scene after every boss, and other players only now and then.
    const { CLOSE_MAINLINE_VIEW_CONDITION: firstBlocks, CLOSE_MAINLINE_INTETVAL: interval } = HangConfigValueLO;
    if (blockId < firstBlocks || blockId % interval === 0) lateView('MainlinePassScene')?.closeUI();
    HangBattleMgr.ins.resetMonsterIndex();
  }
}

function firstBlock(): HangBlock {
  const block = HangBlocksSettingLO.getAll()[0];
  if (!block) throw new Error('HangBlocksSettingLO has no rows');
  return block;
}

/** Adds the fields that the server leaves out because they are 0 or empty. */
function withDefaults(vo?: Partial<HangVo>): HangVo {
  return {
    blocksId: vo?.blocksId ?? 0,
    drawChapterIds: vo?.drawChapterIds ?? [],
    sweepTimes: vo?.sweepTimes ?? 0,
    buySweepTimes: vo?.buySweepTimes ?? 0,
    offlineIdleMinute: vo?.offlineIdleMinute ?? 0,
    offlineRewards: vo?.offlineRewards ?? [],
  };
}
