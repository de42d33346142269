import { HeroRing } from '#battle/modes/groups/HeroRing';
import { stepsPerFrame } from '#battle/modes/stepsPerFrame';
import { BattleConst } from '#battle/sim/data/BattleConst';
import type { BattleRecord } from '#battle/sim/data/BattleRecords';
import { BattleType } from '#battle/sim/data/BattleType';
import { UnitState } from '#battle/sim/data/UnitState';
import { SharedBossMirror } from '#battle/sim/sharedBoss/SharedBossMirror';
import type { BattleUnitData } from '#battle/view/actors/BattleUnitData';
import { BattleEvent } from '#battle/view/base/BattleEvent';
import { BattleSceneKind } from '#battle/view/base/BattleSceneKind';
import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import type { SharedBattleInfo } from '#battle/view/room/BattleReport';
import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { BattleSceneData } from '#battle/view/room/BattleSceneData';
import { InitBattleLayerTask } from '#battle/view/room/InitBattleLayerTask';
import { RoundBattleScene } from '#battle/view/room/RoundBattleScene';
import type { RoundActor } from '#battle/view/round/RoundActor';
import type { Point } from '#engine/scene/Node';
import { App } from '#framework/App';
import { randomInt } from '#framework/core/numbers';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { DateUtil } from '#framework/time/DateUtil';
import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { FamousBossModule } from '../FamousBossModule';
import { FamousBossNetCmd } from '../FamousBossNetCmd';
import { BossCamera } from './BossCamera';
import { FamousBossUnitManager } from './FamousBossUnitManager';

/** Time nearly stops while the giant falls, and the ground shakes under him. */
const FALL = { speed: 0.3, ms: 3000, shakeAfterMs: 2200 };
/** After the boss's death the players look at him, and then run all over the place. */
const TRIUMPH = { afterMs: 5000, x: 330, y: 80, speed: 0.3 };

class FamousBossSceneData extends BattleSceneData {
  /** All players fight at the same speed. */
  override get storedSpeed(): number {
    return 1;
  }
}

/**
 * The room of the world boss. It lasts from the server's push until the event ends, whether the player looks at it or
 * not. The fight is that of our own copy; the server says who comes, goes and dies, and how much life the boss has.
 */
export class FamousBossBattleScene extends RoundBattleScene {
  override readonly type = BattleSceneKind.FAMOUS_BOSS;
  override readonly data: BattleSceneData = new FamousBossSceneData();
  override readonly unitMgr: FamousBossUnitManager = new FamousBossUnitManager(this);
  private readonly mirror = new SharedBossMirror();
  private info: SharedBattleInfo | undefined;
  /** What the server has told before the room was ready. */
  private early: BattleRecord[] | null = [];
  private isOver = false;
  /** The boss has fallen before the event's end. */
  isBossBeaten = false;

  static get current(): FamousBossBattleScene | undefined {
    const room = BattleRoomMgr.ins.getBattleRoom(BattleType.FAMOUS_BOSS_PVE.name);
    return room instanceof FamousBossBattleScene ? room : undefined;
  }

  /** Absent while the room is being built. */
  get bossData(): BattleUnitData | undefined {
    return this.unitMgr.boss?.data;
  }

  /** Begins in the background. The event's own scene shows it, as soon as no other fight has the screen. */
  override join(info: SharedBattleInfo): void {
    FamousBossNetCmd.ins.onBattle();
    this.isBackOut = true;
    this.info = info;
    void this.start();
  }

  override async start(): Promise<void> {
    const goesOn = this.begin();
    await InitBattleLayerTask.run(this, null, BossCamera);
    const { info } = this;
    if (!goesOn() || !info) return;
    HeroRing.create(this);
    this.setSpeed(1, true, false);
    this.setActive(!this.isBackOut);
    this.fight(info);
    this.event(BattleEvent.Battle_Begin, this);
  }

  /** Takes a record from the server. */
  override addReport(record: BattleRecord): void {
    if (this.early) {
      this.early.push(record);
      return;
    }
    const { mirror } = this;
    if (record.type === 'JOIN_SCENE') {
      if (record.fighterVo?.playerId && record.fighterVo.units?.length) mirror.joinScene(record.fighterVo);
    } else if (record.type === 'EXIT_SCENE') mirror.exitScene(`${record.playerId}`);
    else {
      if (record.type === 'BOSS_HP' && record.hp > 0) mirror.setBossHp(record.hp);
      if (record.type === 'DEATH') {
        mirror.playerDie(`${this.unitMgr.getActorById(record.owner)?.attached.playerId}`);
      }
      this.actionMgr.addReport(record);
    }
  }

