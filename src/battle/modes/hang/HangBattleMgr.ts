import { App } from '#framework/App';
import { hostSources } from '#framework/core/hostSources';
import { Listener } from '#framework/core/Listener';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import { MainUIMgr } from '#framework/MainUIMgr';
import { LoadingScene } from '#login/flow/view/LoadingScene';
import { SplashView } from '#login/flow/view/SplashView';
import { lateModel } from '#model/lateModel';
import { openView } from '#model/openView';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { HangBlocksSettingLO } from '#tables/hang/HangBlocksSettingLO';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { BattleConst } from '../../sim/data/BattleConst';
import { BattleType } from '../../sim/data/BattleType';
import { SHBattleScene } from '../../sim/scene/SHBattleScene';
import { SHMonsterFactoryComp } from '../../sim/scene/SHMonsterFactoryComp';
import { SHPartnerCreateComp } from '../../sim/scene/SHPartnerCreateComp';
import { SHPlayerCreateComp } from '../../sim/scene/SHPlayerCreateComp';
import { CHBattleScene } from '../../view/idle/CHBattleScene';
import { CHInitBattleLayerTask } from '../../view/idle/CHInitBattleLayerTask';
import { BattleRoomMgr } from '../../view/room/BattleRoomMgr';
import { LoadEnterBattleResTask } from '../../view/room/LoadEnterBattleResTask';
import { stepsPerFrame } from '../stepsPerFrame';
import { ChapterRun } from './ChapterRun';
import { HangBattleHelper } from './HangBattleHelper';
import { HangModule } from './HangModule';
import { HangMsg } from './HangMsg';

/** The player's strength often changes several times in a row. The hero takes it over after this long a pause. */
const REFRESH_DELAY_MS = 1500;
/** Storage key of the chapter that was last shown on this device. */
const LAST_CHAPTER_KEY = 'hang_last_chapter';
/** Makes the simulation's clock take short steps. */
const FAST_STEPS = 1;

/** Runs the idle battle from the login on: its simulation, its room, and the change of chapters. */
@RegGlobalM('HangBattleMgr')
@SingletonM
export class HangBattleMgr extends Listener {
  declare static readonly ins: HangBattleMgr;
  /** Sent when the count of waves has changed: one is beaten, or the first has come. */
  static readonly KILL_MOSTERS_END = 'KILL_MOSTERS_END';

  /** Set by developers and tests: stops the idle battle, and every boss can be challenged. */
  closeHang = false;
  serverBattle: SHBattleScene | null = null;
  clientBattle: CHBattleScene | null = null;
  /** True from the hero's leap out of one chapter until the title of the next has gone. */
  isChangingChapter = false;
  /** What the idle battle has brought since its start. */
  readonly debugCounters = { killCount: 0, equipCount: 0, expTotal: 0, startTime: 0 };

  private readonly chapterRun = new ChapterRun();
  private shownChapter = 0;
  /** The chapter whose landscape was loaded before the player was known. */
  private likelyChapter: number | undefined;

  /** Loads the map of the chapter last shown on this device, or the first, while the player still chooses a server. */
  async preLoadLikelyMap(): Promise<void> {
    this.likelyChapter = App.storage.getNumber(LAST_CHAPTER_KEY, HangModule.ins.curChapter, false);
    await CHInitBattleLayerTask.preLoadMap(this.likelyChapter);
  }

  /** Always uncovers the screen at the end, even after an error. */
  async start(): Promise<void> {
    try {
      if (!this.closeHang && !this.serverBattle) await this.build();
    } catch (error) {
      App.log.error('The idle battle could not start', error);
    } finally {
      SplashView.close();
      LoadingScene.closeUI();
      RewardShowModule.Resume();
    }
    // Loaded without waiting, as the first hit comes a moment later than the end of the loading scene.
    if (this.serverBattle) {
      void LoadEnterBattleResTask.preloadEffects(lateModel('MartialArtsModule')?.getLineupSkill() ?? []);
    }
  }

  pause(): void {
    if (this.closeHang) return;
    this.clientBattle?.pause();
    this.setActive(false);
    this.serverBattle?.pause();
  }

  resume(): void {
    if (this.closeHang) return;
    this.clientBattle?.resume();
    this.setActive(true);
    if (!this.isChangingChapter) this.serverBattle?.resume();
  }

  /** Shows or hides the room, which is only visible behind the main scene. The battle itself goes on. */
  setActive(isActive: boolean): void {
    if (!this.closeHang) this.clientBattle?.setActive(isActive && MainUIMgr.ins.isInMain() && !isPowerSaving());
  }

  /** The waves beaten in this block. -1 while the wave that was there at the last boss isn't beaten. */
  getIndexMoster(): number {
    return this.closeHang ? 0 : (this.serverBattle?.getIndexMoster() ?? 0);
  }

  resetMonsterIndex(): void {
    if (!this.closeHang) this.serverBattle?.resetMonsterIndex();
  }

  /** True if enough waves are beaten to challenge the boss. */
  checkAttack(): boolean {
    return this.closeHang || Math.max(0, this.getIndexMoster()) >= HangModule.ins.showBlockLO().attackNum;
  }

