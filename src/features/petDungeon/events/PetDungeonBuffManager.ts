import { PetDungeonSkillChooseWin } from '../choice/PetDungeonSkillChooseWin';
import { PetDungeonEventType as Type } from '../PetDungeonEventType';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import { endLine, withBuff } from '../run/eventTexts';
import { PetDungeonEventUIManager } from '../run/PetDungeonEventUIManager';
import { PetDungeonAbstract } from './PetDungeonAbstract';

/** An event in which one of several buffs can be taken. */
export class PetDungeonBuffManager extends PetDungeonAbstract {
  readonly eventType = Type.BUFF;
  override readonly offersBuffs = true;

  protected override onReached(): void {
    this.createCommonTextRecord(this.text.slice(0, -1));
    if (PetDungeonNetCmd.ins.isStepping) return;
    const offer = this.run.info.waitSelectBuffIds;
    PetDungeonSkillChooseWin.openUI(offer, false, (index, buffId) => void this.choose(index, buffId));
  }

  private async choose(index: number, buffId: number): Promise<void> {
    const { run, text } = this;
    const gains = await PetDungeonNetCmd.ins.selectBuff(index, buffId);
    if (!gains || !this.isCurrent) return;
    const end = endLine(withBuff(text.at(-1) ?? '', buffId), this.outcome({ exp: gains.addExp ?? 0 }));
    run.updateEventRecord([text.length > 1 ? end : { ...end, ...this.linesOf([end.content])[0] }]);
    run.updateEventStatus();
    PetDungeonEventUIManager.ins.checkEventFinish();
  }
}
