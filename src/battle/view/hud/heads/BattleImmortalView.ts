import { component } from '#engine/scene/ClassRegistry';
import type { ImmortalInfo } from '../../../sim/data/BattleInitInfo';
import type { BaseBattleScene } from '../../room/BaseBattleScene';
import { isAttackerId } from '../../round/sides';
import { HeadRows } from './HeadRows';
import { BattleImmortalHeadBox } from './headBoxes';

/** The immortals of both sides. */
@component('BattleImmortalView')
export class BattleImmortalView extends HeadRows<ImmortalInfo> {
  protected readonly boxClass = BattleImmortalHeadBox;

  setData({ unitMgr }: BaseBattleScene): void {
    const attackers: ImmortalInfo[] = [];
    const enemies: ImmortalInfo[] = [];
    unitMgr.forEachInfos((info) => {
      if (info.immortalId && info.id) (isAttackerId(info.id) ? attackers : enemies).push(info);
    });
    this.fill(attackers, enemies);
  }

  playImmortal({ id }: ImmortalInfo): void {
    this.flash((shown) => shown.id === id);
  }
}
