import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { AttrChangeRow } from '#model/attribute/view/AttrChangeRow';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { spine, view } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';

const MartialArtsEquipRefineAttrItemH = bind(
  CBaseView,
  { changeRow: view(() => AttrChangeRow), uiSpine: spine('', { x: 128, y: 0, scale: 0.5, visible: false }) },
  { w: 496, h: 48 },
);

/** An attribute as it is, and as its `addValue` says it will be. */
@component('MartialArtsEquipRefineAttrItem')
export class MartialArtsEquipRefineAttrItem extends MartialArtsEquipRefineAttrItemH {
  override onHide(): void {
    this.uiSpine.visible = false;
  }

  setData(attr: AttrValue): void {
    this.setQiDingData(attr, true);
  }

  /** `isKnown` is false while only the server knows what the piece will become. */
  setQiDingData(attr: AttrValue, isKnown: boolean): void {
    const [name = '', now = '', after] = AttributeMgr.getAlterTrans(attr);
    const next = attr.addValue ? after : undefined;
    const isWorse = (attr.addValue ?? attr.value) < attr.value;
    this.changeRow.setData({ name, now, next: isKnown ? next : '???', isWorse });
  }

  setPlayAni(): void {
    void playOnce(this.uiSpine, 'fx_shuxingjiacheng', 'enter1');
  }
}
