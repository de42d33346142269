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
  updateBar(data: BattleUnitData): void {
    this.bloodBar.resetBlood(data);
    this.pos(0, data.headHeight + CLEARANCE);
    // The bars of both sides shrink away from the middle.
    this.scaleX = data.isAttacker ? 1 : -1;
  }
}
