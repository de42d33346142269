import { component } from '#engine/scene/ClassRegistry';
import { AttrChangeRow } from '#model/attribute/view/AttrChangeRow';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { spine, view } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';

const MartialArtsCultivateAttrItemH = bind(
  CBaseView,
  {
    changeRow: view(() => AttrChangeRow, { x: 0, y: 0 }),
    gainSpine: spine('', { x: 128, y: 0, scale: 0.5, visible: false }),
  },
  { w: 496, h: 48 },
);

/** One attribute at this tier and at the next. */
@component('MartialArtsCultivateAttrItem')
export class MartialArtsCultivateAttrItem extends MartialArtsCultivateAttrItemH {
  setPlayAni(): void {
    void playOnce(this.gainSpine, 'fx_shuxingjiacheng', 'enter1');
  }
}
