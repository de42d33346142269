import type { BattleFighterVo } from '#battle/sim/data/BattleInitInfo';
import { BattleUnitType } from '#battle/sim/data/BattleUnitType';
import { PartnerFollowComp } from '#battle/view/actors/PartnerFollowComp';
import { BattleEvent } from '#battle/view/base/BattleEvent';
import type { RoundActor } from '#battle/view/round/RoundActor';
import { RoundUnitManager } from '#battle/view/round/RoundUnitManager';

/** One player, the companion at his side, and their opponents of the moment. */
export class Battle1vN1v1UnitManager extends RoundUnitManager {
  get companion(): RoundActor | undefined {
    return this.getActorListByType(BattleUnitType.PARTNER).find(({ isAttacker }) => isAttacker);
  }

  /** The companion walks behind the player. */
  leash(): void {
    this.companion?.addActorComponent(PartnerFollowComp).setFollow(this.attackPlayer);
  }

  unleash(): void {
    this.companion?.getActorComponent(PartnerFollowComp)?.stop();
  }

  createBoss(attacker: BattleFighterVo, boss: BattleFighterVo): RoundActor | undefined {
    const actor = this.createFighterOne(boss, this.attackPlayer?.unitId);
    if (actor) this.setTarget(attacker, actor.unitId);
    return actor;
  }

  /** The beaten master stays behind. */
  forgetBoss(): void {
    this.enemyPlayer = null;
  }

  protected override addUnitActor(cls: new () => RoundActor, type: BattleUnitType, id: string): RoundActor {
    const actor = super.addUnitActor(cls, type, id);
    if (type !== BattleUnitType.PLAYER) actor.on(BattleEvent.DIE, this, this.removeActor);
    return actor;
  }
}
