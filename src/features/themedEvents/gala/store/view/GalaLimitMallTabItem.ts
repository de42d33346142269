import { component } from '#engine/scene/ClassRegistry';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { TabItem } from '#ui/widgets/tabs/TabItem';

const GalaLimitMallTabItemH = bind(
  TabItem,
  { lockImg: image('lock', { wtop: -6, wleft: -2, w: 28, h: 32 }) },
  { w: 120 },
);

/** One of the stores, under a lock until enough has been spent in those before it. */
@component('GalaLimitMallTabItem')
export class GalaLimitMallTabItem extends GalaLimitMallTabItemH {
  set isLocked(isLocked: boolean) {
    this.lockImg.visible = isLocked;
  }
}
