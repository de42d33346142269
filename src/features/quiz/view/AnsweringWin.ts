import { component } from '#engine/scene/ClassRegistry';
import { RankingMgr } from '#features/ranking/RankingMgr';
import { CommonRankRewardWin } from '#features/ranking/reward/view/CommonRankRewardWin';
import { RankingView } from '#features/ranking/view/RankingView';
import { RankingWin } from '#features/ranking/view/RankingWin';
import { App } from '#framework/App';
import { ClickInterval } from '#framework/time/ClickInterval';
import { TimerMgr } from '#framework/time/TimerMgr';
import { TabData } from '#ui/frames/TabData';
import { SUBJECTS } from '../AnsweringHelper';
import { AnsweringModule } from '../AnsweringModule';
import { AnsweringMsg, type Judged } from '../AnsweringMsg';
import { AnsweringNetCmd } from '../AnsweringNetCmd';
import { AnsweringState } from '../AnsweringState';
import { AnsweringWinH } from './AnsweringWin.h';

/** How long a judged question stays, with its marks. */
const PAUSE_MS = 3000;

/** The daily quiz: the choice of a subject, then question after question, then the score. */
@component('AnsweringWin')
export class AnsweringWin extends AnsweringWinH {
  /** Server milliseconds; 0 outside the pause. */
  private pauseEnd = 0;

  override regView(): void {
    const model = AnsweringModule.ins;
    const { ANSWERING_CHECK, ANSWERING_START, ANSWERING_END, ANSWERING_DRAW_ACHIEVEMENT } = AnsweringMsg;
    this.regViewFun(model, [ANSWERING_CHECK, ANSWERING_START, ANSWERING_END, ANSWERING_DRAW_ACHIEVEMENT], this.redraw);
    this.regViewFun(model, AnsweringMsg.ANSWERING_FRESH, this.showVerdict);
    this.regViewFun(model, AnsweringMsg.ANSWERING_TIMES_FRESH, this.closeSelf);
  }

  override onShow(): void {
    this.addClick(this.sureBtn, this.confirm);
    this.addClick(this.rankBtn, this.openRankings);
    this.addClick(this.rewardBtn, () => CommonRankRewardWin.openUI([SUBJECTS[this.subjectIndex] ?? '']));
    // The mask lies over everything, the close button too.
    this.addClick(this.maskNode, this.askForPatience);
    this.endPause();
  }

  private get options() {
    return [this.ansA, this.ansB, this.ansC, this.ansD];
  }

  /** The first while none is chosen. */
  private get subjectIndex(): number {
    return Math.max(0, SUBJECTS.indexOf(AnsweringModule.ins.curRankType ?? ''));
  }

  private redraw(): void {
    const model = AnsweringModule.ins;
    const state = model.getAnsState();
    this.accItem.setData();
    this.timeTF.set(state === AnsweringState.ANSWERING ? model.getTodayEndTime() : undefined);
    if (this.pauseEnd) return;
    this.checkBox.visible = state === AnsweringState.NOT_ANSWERED;
    this.queBox.visible = state === AnsweringState.ANSWERING;
    this.endBox.visible = state === AnsweringState.ANSWERED;
    this.sureBtn.visible = !this.endBox.visible;
    this.rankBtn.visible = this.rewardBtn.visible = !this.checkBox.visible;
    this.dailyScoreTF.text = `${model.dailyScore}`;
    for (const [index, item] of [this.typeItem1, this.typeItem2, this.typeItem3].entries()) item.setData(index);
    if (this.queBox.visible) this.showQuestion();
  }

  private showQuestion(): void {
    const model = AnsweringModule.ins;
    const question = model.getCurQestion();
    const { totalAnsweringNum: answered, surplusQuestions } = model;
    this.numberTF.text = `第 ${answered + 1}/${answered + surplusQuestions.length} 题`;
    this.queTF.text = question?.question ?? '';
    this.rewardPanel.array = question?.preRewards?.list;
    for (const [index, item] of this.options.entries()) {
      const option = question?.options?.[index];
      item.visible = !!option;
      if (option) item.setData(option, question.answer);
    }
  }

  private showVerdict(_type: string, verdicts: Judged[] = []): void {
    for (const verdict of verdicts) for (const item of this.options) item.showVerdict(verdict);
    this.setPause(TimerMgr.time + PAUSE_MS);
    this.timer.once(PAUSE_MS, this, this.endPause);
  }

  private endPause(): void {
    this.setPause(0);
  }

  private setPause(endTime: number): void {
    this.pauseEnd = endTime;
    this.modalClick = !endTime;
    this.maskNode.visible = !!endTime;
    this.redraw();
  }

  private askForPatience(): void {
    App.tips.toast(`${Math.max(1, Math.ceil((this.pauseEnd - TimerMgr.time) / 1000))}秒后刷新题目`);
  }

  @ClickInterval(500)
  private confirm(): void {
    const model = AnsweringModule.ins;
    const { curRankType, curAnsType } = model;
    const state = model.getAnsState();
    const question = model.getCurQestion();
    if (state === AnsweringState.NOT_ANSWERED) {
      if (curRankType) AnsweringNetCmd.ins.startAnswering(curRankType);
      else App.tips.toast('请先选择答题类型');
    } else if (state === AnsweringState.ANSWERING) {
      if (question && curAnsType) AnsweringNetCmd.ins.answering(question.id, curAnsType);
      else App.tips.toast('请先选择答案');
    }
  }

  private openRankings(): void {
    const tabs = SUBJECTS.map((subject) => new TabData(subject, RankingView, [RankingMgr.ins.getRankData(subject)]));
    RankingWin.openUI1(tabs, this.subjectIndex);
  }
}
