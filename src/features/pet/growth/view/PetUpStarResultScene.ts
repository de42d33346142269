import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { attrChanges } from '#model/attribute/attrChanges';
import { AttrChangeList } from '#model/attribute/view/AttrChangeList';
import { LayerType } from '#ui/layers/LayerType';
import { bind, fitView } from '#ui/layout/bind';
import { box, image, repeat, view } from '#ui/layout/pieces';
import { showStars, starRow } from '#ui/widgets/star/starRow';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { PetOverlayScene } from '../../view/PetOverlayScene';
import { baseAttrsOf, showFigure } from '../../view/pieces';
import { PetRaisedBuffItem } from './PetRaisedBuffItem';
import { resultPieces } from './resultPieces';

const PetUpStarResultSceneH = bind(PetOverlayScene, {
  ...resultPieces('升星成功', {
    starsBox: box(
      { w: 496, h: 48 },
      {
        preStarBox: starRow({ x: -136, y: 0 }),
        arrowImg: image('arrow', { x: 0, y: 0, w: 32, h: 36 }),
        curStarBox: starRow({ x: 136, y: 0 }),
      },
    ),
    attrList: view(() => AttrChangeList, { h: 144 }),
    buffAreaBox: box(
      { w: 496 },
      { buffBox: repeat(() => PetRaisedBuffItem, { flow: 'grid', x: 0, y: 0, w: 496, columns: 4 }) },
    ),
  }),
});

/** What a new star has brought. */
@component('PetUpStarResultScene')
export class PetUpStarResultScene extends PetUpStarResultSceneH {
  static override openUI(before: PetVo, after: PetVo): void {
    App.gui.openUI(PetUpStarResultScene, LayerType.UI_UP, false, true, null, before, after);
  }

  override onRefresh(before: PetVo, after: PetVo): void {
    this.addClick(this.clickBox, this.closeSelf);
    showFigure(this.uiRole, after.modelURL);
    this.nameBox.setData(after.baseLO);
    showStars(this.preStarBox, before.stage, 40);
    showStars(this.curStarBox, after.stage, 40);
    this.attrList.array = attrChanges(starAttrsOf(before), starAttrsOf(after));
    const { buffList } = after;
    this.buffBox.show(buffList, (item, buff) => {
      const old = before.buffMap[buff.key];
      item.setData(buff, !!old && (old.level < buff.level || old.quality < buff.quality));
    });
    this.buffAreaBox.h = this.buffBox.h;
    fitView(this.node);
  }
}

/** The last entry of each attribute type counts: that of the stars, where they have one. */
function starAttrsOf(pet: PetVo) {
  return baseAttrsOf(AttributeMgr.ins.fixedValue2Obj(PetModule.ins.getPetAttr(pet)));
}
