import { stepsPerFrame } from '#battle/modes/stepsPerFrame';
import { wavesOf } from '#battle/sim/darkSingle/DarkSingleMonsterFactoryComp';
import { SHDarkSingleBattleScene } from '#battle/sim/darkSingle/SHDarkSingleBattleScene';
import type { BattleFighterVo } from '#battle/sim/data/BattleInitInfo';
import { BattleType } from '#battle/sim/data/BattleType';
import { SHBattleRoomMgr } from '#battle/sim/rooms/SHBattleRoomMgr';
import type { ReportHandler } from '#battle/sim/scene/SHSceneBase';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import { DarkSingleConfigValueLO } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { DarkSingleMapConfigLO, type DarkSingleMapRow } from '#tables/darkSingle/DarkSingleMapConfigLO';
import { DarkSingleDropMgr } from '../DarkSingleDropMgr';
import { DarkSingleModule } from '../DarkSingleModule';
import { DarkSingleNetCmd } from '../DarkSingleNetCmd';
import type { DarkSingleStageVo } from '../DarkSingleStageVo';

/** For a map with a box whose row names no time. */
const BOX_SECONDS = 60;

/** Drives one attempt: enters it, knows its map and its revives, and brings in the boss. */
@SingletonM
export class DarkSingleBattleMgr extends Listener {
  declare static readonly ins: DarkSingleBattleMgr;
  /** A wave has come. */
  static readonly KILL_MOSTERS_END = 'KILL_MOSTERS_END';

  /** The stage of the running attempt. */
  single: DarkSingleStageVo | null = null;
  mapLO: DarkSingleMapRow | undefined;
  remainReviveTimes = 0;
  /** Whether the boss has been called. */
  isRefresh = false;
  /** Battle time at which the fight with the boss runs out. */
  private bossSummonTime = 0;
  private difficultyChange = 0;

  get isFighting(): boolean {
    return !!this.single;
  }

  /** The time in which the waves of this map must be beaten for its box. */
  get boxSeconds(): number {
    return Number(this.mapLO?.params) || BOX_SECONDS;
  }

  /** The time that is left to beat the boss. It stands still with the battle. */
  get bossTimeLeftMs(): number {
    const scene = this.getRoom();
    return scene ? this.bossSummonTime - scene.execTime : 0;
  }

  async enterDarkSingleBattle(multiple: number, charmIds: readonly number[], stage: DarkSingleStageVo): Promise<void> {
    if (this.isFighting) return;
    const reply = await DarkSingleNetCmd.ins.enter(stage.id, multiple, charmIds);
    if (!reply || this.isFighting) return;
    const info = { ...reply.battleInitInfo, defendVo: {} };
    if (!BattleRoomMgr.ins.enter(info, (isWin = false) => this.exit(isWin))) return;
    this.single = stage;
    this.mapLO = DarkSingleMapConfigLO.get(reply.mapId);
    this.remainReviveTimes = DarkSingleConfigValueLO.LEVEL_REVIVE_TIMES;
    this.difficultyChange = reply.difficultyChange ?? 0;
    DarkSingleDropMgr.ins.cumulativeRewards = [];
  }

  /** Sets the simulation going, with the first wave. */
  createBattleScene(onReport: ReportHandler | null): void {
    const { single, difficultyChange } = this;
    const scene = this.getRoom();
    if (!scene || !single) return;
    scene.timer.fpsRate = stepsPerFrame();
    scene.factory.init({
      monsterLv: single.config.monsterLevel,
      difficultyChange,
      getMapLO: () => this.mapLO,
      updateMonsterCallBack: () => this.updateModel(DarkSingleBattleMgr.KILL_MOSTERS_END),
    });
    scene.action(onReport);
    scene.refreshTimeOut(single.duration);
  }

  /** The simulation, until it has ended. */
  getRoom(): SHDarkSingleBattleScene | undefined {
    const scene = SHBattleRoomMgr.ins.getRoom(BattleType.DARK_SINGLE.name);
    return scene instanceof SHDarkSingleBattleScene ? scene : undefined;
  }

  getWaveCount(): number {
    return this.mapLO ? wavesOf(this.mapLO.monsterGroup).length : 0;
  }

  getIndexMoster(): number {
    return this.getRoom()?.factory.getIndex() ?? -1;
  }

  /** The last wave of the map has come. */
  checkIsLast(): boolean {
    return this.getIndexMoster() >= this.getWaveCount();
  }

  /** The waves of a new map begin. */
  refreshIndex(): void {
    this.getRoom()?.factory.resetIndex();
  }

  bringBoss(boss: BattleFighterVo): void {
    const seconds = this.single?.bossAttackTime ?? 0;
    this.bossSummonTime = (this.getRoom()?.execTime ?? 0) + 1000 * seconds;
    this.getRoom()?.factory.updateDefendVo(boss, seconds);
  }

  private exit(isWin: boolean): void {
    const stageId = this.single?.id ?? 0;
    this.single = null;
    this.mapLO = undefined;
    this.isRefresh = false;
    BattleRoomMgr.ins.clearRoom(BattleType.DARK_SINGLE.name);
    DarkSingleDropMgr.ins.endAttempt();
    DarkSingleModule.ins.onChallengeEnd(isWin, stageId);
  }
}
