import { stepsPerFrame } from '#battle/modes/stepsPerFrame';
import type { BattleFighterVo, BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { SHBattleMoleType } from '#battle/sim/data/SHBattleMode';
import { SH1vN1v1BattleScene } from '#battle/sim/rooms/SH1vN1v1BattleScene';
import { SHBattleRoomMgr } from '#battle/sim/rooms/SHBattleRoomMgr';
import type { ReportHandler } from '#battle/sim/scene/SHSceneBase';
import type { AditionData } from '#battle/view/results/BaseBattleResultConfig';
import type { BattleComplete, BattleInfo } from '#battle/view/room/BattleReport';
import { BattleSceneData } from '#battle/view/room/BattleSceneData';

/** A wave and its master are always fought live, at one speed, and with anger skills that come by themselves. */
export class Battle1vN1v1SceneData extends BattleSceneData {
  /** Called when the monsters of the wave are beaten. */
  onWavesOver: (() => void) | null = null;

  override get model(): SHBattleMoleType {
    return this.scene?.battleMode.battleMoleType ?? SHBattleMoleType._1VN;
  }

  override get storedSpeed(): number {
    return 1;
  }

  override get hasAngerChoice(): boolean {
    return false;
  }

  override get isIgnored(): boolean {
    return false;
  }

  get info(): BattleInitInfo | undefined {
    return this.resultCfg?.reprot?.battleInitInfo;
  }

  override init(info: BattleInfo, aditionData?: AditionData, battleComplete: BattleComplete | null = null): void {
    this.takeBattle(info, aditionData, battleComplete);
    this.needRequestUploadBattleResult = true;
    SHBattleRoomMgr.ins.enter(this.info ?? null);
  }

  override start(onReport: ReportHandler | null = null): void {
    const { scene } = this;
    scene?.startWaves(onReport, () => this.onWavesOver?.());
    if (scene) scene.timer.fpsRate = stepsPerFrame();
  }

  startDuel(place: readonly [number, number], boss: BattleFighterVo): void {
    this.scene?.action1v1(place, boss);
  }

  /** The fighter stays as the last wave has left him. */
  next(info: BattleInitInfo, battleComplete: BattleComplete): void {
    this.takeBattle(info, null, battleComplete);
    this.scene?.next(info);
  }

  private get scene(): SH1vN1v1BattleScene | undefined {
    const scene = SHBattleRoomMgr.ins.getRoom(this.battleType);
    return scene instanceof SH1vN1v1BattleScene ? scene : undefined;
  }
}
