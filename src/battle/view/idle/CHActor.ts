import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { BattleActorBase } from '../actors/BattleActorBase';
import { RoleAnimName } from '../figure/RoleAnimName';
import type { CHSkillView } from './CHSkillView';

/** A unit that moves less than this from its last starting point doesn't run. */
const LEAST_STRIDE_X = 4.5;
const LEAST_STRIDE_Y = 2;
/** A unit without a move for this long has stopped, as no record tells it. */
const STOPPED_AFTER_MS = 120;

/** A unit of the idle battle. */
export class CHActor extends BattleActorBase<CHSkillView> {
  private setOffX = Number.NaN;

  /** The skill ends by itself after its time. */
  playSkillStart(view: CHSkillView): void {
    if (view === this.curSkill) return;
    this.curSkill = view;
    this.timer.once(view.skillConfig.afterTime, this, this.playSkillEnd, null, true);
  }

  override playSkillEnd(breakIt = true): void {
    this.timer.clear(this, this.playSkillEnd);
    super.playSkillEnd(breakIt);
  }

  /** Moves the unit by one step of the simulation. */
  stepTo(x: number, y: number): void {
    const isShuffle = Math.abs(x - this.setOffX) <= LEAST_STRIDE_X && Math.abs(y - this.y) <= LEAST_STRIDE_Y;
    if (!isShuffle && this.spine?.isPlayIdle()) {
      this.setOffX = x;
      this.spine.playAnim(this.gait);
    }
    if (y !== this.y) this.room.sortUnit();
    this.mover?.setPos(x, y);
    // Adds the length of the frame, as its moves come after its time has passed, which can take long on slow devices.
    this.timer.once(STOPPED_AFTER_MS + this.timer.delta, this, this.halt, null, true);
  }

  protected override onInit(): void {
    this.setOffX = Number.NaN;
  }

  private get gait(): string {
    return this.type === BattleUnitType.PARTNER ? RoleAnimName.WALK : RoleAnimName.RUN;
  }

  private halt(): void {
    if (this.spine?.isPlaying(this.gait)) this.spine.playStand();
  }
}
