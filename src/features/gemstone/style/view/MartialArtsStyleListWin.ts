// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { GemstoneStyleTypeConfigLO } from '#tables/gemstone/GemstoneStyleTypeConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { list, title } from '#ui/layout/pieces';
import { MartialArtsStyleItem } from './MartialArtsStyleItem';

const MartialArtsStyleListWinH = bind(CBaseWin, {
  titleTF: title('流派'),
  list: list(() => MartialArtsStyleItem, { h: 744, grow: false }),
});

/** Every style, with what a card needs to activate it. No button leads here. */
@component('MartialArtsStyleListWin')
export class MartialArtsStyleListWin extends MartialArtsStyleListWinH {
  override onRefresh(cardId: number): void {
    this.list.renderHandler = (item, index) => item.setData(this.list.getItem(index), cardId, () => this.closeSelf());
    this.list.array = GemstoneStyleTypeConfigLO.getAll();
    this.list.scrollToTop(null);
  }
}
