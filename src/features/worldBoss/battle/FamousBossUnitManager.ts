import { BattleConst } from '#battle/sim/data/BattleConst';
import type { BattleFighterVo, BattleUnitVo } from '#battle/sim/data/BattleInitInfo';
import { BattleUnitType } from '#battle/sim/data/BattleUnitType';
import { UnitState } from '#battle/sim/data/UnitState';
import { BattleEvent } from '#battle/view/base/BattleEvent';
import type { RoundActor } from '#battle/view/round/RoundActor';
import { RoundUnitManager } from '#battle/view/round/RoundUnitManager';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { PlayerModule } from '#model/player/PlayerModule';
import { BossCrowd } from './BossCrowd';
import type { FamousBossBattleScene } from './FamousBossBattleScene';

/** A place out of sight, from which fighters run in. */
const RUN_IN_X = -2 * BattleConst.midDis;

/** The player's own figure is the brightest of the crowd. */
const ALLY_TINT = '#b8aca8';

/** The boss, and one figure for each player: their companions fight unseen. */
export class FamousBossUnitManager extends RoundUnitManager {
  declare room: FamousBossBattleScene;
  readonly crowd = new BossCrowd();
  boss: RoundActor | null = null;
  /** The player whose figure is seen while the others are hidden. */
  private aloneId: Id | null = null;

  override createFighter(fighter: BattleFighterVo): void {
    const { units = [], playerId } = fighter;
    if (units.some(isFallen)) return;
    for (const unit of units.filter(({ unitModelInfo }) => unitModelInfo.unitType === BattleUnitType.PLAYER)) {
      const actor = this.createHeroUnit(unit, !!playerId);
      actor.attached.setPlayer(fighter);
      if (playerId) {
        const isOwn = isSameId(playerId, PlayerModule.ins.id);
        if (isOwn) this.attackPlayer = actor;
        else actor.spine?.setOrgColor(ALLY_TINT);
        actor.attrs?.bloodComp.setVisible(isOwn);
        actor.pos(RUN_IN_X, this.crowd.placeOf(actor, 0, 0).y);
      } else this.boss = actor;
      this.show(actor);
    }
  }

  /** Without a player's id the boss has fallen. Other fighters are seen to fall before they are gone. */
  override removeFighter(playerId: Id | null | undefined): void {
    if (playerId) for (const actor of this.actorsOf(playerId)) if (!actor.isDie) this.dismiss(actor);
    if (!playerId && this.boss) this.room.onBossDead();
  }

  /** False for a player who has fallen. */
  isHere(playerId: Id): boolean {
    return this.actorsOf(playerId).some(({ isDie }) => !isDie);
  }

  /** With a player's id, only that player and the boss are seen. */
  showAlone(playerId: Id | null): void {
    this.aloneId = playerId;
    for (const actor of this.actors.values()) this.show(actor);
  }

  override exit(): void {
    super.exit();
    this.crowd.clear();
    this.boss = null;
    this.aloneId = null;
  }

  protected override addUnitActor(cls: new () => RoundActor, type: BattleUnitType, id: string): RoundActor {
    const actor = super.addUnitActor(cls, type, id);
    actor.on(BattleEvent.DIE, this, this.dismiss);
    return actor;
  }

  private actorsOf(playerId: Id): RoundActor[] {
    return this.filter(({ attached }) => isSameId(attached.info?.playerId, playerId));
  }

  private dismiss(actor: RoundActor): void {
    if (!actor.isAttacker) return;
    this.crowd.leave(actor.unitId);
    this.removeActor(actor);
  }

  private show(actor: RoundActor): void {
    const { playerId } = actor.attached.info ?? {};
    const isInFull = this.aloneId === null || (!!playerId && isSameId(playerId, this.aloneId));
    actor.visible = isInFull || !playerId;
    // The effects on the boss come from the crowd, and are hidden with it.
    for (const effect of this.room.effectMgr.getWearEffect(actor.unitId)) effect.setVisible(isInFull);
  }
}

/** A companion without life is no reason to stay away. */
function isFallen({ state = 0, values, unitModelInfo }: BattleUnitVo): boolean {
  const isPlayer = unitModelInfo.unitType === BattleUnitType.PLAYER;
  return !!(state & UnitState.DEATH) || (isPlayer && (values?.HP ?? 0) <= 0);
}
