import { BufferAsset } from '#engine/assets/BufferAsset';
import { JsonAsset } from '#engine/assets/JsonAsset';
import { App } from '#framework/App';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { offered } from '#model/lateModel';
import { RewardShowModule } from '#model/rewardShow/RewardShowModule';
import { HangBattleMgr } from '../../modes/hang/HangBattleMgr';
import { BattleMsg } from '../../net/BattleMsg';
import { BattleConst } from '../../sim/data/BattleConst';
import type { BattleRecord } from '../../sim/data/BattleRecords';
import { BattleType } from '../../sim/data/BattleType';
import { SHBattleRoomMgr, SHRoomResult } from '../../sim/rooms/SHBattleRoomMgr';
import type { AditionData } from '../results/BaseBattleResultConfig';
import type { BaseBattleScene } from './BaseBattleScene';
import type { BattleParam } from './BattleParam';
import {
  type BattleComplete,
  type BattleInfo,
  battleTypeOf,
  decodeBytes,
  isReport,
  type SharedBattleInfo,
  unpackReport,
} from './BattleReport';
import { refreshGuideSoon } from './neighbours';

declare module '#model/lateModel' {
  interface Managers {
    BattleRoomMgr: BattleRoomMgr;
  }
}

export type RoomClass = new () => BaseBattleScene;

interface Landscape {
  mapId: string;
  effectURL: string;
}

/** Starts all battles. It keeps a room for each kind, and knows which one is shown. */
@offered('BattleRoomMgr')
@SingletonM
export class BattleRoomMgr extends Listener {
  declare static readonly ins: BattleRoomMgr;
  /** Sent when a running battle has gone to the background. */
  static readonly BACK_OUT = 'BACK_OUT';
  /** The room registered under this name is used for all kinds without their own. */
  static readonly ANY_OTHER = 'default';

  readonly rooms = new Map<string, BaseBattleScene>();
  /** The last battle, only kept in debug builds. */
  tmpReport: BattleInfo | null = null;
  private readonly roomClasses = new Map<string, RoomClass>();
  private readonly landscapes = new Map<string, () => Landscape | undefined>();
  private readonly maps: ((isFree: boolean) => void)[] = [];
  private currentScene: BaseBattleScene | undefined;
  /** Rooms entered in this frame, which start with the next one. */
  private readonly waiting = new Set<BaseBattleScene>();

  get isFighting(): boolean {
    return !!this.currentScene;
  }

  /** Called by the contribution of the feature whose battles need this room. */
  registerRoom(battleType: string, cls: RoomClass): void {
    const other = this.roomClasses.get(battleType);
    if (other) throw new Error(`Battles of ${battleType} have two rooms: ${other.name} and ${cls.name}`);
    this.roomClasses.set(battleType, cls);
  }

  getSceneCls(battleType: string): RoomClass {
    const cls = this.roomClasses.get(battleType) ?? this.roomClasses.get(BattleRoomMgr.ANY_OTHER);
    if (!cls) throw new Error(`Battles of ${battleType} have no room: the contributions have not registered`);
    return cls;
  }

  /** For kinds of battles with different landscapes. The function is called for each battle. */
  registerLandscape(battleType: string, landscape: () => Landscape | undefined): void {
    this.landscapes.set(battleType, landscape);
  }

  getLandscape(battleType: string): Landscape | undefined {
    return this.landscapes.get(battleType)?.();
  }

  /** For maps that a feature draws itself. The function is called when a battle covers the screen, and after it. */
  registerMap(setFree: (isFree: boolean) => void): void {
    this.maps.push(setFree);
  }

  showMaps(isFree: boolean): void {
    for (const setFree of this.maps) setFree(isFree);
  }

  getBattleRoom(battleType: string): BaseBattleScene | undefined {
    return this.rooms.get(battleType);
  }

  /** The room that is shown. */
  getCurrentScene(): BaseBattleScene | undefined {
    return this.currentScene;
  }

  /**
   * True until the result is shown, also while waiting for the server. During this time `enter` refuses this kind of
   * battle, and returns the data of the running one.
   */
  isRunning(battleType: string): boolean {
    const room = this.rooms.get(battleType);
    return !!room && (!room.isFinished || this.waiting.has(room));
  }

