import { component } from '#engine/scene/ClassRegistry';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { rewardRow } from '#model/cell/pieces';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, box, button, image, label, repeat, richText, row, title } from '#ui/layout/pieces';
import { QuestionWin } from '#ui/windows/QuestionWin';
import { TeamDungeonMsg } from '../TeamDungeonMsg';
import { TeamDungeonRollMgr } from '../TeamDungeonRollMgr';

/** The longest name fits into the line that tells the winner. */
const LINE = { w: 536, h: 36 };

const RollLineH = bind(
  CBaseView,
  { textHtml: richText('', { w: LINE.w, size: TypeSize.small, color: Look.deepPaper }) },
  LINE,
);

@component('RollLine')
class RollLine extends RollLineH {}

const JiangHuExtradropSceneH = bind(
  QuestionWin,
  {
    titleTF: title('奖励预览'),
    rewardContentBox: rewardRow(),
    diceImg: image('ui_emblem_rolling-dices', { w: 112, h: 112 }),
    plateBox: backed(
      box(
        { w: 560, h: 232 },
        { resultBox: repeat(() => RollLine, { flow: 'column', x: 0, y: 0, w: LINE.w, h: 200, gap: 4 }) },
      ),
      LookPicture.tips,
    ),
    waitingTF: label('', { color: Look.fadedInk, w: 480 }),
    btnBox: row({ gap: 24 }, { abandonBtn: button('放弃'), rollBtn: button('roll点', { main: true }) }),
  },
  { frame: 'dialog' },
);

/** The members roll for an extra reward. */
@component('JiangHuExtradropScene')
export class JiangHuExtradropScene extends JiangHuExtradropSceneH {
  override modalClick = false;
  /** The window waits for an answer, also where another one leads back to the main scene. */
  override ignoreClose = true;
  private readonly deadline = new Deadline();

  override regView(): void {
    this.regViewFun(TeamDungeonRollMgr.ins, TeamDungeonMsg.ROLL, this.draw);
  }

  override onShow(): void {
    this.addClick(this.rollBtn, () => this.isUnread || this.roll());
    this.addClick(this.abandonBtn, () => this.isUnread || this.giveUp());
    this.rewardContentBox.array = TeamDungeonRollMgr.ins.rewards;
    this.showButtons(true);
    this.modalClick = false;
    this.showTime();
    this.deadline.set(
      TeamDungeonRollMgr.ins.endTime,
      () => this.onTimeUp(),
      () => this.showTime(),
    );
    this.draw();
  }

  override onHide(): void {
    this.deadline.clear();
  }

  private showTime(): void {
    this.abandonBtn.text = `放弃(${Math.ceil((TeamDungeonRollMgr.ins.endTime - TimerMgr.time) / 1000)}s)`;
  }

  private draw(): void {
    const { lines, isOver } = TeamDungeonRollMgr.ins;
    const shown = lines.length > 0 ? lines : ['点数最高者，赢得额外奖励'];
    this.resultBox.show(
      shown.map((text) => ({ text })),
      (line, { text }) => {
        line.textHtml.text = text;
      },
    );
    if (isOver) this.letClose();
  }

  private roll(): void {
    this.wait('等待其他玩家roll点...');
    TeamDungeonRollMgr.ins.roll();
  }

  private giveUp(): void {
    this.wait('你放弃了roll点');
    TeamDungeonRollMgr.ins.giveUp();
  }

  private wait(text: string): void {
    this.showButtons(false);
    this.waitingTF.text = text;
  }

  /** Shows the buttons, or else the words below the lines. */
  private showButtons(isShown: boolean): void {
    this.btnBox.visible = isShown;
    this.waitingTF.node.visible = !isShown;
    fitView(this.node);
  }

  /** The other members may never answer: from now on the window can be closed. */
  private onTimeUp(): void {
    if (this.btnBox.visible) this.giveUp();
    this.letClose();
  }

  /** Lets the player close the window, also when the server has decided before they did. */
  private letClose(): void {
    this.wait('点击空白处关闭');
    this.modalClick = true;
  }
}
