import { App } from '#framework/App';
import { WeaponType } from '#ui/role/WeaponType';
import type { BattleFighterVo, BattleUnitVo, ImmortalInfo } from '../../sim/data/BattleInitInfo';
import type { BattleUploadVo, UnitReport } from '../../sim/data/BattleRecords';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { UnitState } from '../../sim/data/UnitState';
import { BattleUnitHelper } from '../actors/BattleUnitHelper';
import { PartnerFollowComp } from '../actors/PartnerFollowComp';
import { UnitMgrBase } from '../actors/UnitMgrBase';
import { BattleEvent } from '../base/BattleEvent';
import { UnitSoundComp } from '../figure/UnitSoundComp';
import { fillUnitData } from './fillUnitData';
import { RoundActor } from './RoundActor';
import { isAttackerId } from './sides';

/** The tint of an opponent with the same figure as the player. */
const OPPONENT_TINT = '#aab4b4';
/** These are only visible while they act, or when they follow another unit. */
const HIDDEN_AT_FIRST: readonly BattleUnitType[] = [BattleUnitType.PARTNER, BattleUnitType.PET, BattleUnitType.DARTS];

/** Creates actors from the server's fighters, and knows the player of each side. */
export class RoundUnitManager extends UnitMgrBase<RoundActor> {
  /** Called when a fighter joins. Only implemented for rooms in which fighters come and go. */
  createFighter?(fighter: BattleFighterVo): void;
  removeFighter?(playerId: unknown): void;
  /** Shows this player in the HUD. Only implemented for rooms with several players a side. */
  updatePlayer?(fighterId?: BattleFighterVo['id']): void;

  /** The first target of each fighter is the one opposite. */
  createPlayer(attackers: readonly BattleFighterVo[], defenders: readonly BattleFighterVo[]): void {
    for (let i = 0; i < Math.max(attackers.length, defenders.length); i++) {
      this.createFighterOne(attackers[i], leaderIdOf(defenders[i]));
      this.createFighterOne(defenders[i], leaderIdOf(attackers[i]));
    }
  }

  /** Returns the actor of the fighter's player. */
  createFighterOne(fighter: BattleFighterVo | undefined, targetId: string | null = null): RoundActor | undefined {
    if (!fighter) return undefined;
    const isAttack = isAttackerId(fighter.id);
    const leader = leaderOf(fighter);
    const player = leader && this.createHeroUnit(leader, isAttack);
    player?.attached.resetImmortalMap();
    for (const immortal of fighter.immortalInfos ?? []) {
      this.createImmortalUnit(immortal);
      player?.attached.addImmortal(immortal);
    }
    for (const unit of fighter.units ?? []) {
      if (unit !== leader) attach(this.createHeroUnit(unit, isAttack), player);
    }
    this.setTarget(fighter, targetId);
    if (!player) {
      App.log.log('RoundUnitManager._createFighterOne没有找到playUnit');
      return undefined;
    }
    player.attached.setPlayer(fighter);
    this.setPlayer(player, isAttack);
    return player;
  }

  setTarget(fighter: BattleFighterVo, targetId: string | null): void {
    for (const { id } of fighter.units ?? []) this.getActorById(id)?.attached.setTarget(targetId);
  }

  override createUnit({ id, data }: UnitReport): RoundActor {
    const [x, y] = data.initPoint;
    const { baseId, modelId, type, attr, skillIds, battleMAInfoVos, state } = data;
    const unitModelInfo = { baseId: baseId ?? 0, model: modelId, unitType: type, fight: -1 };
    const unit = { id, point: { x, y }, unitModelInfo, values: attr, skillIds, battleMAInfoVos, state };
    return this.createHeroUnit(unit, isAttackerId(id));
  }

  /** If the unit already has an actor, its data are replaced but its relations stay. */
  createHeroUnit(unit: BattleUnitVo, isAttack: boolean): RoundActor {
    const before = this.getActorById(unit.id);
    const relations = before?.attached;
    const wasPlayer = !!before && before === this.getPlayer(isAttack);
    const actor = this.addUnitActor(RoundActor, unit.unitModelInfo.unitType, unit.id);
    if (relations) actor.attached = relations;
    if (wasPlayer) this.setPlayer(actor, isAttack);
    fillUnitData(actor.data, unit, isAttack);
    actor.pos(actor.data.initPoint.x, actor.data.initPoint.y);
    if (this.room.type.marksSides) BattleUnitHelper.markSide(actor);
    if (actor.isDie) App.log.log('死亡角色？');
    else this.bringOnStage(actor);
    return actor;
  }

