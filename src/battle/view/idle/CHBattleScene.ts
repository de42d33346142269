import { CameraRenderPriority } from '#engine/camera/CameraRenderPriority';
import type { BattleRecord, IdleInitRecord } from '../../sim/data/BattleRecords';
import { BattleType } from '../../sim/data/BattleType';
import type { RoomData } from '../base/BattleRoom';
import { BattleRoomBase } from '../base/BattleRoomBase';
import { BattleSceneKind } from '../base/BattleSceneKind';
import { BattleEffectMgr } from '../effects/BattleEffectMgr';
import { CHActionMgr } from './CHActionMgr';
import { CHInitBattleLayerTask } from './CHInitBattleLayerTask';
import { CHSkillMgr } from './CHSkillMgr';
import { CHStateMgr } from './CHStateMgr';
import { CHUnitMgr } from './CHUnitMgr';

/** The room of the idle battle. It is created once, and has no end, no HUD and only the normal speed. */
export class CHBattleScene extends BattleRoomBase {
  readonly type = BattleSceneKind.HANG;
  readonly priority = CameraRenderPriority.HANG_BATTLE;
  readonly data: RoomData = { speed: 1, battleType: BattleType.HANG_MONSTER.name };
  readonly isBackOut = false;
  readonly cutLayer = null;
  readonly effectMgr: BattleEffectMgr = new BattleEffectMgr(this);
  readonly unitMgr: CHUnitMgr = new CHUnitMgr(this);
  readonly stateMgr: CHStateMgr = new CHStateMgr(this);
  readonly skillMgr = new CHSkillMgr();
  readonly actionMgr: CHActionMgr = new CHActionMgr(this);

  /** Records can be played when this has settled. */
  async start(fighters: IdleInitRecord | null): Promise<void> {
    this.timer.resume();
    await CHInitBattleLayerTask.run(this, fighters);
    this.unitMgr.createUnit(fighters?.mainRole);
    this.unitMgr.createUnit(fighters?.partner);
    this.camera.updateImmediately();
    this.isEnd = false;
  }

  pushAction(record: BattleRecord): void {
    this.actionMgr.playAction(record);
  }

  pause(): void {
    this.timer.pause();
  }

  resume(): void {
    this.timer.resume();
  }

  /** While it is hidden, the battle goes on without effects and numbers. */
  setActive(isActive: boolean): void {
    if (!this.node || isActive === this.active) return;
    this.effectMgr.setActive(isActive);
    this.camera.setActive(isActive);
  }

  setSpeed(): void {}

  restoreSpeed(): void {}

  exit(): void {
    this.isEnd = true;
    this.unitMgr.exit();
    this.effectMgr.exit();
    this.timer.pause();
  }
}
