import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { nextRefineMaster } from '#features/martialArts/model/refineMaster';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { box, image, title, view } from '#ui/layout/pieces';
import { MartialArtsEquipDetailMasterItem } from './MartialArtsEquipDetailMasterItem';

const MartialArtsEquipDetailMasterWinH = bind(CBaseWin, {
  titleTF: title('强化大师'),
  curItem: view(() => MartialArtsEquipDetailMasterItem),
  jianBox: box({ w: 48, h: 32 }, { jianImg: image('arrow', { x: 0, y: 0, w: 32, h: 40, angle: -90 }) }),
  nextItem: view(() => MartialArtsEquipDetailMasterItem),
});

/** A card's refine master, and its next level. */
@component('MartialArtsEquipDetailMasterWin')
export class MartialArtsEquipDetailMasterWin extends MartialArtsEquipDetailMasterWinH {
  override onRefresh(cardId: number): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(cardId);
    if (!card) {
      this.timer.frameOnce(1, this, this.closeSelf);
      return;
    }
    const master = card.refineMasterLo();
    const next = nextRefineMaster(master);
    this.curItem.setData(master);
    this.jianBox.visible = this.nextItem.visible = !!next;
    if (next) this.nextItem.setnextData(next);
    fitView(this.node);
  }
}
