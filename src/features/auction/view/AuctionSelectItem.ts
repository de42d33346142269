import { component } from '#engine/scene/ClassRegistry';
import { AuctionSelectConfigLO } from '#tables/auction/AuctionSelectConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const AuctionSelectItemH = bind(
  CBaseView,
  { bgImg: image('', { w: 154, h: 72, stretch: true }), nameTF: label('', { w: 128 }) },
  { flow: 'stack' },
);

/** The tab of one category of goods. */
@component('AuctionSelectItem')
export class AuctionSelectItem extends AuctionSelectItemH {
  setData(category: string, isSelected: boolean): void {
    this.nameTF.text = AuctionSelectConfigLO.get(category)?.name ?? '暂无配置';
    this.nameTF.fontColor = isSelected ? Look.cinnabar : Look.fadedInk;
    this.bgImg.skin = isSelected ? 'ui_tab' : 'ui_tab_off';
  }
}
