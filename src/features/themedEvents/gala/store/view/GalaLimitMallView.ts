import { component } from '#engine/scene/ClassRegistry';
import { openActivity } from '#features/lottery/common/openActivity';
import { App } from '#framework/App';
import { StringUtil } from '#framework/StringUtil';
import { ActivityBanner, type BannerLook } from '#model/cell/ActivityBanner';
import { followOwned } from '#model/followOwned';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, list, progress, repeat, row, stack, view } from '#ui/layout/pieces';
import { EventTab } from '../../../shared/EventTab';
import { LimitStoreParser } from '../LimitStoreParser';
import { getStoreBuyLos } from '../storeGoods';
import { GalaLimitMallItem } from './GalaLimitMallItem';
import { GalaLimitMallTabItem } from './GalaLimitMallTabItem';

const GalaLimitMallViewH = bind(
  EventTab,
  {
    banner: view(() => ActivityBanner, { fill: true }),
    contentBox: repeat(() => GalaLimitMallTabItem, { flow: 'row', w: 640, h: 72, gap: 8 }),
    nextLockBox: row(
      { w: 640, h: 40, gap: 8, live: true },
      {
        unLockPreTF: label(''),
        unLockCostImg: image('', { w: 40, h: 40 }),
        unlockBox: stack(
          {},
          {
            unlockBar: progress({ w: 192 }),
            unLockCostTF: label('', { w: 176, size: TypeSize.small, ...ON_PICTURE }),
          },
        ),
      },
    ),
    mallList: list(() => GalaLimitMallItem, { grid: true }),
  },
  { w: 640, h: 1000, gap: 12 },
);

/** The stores of the banquet, one of which is open to the eye. */
@component('GalaLimitMallView')
export class GalaLimitMallView extends GalaLimitMallViewH {
  private selected = 0;

  override regView(): void {
    super.regView();
    followOwned(this, this.redraw);
  }

  override onSelectShow(uiId: string, look?: BannerLook): void {
    this.selected = 0;
    super.onSelectShow(uiId, look);
    this.mallList.scrollTo(0);
  }

  protected override redraw(): void {
    const parser = openActivity(this.uiId, LimitStoreParser);
    this.banner.show({ ...this.look, slogan: '逛罢一家，又开一家', endTime: parser?.endTime });
    const stores = parser?.storeBaseConfigLos ?? [];
    this.contentBox.show(stores, (tab, store, index) => {
      const isLocked = !parser?.isUnlockStore(store);
      tab.showTab(store.storeName, index === this.selected, parser?.hasFree(store));
      tab.isLocked = isLocked;
      tab.setTap(() => (isLocked ? App.tips.toast('商店未解锁') : this.choose(index)));
    });
    const store = stores[this.selected];
    this.mallList.array = parser && store ? getStoreBuyLos(store).map((goods) => ({ parser, store, goods })) : [];
    this.showNext(parser);
  }

  private choose(index: number): void {
    this.selected = index;
    this.redraw();
    this.mallList.scrollTo(0);
  }

  private showNext(parser: LimitStoreParser | undefined): void {
    const next = parser?.nextStore;
    this.nextLockBox.visible = !!next?.cost;
    if (!parser || !next?.cost) return;
    const spent = parser.usedCostNum(next);
    const { amount, parser: thing } = next.cost;
    this.unLockPreTF.text = `解锁${next.storeName}兑换需消耗：`;
    this.unLockCostImg.skin = thing?.getShowImg(40, 40) ?? '';
    this.unLockCostTF.text = StringUtil.num2WanPair(spent, amount).join('/');
    this.unlockBar.progress = Math.min(1, spent / amount);
  }
}