  /** Soon updates the hero and the companion to the player's present data. */
  updatePlayerInfo(): void {
    if (!this.closeHang) this.timer.once(REFRESH_DELAY_MS, this, this.refreshFighters);
  }

  countKill(rewards: readonly RewardRecord[]): void {
    const counters = this.debugCounters;
    counters.killCount++;
    for (const { type, amount } of rewards) {
      if (type === RewardType.EQUIP.name) counters.equipCount++;
      else if (type === RewardType.EXP.name) counters.expTotal += amount;
    }
  }

  private async build(): Promise<void> {
    this.connect();
    const simulation = new SHBattleScene(FAST_STEPS);
    const fighters = simulation.initData(null);
    simulation.type = BattleType.HANG_MONSTER.name;
    simulation.timer.fpsRate = stepsPerFrame();
    this.serverBattle = simulation;
    this.noteChapter();
    const room = new CHBattleScene();
    this.clientBattle = room;
    await room.start(fighters);
    const { likelyChapter, shownChapter } = this;
    if (likelyChapter && likelyChapter !== shownChapter) void CHInitBattleLayerTask.dropMap(likelyChapter);
    this.setActive(true);
    this.debugCounters.startTime = hostSources.now();
    simulation.action((record) => room.pushAction(record));
    this.updateModel(HangBattleMgr.KILL_MOSTERS_END);
  }

  private connect(): void {
    SHMonsterFactoryComp.getShowBlockLO = HangBattleHelper.showBlockLO;
    SHMonsterFactoryComp.eventListenerFunc = () => this.updateModel(HangBattleMgr.KILL_MOSTERS_END);
    SHPlayerCreateComp.getPlayerData = HangBattleHelper.getPlayerData;
    SHPartnerCreateComp.getPartnerData = HangBattleHelper.getXiaKeData;
    lateModel('MartialArtsDeployMgr')?.on('MARTIAL_ARTS_DEPLOY', this, this.updatePlayerInfo);
    lateModel('PetModule')?.on('CHANGE_PET_BATTLE', this, this.updatePlayerInfo);
    for (const type of [PlayerMsg.PLAYER_FIGHT_CHANGE, PlayerMsg.PLAYER_INFO_CHANGE, PlayerMsg.PLAYER_FIGURE_CHANGE]) {
      PlayerModule.ins.on(type, this, this.updatePlayerInfo);
    }
    HangModule.ins.on(HangMsg.ATTACK, this, this.prepareChapter);
    HangModule.ins.on(HangMsg.SWITCH_CHAPTER, this, this.onSwitchChapter);
  }

  private noteChapter(): void {
    this.shownChapter = HangModule.ins.curChapter;
    App.storage.set(LAST_CHAPTER_KEY, this.shownChapter, false);
  }

  private refreshFighters(): void {
    if (!this.closeHang) this.serverBattle?.updatePlayerInfo();
  }

  private prepareChapter(): void {
    const model = HangModule.ins;
    const after = HangBlocksSettingLO.get(model.showBlockLO().nextId);
    if (this.closeHang || !after || !model.checkCanSwitchChapter(after.id)) return;
    this.chapterRun.prepare();
    void CHInitBattleLayerTask.preLoadMap(after.chapter);
  }

  private onSwitchChapter(_type?: string, forced: unknown[] = []): void {
    if (forced.includes(true) || this.shownChapter !== HangModule.ins.curChapter) void this.changeChapter();
  }

  private async changeChapter(): Promise<void> {
    const { serverBattle: simulation, clientBattle: room } = this;
    if (this.closeHang || this.isChangingChapter || !simulation || !room?.node) return;
    this.isChangingChapter = true;
    this.noteChapter();
    simulation.nextChapter();
    simulation.pause();
    // Otherwise the ink would run over the battle that the player is in.
    if (isPowerSaving() || BattleRoomMgr.ins.isFighting) {
      CHInitBattleLayerTask.setMap(room);
      this.beginChapter();
      return;
    }
    const onClose = () => {
      this.beginChapter();
      HangModule.ins.offerFirstGift();
    };
    // If the boss has ended a task, its story must wait until the ink has gone.
    await RewardShowModule.holdDuring(async () => {
      await this.chapterRun.play(room);
      simulation.mainRole?.pos(ChapterRun.END_X, BattleConst.Y);
      // Doesn't interrupt players who have opened something else meanwhile.
      const isElsewhere = WindowMgr.hasOpenUI() || !MainUIMgr.ins.isInMain();
      if (isElsewhere || !openView('HangChapterIntroScene', onClose)) onClose();
    });
  }

  private beginChapter(): void {
    this.isChangingChapter = false;
    this.clientBattle?.camera.resume();
    this.serverBattle?.resume();
    this.serverBattle?.createMonster();
    this.updateModel(HangBattleMgr.KILL_MOSTERS_END);
    // More bosses may have been beaten in the background meanwhile.
    this.onSwitchChapter();
  }
}

function isPowerSaving(): boolean {
  return lateModel('PowerSavingMgr')?.isShowing ?? false;
}
