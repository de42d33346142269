import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { BattleUnitData } from '../actors/BattleUnitData';
import { BattleBloodBar } from './BattleBloodBar';

/** Room for hats and hair knots. */
const CLEARANCE = 22;

/** What stands over the head of a unit. */
@component('BattleHeadBarView')
export class BattleHeadBarView extends bind(CBaseView, { bloodBar: view(() => BattleBloodBar) }) {
  private restY = 0;

  updateBar(data: BattleUnitData): void {
    this.bloodBar.resetBlood(data);
    this.restY = data.headHeight + CLEARANCE;
    this.pos(0, this.restY);
    // The bars of both sides shrink away from the middle.
    this.scaleX = data.isAttacker ? 1 : -1;
  }

  /** So far above its usual place. */
  lift(height: number): void {
    this.y = this.restY + height;
  }
}
