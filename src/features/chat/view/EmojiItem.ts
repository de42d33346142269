import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

const EmojiItemH = bind(CBaseView, { faceImg: image('', { w: 80, h: 80 }) }, { w: 80, h: 80 });

/** A face to be chosen. */
@component('EmojiItem')
export class EmojiItem extends EmojiItemH {
  setData({ faceImg }: { faceImg: string }): void {
    this.faceImg.skin = faceImg;
  }
}
