import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { followReconnection } from '#login/account/followReconnection';
import { CostList } from '#model/cell/CostList';
import { QualityUtil } from '#model/quality/QualityUtil';
import { EscortGlobalSettingLO as Setting } from '#tables/escort/EscortGlobalSettingLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, column, label, richText, row, title, view } from '#ui/layout/pieces';
import { EscortModule } from '../EscortModule';
import { EscortMsg } from '../EscortMsg';
import { EscortNetCmd } from '../EscortNetCmd';
import { CartGradeList } from '../map/CartGradeList';
import { cartPicture } from '../pictures';

const EscortChooseWinH = bind(
  CBaseWin,
  {
    titleTF: title('备镖'),
    descHtml: richText('', { w: 560, align: 'center', size: TypeSize.small }),
    cartBox: view(() => CartGradeList),
    wayBox: row(
      { gap: 32, w: 560, h: 32, live: true },
      { strongholdNumTF: label(''), timeTF: label(''), residueNumTF: label('') },
    ),
    upgradeBox: row(
      { gap: 24, align: 'start' },
      {
        refreshBox: column(
          { gap: 4 },
          { refreshBtn: button('刷新品质'), freshCostBox: view(() => CostList, { w: 256 }) },
        ),
        oneKeyBox: column(
          { gap: 4 },
          { oneKeyBtn: button('一键绝品'), oneKeyCostBox: view(() => CostList, { w: 256 }) },
        ),
      },
    ),
    startBtn: button('开始护送', { main: true, w: 280 }),
  },
  { gap: 12 },
);

/** The cart that the player may send: a better one carries more, and goes farther. */
@component('EscortChooseWin')
export class EscortChooseWin extends EscortChooseWinH {
  override regView(): void {
    const { ESCORT_LEVEL_UP, ESCORT_DOUBLE_TIME, ESCORT_GET_INFO } = EscortMsg;
    this.regViewFun(EscortModule.ins, [ESCORT_LEVEL_UP, ESCORT_DOUBLE_TIME, ESCORT_GET_INFO], this.updateView);
    followReconnection(this, () => EscortNetCmd.ins.getCarInfo());
  }

  override onShow(): void {
    this.addClick(this.refreshBtn, this.refresh);
    this.addClick(this.oneKeyBtn, this.refreshToTop);
    this.addClick(this.startBtn, this.depart);
    this.updateView();
  }

  getStartBtn() {
    return this.startBtn;
  }

  private updateView(): void {
    const { goodsLos, cartVo, playerInfo, escortTimes } = EscortModule.ins;
    const row = EscortModule.ins.goodLo(cartVo?.quality);
    const waypoints = row?.waypoints ?? 0;
    this.cartBox.show(
      goodsLos.map(({ quality, name }) => ({
        picture: cartPicture(quality),
        name,
        quality,
        rewards: loadOf(quality),
        isChosen: quality === (playerInfo ?? cartVo)?.quality,
      })),
    );
    this.descHtml.text = Setting.CHOOSE_DESC ?? '';
    this.strongholdNumTF.text = `途经据点 ${waypoints}个`;
    this.timeTF.text = `耗时 ${waypoints * (Setting.DEUCE_MINUTE ?? 0)}分钟`;
    this.residueNumTF.text = `剩余次数 ${escortTimes}/${Setting.INIT_ESCORT_COUNT ?? 0}`;
    this.residueNumTF.fontColor = escortTimes > 0 ? Look.jade : Look.cinnabar;
    this.oneKeyBtn.text = `一键${QualityUtil.qualityName(Setting.RED_QUALITY ?? 0)}`;
    this.freshCostBox.setCosts(row?.levelupCost);
    this.oneKeyCostBox.setCosts(Setting.ONE_KEY_ORANGE_COST);
  }

  private refresh(): void {
    const { playerInfo, goodsLos, cartVo } = EscortModule.ins;
    const row = EscortModule.ins.goodLo(cartVo?.quality);
    if (playerInfo) App.tips.toast('已有押镖货船, 不可刷新品质');
    else if (row && row === goodsLos.at(-1)) App.tips.toast('当前镖船已达到最高品质');
    else if (row && (row.levelupCost?.isEnough(true) ?? true)) EscortNetCmd.ins.levelupQuality();
  }

  private refreshToTop(): void {
    const { playerInfo, cartVo } = EscortModule.ins;
    if (playerInfo) App.tips.toast('已有押镖货船, 不可刷新品质');
    else if ((cartVo?.quality ?? 0) >= (Setting.RED_QUALITY ?? 0)) App.tips.toast('当前品质已达一键刷新品质');
    else if (Setting.ONE_KEY_ORANGE_COST?.isEnough(true)) EscortNetCmd.ins.oneKeyOrange();
  }

  private depart(): void {
    const { playerInfo, escortTimes } = EscortModule.ins;
    if (!playerInfo && escortTimes <= 0) {
      App.tips.toast('押镖次数不足,无法护送');
      return;
    }
    if (playerInfo || EscortNetCmd.ins.escort()) this.closeSelf();
  }
}

/** What a cart of the quality would carry now. */
function loadOf(quality: number) {
  const { cartVo, isDoubleTime } = EscortModule.ins;
  const ratio = isDoubleTime ? (Setting.DOUBLE_REWARD_RADIO ?? 1) : 1;
  return cartVo?.rewards?.[quality]?.map((reward) => ({ ...reward, amount: reward.amount * ratio }));
}
