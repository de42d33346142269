import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { column, countdown, image, view } from '#ui/layout/pieces';
import { STRONGHOLD_PICTURE } from '../pictures';
import { StrongholdItem } from './StrongholdItem';

const CartWayRowH = bind(
  CBaseView,
  {
    startItem: view(() => StrongholdItem),
    cartBox: column(
      { gap: 4, w: 208 },
      {
        cartImg: image('', { w: 184, h: 132 }),
        timeTF: countdown('$1后到达', { size: TypeSize.small, endedText: '已经到达' }),
      },
    ),
    endItem: view(() => StrongholdItem),
  },
  { flow: 'row', gap: 24 },
);

interface Way {
  /** Names of its first and last stronghold. */
  from: string | undefined;
  to: string | undefined;
  /** The picture of the cart. */
  picture: string;
}

/** In a window: a cart between the two ends of its way. `timeTF` is for windows that know its arrival. */
@component('CartWayRow')
export class CartWayRow extends CartWayRowH {
  show({ from, to, picture }: Way): void {
    this.startItem.show(from, STRONGHOLD_PICTURE);
    this.endItem.show(to, STRONGHOLD_PICTURE);
    this.cartImg.skin = picture;
  }
}
