import { BattleConst } from '#battle/sim/data/BattleConst';
import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { BattleEvent } from '#battle/view/base/BattleEvent';
import { BattleSceneKind } from '#battle/view/base/BattleSceneKind';
import { BuiltInEffect } from '#battle/view/base/BuiltInEffect';
import { BattleCameraMode } from '#battle/view/camera/BattleCameraMode';
import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import type { AditionData } from '#battle/view/results/BaseBattleResultConfig';
import type { BattleComplete, BattleInfo } from '#battle/view/room/BattleReport';
import { RoundBattleScene } from '#battle/view/room/RoundBattleScene';
import type { RoundActor } from '#battle/view/round/RoundActor';
import { DarkSingleBossComingWin } from '#features/darkSingle/battle/hud/DarkSingleBossComingWin';
import { App } from '#framework/App';
import { Sounds } from '#framework/audio/Sounds';
import { closeGiveUpQuestion } from './askToGiveUp';
import { Battle1vN1v1SceneData } from './Battle1vN1v1SceneData';
import { Battle1vN1v1UIRoom } from './Battle1vN1v1UIRoom';
import { Battle1vN1v1UnitManager } from './Battle1vN1v1UnitManager';

/** The master waits this far beyond the distance of a duel. */
const WAY_TO_BOSS = 2500;
const SPRINT_MS = 1000;
const LANDING_MS = 233;
/** The last blow may still be on its way when the monsters are down. */
const LONGEST_LAST_BLOW_MS = 2000;
const LOOK_MS = 300;
const CAMERA_UNITS_PER_MS = 0.5;

/** Monsters first, then their master in a duel. After a victory the next wave comes in the same room. */
export class Battle1vN1v1BattleScene extends RoundBattleScene {
  override readonly type: BattleSceneKind = BattleSceneKind._1vN_1v1;
  override readonly data: Battle1vN1v1SceneData = new Battle1vN1v1SceneData();
  override readonly unitMgr: Battle1vN1v1UnitManager = new Battle1vN1v1UnitManager(this);
  protected override readonly hudClass = Battle1vN1v1UIRoom;
  /** Whether the player has ended the run. */
  isSkipped = false;
  private startedAt = 0;
  private goesOn: () => boolean = () => false;

  /** The time of the whole run. */
  get elapsedMs(): number {
    return App.timer.currTimer - this.startedAt;
  }

  override init(info: BattleInfo, aditionData?: AditionData, onComplete: BattleComplete | null = null): void {
    super.init(info, aditionData, onComplete);
    this.isSkipped = false;
    this.startedAt = App.timer.currTimer;
    this.data.onWavesOver = () => void this.startDuel();
  }

  /** The next wave begins where the last duel was won. */
  async next(info: BattleInitInfo, onComplete: BattleComplete): Promise<void> {
    const { unitMgr } = this;
    const goesOn = this.begin();
    this.data.next(info, onComplete);
    unitMgr.forgetBoss();
    this.hud.updateRoom(this);
    if (!this.isBackOut) await this.glideBack();
    if (!goesOn()) return;
    this.camera.resume();
    unitMgr.leash();
    unitMgr.companion?.spine?.playAnimOnEndRunStand(RoleAnimName.PARTNER_ENTER);
    this.hud.upShowBtn();
    this.data.start((record) => this.addReport(record));
    this.setSpeed(1, true);
    this.event(BattleEvent.Battle_Begin, this);
  }

  override skip(): void {
    if (!this.isEnd) this.isSkipped = true;
    super.skip();
  }

  override setActive(isActive: boolean): void {
    if (!isActive) closeGiveUpQuestion();
    super.setActive(isActive);
  }

  override exit(): void {
    DarkSingleBossComingWin.closeUI();
    super.exit();
  }

  protected override begin(): () => boolean {
    this.goesOn = super.begin();
    return this.goesOn;
  }

  protected override createActors(): void {
    this.unitMgr.createFighterOne(this.data.info?.attackerVo);
    this.unitMgr.leash();
    this.sortChildsByY();
  }

  protected override async playEntrance(): Promise<void> {
    if (this.active) App.audio.playEffect(Sounds.battle_gs);
    await this.uiLayer?.showAnim();
  }

  private get hud(): Battle1vN1v1UIRoom {
    if (!(this.uiLayer instanceof Battle1vN1v1UIRoom)) throw new Error('The trial has no HUD before its start');
    return this.uiLayer;
  }

  private async startDuel(): Promise<void> {
    const { goesOn, unitMgr, data } = this;
    const { info } = data;
    const isOver = () => this.isEnd || !goesOn();
    const hero = unitMgr.attackPlayer;
    if (!info || !hero) return;
    if (!this.isBackOut) {
      this.camera.pause();
      void DarkSingleBossComingWin.play(Number(info.defendVo.monsterId));
      await this.dismissCompanion();
      if (isOver()) return;
    }
    unitMgr.unleash();
    const boss = unitMgr.createBoss(info.attackerVo, info.defendVo);
    if (!boss) return;
    boss.data.initPoint.setTo(hero.x + BattleConst.midDis + WAY_TO_BOSS, BattleConst.Y);
    boss.pos(boss.data.initPoint.x, BattleConst.Y);
    boss.facing?.faceRight(false);
    if (!this.isBackOut) await this.sprintTo(boss, hero);
    if (isOver()) return;
    hero.pos(boss.x - BattleConst.midDis, BattleConst.Y);
    hero.facing?.faceRight(true);
    this.hud.upShowBoss();
    data.startDuel([hero.x, hero.y], info.defendVo);
    // No record reports that he can use all his martial arts again.
    for (const art of hero.skillMap.values()) art.nextPlayTime = 0;
    this.camera.resume();
  }

  private async dismissCompanion(): Promise<void> {
    const { companion } = this.unitMgr;
    this.unitMgr.unleash();
    if (!companion?.visible) return;
    companion.spine?.playAnim(RoleAnimName.PARTNER_LEAVE, false);
    await this.timer.WaitForMS(companion.spine?.getAnimTime(RoleAnimName.PARTNER_LEAVE) ?? 0);
    companion.visible = false;
  }

  private async sprintTo(boss: RoundActor, hero: RoundActor): Promise<void> {
    for (let waited = 0; waited < LONGEST_LAST_BLOW_MS && !hero.spine?.isPlayIdle(); waited += LOOK_MS) {
      await this.timer.WaitForMS(LOOK_MS);
    }
    this.camera.switchCamera(BattleCameraMode._1VN);
    hero.facing?.faceRight(true);
    this.effectMgr.playEffectById(hero, BuiltInEffect.WEIYI_PROCEED);
    hero.spine?.playAnim(RoleAnimName.PLAYER_MOVE);
    hero.mover?.moveTo(boss.x - BattleConst.midDis, BattleConst.Y, SPRINT_MS);
    await this.timer.WaitForMS(SPRINT_MS);
    hero.spine?.playStand();
    await this.timer.WaitForMS(LANDING_MS);
  }

  /** The camera glides from between the duellists to ahead of the player. */
  private async glideBack(): Promise<void> {
    const { camera } = this;
    const x = (this.unitMgr.attackPlayer?.x ?? camera.x) + camera.horizontalOffset;
    camera.pause();
    await new Promise<void>((resolve) => {
      App.Tween.to(camera.node, { x }, Math.abs(x - camera.x) / CAMERA_UNITS_PER_MS, null, resolve);
    });
  }
}
