import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { component } from '#engine/scene/ClassRegistry';
import { watchActivities } from '#features/activity/watchActivities';
import { StringUtil } from '#framework/StringUtil';
import { ThousandLotteryParser } from '../ThousandLotteryParser';
import { ThousandLotteryPoolWin } from './ThousandLotteryPoolWin';
import { ThousandLotteryWinH } from './ThousandLotteryWin.h';

/** The thousand draws: the milestones around the player's, and the three slots of this round. */
@component('ThousandLotteryWin')
export class ThousandLotteryWin extends ThousandLotteryWinH {
  override regView(): void {
    watchActivities(this, this.redraw);
    this.regViewFun(HangModule.ins, HangMsg.ATTACK_END, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.preBtn, this.openPool);
    this.redraw();
  }

  private redraw(): void {
    const parser = ThousandLotteryParser.entered();
    if (!parser) {
      this.closeSelf();
      return;
    }
    this.banner.show({
      title: '闯关送功法',
      slogan: specialNote(parser),
      color: 'red',
      emblem: 'card-draw',
      bestReward: parser.curPoolHandBooks()[0]?.rewards?.item1st,
    });
    this.hintTF.text = `第${parser.round}轮：可免费抽取三组，任选一组领取`;
    this.remainTF.text = `可领取次数${parser.remainDrawTimes}`;
    for (const [slot, item] of [this.item1, this.item2, this.item3].entries()) item.setData(parser, slot);
    this.showMilestones(parser);
  }

  private showMilestones({ model }: ThousandLotteryParser): void {
    const { progress: bar } = this;
    const marks = [this.proItem1, this.proItem2, this.proItem3];
    const group = model.curTaskGroup();
    for (const [index, mark] of marks.entries()) mark.setData(model, group[index]);

    const next = group.findIndex((stage) => stage && !model.taskState(stage));
    const stage = group[next];
    const shareAt = (index: number) => (group[index] ? ((marks[index]?.x ?? 0) - bar.x) / bar.w + 0.5 : 0);
    const from = shareAt(next - 1);
    bar.progress = stage ? from + (shareAt(next) - from) * model.twoTaskProgress(stage) : 1;
  }

  private openPool(): void {
    const parser = ThousandLotteryParser.entered();
    if (parser) ThousandLotteryPoolWin.openUI(parser);
  }
}

function specialNote({ specialStage, round, model }: ThousandLotteryParser): string {
  if (!specialStage || round > specialStage.round) return '通关关卡，领取心仪功法';
  const block = model.blockOf(specialStage);
  return `${block ? `通关第${StringUtil.sectionToChinese(block.chapter)}章，` : '通关后续章节'}开启绝学名录`;
}
