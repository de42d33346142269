import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { LotteryScoreGiftConfigLO } from '#tables/lottery/LotteryScoreGiftConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label, repeat, row, scroll, title } from '#ui/layout/pieces';
import { LotteryModule } from '../LotteryModule';
import { LotteryNetCmd } from '../LotteryNetCmd';
import { MartialArtsLotteryExchangeItem } from './MartialArtsLotteryExchangeItem';
import { MartialArtsLotteryPoolTypeWin } from './MartialArtsLotteryPoolTypeWin';
import { giftChoices } from './scoreGifts';

const MartialArtsLotteryExchangeWinH = bind(CBaseWin, {
  titleTF: title('积分兑换'),
  scoreTF: label('', { size: 28 }),
  hintTF: label('择一类功法，随机悟得其中一门', { color: Look.fadedInk }),
  panel: scroll(
    { horizontal: true, h: 216, pad: [0, 8, 0, 8] },
    { choiceBox: repeat(() => MartialArtsLotteryExchangeItem, { flow: 'row', h: 216, gap: 10 }) },
  ),
  descTF: label('', { color: Look.cinnabar }),
  bottomBox: row({ gap: 24 }, { previewBtn: button('预览'), activeBtn: button('抽奖', { main: true }) }),
});

/** Spends the points of a pool on a draw from one type of martial art. */
@component('MartialArtsLotteryExchangeWin')
export class MartialArtsLotteryExchangeWin extends MartialArtsLotteryExchangeWinH {
  private scoreType = '';
  private chosenIndex: number | undefined;

  override onShow(): void {
    this.addClick(this.previewBtn, () => MartialArtsLotteryPoolTypeWin.openUI(this.scoreType));
    this.addClick(this.activeBtn, this.exchange);
  }

  override onRefresh(scoreType: string): void {
    const gift = LotteryScoreGiftConfigLO.get(scoreType);
    const isOpen = ConditionMgr.checkCondition(gift?.conditionId);
    this.scoreType = scoreType;
    this.titleTF.text = gift?.desc ?? '';
    this.scoreTF.text = `积分：${LotteryModule.ins.getScore(scoreType)}/${gift?.score ?? 0}`;
    this.descTF.text = isOpen ? '' : `${ConditionMgr.conditionDesc(gift?.conditionId)}解锁功能`;
    this.activeBtn.text = isOpen ? '抽奖' : '前往';
    this.choose(undefined);
  }

  private choose(index: number | undefined): void {
    this.chosenIndex = index;
    this.choiceBox.show(giftChoices(this.scoreType), (item, choice) =>
      item.show(choice, choice.index === index, () => this.choose(choice.index)),
    );
  }

  private exchange(): void {
    const gift = LotteryScoreGiftConfigLO.get(this.scoreType);
    if (!gift) return;
    if (!ConditionMgr.checkCondition(gift.conditionId)) {
      gift.openFun?.run();
      this.closeSelf();
    } else if (this.chosenIndex === undefined) App.tips.toast('请先选择一个类型');
    else if (LotteryModule.ins.getScore(gift.id) < gift.score) App.tips.toast('积分不足');
    else {
      LotteryNetCmd.ins.drawScoreGift(gift.id, this.chosenIndex);
      // The window takes a moment to leave, and a second tap must not buy again.
      this.chosenIndex = undefined;
      this.closeSelf();
    }
  }
}
