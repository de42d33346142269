import { component } from '#engine/scene/ClassRegistry';
import { cartPicture } from '#features/escort/pictures';
import { TimerMgr } from '#framework/time/TimerMgr';
import { RewardStrip } from '#model/cell/RewardStrip';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, image, label, list, title, view } from '#ui/layout/pieces';
import { GuardModule } from '../GuardModule';
import { GuardMsg } from '../GuardMsg';
import { GuardNetCmd } from '../GuardNetCmd';
import type { GuardCorpsGoodsRecord, GuardGoodsEventRecord } from '../records';
import { GuardGoodsLogWin } from './GuardGoodsLogWin';

const GuardGoodsRecordItemH = bind(
  CBaseView,
  {
    cartBox: column({ w: 128, gap: 4 }, { iconImg: image('', { w: 110, h: 79 }), stateTF: label('', { w: 128 }) }),
    rewardList: view(() => RewardStrip, { w: 264 }),
    detailBtn: button('详情', { w: 112, h: 64, size: TypeSize.normal }),
    drawImg: image('seal_已领', { x: 88, y: 0, w: 52, h: 78, angle: 12 }),
  },
  { flow: 'row', frame: 'card', gap: 8, pad: 8, w: 560, h: 136 },
);

/** A convoy that the guild has sent. */
@component('GuardGoodsRecordItem')
class GuardGoodsRecordItem extends GuardGoodsRecordItemH {
  declare dataSource: GuardCorpsGoodsRecord;

  override onShow(): void {
    this.addClick(this.detailBtn, () => {
      const record = this.dataSource;
      const open = ifStillHere((events: readonly GuardGoodsEventRecord[]) => GuardGoodsLogWin.openUI(record, events));
      GuardNetCmd.ins.viewGoodsRecord(open, record.goodsId);
    });
  }

  setData({ goodsId, baseId, curHp, endTime }: GuardCorpsGoodsRecord): void {
    const row = GuardGoodsConfigLO.get(baseId);
    const isDestroyed = !curHp;
    this.iconImg.skin = cartPicture(row?.quality ?? 0);
    this.rewardList.array = row?.lowRewards?.list;
    this.drawImg.visible = GuardModule.ins.isDrawGoods(goodsId);
    this.stateTF.text = isDestroyed ? '押运失败' : endTime > TimerMgr.time ? '押运中' : '押运完成';
    this.stateTF.fontColor = isDestroyed ? Look.cinnabar : Look.jade;
  }
}

const GuardGoodsRecordWinH = bind(CBaseWin, {
  titleTF: title('押运记录'),
  list: list(() => GuardGoodsRecordItem, { h: 720, empty: '本季尚未押运' }),
  goBtn: button('一键领取', { main: true, w: 280 }),
});

/** The guild's convoys of the season. One tap claims what all those bring that the player has escorted. */
@component('GuardGoodsRecordWin')
export class GuardGoodsRecordWin extends GuardGoodsRecordWinH {
  override regView(): void {
    const { GUARD_VIEW_CORPS_RECORDS, GUARD_MODULE_INFO } = GuardMsg;
    this.regViewFun(GuardModule.ins, [GUARD_VIEW_CORPS_RECORDS, GUARD_MODULE_INFO], this.updateData);
  }

  override onShow(): void {
    this.addClick(this.goBtn, () => {
      const { drawableGoods } = GuardModule.ins;
      if (drawableGoods.length > 0) GuardNetCmd.ins.drawGuardReward(drawableGoods);
    });
    this.updateData();
    GuardNetCmd.ins.viewCorpsGuardRecord();
  }

  private updateData(): void {
    const { goodsRecords, drawableGoods } = GuardModule.ins;
    this.list.array = [...goodsRecords];
    this.goBtn.gray = drawableGoods.length === 0;
  }
}
