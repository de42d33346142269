import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import { watchActivities } from '#features/activity/watchActivities';
import { App } from '#framework/App';
import { windowTitle } from '#model/gainWay/functionTitle';
import { GrandLotteryMsg } from '../../grand/GrandLotteryMsg';
import { GrandChoiceWin } from '../../grand/view/GrandChoiceWin';
import { GrandOddWin } from '../../grand/view/GrandOddWin';
import { artOf } from '../../recruit/result/HeroLotteryEffectItem';
import { LotteryNewThemeModule } from '../LotteryNewThemeModule';
import type { LotteryNewThemeParser } from '../LotteryNewThemeParser';
import { ThemeLotteryLimitGiftWin } from './ThemeLotteryLimitGiftWin';
import { ThemeLotteryMainViewH } from './ThemeLotteryMainView.h';

const lit = (text: string) => `<color=#ffd76a>${text}</color>`;

/** The tab of a themed lottery: the grand prize, the rewards for drawing often, and the two draws. */
@component('ThemeLotteryMainView')
export class ThemeLotteryMainView extends ThemeLotteryMainViewH {
  private uiId = '';

  override regView(): void {
    watchActivities(this, this.redraw);
    this.regViewFun(LotteryNewThemeModule.ins, GrandLotteryMsg.GRAND_CHANGE, this.redraw);
    this.regViewFun(LotteryNewThemeModule.ins, GrandLotteryMsg.LOTTERY_UPDATE, this.redraw);
  }

  override onShow(): void {
    this.addClick(this.preBtn, this.openOdds);
    this.addClick(this.giftBtn, () => ThemeLotteryLimitGiftWin.openUI(this.parser?.acLO?.boostId ?? ''));
    this.addClick(this.chargeBtn, this.chooseGrand);
    this.addClick(this.emptyImg, this.chooseGrand);
    this.addClick(this.marBox, () => this.parser?.grandLO?.rewards?.item1st?.parser?.clickHandler(this.marBox));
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
    this.titleTF.text = windowTitle(this.uiId);
    this.timeTF.set(parser.endTime);
    const boost = ActivityModule.ins.getActivityByUiId(parser.acLO?.boostId ?? '');
    this.giftBtn.visible = !!boost?.isOpen();
    this.giftRed.redId = boost?.redId ?? '';
    this.giftRed.updateShow();
    this.showGrand(parser);
    this.drawFoot.show(LotteryNewThemeModule.ins, this.uiId);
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

  private chooseGrand(): void {
    if (this.parser) GrandChoiceWin.openUI(LotteryNewThemeModule.ins, this.uiId);
  }

  private openOdds(): void {
    const { parser } = this;
    if (parser?.isSelectGrand()) GrandOddWin.openUI(parser);
    else if (parser) App.tips.toast('请先选择大奖');
  }
}
