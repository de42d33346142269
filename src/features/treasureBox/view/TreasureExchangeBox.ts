import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import { claimStateOf } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, label, stack, view } from '#ui/layout/pieces';
import { TreasureBoxMgr } from '../TreasureBoxMgr';
import { TreasureBoxModule } from '../TreasureBoxModule';
import { TreasureBoxMsg } from '../TreasureBoxMsg';

const TreasureExchangeBoxH = bind(
  CBaseView,
  {
    titleTF: label('开匣积分', { size: TypeSize.small, ...ON_PICTURE }),
    chestCell: view(() => ClaimableCell),
    plateBox: backed(
      stack({ w: 144, h: 40 }, { costTF: label('', { w: 128, size: TypeSize.small, color: Look.paper }) }),
      LookPicture.plate,
    ),
  },
  { gap: 4, w: 152 },
);

/** The box that the score of opened ones pays for. It shakes once there is enough. */
@component('TreasureExchangeBox')
export class TreasureExchangeBox extends TreasureExchangeBoxH {
  override regView(): void {
    const { EXCHANGE_TREASURE_BOX, OPEN_TREASURE_BOX } = TreasureBoxMsg;
    this.regViewFun(TreasureBoxModule.ins, [EXCHANGE_TREASURE_BOX, OPEN_TREASURE_BOX], this.refresh);
    followReconnection(this, this.refresh);
  }

  override onShow(): void {
    this.refresh();
  }

  private refresh(): void {
    const { boxScore, exchangeScoreBoxCost, nextExchangeBoxId, canExchange } = TreasureBoxModule.ins;
    const exchange = () => TreasureBoxMgr.ins.exchangeBox();
    this.costTF.text = `${boxScore}/${exchangeScoreBoxCost}`;
    this.chestCell.setData({
      reward: chestPicture(TreasureBoxModule.ins.getBox(nextExchangeBoxId)?.lo.quality),
      state: claimStateOf(canExchange, false),
      onClaim: exchange,
      onPreview: exchange,
    });
  }
}

/** A chest in the colours of its quality. */
export const chestPicture = (quality = 1) => `img_kxz_tx0${quality}`;
