import type { BattleFighterVo } from '../../sim/data/BattleInitInfo';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { BattleEvent } from '../../view/base/BattleEvent';
import type { RoundActor } from '../../view/round/RoundActor';
import { RoundUnitManager } from '../../view/round/RoundUnitManager';

const isAlive = (actor: RoundActor | null | undefined): actor is RoundActor => !!actor && !actor.isDie;
const fighterIdOf = (actor: RoundActor | null) => actor?.attached.info?.id;

/** Knows the players of both sides, and the pair among them that the HUD shows. */
export class NvNUnitManager extends RoundUnitManager {
  /** Unit ids by row. Actors aren't kept, since they may be replaced. */
  private readonly attackIds: string[] = [];
  private readonly defendIds: string[] = [];
  private defaultId: BattleFighterVo['id'];

  get attackPlayerList(): RoundActor[] {
    return this.getActorsByIds(this.attackIds);
  }

  get defendPlayerList(): RoundActor[] {
    return this.getActorsByIds(this.defendIds);
  }

  /** Sets the fighter who is shown first. */
  setDefaultId(fighterId: BattleFighterVo['id']): void {
    this.defaultId = fighterId;
  }

  override createPlayer(attackers: readonly BattleFighterVo[], defenders: readonly BattleFighterVo[]): void {
    super.createPlayer(attackers, defenders);
    this.updatePlayer();
  }

  override createFighterOne(fighter: BattleFighterVo | undefined, targetId?: string | null): RoundActor | undefined {
    const player = super.createFighterOne(fighter, targetId);
    if (player?.type !== BattleUnitType.PLAYER) return player;
    const ids = player.isAttacker ? this.attackIds : this.defendIds;
    if (!ids.includes(player.unitId)) ids.push(player.unitId);
    return player;
  }

  /** Shows this fighter, or else the first who is alive, and the one opposite. */
  override updatePlayer(fighterId = this.defaultId): void {
    const allies = this.attackPlayerList;
    const wanted = allies.find((actor) => isAlive(actor) && `${fighterIdOf(actor)}` === `${fighterId}`);
    const shown = wanted ?? allies.find(isAlive) ?? allies[0] ?? null;
    const opposite = this.getActorById(this.defendIds[this.attackIds.indexOf(shown?.unitId ?? '')]);
    this.attackPlayer = shown;
    this.enemyPlayer = isAlive(opposite) ? opposite : (this.defendPlayerList.find(isAlive) ?? null);
    this.room.event(BattleEvent.PLAYER_CHANGE);
  }

  /** Called when a fighter has fallen. If he was shown, another one is shown instead. */
  override removeFighter(): void {
    this.updatePlayer(fighterIdOf(this.attackPlayer));
  }

  override exit(): void {
    super.exit();
    this.attackIds.length = this.defendIds.length = 0;
    this.defaultId = undefined;
  }
}
