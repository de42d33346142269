import { BattleUnitType } from '#battle/sim/data/BattleUnitType';
import { BattleEvent } from '#battle/view/base/BattleEvent';
import { DropWin } from '#battle/view/drops/DropWin';
import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import type { RoundActor } from '#battle/view/round/RoundActor';
import { RoundUnitManager } from '#battle/view/round/RoundUnitManager';
import { App } from '#framework/App';
import { DarkSingleConfigValueLO } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { DarkSingleDropMgr } from '../DarkSingleDropMgr';
import { DarkSingleNetCmd } from '../DarkSingleNetCmd';
import { DarkSingleBattleMgr } from './DarkSingleBattleMgr';
import type { DSBattleScene } from './DSBattleScene';

/** One of the hero's own skills may bring him back in the instant of his fall. */
const SELF_REVIVAL_FRAMES = 3;

/** Watches the deaths of an attempt: monsters pay, and the hero may rise again. */
export class DarkSingleUnitManager extends RoundUnitManager {
  declare room: DSBattleScene;

  checkAllMonsterDie(): boolean {
    return this.filter((actor) => !actor.isAttacker).length === 0;
  }

  getBossActor(): RoundActor | null {
    return this.getActorListByType(BattleUnitType.BOSS)[0] ?? null;
  }

  /** A companion who has come for a cast would stand there until the next map, waiting for its release. */
  dismissCompanions(): void {
    for (const actor of this.getActorListByType(BattleUnitType.PARTNER)) {
      if (!actor.visible) continue;
      actor.playSkillEnd();
      actor.spine?.playAnim(RoleAnimName.PARTNER_LEAVE, false);
      actor.timer.once(actor.spine?.getAnimTime(RoleAnimName.PARTNER_LEAVE) ?? 0, actor, () => {
        actor.visible = false;
      });
    }
  }

  protected override addUnitActor(cls: new () => RoundActor, type: BattleUnitType, id: string): RoundActor {
    const actor = super.addUnitActor(cls, type, id);
    actor.on(BattleEvent.BEFORE_DIE, this, this.onBeforeDie);
    actor.on(BattleEvent.DIE, this, this.onDie);
    return actor;
  }

  private onBeforeDie(actor: RoundActor): void {
    if (actor === this.attackPlayer) App.timer.frameOnce(SELF_REVIVAL_FRAMES, this.room, () => this.offerRevival());
    else if (!actor.isAttacker) void this.collect(actor);
  }

  private onDie(actor: RoundActor): void {
    if (actor.isAttacker || this.room.isEnd) return;
    this.removeActor(actor);
    void this.room.advance();
  }

  private offerRevival(): void {
    const { room } = this;
    const driver = DarkSingleBattleMgr.ins;
    const scene = driver.getRoom();
    // A hero who falls together with the boss has won.
    if (!this.attackPlayer?.isDie || !scene || scene.checkEnd()) return;
    if (driver.remainReviveTimes <= 0) {
      room.skip();
      return;
    }
    const all = DarkSingleConfigValueLO.LEVEL_REVIVE_TIMES;
    room.pause();
    room.ask(`是否复活？(${all - driver.remainReviveTimes}/${all})`, '复活', '取消', () => {
      driver.remainReviveTimes--;
      scene.revive();
      room.resume();
      void room.advance();
    });
  }

  private async collect({ x, y, type }: RoundActor): Promise<void> {
    const { room } = this;
    const { progressView, sideInfoView, enemyInfoView } = room.hud;
    if (type === BattleUnitType.BOSS) enemyInfoView.stopCountDown();
    const reply = await room.during(DarkSingleNetCmd.ins.killMonster(type === BattleUnitType.MONSTER_BOSS));
    if (!reply) return;
    const { items, energyItems } = DarkSingleDropMgr.ins.transformItemsByServer(reply);
    DropWin.drop(room, { x, y }, items);
    progressView.addProgress(reply.addProgress ?? 0);
    if (!progressView.isMax) {
      sideInfoView.addInfo(items);
      await room.during(Promise.all(energyItems.map((item) => DropWin.addItem(room, { x, y }, item))));
    }
    progressView.fill();
    void room.advance();
  }
}