  /** The room starts with the next frame, so the caller can still change the returned flags. */
  enter(
    info: BattleInfo | null | undefined,
    onComplete: BattleComplete | null = null,
    aditionData?: AditionData,
    isReplay = false,
  ): BattleParam | null {
    if (!info || typeof info !== 'object') return refuse('找不到战斗信息!');
    try {
      if (isReport(info)) unpackReport(info);
    } catch (error) {
      App.log.warn('战报已损坏', error);
      return refuse('战报已损坏');
    }
    this.keepForDebug(info);
    const type = battleTypeOf(info);
    if (!type) return refuse('找不到战斗类型!');
    const isRunning = this.isRunning(type);
    const room = this.rooms.get(type) ?? this.createRoom(type);
    const { param } = room.data;
    if (isRunning) {
      App.tips.toast('正在战斗中');
      return param;
    }
    param.ignore = false;
    param.isReplayReport = isReplay;
    this.waiting.add(room);
    const init = () => {
      // Set again, as a result that has closed meanwhile has reset the flags.
      param.isReplayReport = isReplay;
      room.init(info, aditionData, onComplete);
    };
    this.timer.frameOnce(1, this, () => void this.startRoom(type, room, init));
    return param;
  }

  /** False if nothing could be played. Then `onComplete` is never called. */
  async playByUrl(address: string, onComplete?: BattleComplete | null, aditionData?: AditionData): Promise<boolean> {
    if (!address) {
      App.log.warn('战报地址为空');
      return false;
    }
    const file = await App.loader.loadRemote(address);
    if (!(file instanceof BufferAsset)) {
      App.tips.toast(file ? '战报已损坏' : '战报已过期');
      return false;
    }
    let report: BattleInfo | null;
    try {
      report = decodeBytes(file.buffer) as BattleInfo | null;
    } catch {
      App.tips.toast('战报已损坏');
      return false;
    }
    if (!report) {
      App.tips.toast('战报已丢失');
      return false;
    }
    const isFree = !this.isRunning(battleTypeOf(report) ?? '');
    return !!this.enter(report, onComplete, aditionData, true) && isFree;
  }

  async playByLocalUrl(path: string, onComplete?: BattleComplete | null, aditionData?: AditionData): Promise<void> {
    const report = path ? ((await App.loader.loadOne(path, JsonAsset))?.imlp().json as BattleInfo | undefined) : null;
    if (report) {
      this.enter(report, onComplete, aditionData, true);
      return;
    }
    onComplete?.();
    if (path) App.tips.toast('战报已过期');
    else App.log.warn('战报地址为空');
  }

  /** Called when the server lets the player join a shared battle. */
  pushBattleInitInfo(info: SharedBattleInfo | null): void {
    if (!info || this.rooms.has(info.battleType)) return;
    this.createRoom(info.battleType).join?.(info);
  }

  /** Only the battle against the world boss is shared. The record of a player who leaves doesn't name its kind. */
  pushPushBattleReport(record: BattleRecord): void {
    this.rooms.get(record.battleType ?? BattleType.FAMOUS_BOSS_PVE.name)?.addReport(record);
  }

  skip(battleType: string): void {
    this.rooms.get(battleType)?.skip();
  }

  /** The speed level is also kept for later battles. */
  setSpeedType(battleType: string, level: number): void {
    ClientDataModule.ins.setValue(BattleConst.ADD_SPEED_KEY, level);
    this.rooms.get(battleType)?.setSpeed(BattleConst.getSpeedRate(level) ?? 1, true);
    this.updateModel(BattleMsg.ADD_SPEED);
  }

  actionAngerSkill(battleType: string): void {
    if (SHBattleRoomMgr.ins.actionAngerSkill(battleType) === SHRoomResult.SUCCESS) this.updateModel(BattleMsg.ANGER);
  }

  /** Pauses the simulation, but not what is already being shown. */
  pause(battleType: string): void {
    SHBattleRoomMgr.ins.pause(battleType);
  }

