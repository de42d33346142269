import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { watchActivities } from '#features/activity/watchActivities';
import { StringUtil } from '#framework/StringUtil';
import { UiId } from '#framework/UiId';
import { ActivityBanner } from '#model/cell/ActivityBanner';
import { milestoneBar } from '#model/claim/pieces';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, button, label, repeat, row, scroll, view } from '#ui/layout/pieces';
import { RiseSteadilyParser, type RiseStep } from '../RiseSteadilyParser';
import { RiseSteadilyGiftCard } from './RiseSteadilyGiftCard';
import { RiseSteadilyGoWin } from './RiseSteadilyGoWin';
import { RiseSteadilyRewardItem, STEP_SIZE } from './RiseSteadilyRewardItem';

const GAP = 12;
const PITCH = STEP_SIZE.w + GAP;

const RiseSteadilyWinH = bind(
  CBaseWin,
  {
    headView: windowHead(UiId.RISE_STEADILY),
    banner: view(() => ActivityBanner, { fill: true }),
    scoreBox: row(
      { w: 560, gap: 8 },
      {
        captionTF: label('当前积分', { color: Look.fadedInk }),
        stepTF: label('', { grow: true, align: 'left', size: TypeSize.title, color: Look.cinnabar }),
        goBtn: button('获取积分', { w: 176, h: 72, size: TypeSize.normal }),
      },
    ),
    rewPanel: scroll(
      { horizontal: true, h: 344 },
      {
        stepBox: box(
          { w: 560, h: 344 },
          {
            stepBar: milestoneBar({ x: 0, y: 144, w: PITCH, h: 48, fill: false, pitch: PITCH }),
            stepList: repeat(() => RiseSteadilyRewardItem, { flow: 'row', gap: GAP, x: 0, y: -28 }),
          },
        ),
      },
    ),
    giftBox: row({ gap: 16 }, { freeBox: view(() => RiseSteadilyGiftCard), buyBox: view(() => RiseSteadilyGiftCard) }),
  },
  { gap: 8 },
);

/** The ladder of rising steadily, and the gifts of the step that is selected. It stays open after the event's end. */
@component('RiseSteadilyWin')
export class RiseSteadilyWin extends RiseSteadilyWinH {
  private parser: RiseSteadilyParser | undefined;
  private selected: RiseStep | undefined;

  static override openUI(): void {
    if (ConditionMgr.checkConditionByUiId(UiId.RISE_STEADILY) && RiseSteadilyParser.current()?.isOpen()) super.openUI();
  }

  override regView(): void {
    watchActivities(this, this.updateWin);
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityDrawReward, this.scrollToForemost);
  }

  override onShow(): void {
    this.addClick(this.goBtn, () => this.parser?.checkRunning() && RiseSteadilyGoWin.openUI());
    this.addClick(this.freeBox.giftBtn, () => this.selected && this.parser?.takeFreeGift(this.selected));
    this.addClick(this.buyBox.giftBtn, () => this.selected && this.parser?.buyStepGift(this.selected));
    this.selected = undefined;
    this.updateWin();
    this.scrollToForemost();
  }

  private updateWin(): void {
    const parser = RiseSteadilyParser.current() ?? this.parser;
    if (parser !== this.parser) this.selected = undefined;
    this.parser = parser;
    if (!parser?.isOpen()) {
      this.banner.timeTF.set(null);
      return;
    }
    const { steps, allScore } = parser;
    this.banner.show({
      title: '平步青云',
      slogan: '一阶一礼，步步高升',
      color: 'blue',
      emblem: 'stairs-goal',
      bestReward: steps.at(-1)?.rewards?.item1st,
      endTime: parser.endTime,
    });
    this.stepTF.text = StringUtil.num2Wan2(allScore);
    this.stepBar.show(
      allScore,
      steps.map(({ score }) => ({ threshold: score, text: StringUtil.num2Wan2(score) })),
    );
    this.stepBox.w = this.stepBar.w;
    this.select(this.selected ?? parser.foremostStep);
  }

  private select(selected: RiseStep | undefined): void {
    const { parser } = this;
    if (!parser?.isOpen() || !selected) return;
    this.selected = selected;
    this.stepList.show(parser.steps, (item, step) => {
      item.setData(parser, step, step === selected);
      item.setTap(() => this.select(step));
    });
    this.freeBox.showFreeGift(parser, selected);
    this.buyBox.showChargeGift(parser, selected);
  }

  /** Only on opening and after a claim: points come all the time, and the strip would leave the player's finger. */
  private scrollToForemost(): void {
    const { steps = [], foremostStep } = this.parser ?? {};
    const index = steps.findIndex(({ id }) => id === foremostStep?.id);
    // The step before it stays in sight.
    this.rewPanel.scrollToOffset({ x: Math.max(0, index - 1.5) * PITCH, y: 0 });
  }
}
