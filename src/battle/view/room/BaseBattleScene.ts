import { CameraRenderPriority } from '#engine/camera/CameraRenderPriority';
import type { Node, Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { SHBattleRoomMgr } from '../../sim/rooms/SHBattleRoomMgr';
import { RoundActionMgr } from '../actions/RoundActionMgr';
import { BattleRoomBase } from '../base/BattleRoomBase';
import { BattleEffectMgr } from '../effects/BattleEffectMgr';
import type { AditionData } from '../results/BaseBattleResultConfig';
import type { RoundActor } from '../round/RoundActor';
import { RoundUnitManager } from '../round/RoundUnitManager';
import { RoundSkillMgr } from '../skills/RoundSkillMgr';
import { RoundStateMgr } from '../states/RoundStateMgr';
import type { BattleComplete, BattleInfo, SharedBattleInfo } from './BattleReport';
import { BattleSceneData } from './BattleSceneData';
import { showOtherScreens } from './neighbours';
import type { RoomHud } from './RoomHud';

const LONGEST_LOAD_MS = 2000;

/**
 * A room that plays the records of fighters. It is reused: `init` and `start` for each battle, `exit` after its result.
 * Special modes have their own `start`, and if needed their own `data` and `unitMgr`.
 */
export abstract class BaseBattleScene extends BattleRoomBase {
  readonly priority = CameraRenderPriority.BATTLE;
  readonly data: BattleSceneData = new BattleSceneData();
  readonly effectMgr: BattleEffectMgr = new BattleEffectMgr(this);
  readonly unitMgr: RoundUnitManager = new RoundUnitManager(this);
  readonly stateMgr: RoundStateMgr = new RoundStateMgr(this);
  readonly skillMgr: RoundSkillMgr = new RoundSkillMgr(this);
  readonly actionMgr: RoundActionMgr = new RoundActionMgr(this);
  uiLayer: RoomHud | null = null;
  /** True if there is no battle or its result has been shown. A skipped or hidden battle ends earlier than that. */
  isFinished = true;
  /** Changes whenever a battle begins or is left. */
  #battle = 0;
  /** True while this room has replaced the other screens. */
  #hasScreen = false;
  #isCovered = false;

  abstract start(): Promise<void>;

  /** Starts a room whose battle is shared by several players, instead of `init` and `start`. */
  join?(info: SharedBattleInfo): void;

  get cutLayer(): Node | null {
    return this.uiLayer?.cutLayer ?? null;
  }

  get isBackOut(): boolean {
    return this.data.param.isBackOut;
  }
  set isBackOut(isBackOut: boolean) {
    this.data.param.isBackOut = isBackOut;
    this.setActive(!isBackOut);
  }

  /** In a series, this is called for the next battle without `exit` for the last one. */
  init(info: BattleInfo, aditionData?: AditionData, onComplete: BattleComplete | null = null): void {
    this.clearStage();
    this.data.runModuleCallBack();
    this.isFinished = false;
    this.data.init(info, aditionData, onComplete);
  }

  /** Called before each record is played. */
  update(record: BattleRecord): void {
    this.uiLayer?.updateCDTime(record.time);
  }

  /** The position at which a unit is shown, for a position in a record. */
  placeOf(_actor: RoundActor, x: number, y: number): Point {
    return { x, y };
  }

  /** Called with each record of a live battle. */
  addReport(record: BattleRecord): void {
    this.data.addReport(record);
    this.actionMgr.addReport(record);
  }

  /** Shows the room with its music, or returns to the other screens. */
  setActive(isActive: boolean): void {
    if (!this.node?.node.parent) return;
    this.effectMgr.setActive(isActive);
    this.camera.setActive(isActive);
    if (this.uiLayer) this.uiLayer.visible = isActive;
    if (isActive) {
      this.camera.updateImmediately();
      this.unitMgr.forEach((actor) => {
        if (!actor.isDie && this.isAlwaysSeen(actor)) actor.visible = true;
      });
    }
    this.holdScreen(isActive);
  }

  setSpeed(rate = 1, absolute = false, forward = true): void {
    const { data } = this;
    if (data.isIgnored) return;
    data.speed = absolute ? rate : data.speed * rate;
    this.timer.setSpeed(data.speed);
    this.unitMgr.setSpeed(1);
    this.effectMgr.setSpeed(1);
    if (forward && !data.isPlayReprot) SHBattleRoomMgr.ins.setSpeed(this.battleType, data.speed);
  }

  restoreSpeed(): void {
    if (!this.isEnd) this.setSpeed(this.data.storedSpeed, true);
  }

  /** Also pauses a live simulation, as the records for a paused room wouldn't be shown. */
  pause(): void {
    this.data.isStop = true;
    SHBattleRoomMgr.ins.pause(this.battleType);
    this.timer.pause();
    this.unitMgr.stop();
    this.effectMgr.stop();
    this.node?.camera.pause();
  }

  resume(): void {
    this.data.isStop = false;
    SHBattleRoomMgr.ins.resume(this.battleType);
    this.timer.resume();
    this.unitMgr.resume();
    if (!this.active) return;
    this.effectMgr.resume();
    this.camera.resume();
  }

  /** Jumps to the last record without showing those before it. */
  skip(): void {
    if (this.isEnd) return;
    this.isEnd = true;
    if (this.data.isQuickBattle) {
      this.actionMgr.timeline.stop();
      this.actionMgr.addReport(this.data.getEnd());
    } else SHBattleRoomMgr.ins.skip(this.battleType);
  }

  /** The attackers give up. */
  finish(): void {
    this.isEnd = true;
    this.timer.stop();
    SHBattleRoomMgr.ins.finish(this.battleType);
  }

  /** Decides the battle without showing it. */
  decideUnseen(): void {
    this.data.start();
    this.actionMgr.addReport(this.data.getEnd());
  }

  exit(): void {
    this.isEnd = this.isFinished = true;
    this.setActive(false);
    this.holdScreen(false);
    this.clearStage();
    this.uiLayer?.exit();
    this.node?.removeSelf();
    this.data.end();
  }

  destroy(): void {
    this.clearStage();
    this.data.dispose();
    this.timer.destroy();
    this.effectMgr.destroy();
    this.unitMgr.destroy();
    this.poolMgr.clearAll();
    this.node?.node.destroy();
    this.uiLayer?.node.destroy();
    this.node = this.uiLayer = null;
  }

  /**
   * Begins a battle in this room, or the next one of a series. Returns a function for use after waiting: it returns
   * false if the room has meanwhile been left or begun another battle.
   */
  protected begin(): () => boolean {
    const battle = ++this.#battle;
    this.isEnd = this.isFinished = false;
    this.timer.reset();
    this.actionMgr.update();
    return () => battle === this.#battle && !this.isFinished;
  }

  /** Covers the room with clouds while it is being built. */
  protected setCovered(isCovered: boolean): void {
    if (this.#isCovered === isCovered) return;
    this.#isCovered = isCovered;
    if (isCovered) App.tips.mapOpen();
    else App.tips.mapClose();
  }

  /** Settles when landscape and figures have loaded, or after a limited time. */
  protected async waitForPictures(): Promise<void> {
    const limit = App.timer.currTimer + LONGEST_LOAD_MS;
    const isLoading = (actor: RoundActor) => actor.visible && !!actor.spine?.isloading;
    // The player can leave the room meanwhile, which removes its view.
    const isIncomplete = () => !!this.node && (this.battleMap.isLoading || this.unitMgr.filter(isLoading).length > 0);
    while (App.timer.currTimer < limit && isIncomplete()) await TimeWaitFor.WaitForFrame(1);
  }

  /** False for units that are only shown while they act. */
  protected isAlwaysSeen({ type }: RoundActor): boolean {
    return type !== BattleUnitType.PARTNER && type !== BattleUnitType.PET && type !== BattleUnitType.DARTS;
  }

  private holdScreen(isHeld: boolean): void {
    if (this.#hasScreen === isHeld) return;
    this.#hasScreen = isHeld;
    const isFree = showOtherScreens(!isHeld);
    if (isHeld) App.audio.playMusicLoop(this.data.battleSettingLO?.music || Sounds.battle);
    else if (isFree) {
      App.audio.stopMusic();
      App.audio.resumeBGM();
    }
  }

  /** Stops everything in the battle: simulation, delays and actors. */
  protected clearStage(): void {
    this.#battle++;
    this.setCovered(false);
    SHBattleRoomMgr.ins.release(this.battleType);
    App.timer.clearAll(this);
    this.setChildTop(null);
    this.effectMgr.exit();
    this.unitMgr.exit();
    this.timer.stop();
    if (!this.node) return;
    App.Tween.clearAll(this.camera.camera);
    this.shakeAnim.clear();
  }
}
