import { component } from '#engine/scene/ClassRegistry';
import type { AttrValue } from '#model/attribute/AttrValue';
import { AttrLine } from '#model/cell/AttrLine';
import { bind } from '#ui/layout/bind';
import { spine } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';

const MartialArtsEquipMasterAttrItemH = bind(AttrLine, {
  uiSpine: spine('', { x: 168, y: 0, scale: 0.5, visible: false }),
});

/** One bonus of a refine master. */
@component('MartialArtsEquipMasterAttrItem')
export class MartialArtsEquipMasterAttrItem extends MartialArtsEquipMasterAttrItemH {
  setData(attr: AttrValue, hasEffect: boolean): void {
    this.show(attr);
    if (hasEffect) void playOnce(this.uiSpine, 'fx_shuxingjiacheng', 'enter2');
  }
}
