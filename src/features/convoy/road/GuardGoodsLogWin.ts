import { component } from '#engine/scene/ClassRegistry';
import { CartWayRow } from '#features/escort/map/CartWayRow';
import { cartPicture } from '#features/escort/pictures';
import { GuardGoodsConfigLO } from '#tables/convoy/GuardGoodsConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { button, list, richText, title, view } from '#ui/layout/pieces';
import { endsOf, eventText } from '../convoyTexts';
import type { GuardCorpsGoodsRecord, GuardGoodsEventRecord } from '../records';

const GuardGoodsLogItemH = bind(
  CBaseView,
  { descHtml: richText('', { x: -260, y: 0, w: 520, anchorX: 0 }) },
  { frame: 'card', w: 560, h: 96 },
);

@component('GuardGoodsLogItem')
class GuardGoodsLogItem extends GuardGoodsLogItemH {
  setData(event: GuardGoodsEventRecord): void {
    this.descHtml.text = eventText(event);
  }
}

const GuardGoodsLogWinH = bind(CBaseWin, {
  titleTF: title('拦截记录'),
  wayRow: view(() => CartWayRow),
  list: list(() => GuardGoodsLogItem, { h: 520, empty: '一路平安' }),
  goBtn: button('确定', { main: true }),
});

/** The way of one convoy, and who has ambushed it. */
@component('GuardGoodsLogWin')
export class GuardGoodsLogWin extends GuardGoodsLogWinH {
  override onShow(): void {
    this.addClick(this.goBtn, this.closeSelf);
  }

  override onRefresh({ baseId, path }: GuardCorpsGoodsRecord, events: readonly GuardGoodsEventRecord[]): void {
    const quality = GuardGoodsConfigLO.get(baseId)?.quality ?? 0;
    this.wayRow.show({ ...endsOf(path), picture: cartPicture(quality) });
    this.list.array = [...events];
  }
}
