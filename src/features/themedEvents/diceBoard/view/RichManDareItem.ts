import { component } from '#engine/scene/ClassRegistry';
import { ActivityNetCmd } from '#features/activity/ActivityNetCmd';
import { App } from '#framework/App';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { CostItemComp } from '#model/cell/CostItemComp';
import { RewardCell } from '#model/cell/RewardCell';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { ClaimState } from '#model/claim/ClaimState';
import { ChargeGoodsLO } from '#tables/shop/ChargeGoodsLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, image, label, stack, title, view } from '#ui/layout/pieces';
import { RichManNetCmd } from '../RichManNetCmd';
import type { LapRow, RichManParser } from '../RichManParser';

const RichManDareItemH = bind(
  CBaseView,
  {
    roundBox: column(
      { w: 112, gap: 0 },
      {
        roundTF: title('', { w: 104, color: Look.cinnabar }),
        roundDescTF: label('圈', { size: TypeSize.small, color: Look.fadedInk }),
      },
    ),
    freeRew: view(() => ClaimableCell),
    chargeRew: view(() => RewardCell),
    buyBox: stack(
      { w: 208, h: 128 },
      {
        limitTF: label('', { x: 0, y: 46, size: TypeSize.small, color: Look.fadedInk }),
        giftBtn: button(
          ' ',
          { x: 0, y: -10, w: 200, h: 80 },
          { costView: view(() => CostItemComp, { x: 0, y: 0 }, { isPriceOnly: true }) },
        ),
        soldImg: image('seal_已购', { x: 0, y: -10 }),
      },
    ),
  },
  { flow: 'row', frame: 'card', gap: 20, w: 640, h: 152 },
);

/** A number of laps, with what they earn and the gift that they put on sale. */
@component('RichManDareItem')
export class RichManDareItem extends RichManDareItemH {
  override onShow(): void {
    this.addClick(this.soldImg, () => App.tips.toast('已购买'));
  }

  setData({ parser, lap }: { parser: RichManParser; lap: LapRow }): void {
    const { id, round, freeRewards, chargeRewards, costItems, chargeGoodsId } = lap;
    const isOpen = (): boolean => {
      if (parser.isOpen()) return true;
      App.tips.toast('活动已结束');
      StorageBoxMgr.closeBox();
      return false;
    };
    this.roundTF.text = `${round}`;
    this.freeRew.setData({
      reward: freeRewards?.item1st ?? '',
      state: parser.laps.stateOf(lap),
      onClaim: () => isOpen() && RichManNetCmd.ins.drawFund(parser, id, true),
    });
    this.chargeRew.setData(chargeRewards?.item1st);
    const state = parser.chargeState(lap);
    const isBought = state === ClaimState.CLAIMED;
    this.limitTF.text = `限购：${isBought ? 1 : 0}/1`;
    this.soldImg.visible = isBought;
    this.giftBtn.visible = !isBought;
    this.giftBtn.alpha = state === ClaimState.LOCKED ? 0.55 : 1;
    this.giftBtn.text = costItems ? ' ' : (ChargeGoodsLO.get(chargeGoodsId)?.name ?? '');
    this.costView.visible = !!costItems;
    if (costItems) this.costView.setCost(costItems);
    this.setTap(() => {
      if (!isOpen()) return;
      if (state === ClaimState.LOCKED) App.tips.toast('未解锁');
      else if (!costItems) ActivityNetCmd.ins.order(parser.activityId, id, 1, chargeGoodsId);
      else if (costItems.isEnough(true)) RichManNetCmd.ins.drawFund(parser, id, false);
    }, this.giftBtn);
  }
}
