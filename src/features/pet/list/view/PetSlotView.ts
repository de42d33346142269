import { Animation } from '#engine/animation/Animation';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE } from '#ui/layout/look';
import { animated, image, label, spine, view } from '#ui/layout/pieces';
import '#ui/widgets/Shake';
import { PetLineupScene } from '../../lineup/view/PetLineupScene';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import type { PetVo } from '../../model/PetVo';
import { PetLineupPos } from '../../model/petTypes';
import { PetNameBox } from '../../view/PetNameBox';
import { groundShadow, positionTag, showFigure } from '../../view/pieces';

const PetSlotViewH = bind(
  CBaseView,
  {
    shadowImg: groundShadow({ x: 0, y: -92 }),
    model: spine('', { x: 0, y: -92, scale: 1.15 }),
    addImg: animated(image('', { x: 0, y: 0, w: 88, h: 88 }), 'shake'),
    positionTF: label('', { x: 0, y: -76, size: 28, ...ON_PICTURE }),
    nameBox: view(() => PetNameBox, { x: 0, y: -144, scale: 0.9 }),
    tagImg: image('', { x: -72, y: 112, w: 48, h: 48 }),
  },
  { w: 208, h: 312 },
);

/** One position of the lineup. A tap opens its editor. */
@component('PetSlotView')
export class PetSlotView extends PetSlotViewH {
  /** Set in the layout. */
  position = PetLineupPos.MAIN;
  data: PetVo | undefined;
  /** The lineup editor holds this slot, and shows the chosen companion in it. */
  isLifted = false;

  override onShow(): void {
    this.addClick(this, () => this.isOpen(true) && PetLineupScene.openUI(this.position, this));
  }

  setData(pet: PetVo | undefined): void {
    const isOpen = this.isOpen();
    this.data = pet;
    this.shadowImg.visible = this.nameBox.visible = this.tagImg.visible = !!pet;
    this.addImg.visible = this.positionTF.visible = !pet;
    this.addImg.skin = isOpen ? 'img_common_jh02' : 'img_common_suo01';
    this.positionTF.text = PetHelper.PET_POS_DESC[this.position] ?? '';
    this.tagImg.skin = positionTag(this.position === PetLineupPos.MAIN);
    this.nameBox.setData(pet?.baseLO);
    showFigure(this.model, pet?.modelURL ?? '');
    this.beckon(!pet && isOpen && PetModule.ins.hasFreePet);
  }

  isOpen(showTips = false): boolean {
    if (!PetHelper.ins.isAssistPos(this.position)) return true;
    if (PetModule.ins.battlePetId) return PetModule.ins.isPositionOpen(this.position, showTips);
    if (showTips) App.tips.toast('上阵主战侠客后开放');
    return false;
  }

  private beckon(isOn: boolean): void {
    const animation = this.addImg.getComponent(Animation);
    animation?.stop();
    this.addImg.angle = 0;
    if (isOn) animation?.play('shake');
  }
}
