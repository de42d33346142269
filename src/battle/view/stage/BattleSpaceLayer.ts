import { component } from '#engine/scene/ClassRegistry';
import { NXImage } from '#ui/widgets/NXImage';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import type { BattleActorBase } from '../actors/BattleActorBase';
import type { BattleRoom } from '../base/BattleRoom';

const PICTURE = 'battle_space';
/** Larger than any screen, so that the camera can move. */
const SIZE = 2600;

/** Darkens the scene for one skill, and hides all units except its caster and targets. */
@component('BattleSpaceLayer')
export class BattleSpaceLayer extends NXImage {
  private room: BattleRoom | null = null;
  private hidden: BattleActorBase[] = [];

  updateRoom(room: BattleRoom): void {
    this.room = room;
    this.hidden = [];
    this.sizeMode = 'custom';
    this.size(SIZE, SIZE).skin = PICTURE;
    this.visible = false;
  }

  run(caster: BattleActorBase | null, targets: readonly BattleActorBase[] | null): void {
    const { room } = this;
    if (!room) return;
    if (caster && targets && !room.type.darkensMapOnly) {
      room.unitMgr.forEach((unit) => {
        const takesPart = unit === caster || targets.includes(unit);
        if (unit.visible && !takesPart) this.hidden.push(unit);
        unit.visible = takesPart;
        unit.spine?.pause();
      });
      room.effectMgr.setVisible(false);
    }
    this.pos(room.camera.x, room.camera.y).visible = true;
  }

  end(): void {
    const { room } = this;
    if (!room || !this.visible) return;
    this.visible = false;
    const hidden = this.hidden.splice(0);
    room.unitMgr.forEach((unit) => {
      // Companions and hidden weapons are only visible while they act.
      const isGuest = unit.type === BattleUnitType.PARTNER || unit.type === BattleUnitType.DARTS;
      if (hidden.includes(unit) && !unit.isDie && !isGuest) unit.visible = true;
      unit.spine?.resume();
    });
    room.effectMgr.setVisible(true);
    room.sortUnit();
  }
}