  override placeOf(actor: RoundActor, x: number, y: number): Point {
    return this.unitMgr.crowd.placeOf(actor, x, y);
  }

  /** The layers of scenes and windows stay: the event's own scene stands there. */
  override setActive(isActive: boolean): void {
    if (!this.node?.node.parent) return;
    this.effectMgr.setActive(isActive);
    this.camera.setActive(isActive);
    if (isActive && !this.isOver) this.mirror.resume();
    else this.mirror.pause();
  }

  /** With a player's id, only that player and the boss are seen. */
  showAlone(playerId: Id | null): void {
    this.unitMgr.showAlone(playerId);
  }

  /** The server says that the player stands, and news of it may have been lost with the line. */
  raiseHero(): void {
    const { id } = PlayerModule.ins;
    const fighterVo = this.info?.fighterVos.find(({ playerId }) => isSameId(playerId, id));
    if (!fighterVo || this.early || this.unitMgr.isHere(id)) return;
    this.addReport({ type: 'JOIN_SCENE', owner: null, time: 0, fighterVo });
  }

  /** The event is over, and the boss with it. */
  endBattle(): void {
    this.isOver = true;
    this.mirror.pause();
    const { boss } = this.unitMgr;
    boss?.attrs?.setHP(0);
    if (boss && !boss.isDie) boss.states?.addUnitState(UnitState.DEATH);
  }

  onBossDead(): void {
    this.isBossBeaten = true;
    this.endBattle();
    if (!this.isBackOut) this.slowDown();
    this.timer.once(TRIUMPH.afterMs, this, this.scatter, [true], true);
  }

  override exit(): void {
    this.mirror.clear();
    this.mirror.timer.clearUpdate();
    super.exit();
  }

  private fight(info: SharedBattleInfo): void {
    const defendVo = info.fighterVos.find(({ attack }) => !attack) ?? {};
    const minutes = (FamousBossModule.ins.schedule.endTime - TimerMgr.time) / DateUtil.ONE_MINUE;
    const play = (record: BattleRecord) => {
      // Nobody is shown a result: the event goes on after this fight.
      if (record.type !== 'END') this.actionMgr.addReport(record);
    };
    this.unitMgr.createFighter(defendVo);
    this.mirror.initFamousBoss({ type: info.battleType, seed: info.seed, defendVo }, minutes, play, play);
    this.mirror.timer.fpsRate = stepsPerFrame();
    for (const fighter of info.fighterVos) if (fighter.attack) this.mirror.joinScene(fighter);
    this.sortChildsByY();
    const early = this.early ?? [];
    this.early = null;
    for (const record of early) this.addReport(record);
    this.isBossBeaten ||= !this.unitMgr.boss;
    this.isOver ||= this.isBossBeaten;
    if (this.isBackOut || this.isOver) this.mirror.pause();
    // A player who comes after the boss's death finds the others all over the place.
    if (this.isOver) this.scatter(false);
  }

  private slowDown(): void {
    this.setSpeed(FALL.speed, true, false);
    App.timer.once(FALL.shakeAfterMs, this, () => {
      if (this.isEnd) return;
      this.shakeAnim.initBase(2, 12, 0, 30);
      this.shakeAnim.launch();
    });
    App.timer.once(FALL.ms, this, () => {
      if (!this.isEnd) this.setSpeed(1, true, false);
    });
  }

  private scatter(isRunning: boolean): void {
    for (const actor of this.unitMgr.filter(({ isAttacker, isDie }) => isAttacker && !isDie)) {
      const place = {
        x: randomInt(-TRIUMPH.x, TRIUMPH.x),
        y: BattleConst.Y + randomInt(-TRIUMPH.y, TRIUMPH.y),
      };
      actor.playSkillEnd();
      if (isRunning) this.runTo(actor, place);
      else actor.pos(place.x, place.y);
    }
    this.sortChildsByY();
  }

  private runTo(actor: RoundActor, { x, y }: Point): void {
    const ms = Math.hypot(x - actor.x, y - actor.y) / TRIUMPH.speed;
    actor.facing?.faceRight(x > actor.x);
    actor.spine?.playAnim(RoleAnimName.RUN);
    actor.mover?.moveTo(x, y, ms);
    const arrive = () => {
      actor.spine?.playStand();
      this.sortUnit();
    };
    this.timer.once(ms, actor, arrive);
  }
}
