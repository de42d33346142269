import { PetDungeonEventType as Type } from '../PetDungeonEventType';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import { endLine } from '../run/eventTexts';
import { RunFlow } from '../run/RunFlow';
import { RunEvent } from './RunEvent';

/** Boxes, rewards and healings: what comes by itself. */
export class GiftEvent extends RunEvent {
  get type() {
    return (this.row?.eventType ?? Type.REWARD) as typeof Type.BOX | typeof Type.REWARD | typeof Type.TREATMENT;
  }

  protected override async onReached(): Promise<void> {
    const { run } = this;
    const gift = await PetDungeonNetCmd.ins.finishEvent();
    if (!gift || !this.isCurrent) return;
    const { rewards = [], eventData, addExp = 0 } = gift;
    const isHealing = this.type === Type.TREATMENT;
    if (isHealing && typeof eventData === 'number') run.setLife(eventData);
    run.addToPack(rewards);

    const lines = this.linesOf(this.text);
    const last = lines.pop();
    if (last) run.tell([...lines, { ...last, ...endLine(last.content, this.outcome({ exp: addExp, rewards })) }]);
    if (!isHealing) RunFlow.ins.flyToPack(rewards);
    run.finishEvent();
    RunFlow.ins.goOnSoon();
  }
}
