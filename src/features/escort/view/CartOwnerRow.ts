import { component } from '#engine/scene/ClassRegistry';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';
import { cartPicture } from '../pictures';
import type { SilverCart } from '../records';

const CartOwnerRowH = bind(PlayerRow, {
  corpsTF: label('', { x: -144, y: -36, w: 216, align: 'left' }),
  cartImg: image('', { x: 176, y: 0, w: 150, h: 108 }),
});

/** The owner of a cart, and which cart it is. */
@component('CartOwnerRow')
export class CartOwnerRow extends CartOwnerRowH {
  show({ playerBaseVo, cropName, quality }: SilverCart): void {
    this.showPlayer(playerBaseVo);
    this.corpsTF.text = `帮派：${cropName || '暂无帮派'}`;
    this.cartImg.skin = cartPicture(quality);
  }
}
