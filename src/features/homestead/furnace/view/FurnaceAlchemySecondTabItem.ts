import { component } from '#engine/scene/ClassRegistry';
import { RewardCell } from '#model/cell/RewardCell';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import { type Elixir, FurnaceModule } from '../FurnaceModule';

const FurnaceAlchemySecondTabItemH = bind(
  CBaseView,
  {
    selectImg: image(LookPicture.selected, { x: 0, y: 16, w: 128, h: 128, stretch: true }),
    rewItem: view(() => RewardCell, { x: 0, y: 16 }),
    nameTF: label('', { x: 0, y: -68, w: 136, size: TypeSize.small }),
  },
  { w: 136, h: 168 },
);

/** An elixir; grey until its recipe is learnt. */
@component('FurnaceAlchemySecondTabItem')
export class FurnaceAlchemySecondTabItem extends FurnaceAlchemySecondTabItemH {
  elixirId = 0;

  setData(elixir: Elixir, isChosen: boolean, onTap: () => void): void {
    const product = elixir.produceReward?.item1st?.parser;
    this.elixirId = elixir.id;
    this.rewItem.setData(product);
    this.rewItem.hideAmount();
    this.rewItem.allowClick(false);
    this.rewItem.gray = !FurnaceModule.ins.elixiSmeltIsActive(elixir);
    this.nameTF.text = product?.getName() ?? '';
    this.selectImg.visible = isChosen;
    this.setTap(onTap);
  }
}
