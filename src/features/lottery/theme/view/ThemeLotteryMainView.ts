import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { nextMidnight } from '#framework/midnights';
import { claimStateOf } from '#model/claim/ClaimState';
import type { Milestone } from '#model/claim/MilestoneMarker';
import { followOwned } from '#model/followOwned';
import { functionTitle } from '#model/gainWay/functionTitle';
import { LotteryNewThemeAchievementConfigLO } from '#tables/lottery/LotteryNewThemeAchievementConfigLO';
import { artOf } from '../../recruit/result/HeroLotteryEffectItem';
import { LotteryNewThemeModule } from '../LotteryNewThemeModule';
import { LotteryNewThemeMsg } from '../LotteryNewThemeMsg';
import type { LotteryNewThemeParser, ThemeAchievement } from '../LotteryNewThemeParser';
import { themePrice } from '../themeDraws';
import { ThemeLotteryGrandWin } from './ThemeLotteryGrandWin';
import { ThemeLotteryLimitGiftWin } from './ThemeLotteryLimitGiftWin';
import { ThemeLotteryMainViewH } from './ThemeLotteryMainView.h';
import { ThemeLotteryOddWin } from './ThemeLotteryOddWin';

const lit = (text: string) => `<color=#ffd76a>${text}</color>`;

/** The tab of a themed lottery: the grand prize, the rewards for drawing often, and the two draws. */
@component('ThemeLotteryMainView')
export class ThemeLotteryMainView extends ThemeLotteryMainViewH {
  private uiId = '';

  override regView(): void {
    watchActivities(this, this.redraw);
    this.regViewFun(LotteryNewThemeModule.ins, LotteryNewThemeMsg.GRAND_CHANGE, this.redraw);
    this.regViewFun(LotteryNewThemeModule.ins, LotteryNewThemeMsg.LOTTERY_UPDATE, this.redraw);
    followOwned(this, this.showCosts);
  }

  override onShow(): void {
    this.addClick(this.preBtn, this.openOdds);
    this.addClick(this.giftBtn, () => ThemeLotteryLimitGiftWin.openUI(this.parser?.acLO?.boostId ?? ''));
    this.addClick(this.chargeBtn, this.chooseGrand);
    this.addClick(this.emptyImg, this.chooseGrand);
    this.addClick(this.marBox, () => this.parser?.grandLO?.rewards?.item1st?.parser?.clickHandler(this.marBox));
    this.addClick(this.oneBtn.drawBtn, () => LotteryNewThemeModule.ins.lottery(this.uiId, 1));
    this.addClick(this.tenBtn.drawBtn, () =>
      LotteryNewThemeModule.ins.lottery(this.uiId, this.parser?.typeLottery ?? 0),
    );
    this.marBox.getComponent(Animation)?.play();
  }

  onSelectShow(uiId: string): void {
    this.uiId = uiId;
    this.redraw();
  }

  private get parser(): LotteryNewThemeParser | undefined {
    return LotteryNewThemeModule.ins.getParser(this.uiId);
  }

  private redraw(): void {
    const { parser } = this;
    if (!parser) return;
    this.titleTF.text = functionTitle(this.uiId);
    this.timeTF.set(parser.endTime);
    const boost = ActivityModule.ins.getActivityByUiId(parser.acLO?.boostId ?? '');
    this.giftBtn.visible = !!boost?.isOpen();
    this.giftRed.redId = boost?.redId ?? '';
    this.giftRed.updateShow();
    this.freeTimeTF.set(parser.hasConfigFree() && !parser.isCanLotteryByFree() ? nextMidnight() : null);
    this.ybRemainNumTF.text = `今日元宝参悟剩余${parser.isRemainTimes()}次`;
    this.showGrand(parser);
    this.showAchievements(parser);
    this.showCosts();
  }

  private showGrand(parser: LotteryNewThemeParser): void {
    const prize = parser.grandLO?.rewards?.item1st;
    const art = prize && artOf(prize)?.baseLo;
    this.chargeBtn.text = prize ? '更换大奖' : '选择大奖';
    this.marBox.visible = !!art;
    this.grandBox.visible = !art;
    this.emptyImg.visible = !prize;
    this.grandCell.visible = !!prize;
    this.grandCell.setData(art ? null : prize);
    this.marImg.skin = art?.bigKapaiIcon ?? '';
    this.marNameImg.skin = art?.kapaiVNameIcon ?? '';
    this.descImg.skin = art?.themeShowImg ?? '';
    this.qualityImg.skin = art?.isGreat ? 'img_wx_pz04' : '';
    this.tipsHtml.text = prize
      ? `参悟${lit(`${parser.getGrandRemainTimes()}次`)}后必中${lit(`【${prize.parser?.getName() ?? ''}】`)}`
      : '点击秘卷，选择心仪的大奖';
  }

  private showAchievements(parser: LotteryNewThemeParser): void {
    const milestones = parser.achLOs.map((row) => milestoneOf(parser, row));
    this.lotteryNumPlate.show(parser.accumTimes, '累计参悟');
    this.achBar.show(parser.accumTimes, milestones);
    this.achHintTF.visible = !parser.isSelectGrand();
  }

  private showCosts(): void {
    const { parser } = this;
    if (!parser) return;
    this.oneBtn.show(themePrice(this.uiId, 1), '参悟');
    this.tenBtn.show(themePrice(this.uiId, parser.typeLottery), '参悟');
  }

  private chooseGrand(): void {
    if (this.parser) ThemeLotteryGrandWin.openUI(this.uiId);
  }

  private openOdds(): void {
    const { parser } = this;
    if (parser?.isSelectGrand()) ThemeLotteryOddWin.openUI(parser);
    else if (parser) App.tips.toast('请先选择大奖');
  }
}

function milestoneOf(parser: LotteryNewThemeParser, row: ThemeAchievement): Milestone {
  const shown = LotteryNewThemeAchievementConfigLO.get(parser.getServerAchRecord(row) ?? row.id) ?? row;
  const prize = {
    reward: shown.rewards?.item1st ?? '',
    state: claimStateOf(parser.isAchReward(row), parser.isDrawAchReward(row)),
    onClaim: () => parser.isOpen() && ActivityNetCmd.ins.drawItemReward(parser.activityId),
  };
  return { threshold: row.lotteryTimes, prize };
}
