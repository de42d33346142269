import { component } from '#engine/scene/ClassRegistry';
import { TabItem } from '#ui/widgets/tabs/TabItem';
import { type Difficulty, lockOf, lockOfOrder, orderOf } from '../bountyRules';
import { TeamDungeonModule } from '../TeamDungeonModule';

const LOCKED = '#8a8378';

/** One difficulty of a bounty. */
@component('JiangHuOrderTabItem')
export class JiangHuOrderTabItem extends TabItem {
  setData(difficulty: Difficulty): void {
    const { hunter, difficulty: chosen } = TeamDungeonModule.ins;
    const order = orderOf(difficulty);
    this.showTab(difficulty.name, difficulty === chosen);
    if (lockOf(difficulty, hunter) ?? (order && lockOfOrder(order, hunter))) this.titleTF.fontColor = LOCKED;
    this.setTap(() => TeamDungeonModule.ins.choose(difficulty));
  }
}
