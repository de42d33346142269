import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import type { BattleUnitData } from '../actors/BattleUnitData';
import { BattleBloodBar } from './BattleBloodBar';

/** Keeps the bar above hats and hair. */
const CLEARANCE = 22;

/** The bar and icons above a unit's head. */
@component('BattleHeadBarView')
export class BattleHeadBarView extends bind(CBaseView, { bloodBar: view(() => BattleBloodBar) }) {
  private restY = 0;

  updateBar(data: BattleUnitData): void {
    this.bloodBar.resetBlood(data);
    this.restY = data.headHeight + CLEARANCE;
    this.pos(0, this.restY);
    // Both sides' bars get shorter towards the outer edge.
    this.scaleX = data.isAttacker ? 1 : -1;
  }

  /** Raises the bar above its usual position. */
  lift(height: number): void {
    this.y = this.restY + height;
  }
}
