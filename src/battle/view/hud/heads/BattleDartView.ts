import { component } from '#engine/scene/ClassRegistry';
import type { DartsInfo } from '../../../sim/data/BattleInitInfo';
import type { BaseBattleScene } from '../../room/BaseBattleScene';
import { HeadRows } from './HeadRows';
import { BattleDartHeadBox } from './headBoxes';

/** The hidden weapons of both fighters. */
@component('BattleDartView')
export class BattleDartView extends HeadRows<DartsInfo> {
  protected readonly boxClass = BattleDartHeadBox;

  setData({ unitMgr }: BaseBattleScene): void {
    this.fill(unitMgr.attackPlayer?.data.darts ?? [], unitMgr.enemyPlayer?.data.darts ?? []);
  }

  playDart(isAttacker: boolean, skillId: string | undefined): void {
    this.flash((dart) => dart.skillId === skillId, isAttacker ? this.attackList : this.enemyList);
  }
}

/** The same list, but an empty side keeps its place. */
@component('BattleDartAttackList')
export class BattleDartAttackList extends BattleDartView {
  protected override hidesEmptySide = false;
}
