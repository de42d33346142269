import { component } from '#engine/scene/ClassRegistry';
import { ClickInterval } from '#framework/time/ClickInterval';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE } from '#ui/layout/look';
import { backed, box, button, label, spine, stack, title } from '#ui/layout/pieces';
import { BoxState, PetDungeonMonsterBuffManager, PetDungeonMonsterManager } from '../events/fightEvents';
import { PetDungeonInitSkillManager } from '../events/PetDungeonInitSkillManager';
import { PetDungeonMapMovementManager } from '../map/PetDungeonMapMovementManager';
import { PetDungeonModule } from '../PetDungeonModule';
import { PetDungeonNetCmd } from '../PetDungeonNetCmd';
import { PetDungeonEventUIManager } from '../run/PetDungeonEventUIManager';
import { fadeIn, fadeOut, showAtOnce } from './fade';

interface Action {
  text: string;
  tap(): void;
}

const FORTUNE_MS = 1000;
const SIZE = { w: 320, h: 96 };

const PetDungeonEventBtnViewH = bind(
  CBaseView,
  {
    coverImg: backed(stack({ x: 0, y: 0, ...SIZE }, { coverTF: label('赶路中……', ON_PICTURE) }), 'ui_plate'),
    sureBtn: button('', { main: true, x: 0, y: 0, ...SIZE }, { sureTF: title('', { x: 0, y: 0 }) }),
    fortuneBox: box(
      // In the sky above the pet.
      { x: 0, y: 720, scale: 2.4, visible: false },
      {
        upSpine: spine('chongwufuben_yunshi', { x: 0, y: 0, scale: 0.5 }),
        fortuneTF: title('', { x: 0, y: 0, color: Look.gold, stroke: Look.ink }),
      },
    ),
  },
  SIZE,
);

/** The one thing that can be done now: fight, pick up, go on. While the pet walks it says so. */
@component('PetDungeonEventBtnView')
export class PetDungeonEventBtnView extends PetDungeonEventBtnViewH {
  private shown: Action | undefined;

  override onShow(): void {
    this.addClick(this.sureBtn, this.act);
    this.addClick(this.coverImg, () => PetDungeonEventUIManager.ins.retry());
  }

  override onHide(): void {
    this.shown = undefined;
    this.fortuneBox.visible = false;
  }

  /** `atOnce`: without fading, as the whole page appears. */
  updateBtn(atOnce = false): void {
    const action = this.fortuneBox.visible ? undefined : this.actionNow();
    const isSame = action?.text === this.shown?.text;
    const wasShown = !!this.shown;
    this.shown = action;
    if (atOnce) {
      this.draw();
      showAtOnce(this.sureBtn, !!action);
    } else if (!isSame && wasShown) fadeOut(this.sureBtn, () => this.appear());
    else if (!isSame) this.appear();
  }

  private appear(): void {
    this.draw();
    if (this.shown) fadeIn(this.sureBtn);
  }

  private draw(): void {
    this.sureTF.text = this.shown?.text ?? '';
    this.coverImg.visible = !this.shown;
  }

  private actionNow(): Action | undefined {
    const { run } = PetDungeonModule.ins;
    const event = run.currentEvent;
    if (run.checkIsCanNextDay()) return { text: '下一天', tap: () => void this.goOn(PetDungeonNetCmd.ins.nextDay()) };
    if (run.isEventFinishedButNotAllFinished())
      return { text: '继续', tap: () => void this.goOn(PetDungeonNetCmd.ins.explore()) };
    if (!event?.isShowBtn) return undefined;
    if (event instanceof PetDungeonInitSkillManager) return { text: '选择功法', tap: () => event.openSelectSkillWin() };
    if (event instanceof PetDungeonMonsterBuffManager && event.state !== BoxState.GUARDED) {
      return { text: '拾取', tap: () => event.openFindBoxBtn() };
    }
    return event instanceof PetDungeonMonsterManager ? { text: '挑战', tap: () => event.challengeBoss() } : undefined;
  }

  /** A choice that is still to be made comes first. */
  @ClickInterval(200)
  private act(): void {
    if (PetDungeonModule.ins.run.hasSelectExpBuff()) PetDungeonEventUIManager.ins.retry();
    else this.shown?.tap();
  }

  private async goOn(step: Promise<boolean>): Promise<void> {
    if (!(await step)) return;
    const row = PetDungeonModule.ins.run.currentEvent?.eventLo;
    if (!row?.fortuneSpine) {
      this.walkOn();
      return;
    }
    this.fortuneBox.visible = true;
    this.fortuneTF.text = row.fortuneDesc;
    this.upSpine.playAni(row.fortuneSpine);
    this.updateBtn();
    this.timer.once(FORTUNE_MS, this, this.walkOn);
  }

  private walkOn(): void {
    this.fortuneBox.visible = false;
    this.updateBtn();
    PetDungeonMapMovementManager.ins.startCheckNewEvent();
  }
}
