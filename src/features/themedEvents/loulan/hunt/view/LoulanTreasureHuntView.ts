import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityMsg } from '#features/activity/ActivityMsg';
import { GrandLotteryMsg } from '#features/lottery/grand/GrandLotteryMsg';
import { GrandChoiceWin } from '#features/lottery/grand/view/GrandChoiceWin';
import { GrandOddWin } from '#features/lottery/grand/view/GrandOddWin';
import { App } from '#framework/App';
import { LouLanUIMainConfigLO } from '#tables/loulan/LouLanUIMainConfigLO';
import { Look, LookPicture } from '#ui/layout/look';
import { applySkin, fillOf, trackOf } from '../../../shared/applySkin';
import type { LotteryGrandParser } from '../LotteryGrandParser';
import { LoulanLotteryModule } from '../LoulanLotteryModule';
import { LoulanBoostWin } from './LoulanBoostWin';
import { LoulanRecordWin } from './LoulanRecordWin';
import { CARAVAN, LoulanTreasureHuntViewH } from './LoulanTreasureHuntView.h';

const SHOWN_RECORDS = 2;
/** Seconds after which the caravan has entered the view: nobody waits for it. */
const CARAVAN_IN_SIGHT = 11;
const CORE_REWARDS = 4;
const CORE_SCALE = 0.84;

/** The tab of a treasure hunt. A caravan crosses the desert behind the prizes. */
@component('LoulanTreasureHuntView')
export class LoulanTreasureHuntView extends LoulanTreasureHuntViewH {
  override regView(): void {
    super.regView();
    this.regViewFun(ActivityModule.ins, ActivityMsg.OnRefreshActivityGlobalInfo, this.showRecords);
    this.regViewFun(LoulanLotteryModule.ins, GrandLotteryMsg.GRAND_CHANGE, this.redraw);
    this.regViewFun(LoulanLotteryModule.ins, GrandLotteryMsg.LOTTERY_UPDATE, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.chargeBtn, this.chooseGrand);
    this.addClick(this.emptyImg, this.chooseGrand);
    this.addClick(this.preBtn, this.openOdds);
    this.addClick(this.recordBtn, this.openRecords);
    this.addClick(this.recordBox, this.openRecords);
    this.addClick(this.giftBtn, () => LoulanBoostWin.openUI(this.parser?.acLO?.boostId));
    this.caravanBox.getComponent(Animation)?.play(CARAVAN)?.setTime(CARAVAN_IN_SIGHT);
  }

  protected override redraw(): void {
    const { parser } = this;
    if (!parser) return;
    const boost = ActivityModule.ins.getActivityByUiId(parser.acLO?.boostId ?? '');
    this.titleTF.text = this.title;
    this.timeTF.set(parser.endTime);
    this.giftBtn.visible = !!boost?.isOpen();
    this.giftRed.redId = boost?.redId ?? '';
    this.giftRed.updateShow();
    this.showGrand(parser);
    this.showCoreRewards(parser);
    this.showRecords();
    this.drawFoot.show(LoulanLotteryModule.ins, this.uiId);
  }

  private get parser(): LotteryGrandParser | undefined {
    return LoulanLotteryModule.ins.getParser(this.uiId);
  }

  private showGrand(parser: LotteryGrandParser): void {
    const prize = parser.grandLO?.rewards?.item1st;
    if (parser.selectGrandId && !prize) App.log.warn('楼兰自选大奖---奖励配置不存在');
    this.chargeBtn.text = prize ? '更换大奖' : '选择大奖';
    this.emptyImg.visible = !prize;
    this.reward1.visible = !!prize;
    this.reward1.setData(prize);
    const skin = LouLanUIMainConfigLO.get(this.uiId);
    const [base = '#F2F3CD', count = '#d6da68', grand = '#e69a2e'] = skin?.htmlColor ?? [];
    const lit = (text: string, color: string) =>
      `<color=${color.startsWith('#') ? color : `#${color}`}>${text}</color>`;
    this.tipsHtml.text = prize
      ? lit(`再抽${lit(`${parser.getGrandRemainTimes()}次`, count)}后必中${lit('自选大奖', grand)}`, base)
      : '点击宝箱，选择心仪的大奖';
    applySkin(skin, {
      bgImg: [this.skyImg, parser.acLO?.bgImg || 'img_lldb_bg01'],
      bgDiImg: [this.bgImg, parser.acLO?.bgDiImg ?? ''],
      recordDkImg: [this.recordDkImg, 'img_lldb_pmbg'],
      itemDiImg: [this.diImg, 'img_lldb_anniu01'],
    });
    const { achBar, lotteryNumPlate, ybRemainNumTF } = this.drawFoot;
    applySkin(skin, {
      jinduDiImg: [trackOf(achBar.trackBar), LookPicture.bar],
      jinduImg: [fillOf(achBar.trackBar), 'img_lldb_jdt01'],
      lotteryNumColor: [lotteryNumPlate.numTF, Look.cinnabar],
      lotteryPreColor: [lotteryNumPlate.captionTF, Look.fadedInk],
      remainColor: [ybRemainNumTF, '#483415'],
    });
  }

  private showCoreRewards(parser: LotteryGrandParser): void {
    const rows = parser.coreRewardLOs;
    if (rows.length !== CORE_REWARDS) App.log.log('楼兰自选大奖---核心奖励表和展示奖励数量不一致');
    this.coreBox.show(rows.slice(0, CORE_REWARDS), (cell, { rewards }) => {
      cell.scaleXY(CORE_SCALE, CORE_SCALE).setData(rewards?.item1st);
    });
  }

  private showRecords(): void {
    const records = this.parser?.records.slice(0, SHOWN_RECORDS) ?? [];
    this.noRecordTF.visible = records.length === 0;
    this.recordList.show(records, (line, record) => line.setData(record));
  }

  private chooseGrand(): void {
    if (this.parser) GrandChoiceWin.openUI(LoulanLotteryModule.ins, this.uiId);
  }

  private openOdds(): void {
    const { parser } = this;
    if (parser?.isSelectGrand()) GrandOddWin.openUI(parser);
    else if (parser) App.tips.toast('请先选择大奖');
  }

  private openRecords(): void {
    if (this.parser) LoulanRecordWin.openUI(this.uiId);
  }
}
