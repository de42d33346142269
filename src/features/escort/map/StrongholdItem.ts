import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, label } from '#ui/layout/pieces';

const StrongholdItemH = bind(
  CBaseView,
  { iconImg: image('', { w: 96, h: 96 }), nameTF: label('', { w: 144 }) },
  { w: 144, gap: 4 },
);

/** One end of a cart's way, in a window. */
@component('GuardGoodItem')
export class StrongholdItem extends StrongholdItemH {
  show(name: string | undefined, picture: string): void {
    this.nameTF.text = name ?? '';
    this.iconImg.skin = picture;
  }
}