  createImmortalUnit(immortal: ImmortalInfo): void {
    this.infos.set(`${immortal.id}`, immortal);
  }

  getPlayer(isAttack: boolean): RoundActor | null {
    return isAttack ? this.attackPlayer : this.enemyPlayer;
  }

  setPlayer(actor: RoundActor, isAttack: boolean): void {
    if (isAttack) this.attackPlayer = actor;
    else this.enemyPlayer = actor;
  }

  /** Skills recover no further while the battle stands still: for this time, or until `releaseCooldowns`. */
  holdCooldowns(ms = Number.POSITIVE_INFINITY): void {
    const { timer } = this.room;
    timer.frameLoop(1, this, this.holdForFrame);
    timer.once(ms, this, this.releaseCooldowns, null, true);
  }

  releaseCooldowns(): void {
    this.room.timer.clearAll(this);
  }

  /**
   * Shows the units as they are at the end of the battle. Called after a skip. The outcome doesn't contain their buffs
   * and shields, so none are left.
   */
  showOutcome(outcome: BattleUploadVo): void {
    // Also brings back the units that are hidden for a companion's skill.
    this.room.effectMgr.clear();
    const { attackerUploadVo, defenderUploadVo, attackerUploadVos = [], defenderUploadVos = [] } = outcome;
    const fighters = [attackerUploadVo, defenderUploadVo, ...attackerUploadVos, ...defenderUploadVos];
    for (const { id, curHp, curMp } of fighters.flatMap((fighter) => fighter?.unitUploadVos ?? [])) {
      const actor = this.getActorById(id);
      if (!actor?.attrs) continue;
      // Revived in the part that was skipped.
      if (actor.isDie && curHp > 0) actor.rise();
      actor.attrs.setHP(curHp);
      actor.attrs.setMP(curMp);
      actor.attrs.setShield(0);
      actor.attrs.bloodComp.setHP();
      actor.data.removeAllCornerMark();
      actor.states?.setState(0);
      this.room.event(BattleEvent.HP_CHANGE, id);
      if (curHp <= 0) actor.states?.addUnitState(UnitState.DEATH);
    }
    this.room.event(BattleEvent.MARK_CHANGE);
  }

  private holdForFrame(): void {
    const { delta } = this.room.timer;
    for (const { skillMap } of this.actors.values()) for (const view of skillMap.values()) view.hold(delta);
  }

  private bringOnStage(actor: RoundActor): void {
    const { data } = actor;
    actor.visible = !HIDDEN_AT_FIRST.includes(data.type);
    actor.addActorComponent(UnitSoundComp);
    actor.addUnitComponents();
    const isCompanion = data.type === BattleUnitType.PARTNER && data.isAttacker;
    if (isCompanion && this.room.type.companionsWalkAlong) actor.addActorComponent(PartnerFollowComp);
    const isRole = actor.switchWeapon(WeaponType.dao);
    if (data.zhiWawa || !isRole) actor.spine?.load(data.zhiWawa ?? data.modelUrl);
    else if (!data.isAttacker) actor.spine?.setOrgColor(OPPONENT_TINT);
    actor.spine?.playStand();
    // Creates the views, as the cards of the HUD read their cooldowns from them.
    for (const skillId of data.skillMap.keys()) actor.getSkill(skillId);
    this.room.heroUnitLayer.addChild(actor);
  }
}

function leaderOf(fighter: BattleFighterVo | undefined): BattleUnitVo | undefined {
  return fighter?.units?.find((unit) => unit.unitModelInfo.unitType === BattleUnitType.PLAYER);
}

/** Targets are units, and a fighter's id can differ from that of its player. */
function leaderIdOf(fighter: BattleFighterVo | undefined): string | null {
  return leaderOf(fighter)?.id ?? (fighter?.id === undefined ? null : `${fighter.id}`);
}

/** Connects a companion, a pet or another follower to its player, if there is one. */
function attach(actor: RoundActor, player: RoundActor | undefined): void {
  if (!player) return;
  actor.attached.setBelong(player);
  if (actor.type === BattleUnitType.PARTNER) player.attached.addPartner(actor);
  if (actor.type === BattleUnitType.PET) player.attached.setPet(actor);
}
