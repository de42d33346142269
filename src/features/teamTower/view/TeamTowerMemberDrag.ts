import type { UITouch } from '#engine/input/UITouch';
import { component } from '#engine/scene/ClassRegistry';
import type { Point } from '#engine/scene/Node';
import { changePosition } from '#features/team/teamActions';
import { TeamSeat } from '#features/team/view/TeamSeat';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { DragComp } from '#ui/widgets/DragComp';
import { TeamTowerModule } from '../TeamTowerModule';

const PITCH = 232;
/** A finger that moves less wants to tap. */
const SLACK = 5;

const TeamTowerMemberDragH = bind(
  CBaseView,
  {
    seatOne: view(() => TeamSeat, { x: -PITCH, y: 0 }),
    seatTwo: view(() => TeamSeat, { x: 0, y: 0 }),
    seatThree: view(() => TeamSeat, { x: PITCH, y: 0 }),
  },
  { w: 688, h: 416 },
);

/** The members in the order in which they fight. The captain drags one to another place, and the two change. */
@component('TeamTowerMemberDrag')
export class TeamTowerMemberDrag extends TeamTowerMemberDragH {
  /** `grip` leads from the finger to the middle of the seat. */
  private drag: { position: number; memberId: Id; start: Point; grip: Point; isMoving: boolean } | undefined;

  override onInit(): void {
    for (const [index, seat] of this.seats.entries()) {
      seat.addComponent(DragComp).setCallback((touch) => this.pickUp(index + 1, touch), this.carry, this.drop, this);
    }
  }

  override onHide(): void {
    this.putBack();
  }

  show(onFree: () => void): void {
    const model = TeamTowerModule.ins;
    const { drag } = this;
    // An earlier change has put another member under the finger: nobody is moved.
    if (drag && !isSameId(model.team?.getMemberByPosition(drag.position)?.id, drag.memberId)) this.putBack();
    for (const [index, seat] of this.seats.entries())
      seat.show(model, model.team?.getMemberByPosition(index + 1), onFree);
  }

  /** In the order of their positions, which count from 1. */
  private get seats(): TeamSeat[] {
    return [this.seatOne, this.seatTwo, this.seatThree];
  }

  private pickUp(position: number, touch: UITouch): void {
    const seat = this.seats[position - 1];
    const { team } = TeamTowerModule.ins;
    const memberId = team?.getMemberByPosition(position)?.id;
    if (!seat || !team?.isCaptain || memberId === undefined) return;
    const start = this.node.worldToLocal(touch.getUILocation());
    this.drag = { position, memberId, start, grip: { x: seat.x - start.x, y: seat.y - start.y }, isMoving: false };
  }

  /** Called when the seat has just been moved to the finger. A small movement may still be a tap, and moves nothing. */
  private carry(touch: UITouch): void {
    const { drag } = this;
    const finger = this.node.worldToLocal(touch.getUILocation());
    if (drag) drag.isMoving ||= Math.hypot(finger.x - drag.start.x, finger.y - drag.start.y) >= SLACK;
    if (drag?.isMoving) this.seats[drag.position - 1]?.pos(finger.x + drag.grip.x, finger.y + drag.grip.y);
    else this.place();
  }

  private drop(): void {
    const { position, isMoving } = this.drag ?? {};
    const x = this.seats[(position ?? 0) - 1]?.x ?? 0;
    this.putBack();
    const target = Math.round(x / PITCH) + 2;
    if (position && isMoving && this.seats[target - 1]) changePosition(TeamTowerModule.ins, position, target);
  }

  private putBack(): void {
    this.drag = undefined;
    this.place();
  }

  private place(): void {
    for (const [index, seat] of this.seats.entries()) seat.pos((index - 1) * PITCH, 0);
  }
}
