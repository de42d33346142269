import { PetDungeonSkillChooseWin } from '../choice/PetDungeonSkillChooseWin';
import { PetDungeonMapMovementManager } from '../map/PetDungeonMapMovementManager';
import { PetDungeonEventType as Type } from '../PetDungeonEventType';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import type { DungeonRun } from '../run/DungeonRun';
import { RunEvent } from './RunEvent';

/** Before the first day: the run's skill is chosen. */
export class SkillEvent extends RunEvent {
  readonly type = Type.INIT_SKILL;
  private hasToldIntro: boolean;

  constructor(run: DungeonRun) {
    super(run, Type.INIT_SKILL, -2);
    // The log of an earlier login begins with it.
    this.hasToldIntro = !run.isSkillPending;
  }

  protected override onReached(): void {
    if (!this.hasToldIntro) this.run.tellIntro();
    this.hasToldIntro = true;
    this.isShowBtn = true;
    PetDungeonMapMovementManager.ins.updateEventBtnState();
  }

  /** By its button. With the skill chosen already, the first day is asked for again. */
  openSelectSkillWin(): void {
    const { run } = this;
    if (!run.isSkillPending) {
      void this.beginFirstDay();
      return;
    }
    const offer = run.info.waitSelectSkillIds;
    PetDungeonSkillChooseWin.openUI(offer, true, async (index, skillId) => {
      if (await PetDungeonNetCmd.ins.selectSkill(index, skillId)) await this.beginFirstDay();
    });
  }

  private async beginFirstDay(): Promise<void> {
    if (!this.run.isFirstDayDue || !(await PetDungeonNetCmd.ins.nextDay())) return;
    PetDungeonMapMovementManager.ins.updateEventBtnState();
    PetDungeonMapMovementManager.ins.startCheckNewEvent();
  }
}
