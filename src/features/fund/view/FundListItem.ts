import { component } from '#engine/scene/ClassRegistry';
import { MainUIMgr } from '#framework/MainUIMgr';
import { StorageBoxMgr } from '#main/storage/StorageBoxMgr';
import { StorageBoxReg } from '#main/storage/StorageBoxReg';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { redPoint } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { button, image, label, view } from '#ui/layout/pieces';
import type { FundParser } from '../FundParser';

const FundListItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 640, h: 192 }),
    titleImg: image('', { x: -292, y: 52, anchorX: 0 }),
    descTF: label('', { wright: 32, wtop: 32, w: 336, align: 'right', ...ON_PICTURE }),
    rewardList: view(() => RewardStrip, { wleft: 24, wbottom: 16, w: 432 }),
    goBtn: button(
      '查看',
      { wright: 24, wbottom: 24, w: 136, h: 72 },
      { redPoint: redPoint('', { wtop: -8, wright: -8 }) },
    ),
  },
  { w: 640, h: 192 },
);

/** One fund of the list, with all that it gives. */
@component('FundListItem')
export class FundListItem extends FundListItemH {
  private uiId = '';

  override onShow(): void {
    this.addClick(this.bgImg, this.openFund);
    this.addClick(this.goBtn, this.openFund);
  }

  setData(fund: FundParser): void {
    const base = fund.baseConfigLo;
    this.uiId = fund.clientType;
    this.bgImg.skin = base?.bgURL ?? '';
    this.titleImg.skin = base?.titleURL ?? '';
    this.descTF.text = base?.entranceDesc ?? '';
    this.rewardList.array = fund.getBuyRewardList();
    this.redPoint.redId = fund.redId ?? '';
    this.redPoint.updateShow();
  }

  /** Most are a tab of some box; the others have a window. */
  private openFund(): void {
    const { uiId } = this;
    if (StorageBoxReg.getView(uiId)) StorageBoxMgr.openBox(StorageBoxMgr.ins.getParent(uiId) ?? uiId, uiId);
    else MainUIMgr.ins.openFun(uiId);
  }
}
