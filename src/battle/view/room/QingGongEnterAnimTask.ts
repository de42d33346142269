import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { BattleUnitHelper } from '../actors/BattleUnitHelper';
import { PartnerFollowComp } from '../actors/PartnerFollowComp';
import { BattleCameraMode } from '../camera/BattleCameraMode';
import { RoleAnimName } from '../figure/RoleAnimName';
import type { RoundActor } from '../round/RoundActor';
import type { BaseBattleScene } from './BaseBattleScene';

const SHORTEST_MS = 100;
const RUN_LENGTH = 1500;
/** The camera follows the runner for this share of his way. */
const FOLLOWED_SHARE = 0.8;
const LANDING_MS = 33;
const PET_DISTANCE = 230;

/** The players come flying in on their light feet. */
export class QingGongEnterAnimTask {
  static async run(room: BaseBattleScene): Promise<void> {
    const { attackPlayer, enemyPlayer } = room.unitMgr;
    const direction = !lightFeetOf(attackPlayer) && lightFeetOf(enemyPlayer) ? 1 : -1;
    const lengths = room.unitMgr.getActorListByType(BattleUnitType.PLAYER).map((actor) => runIn(actor, direction));
    const lengthMs = Math.max(SHORTEST_MS, ...lengths);
    leashPets(room);
    room.camera.switchCamera(BattleCameraMode.qingGong);
    await room.timer.WaitForMS(lengthMs * FOLLOWED_SHARE);
    if (room.active) room.camera.switchCamera(BattleCameraMode.normal);
    await room.timer.WaitForMS(lengthMs * (1 - FOLLOWED_SHARE) + LANDING_MS);
  }

  /** In the background everybody is simply there. */
  static place(room: BaseBattleScene): void {
    leashPets(room);
  }
}

function lightFeetOf(actor: RoundActor | null) {
  return BattleUnitHelper.getSkillConfigByInfos(actor?.data.qingGong);
}

/** Gives how long it takes. `direction` is the side that the player comes from. */
function runIn(actor: RoundActor, direction: number): number {
  const config = lightFeetOf(actor);
  const { room, data, facing, attrs } = actor;
  if (!config || !attrs) return 0;
  room.uiLayer?.shout(data.qingGong[0], data.isAttacker);
  actor.spine?.playAnimOnEndRunStand(config.action);
  actor.x = data.initPoint.x + RUN_LENGTH * direction;
  facing?.faceRight(direction < 0);
  room.effectMgr.playEffectBySkillCfg(actor, config);
  attrs.bloodComp.setVisible(false);
  actor.mover?.moveX(data.initPoint.x, config.afterTime, () => {
    facing?.faceRight(data.isAttacker);
    attrs.bloodComp.setVisible(true);
  });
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