  resume(battleType: string): void {
    SHBattleRoomMgr.ins.resume(battleType);
  }

  /** The attackers give up. */
  finish(battleType: string): void {
    const room = this.rooms.get(battleType);
    this.pause(battleType);
    this.leaveScreen(room);
    room?.finish();
    this.updateModel(BattleMsg.FINISH);
  }

  /** Called when the battle is decided. Shows its result once, and the room exits when that closes. */
  finishBattle(battleType: string): void {
    const room = this.rooms.get(battleType);
    if (!room || room.isFinished || room.type.endsItself) return;
    room.isEnd = room.isFinished = true;
    const { resultCfg, moduleObj, param } = room.data;
    // A result that closes late must not end the room's next battle.
    const close = () => room.isFinished && this.exitRoom(battleType);
    if (resultCfg) resultCfg.runResult(close, moduleObj, param);
    else close();
  }

  /** Shows a battle from the background. One that is still loading is shown when it is ready. */
  show(battleType: string): void {
    const room = this.rooms.get(battleType);
    if (!room || room.isEnd || room.active) return;
    this.takeScreen(room);
    room.isBackOut = false;
    room.restoreSpeed();
    refreshGuideSoon();
  }

  /** Continues the battle in the background. */
  hide(battleType: string): void {
    const room = this.rooms.get(battleType);
    if (!room || (room !== this.currentScene && !room.active)) return;
    this.leaveScreen(room);
    room.isBackOut = true;
    this.updateModel(BattleRoomMgr.BACK_OUT);
    App.gui.closeUI(room.data.resultCfg?.belongToScene);
    refreshGuideSoon();
  }

  /** Ends everything in the room and releases its data. */
  clearRoom(battleType: string): void {
    const room = this.rooms.get(battleType);
    if (!room) return;
    this.rooms.delete(battleType);
    this.waiting.delete(room);
    this.leaveScreen(room);
    room.exit();
    room.destroy();
    this.updateModel(BattleMsg.FINISH);
  }

  private createRoom(battleType: string): BaseBattleScene {
    const room = new (this.getSceneCls(battleType))();
    room.data.battleType = battleType;
    this.rooms.set(battleType, room);
    return room;
  }

  private async startRoom(battleType: string, room: BaseBattleScene, init: () => void): Promise<void> {
    if (!this.waiting.delete(room)) return;
    try {
      init();
      if (room.data.isIgnored) {
        room.decideUnseen();
        return;
      }
      if (!room.isBackOut) this.takeScreen(room);
      else if (room === this.currentScene) this.leaveScreen(room);
      await room.start();
    } catch (error) {
      // Reports come from outside, and an invalid one must not block the screen.
      App.log.error(`A battle of ${battleType} could not start`, error);
      App.tips.toast('战报已损坏');
      room.data.param.reset();
      this.exitRoom(battleType);
    }
  }

  private exitRoom(battleType: string): void {
    const room = this.rooms.get(battleType);
    if (room) {
      this.leaveScreen(room);
      this.keepForDebug(room.data.resultCfg?.reprot);
      room.exit();
    } else App.log.warn('战斗场景已经移除了');
    this.updateModel(BattleMsg.FINISH);
  }

  /** Only one battle can be shown, so the one before goes on in the background. */
  private takeScreen(room: BaseBattleScene): void {
    const before = this.currentScene;
    this.currentScene = room;
    if (before && before !== room) before.isBackOut = true;
    // The idle battle goes on, but isn't drawn below another battle.
    HangBattleMgr.ins.setActive(false);
    RewardShowModule.Pause();
  }

  private leaveScreen(room: BaseBattleScene | undefined): void {
    if (room === this.currentScene) this.currentScene = undefined;
    if (this.currentScene) return;
    HangBattleMgr.ins.resume();
    RewardShowModule.Resume();
  }

  private keepForDebug(info: BattleInfo | null | undefined): void {
    if (!info || !App.config?.isDebug) return;
    this.tmpReport = info;
    if (BattleConst.LOG) App.log.log(JSON.stringify(info));
  }
}

function refuse(reason: string): null {
  App.tips.toast(reason);
  return null;
}
