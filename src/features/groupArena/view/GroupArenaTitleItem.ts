import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

const GroupArenaTitleItemH = bind(CBaseView, { levelImg: image('', { x: 0, y: 0, w: 72, h: 72 }) }, { w: 72, h: 72 });

/** The badge of a level. */
@component('GroupArenaTitleItem')
export class GroupArenaTitleItem extends GroupArenaTitleItemH {
  setLevel(level: number): void {
    this.levelImg.skin = `badge_${StringUtil.getChineseNum(level)}`;
  }
}
