import { component } from '#engine/scene/ClassRegistry';
import type { ChatFaceConfigLO } from '#tables/chat/ChatFaceConfigLO';
import type { TableRow } from '#tables/core/TableRow';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

const EmojiItemH = bind(CBaseView, { faceImg: image('', { w: 80, h: 80 }) }, { w: 80, h: 80 });

/** A face to be chosen. */
@component('EmojiItem')
export class EmojiItem extends EmojiItemH {
  setData({ faceImg }: TableRow<typeof ChatFaceConfigLO>): void {
    this.faceImg.skin = faceImg;
  }
}
