import { SkeletonData } from '#engine/spine/SkeletonData';
import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { lateView, openView } from '#model/openView';
import { PlayerModule } from '#model/player/PlayerModule';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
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

/** The player's way along the main line: a chain of blocks, each with its boss, in chapters. */
@MVCRegister('HangModule')
export class HangModule extends BaseModule {
  declare static readonly ins: HangModule;
  static override readonly moduleId = HangModuleIdx.MODULE;

  override initPriority = 99;
  vo = withDefaults();
  /** How often a chapter's reward was refused since the login. */
  private chapterRefusals = 0;
  /** A chapter began in a series of battles; its change is shown when the series ends. */
  private isSwitchPending = false;

  override onInit(vo?: Partial<HangVo>): void {
    const before = this.moduleInit ? this.vo.blocksId : null;
    this.vo = withDefaults(vo);
    this.chapterRefusals = 0;
    if (before === null) CHInitBattleLayerTask.fetchMapAhead(this.curChapter);
    if (before === null || before === this.blocksId) return;
    // The line was cut around a battle, and the server knows better how it ended.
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

  /** The last block that was passed; 0 before the first. */
  get blocksId(): number {
    return this.vo.blocksId;
  }

  get curChapter(): number {
    return this.showBlockLO().chapter;
  }

  /** There is no block after the one that is shown. */
  get isCurChapterLastBlock(): boolean {
    return this.getNextId() !== this.showBlockLO().id;
  }

  /** The block to be challenged; nothing when all are passed. */
  getNextId(): number | undefined {
    return this.blocksId ? HangBlocksSettingLO.get(this.blocksId)?.nextId || undefined : firstBlock().id;
  }

  /** The block whose monsters come: the one to be challenged, or the last of all. */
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

  /** Whether the block lies in another chapter than the last one that was passed. */
  checkCanSwitchChapter(targetId = this.getNextId()): boolean {
    const passed = HangBlocksSettingLO.get(this.blocksId);
    const target = HangBlocksSettingLO.get(targetId ?? 0);
    return !!passed && !!target && passed.chapter !== target.chapter && HangChapterSettingLO.has(target.chapter);
  }

  /** The server has let the player challenge the boss. */
  attackS2C({ battleInitInfo }: { battleInitInfo: BattleInitInfo }, backOut: boolean): void {
    lateView('MainBossEnterWin')?.closeUI();
    const blockId = this.getNextId();
    const rooms = BattleRoomMgr.ins;
    const isRunning = rooms.isRunning(battleInitInfo?.type);
    const onComplete = (isWin = false, result?: HangBattleResult | null, isUnjudged = false) => {
      // Of a verdict that got lost the new login data have told.
      this.attackBack(isWin && (!isUnjudged || this.blocksId === blockId), result, blockId);
      // No verdict has come: the server may not know of the win.
      if (isWin && !result?.rewardResult) HangNetCmd.ins.getInfo();
    };
    const param = rooms.enter(battleInitInfo, onComplete, blockId);
    if (param && !isRunning) param.isBackOut = backOut;
    this.updateModel(HangMsg.ATTACK);
  }

  /** The room of that battle has closed. The block is named, as a reconnection may have told of the win already. */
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

  /** At one point of the story. */
  offerFirstGift(): void {
    if (this.blocksId === HangConfigValueLO.PLOT_POINTID) openView('FirstGiftEnterWin');
  }

  sweep(rewards: readonly RewardRecord[]): void {
    this.vo.sweepTimes++;
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    this.updateModel(HangMsg.SWEEP);
    HangSweepHelper.ins.checkRed();
  }

  /** The time away has been paid for. */
  drawOffline(rewards: readonly RewardRecord[]): void {
    Object.assign(this.vo, { offlineIdleMinute: 0, offlineRewards: [] });
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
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

  /** A server that refuses twice pays for chapters by itself: no more are offered until the next login. */
  get offersChapterRewards(): boolean {
    return this.chapterRefusals < 2;
  }

  onChapterRefused(): void {
    this.chapterRefusals++;
    this.updateModel(HangMsg.RECEIVE_CHAPTER_REWARD);
  }

  /** Has the idle battle show the chapter that the progress has come to. */
  switchChapter(force = false): void {
    this.updateModel(HangMsg.SWITCH_CHAPTER, force);
  }

  private pass(blockId: number): void {
    this.vo.blocksId = blockId;
    // A beginner is sent back to the main scene after every boss, later only now and then.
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

/** The server leaves out what is 0 or empty. */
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
