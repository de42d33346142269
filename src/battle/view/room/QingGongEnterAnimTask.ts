import { Ease } from '#framework/core/Ease';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { BattleUnitHelper } from '../actors/BattleUnitHelper';
import { PartnerFollowComp } from '../actors/PartnerFollowComp';
import { BattleCameraMode } from '../camera/BattleCameraMode';
import { RoleAnimName } from '../figure/RoleAnimName';
import type { RoundActor } from '../round/RoundActor';
import type { BaseBattleScene } from './BaseBattleScene';

const SHORTEST_MS = 100;
const RUN_LENGTH = 1500;
/** If the camera doesn't move, a fighter who joins starts at the edge of the screen. */
const JOIN_LENGTH = 525;
/** The share of the runner's way during which the camera follows him. */
const FOLLOWED_SHARE = 0.8;
const LANDING_MS = 33;
const PET_DISTANCE = 230;

/** Shows how the players run in with their light-foot arts. */
export class QingGongEnterAnimTask {
  /** Moves the runners and the camera to their start before anything is visible. */
  static prepare(room: BaseBattleScene): void {
    const { attackPlayer, enemyPlayer } = room.unitMgr;
    const direction = !lightFeetOf(attackPlayer) && lightFeetOf(enemyPlayer) ? 1 : -1;
    for (const actor of playersOf(room).filter(lightFeetOf)) {
      actor.x = actor.data.initPoint.x + RUN_LENGTH * direction;
      actor.facing?.faceRight(direction < 0);
      actor.attrs?.bloodComp.setVisible(false);
    }
    leashPets(room);
    room.camera.switchCamera(BattleCameraMode.qingGong);
  }

  static async run(room: BaseBattleScene): Promise<void> {
    const lengthMs = Math.max(SHORTEST_MS, ...playersOf(room).map(runIn));
    await room.timer.WaitForMS(lengthMs * FOLLOWED_SHARE);
    if (room.active) room.camera.switchCamera(BattleCameraMode.normal);
    await room.timer.WaitForMS(lengthMs * (1 - FOLLOWED_SHARE) + LANDING_MS);
  }

  /** Moves one fighter to his start before he is visible, when he joins another one. */
  static prepareOne(actor: RoundActor): void {
    const { data, facing, attrs } = actor;
    if (!lightFeetOf(actor)) return;
    actor.x = data.initPoint.x + (data.isAttacker ? -JOIN_LENGTH : JOIN_LENGTH);
    facing?.faceRight(data.isAttacker);
    attrs?.bloodComp.setVisible(false);
  }

  static async runOne(actor: RoundActor): Promise<void> {
    await actor.room.timer.WaitForMS(Math.max(SHORTEST_MS, runIn(actor)) + LANDING_MS);
  }

  /** Places the players without an animation, for battles in the background. */
  static place(room: BaseBattleScene): void {
    leashPets(room);
  }
}

function playersOf({ unitMgr }: BaseBattleScene): RoundActor[] {
  return unitMgr.getActorListByType(BattleUnitType.PLAYER);
}

function lightFeetOf(actor: RoundActor | null) {
  return BattleUnitHelper.getSkillConfigByInfos(actor?.data.qingGong);
}

/** Returns the duration. */
function runIn(actor: RoundActor): number {
  const config = lightFeetOf(actor);
  const { room, data, facing, attrs } = actor;
  if (!config || !attrs) return 0;
  room.uiLayer?.shout(data.qingGong[0], data.isAttacker);
  actor.spine?.playAnimOnEndRunStand(config.action);
  room.effectMgr.playEffectBySkillCfg(actor, config);
  const land = () => {
    facing?.faceRight(data.isAttacker);
    attrs.bloodComp.setVisible(true);
  };
  // Slows down at the end, as the runner would otherwise leave the picture when the camera stops following him.
  actor.mover?.moveTo(data.initPoint.x, actor.y, config.afterTime, land, null, Ease.sineOut);
  return config.afterTime;
}

function leashPets(room: BaseBattleScene): void {
  for (const pet of room.unitMgr.getActorListByType(BattleUnitType.PET)) {
    const owner = pet.attached.belongToActor;
    if (!owner?.facing || !pet.facing) continue;
    pet.facing.setOrientation(owner.facing.getType());
    pet.addActorComponent(PartnerFollowComp).setFollow(owner, RoleAnimName.RUN);
    pet.x = owner.x - PET_DISTANCE * owner.facing.getType();
  }
}
