import { component } from '#engine/scene/ClassRegistry';
import type { BattleUnitData } from '../../actors/BattleUnitData';
import type { BaseBattleScene } from '../../room/BaseBattleScene';
import type { RoundActor } from '../../round/RoundActor';
import { HeadRows } from './HeadRows';
import { BattlePetHeadBox } from './headBoxes';

/** The companions of both fighters. */
@component('BattlePetView')
export class BattlePetView extends HeadRows<BattleUnitData> {
  protected readonly boxClass = BattlePetHeadBox;

  setData({ unitMgr }: BaseBattleScene): void {
    this.fill(companionsOf(unitMgr.attackPlayer), companionsOf(unitMgr.enemyPlayer));
  }

  updatePetView(unitId: string): void {
    this.flash((unit) => unit.id === unitId);
  }
}

function companionsOf(player: RoundActor | null): BattleUnitData[] {
  return player?.attached.getPartners().map((partner) => partner.data) ?? [];
}
