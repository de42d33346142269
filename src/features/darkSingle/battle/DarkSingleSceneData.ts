import { SHBattleMoleType } from '#battle/sim/data/SHBattleMode';
import { SHBattleRoomMgr } from '#battle/sim/rooms/SHBattleRoomMgr';
import type { ReportHandler } from '#battle/sim/scene/SHSceneBase';
import type { AditionData } from '#battle/view/results/BaseBattleResultConfig';
import type { BattleComplete, BattleInfo } from '#battle/view/room/BattleReport';
import { BattleSceneData } from '#battle/view/room/BattleSceneData';
import { DarkSingleBattleMgr } from './DarkSingleBattleMgr';

/**
 * An attempt is always fought live, at one speed, and with an anger skill that comes by itself. It keeps no records,
 * and its result is not uploaded.
 */
export class DarkSingleSceneData extends BattleSceneData {
  override get model(): SHBattleMoleType {
    return SHBattleMoleType._1VN;
  }

  override get storedSpeed(): number {
    return 1;
  }

  override get hasAngerChoice(): boolean {
    return false;
  }

  /** The server must hear of every kill. */
  override get isIgnored(): boolean {
    return false;
  }

  override init(info: BattleInfo, aditionData?: AditionData, battleComplete: BattleComplete | null = null): void {
    this.takeBattle(info, aditionData, battleComplete);
    SHBattleRoomMgr.ins.enter(this.resultCfg?.reprot?.battleInitInfo ?? null);
  }

  override start(onReport: ReportHandler | null = null): void {
    DarkSingleBattleMgr.ins.createBattleScene(onReport);
  }

  override addReport(): void {}
}
