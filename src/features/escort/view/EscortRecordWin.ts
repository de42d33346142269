import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { bind, fitList } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { age, button, column, list, richText, title, view } from '#ui/layout/pieces';
import { EscortModule } from '../EscortModule';
import { EscortMsg } from '../EscortMsg';
import { EscortNetCmd } from '../EscortNetCmd';
import { cartName, plain } from '../escortTexts';
import type { RobberyRecord, SilverCart } from '../records';
import { EscortWaylayWin } from './EscortWaylayWin';

const EscortRecordItemH = bind(
  CBaseView,
  {
    textBox: column(
      { w: 360, align: 'start', gap: 4 },
      {
        descHtml: richText('', { w: 360, h: 32, anchorX: 0, size: TypeSize.small }),
        timeTF: age({ w: 360, h: 28, size: TypeSize.small, color: Look.fadedInk, align: 'left' }),
        rewardList: view(() => RewardStrip, { w: 360 }),
      },
    ),
    revengeBtn: button('复仇', { w: 136 }),
  },
  { flow: 'row', frame: 'card', pad: 16, w: 560, h: 200 },
);

@component('EscortRecordItem')
export class EscortRecordItem extends EscortRecordItemH {
  declare dataSource: RobberyRecord;

  override onShow(): void {
    this.addClick(this.revengeBtn, this.seek, true);
  }

  setData({ playerVo, quality, botReward, timestamp }: RobberyRecord): void {
    this.descHtml.text = `<color=${Look.cinnabar}>${plain(playerVo.name)}</color> 抢夺了我的 ${cartName(quality)}`;
    this.timeTF.set(timestamp);
    this.rewardList.array = botReward;
  }

  /** Revenge is taken on the cart that the robber has on the road now. */
  private seek(): void {
    const record = this.dataSource;
    const open = ifStillHere((cart: SilverCart) => EscortWaylayWin.openUI(cart, record));
    EscortNetCmd.ins.getOtherCarInfo(record.playerVo.id, (cart) => {
      if (cart) open(cart);
      else App.tips.toast('当前不能复仇该玩家');
    });
  }
}

const MOST_HEIGHT = 824;

const EscortRecordWinH = bind(CBaseWin, {
  titleTF: title('遇劫记录'),
  list: list(() => EscortRecordItem, { h: MOST_HEIGHT, empty: '一路平安，尚无人劫镖' }),
});

/** The robbers of the player's carts. */
@component('EscortRecordWin')
export class EscortRecordWin extends EscortRecordWinH {
  override regView(): void {
    this.regViewFun(
      EscortModule.ins,
      [EscortMsg.ESCORT_REVENGE_OR_ROB, EscortMsg.PUSH_ESCORT_ROBED, EscortMsg.ESCORT_GET_INFO],
      this.updateView,
    );
  }

  override onShow(): void {
    this.updateView();
    this.list.scrollToTop(null);
  }

  private updateView(): void {
    this.list.array = [...EscortModule.ins.escortRecordList].sort((a, b) => b.timestamp - a.timestamp);
    fitList(this.node, this.list, MOST_HEIGHT);
    EscortModule.ins.sendOpenEscortRecord();
  }
}
