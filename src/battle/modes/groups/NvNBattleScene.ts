import type { Point } from '#engine/scene/Node';
import { SHBattleMoleType } from '../../sim/data/SHBattleMode';
import { BattleEvent } from '../../view/base/BattleEvent';
import { BattleSceneKind } from '../../view/base/BattleSceneKind';
import { BattleSceneData } from '../../view/room/BattleSceneData';
import { isOwnFighter } from '../../view/room/isOwnFighter';
import { RoundBattleScene } from '../../view/room/RoundBattleScene';
import type { RoundActor } from '../../view/round/RoundActor';
import { Formation } from './Formation';
import { GroupCamera } from './GroupCamera';
import { HeroRing } from './HeroRing';
import { NvNBattleUIRoom } from './hud/NvNBattleUIRoom';
import { NvNUnitManager } from './NvNUnitManager';

class NvNSceneData extends BattleSceneData {
  override get model(): SHBattleMoleType {
    return SHBattleMoleType._NVN;
  }

  /** The button would be for the last of the fighters only, whoever is shown. */
  override get hasAngerChoice(): boolean {
    return false;
  }
}

/** The room for battles of several fighters a side. All are visible, and one of each side has the panels and cards. */
export class NvNBattleScene extends RoundBattleScene {
  override readonly type: BattleSceneKind = BattleSceneKind.GROUPS;
  override readonly data: BattleSceneData = new NvNSceneData();
  override readonly unitMgr: NvNUnitManager = new NvNUnitManager(this);
  protected override readonly hudClass = NvNBattleUIRoom;
  protected override readonly cameraClass = GroupCamera;
  private readonly formation = new Formation();
  private ring: HeroRing | undefined;

  constructor() {
    super();
    this.on(BattleEvent.SKILL_BEGIN, this, this.turnToTarget);
  }

  override placeOf(actor: RoundActor, x: number, y: number): Point {
    return this.formation.placeOf(actor, x, y);
  }

  protected override createActors(): void {
    this.unitMgr.setDefaultId(this.getDefaultId());
    super.createActors();
    const { attackPlayerList, defendPlayerList, attackPlayer } = this.unitMgr;
    const front = attackPlayerList.findIndex(({ unitId }) => unitId === attackPlayer?.unitId);
    this.formation.arrange(withFront(attackPlayerList, front), withFront(defendPlayerList, front));
    if (this.camera instanceof GroupCamera) this.camera.lookAtAll(this.formation);
    this.unitMgr.forEach((actor) => {
      const master = actor.attached.belongToActor;
      if (master) actor.pos(master.x, master.y);
    });
    this.ring ??= HeroRing.create(this);
    this.sortChildsByY();
  }

  /** The player's own fighter. */
  private getDefaultId(): string | number | undefined {
    const { attackerList = [], attackerVo } = this.data.resultCfg?.reprot?.battleInitInfo ?? {};
    if (attackerList.length === 0) return attackerVo?.id;
    return attackerList.find(isOwnFighter)?.id;
  }

  /** Turns a fighter who has lost his opponent to the next one. */
  private turnToTarget(_skillId: string, isAttacker: boolean, unitId: string): void {
    const actor = this.unitMgr.getActorById(unitId);
    const foe = actor?.curSkill?.targetActors.find((target) => target.isAttacker !== isAttacker);
    if (!actor || !foe || actor.attached.target === foe) return;
    actor.attached.setTarget(foe.unitId);
    actor.facing?.faceToTarget(foe);
  }
}

/** Puts the shown pair in front, where nobody covers it. The others keep their order behind it. */
function withFront(actors: readonly RoundActor[], front: number): RoundActor[] {
  return [...actors.slice(front + 1), ...actors.slice(0, front + 1)];
}
