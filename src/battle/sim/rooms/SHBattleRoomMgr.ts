import { hostConsole } from '#framework/core/hostConsole';
import { Pool } from '#framework/core/Pool';
import { onSimReset } from '../core/simReset';
import { SHDarkSingleBattleScene } from '../darkSingle/SHDarkSingleBattleScene';
import type { BattleInitInfo } from '../data/BattleInitInfo';
import type { BattleRecordVo, IdleInitRecord } from '../data/BattleRecords';
import { BattleType } from '../data/BattleType';
import { type NameOf, names } from '../data/names';
import { SHBattleScene } from '../scene/SHBattleScene';
import type { ReportHandler } from '../scene/SHSceneBase';
import { SH1vN1v1BattleScene } from './SH1vN1v1BattleScene';
import { SHNvNBattleScene } from './SHNvNBattleScene';

export const SHRoomResult = names('SUCCESS', 'PARAM_EMPTY', 'ROOM_EMPTY');
export type SHRoomResult = NameOf<typeof SHRoomResult>;

const SCENE_CLASSES: Readonly<Record<string, new () => SHBattleScene>> = {
  NVN: SHNvNBattleScene,
  [BattleType.DARK_SINGLE.name]: SHDarkSingleBattleScene,
  [BattleType.DHARMA.name]: SH1vN1v1BattleScene,
  [BattleType.EVIL_VALLEY.name]: SHNvNBattleScene,
  [BattleType.TEAM_DUNGEON.name]: SHNvNBattleScene,
};

/** The scene's class by the kind of battle. Battles with lists of fighters always get the one for groups. */
export function sceneClassOf({ type, attackerList, defenderList }: BattleInitInfo): new () => SHBattleScene {
  return SCENE_CLASSES[type] ?? (attackerList?.length || defenderList?.length ? SHNvNBattleScene : SHBattleScene);
}

/** The running simulations, at most one of each kind of battle. */
export class SHBattleRoomMgr {
  static readonly ins = new SHBattleRoomMgr();

  private readonly scenes = new Map<string, SHBattleScene>();
  private pool = new Pool();

  constructor() {
    onSimReset(() => {
      this.scenes.clear();
      this.pool = new Pool();
    });
  }

  /** Prepares a battle, which `getRoom` then returns. Refused if one of this kind is running. */
  enter(info: BattleInitInfo | null, onReport: ReportHandler | null = null): IdleInitRecord | null {
    if (!info || this.scenes.has(info.type)) return null;
    const scene = this.pool.get(sceneClassOf(info));
    const first = scene.initData(info, onReport, (ended) => this.complete(ended));
    this.scenes.set(info.type, scene);
    return first;
  }

  /** Null if a battle of this kind is running. */
  quickBattle(info: BattleInitInfo): BattleRecordVo | null {
    if (this.scenes.has(info.type)) return null;
    this.enter(info);
    return this.getRoom(info.type)?.quickBattle() ?? null;
  }

  getRoom(battleType: string): SHBattleScene | undefined {
    return this.scenes.get(battleType);
  }

  skip(battleType: string): SHRoomResult {
    return this.ask(battleType, (scene) => scene.skip());
  }

  setSpeed(battleType: string, speed: number): SHRoomResult {
    return this.ask(battleType, (scene) => scene.setSpeed(speed));
  }

  pause(battleType: string): SHRoomResult {
    return this.ask(battleType, (scene) => scene.pause());
  }

  resume(battleType: string): SHRoomResult {
    return this.ask(battleType, (scene) => scene.resume());
  }

  finish(battleType: string): SHRoomResult {
    return this.ask(battleType, (scene) => scene.finish());
  }

  /** Allows the next battle of this kind. No further record is reported. */
  release(battleType: string): void {
    this.getRoom(battleType)?.abandon();
  }

  actionAngerSkill(battleType: string): SHRoomResult {
    const scene = this.getRoom(battleType);
    scene?.actionAngerSkill();
    return scene ? SHRoomResult.SUCCESS : SHRoomResult.ROOM_EMPTY;
  }

  private ask(battleType: string, act: (scene: SHBattleScene) => void): SHRoomResult {
    const scene = this.getRoom(battleType);
    if (!scene) return SHRoomResult.PARAM_EMPTY;
    act(scene);
    return SHRoomResult.SUCCESS;
  }

  private complete(scene: SHBattleScene | null): void {
    if (!scene) {
      hostConsole.warn('客户端战斗数据层：谁呀传了空的战斗结束');
      return;
    }
    this.scenes.delete(scene.type);
    scene.active = false;
    this.pool.recover(scene);
  }
}
