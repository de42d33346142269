import type { Button } from '#engine/controls/Button';
import { component } from '#engine/scene/ClassRegistry';
import { UiId } from '#framework/UiId';
import { followReconnection } from '#login/account/followReconnection';
import { GuideMgr } from '#main/guides/GuideMgr';
import { CBaseScene } from '#ui/base/CBaseScene';
import { CommonFullTitle } from '#ui/frames/CommonFullTitle';
import { backdrop } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { closeButton, list, view } from '#ui/layout/pieces';
import { itemInSight } from '#ui/list/itemInSight';
import { DailySingleModule } from '../DailySingleModule';
import { DailySingleMsg } from '../DailySingleMsg';
import { CopiesItem } from './CopiesItem';

const CopiesSceneH = bind(CBaseScene, {
  bgImg: backdrop('bg_copies'),
  titleView: view(() => CommonFullTitle, { x: 0, wtop: 0 }),
  list: list(() => CopiesItem, { wtop: 144, wbottom: 120, wleft: 40, wright: 40 }),
  closeBtn: closeButton({ wleft: 24, wbottom: 24 }),
});

/** All kinds of daily copies. */
@component('CopiesScene')
export class CopiesScene extends CopiesSceneH {
  override regView(): void {
    const { ATTACK_FINISH, SWEEP_FINISH, ZERO_EVENT } = DailySingleMsg;
    this.regViewFun(DailySingleModule.ins, [ATTACK_FINISH, SWEEP_FINISH, ZERO_EVENT], this.onRefresh);
    followReconnection(this, this.onRefresh);
  }

  override onShow(): void {
    this.addClick(this.closeBtn, this.closeSelf);
    GuideMgr.ins.delayUpDis();
  }

  override onRefresh(): void {
    this.titleView.setData(UiId.COPIES);
    this.list.array = DailySingleModule.ins.getDailySingleList();
  }

  /** For guides: the card of that kind, else the first. */
  getListItem(kindId: number | undefined): CopiesItem | null | undefined {
    const place = DailySingleModule.ins.getDailySingleList().findIndex(({ lo }) => lo.id === kindId);
    return itemInSight(this.list, Math.max(0, place))?.getComponent(CopiesItem);
  }

  getCloseBtn(): Button {
    return this.closeBtn;
  }
}
