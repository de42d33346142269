import { PetDungeonSkillChooseWin } from '../choice/PetDungeonSkillChooseWin';
import { PetDungeonMapMovementManager } from '../map/PetDungeonMapMovementManager';
import { PetDungeonEventType as Type } from '../PetDungeonEventType';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import type { PetDungeonEventUpDataMgr } from '../run/PetDungeonEventUpDataMgr';
import { PetDungeonAbstract } from './PetDungeonAbstract';

/** Before the first day: the run's skill is chosen. */
export class PetDungeonInitSkillManager extends PetDungeonAbstract {
  readonly eventType = Type.INIT_SKILL;
  private hasToldIntro: boolean;

  constructor(run: PetDungeonEventUpDataMgr) {
    super(run, Type.INIT_SKILL, -2);
    // The log of an earlier login begins with it.
    this.hasToldIntro = !run.isInitSelectSkill();
  }

  protected override onReached(): void {
    if (!this.hasToldIntro) this.run.tellIntro();
    this.hasToldIntro = true;
    this.isShowBtn = true;
    PetDungeonMapMovementManager.ins.updateEventBtnState();
  }

  /** Called by the event's button. With the skill chosen already, the first day is asked for again. */
  openSelectSkillWin(): void {
    const { run } = this;
    if (PetDungeonNetCmd.ins.isStepping) return;
    if (!run.isInitSelectSkill()) {
      void this.beginFirstDay();
      return;
    }
    const offer = run.info.waitSelectSkillIds;
    PetDungeonSkillChooseWin.openUI(offer, true, async (index, skillId) => {
      if (await PetDungeonNetCmd.ins.selectSkill(index, skillId)) await this.beginFirstDay();
    });
  }

  private async beginFirstDay(): Promise<void> {
    if (!this.run.isFirstDayAfterSelectSkill() || !(await PetDungeonNetCmd.ins.nextDay())) return;
    PetDungeonMapMovementManager.ins.updateEventBtnState();
    PetDungeonMapMovementManager.ins.startCheckNewEvent();
  }
}
