import { PetDungeonEventType as Type } from '../PetDungeonEventType';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import { endLine } from '../run/eventTexts';
import { PetDungeonEventUIManager } from '../run/PetDungeonEventUIManager';
import { PetDungeonAbstract } from './PetDungeonAbstract';

/** Events that need no tap: boxes, rewards and healings. */
export class PetDungeonRewardManager extends PetDungeonAbstract {
  get eventType() {
    return (this.eventLo?.eventType ?? Type.REWARD) as typeof Type.BOX | typeof Type.REWARD | typeof Type.TREATMENT;
  }

  protected override async onReached(): Promise<void> {
    const { run } = this;
    const gift = await PetDungeonNetCmd.ins.finishEvent();
    if (!gift || !this.isCurrent) return;
    const { rewards = [], eventData, addExp = 0 } = gift;
    const isHealing = this.eventType === Type.TREATMENT;
    if (isHealing && typeof eventData === 'number') run.updateCurHp(eventData);
    run.updatePackReards(rewards);

    const lines = this.linesOf(this.text);
    const last = lines.pop();
    if (last)
      run.updateEventRecord([...lines, { ...last, ...endLine(last.content, this.outcome({ exp: addExp, rewards })) }]);
    if (!isHealing) PetDungeonEventUIManager.ins.rewardFlyPack(rewards);
    run.updateEventStatus();
    PetDungeonEventUIManager.ins.checkEventFinish();
  }
}
