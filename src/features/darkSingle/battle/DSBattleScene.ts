import { BattleResult } from '#battle/sim/data/BattleResult';
import { SHBattleConfig } from '#battle/sim/data/SHBattleConfig';
import { SHBattleRoomMgr } from '#battle/sim/rooms/SHBattleRoomMgr';
import { BattleEvent } from '#battle/view/base/BattleEvent';
import { BattleSceneKind } from '#battle/view/base/BattleSceneKind';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { InitBattleLayerTask } from '#battle/view/room/InitBattleLayerTask';
import { QingGongEnterAnimTask } from '#battle/view/room/QingGongEnterAnimTask';
import { RoundBattleScene } from '#battle/view/room/RoundBattleScene';
import type { Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { oneOf } from '#framework/core/numbers';
import { DarkSingleConfigValueLO } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { LayerType } from '#ui/layers/LayerType';
import { ConfirmWin } from '#ui/windows/ConfirmWin';
import { DarkSingleDropMgr } from '../DarkSingleDropMgr';
import { DarkSingleNetCmd } from '../DarkSingleNetCmd';
import type { MapEndReply } from '../records';
import { DarkSingleBattleMgr } from './DarkSingleBattleMgr';
import { DarkSingleCamera } from './DarkSingleCamera';
import { DarkSingleSceneData } from './DarkSingleSceneData';
import { DarkSingleUnitManager } from './DarkSingleUnitManager';
import { DarkSingleBoxHandler } from './events/DarkSingleBoxHandler';
import { DarkSingleBuffHandler } from './events/DarkSingleBuffHandler';
import { DarkSingleDoorHandler } from './events/DarkSingleDoorHandler';
import { DarkSingleRefreshBossHandler } from './events/DarkSingleRefreshBossHandler';
import { DarkSingleBattleUIRoom } from './hud/DarkSingleBattleUIRoom';
import { DarkSingleBossComingWin } from './hud/DarkSingleBossComingWin';
import { DarkSingleRewardListWin } from './hud/DarkSingleRewardListWin';

/** How long the ink takes to cover the screen, and to run off it. */
export const INK = { comesMs: 500, goesMs: 800 };
const LONGEST_REPLY_MS = 8000;

/** The room of the dark dungeon: waves on one map after the other, what lies between the maps, and at last the boss. */
export class DSBattleScene extends RoundBattleScene {
  override readonly type = BattleSceneKind.DARK_SINGLE;
  override readonly data: DarkSingleSceneData = new DarkSingleSceneData();
  override readonly unitMgr: DarkSingleUnitManager = new DarkSingleUnitManager(this);

  private readonly box = new DarkSingleBoxHandler(this);
  private readonly buff = new DarkSingleBuffHandler(this);
  private readonly doors = new DarkSingleDoorHandler(this);
  private readonly boss = new DarkSingleRefreshBossHandler(this);
  /** A cut-in, a question and a map's end may hold the battle at the same time. */
  private pauses = 0;
  private isBetweenFights = true;
  private isCut = false;

  get hud(): DarkSingleBattleUIRoom {
    if (!(this.uiLayer instanceof DarkSingleBattleUIRoom))
      throw new Error('The dark dungeon has no HUD before its start');
    return this.uiLayer;
  }

  override async start(): Promise<void> {
    this.begin();
    this.setCut(true);
    const building = InitBattleLayerTask.run(this, DarkSingleBattleUIRoom, DarkSingleCamera);
    await this.during(Promise.all([building, this.wait(INK.comesMs)]));
    this.randomBackground();
    this.unitMgr.createFighterOne(this.data.resultCfg?.reprot?.battleInitInfo.attackerVo);
    QingGongEnterAnimTask.place(this);
    this.hud.updateRoom(this);
    this.setActive(!this.isBackOut);
    this.data.start((record) => this.addReport(record));
    this.setSpeed(1, true);
    this.event(BattleEvent.Battle_Begin, this);
    this.pause();
    await this.during(this.waitForPictures());
    await this.preBattleShow();
    this.fightOn();
  }

  /** Holds the simulation alone: the hero can be led about meanwhile. Each pause needs its `resume`. */
  override pause(): void {
    if (++this.pauses > 1) return;
    DarkSingleBattleMgr.ins.getRoom()?.pause();
    this.unitMgr.holdCooldowns();
    this.node?.camera.pause();
  }

  override resume(): void {
    if (this.pauses === 0 || --this.pauses > 0) return;
    DarkSingleBattleMgr.ins.getRoom()?.resume();
    this.unitMgr.releaseCooldowns();
    this.node?.camera.resume();
  }

  /** Gives the attempt up, unless it is decided. */
  override skip(): void {
    const report = this.data.resultCfg?.reprot;
    if (report) report.battleResult ??= BattleResult.DEFEND.name;
    const scene = DarkSingleBattleMgr.ins.getRoom();
    if (report && scene) report.attackRecorder = scene.buildBattleUnitUploadVo(scene.unitMgr.attackUnits);
    SHBattleRoomMgr.ins.release(this.battleType);
    this.setCut(false);
    BattleRoomMgr.ins.finishBattle(this.battleType);
  }

  override exit(): void {
    this.setCut(false);
    DarkSingleBossComingWin.closeUI();
    DarkSingleRewardListWin.closeUI();
    super.exit();
  }

  /** Looks whether the map is over or the boss is due, and plays what follows. */
  async advance(): Promise<void> {
    const driver = DarkSingleBattleMgr.ins;
    if (this.isBetweenFights || driver.isRefresh || !driver.getRoom() || this.unitMgr.attackPlayer?.isDie) return;
    // A box is fought out before the boss may come.
    const isBossDue = this.hud.progressView.isMax && !this.isMap('BOX');
    if (!isBossDue && !(driver.checkIsLast() && this.unitMgr.checkAllMonsterDie())) return;
    this.isBetweenFights = true;
    this.pause();
    this.hud.titleView.hide();
    const ending = isBossDue ? null : await this.mapEnd();
    if (ending && !this.hud.progressView.isMax) {
      await this.doors.run(ending);
      await this.preBattle();
    } else await this.boss.run();
    this.fightOn();
  }

  /** Awaits a step of the attempt. Once the attempt is over it never settles, so the code after it does not run. */
  during<T>(step: Promise<T>): Promise<T> {
    return new Promise((resolve, reject) => step.then((value) => this.isEnd || resolve(value), reject));
  }

  wait(ms: number): Promise<void> {
    return this.during(new Promise((resolve) => App.timer.once(ms, this, resolve)));
  }

  /** For a request that the battle stands still for: after a refusal, or without an answer, the player may try again. */
  async insist<T>(send: () => Promise<T | undefined>): Promise<T> {
    for (;;) {
      const reply = await this.answerOf(send());
      if (reply) return reply;
      await new Promise<void>((resolve) => this.ask('梦境未能继续，是否重试？', '重试', '退出', resolve));
    }
  }

  /** Tells that a map is over. What it brings is found once, also by a player who had to ask again. */
  async finishWave(isMet: boolean): Promise<MapEndReply> {
    const reply = await this.insist(() => DarkSingleNetCmd.ins.finishWave(isMet));
    DarkSingleDropMgr.ins.addCumulativeRewards(reply.rewardList);
    return reply;
  }

  /** Gives nothing when the answer takes too long. */
  answerOf<T>(request: Promise<T>): Promise<T | undefined> {
    return this.during(Promise.race([request, this.wait(LONGEST_REPLY_MS).then(() => undefined)]));
  }

  /** A question whose no gives the attempt up. */
  ask(text: string, yes: string, no: string, onYes: () => void): void {
    ConfirmWin.ask({
      text,
      onSure: onYes,
      onCancel: () => this.isEnd || this.skip(),
      sureLabel: yes,
      cancelLabel: no,
      canLeave: false,
      leavingCancels: true,
      layer: LayerType.BATTLE_UP,
    });
  }

  setCut(isCut: boolean): void {
    if (this.isCut === isCut || (isCut && this.isBackOut)) return;
    this.isCut = isCut;
    if (isCut) App.tips.cut();
    else App.tips.cutOver();
  }

  lookAt(place: Point, durationMs: number): Promise<void> {
    const { camera } = this;
    return this.during(camera instanceof DarkSingleCamera ? camera.moveToCenter(place, durationMs) : Promise.resolve());
  }

  private isMap(type: 'BOX' | 'BUFF'): boolean {
    return DarkSingleBattleMgr.ins.mapLO?.type === type;
  }

  private async mapEnd(): Promise<MapEndReply> {
    DarkSingleBattleMgr.ins.getRoom()?.dropCasts();
    this.unitMgr.dismissCompanions();
    const isMet = !this.isMap('BOX') || this.box.isFinish();
    if (isMet) this.hud.titleView.showFinishOnce();
    const reply = await this.finishWave(isMet);
    if (this.isMap('BOX') && isMet) await this.box.stepTwo(reply);
    if (this.isMap('BUFF')) await this.buff.run(reply);
    return reply;
  }

  /** The next map is made ready behind the ink. */
  private async preBattle(): Promise<void> {
    const hero = this.unitMgr.attackPlayer;
    this.randomBackground();
    if (hero) {
      hero.y = SHBattleConfig.Y;
      DarkSingleBattleMgr.ins.getRoom()?.moveMainRole(hero.x, hero.y);
    }
    this.camera.updateImmediately();
    await this.preBattleShow();
    DarkSingleBattleMgr.ins.refreshIndex();
  }

  /** The ink runs off the map before anything happens on it. */
  private async preBattleShow(): Promise<void> {
    this.hud.upShowBtn();
    this.setCut(false);
    await this.wait(INK.goesMs);
    if (this.isMap('BOX')) await this.box.stepOne();
  }

  private fightOn(): void {
    this.isBetweenFights = false;
    this.resume();
    if (!DarkSingleBattleMgr.ins.isRefresh) void this.hud.titleView.show();
    // A map may have no monsters at all.
    void this.advance();
  }

  private randomBackground(): void {
    const map = oneOf(DarkSingleConfigValueLO.RANDOM_MAPS);
    if (map) this.battleMap.setMap(map);
  }
}
