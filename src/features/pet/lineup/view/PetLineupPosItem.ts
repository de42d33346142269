import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { PetLineupPos } from '../../model/petTypes';
import { positionTag } from '../../view/pieces';
import { PetLineupBox } from './PetLineupBox';

const PetLineupPosItemH = bind(
  CBaseView,
  {
    petBox: view(() => PetLineupBox),
    selectImg: image('img_mask', { w: 104, h: 104, alpha: 0.6 }),
    tagImg: image('', { x: -44, y: 44, w: 40, h: 40 }),
  },
  { flow: 'stack' },
);

/** One position in the row of `PetSwitchWin`; hidden until it is open. */
@component('PetLineupPosItem')
export class PetLineupPosItem extends PetLineupPosItemH {
  /** The others are dimmed. */
  set selected(isSelected: boolean) {
    this.selectImg.visible = !isSelected;
  }

  setData(position: PetLineupPos, pet: PetVo | undefined, onSelect: (position: PetLineupPos) => void): void {
    this.setTap(() => onSelect(position));
    this.visible = PetModule.ins.isPositionOpen(position);
    this.petBox.setData(pet);
    this.tagImg.skin = positionTag(position === PetLineupPos.MAIN);
  }
}
