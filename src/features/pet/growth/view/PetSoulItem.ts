import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, label, title } from '#ui/layout/pieces';
import { PetHelper } from '../../model/PetHelper';
import type { PetSoulLevel } from '../../model/PetLookups';
import { PetSoulType } from '../../model/petTypes';

const PREVIEWS: Partial<Record<PetSoulType, string>> = {
  [PetSoulType.PASSIVE]: '打开被动扩展弹窗',
  [PetSoulType.SKILL]: '打开技能强化弹窗',
  [PetSoulType.VARIANT]: '打开化形弹窗',
};

const PetSoulItemH = bind(
  CBaseView,
  {
    lineImg: image(LookPicture.barFill, { x: -104, y: -48, w: 24, h: 12, angle: 90, stretch: true }),
    iconImg: image('', { x: -104, y: 0, w: 80, h: 80 }),
    levelTF: title('', { x: -104, y: 0, size: 32, stroke: Look.ink }),
    descTF: label('', { x: -48, y: 0, w: 200, align: 'left' }),
  },
  { w: 304, h: 96 },
);

/** One soul level on the way up; those reached are lit, those that bring more than attributes stand out. */
@component('PetSoulItem')
export class PetSoulItem extends PetSoulItemH {
  private type: PetSoulType | undefined;

  override onShow(): void {
    this.addClick(this, this.preview, true);
  }

  setData({ petId, level, iconDesc }: PetSoulLevel): void {
    const isReached = level <= (PetHelper.ins.soulPet?.soulLevel ?? 0);
    [this.type] = PetHelper.ins.getSoulTypeByPet(petId, level);
    this.iconImg.skin = `img_dizuo_${isReached ? 'jin' : this.type ? 'zi' : 'hui'}`;
    this.lineImg.visible = level > 1;
    this.lineImg.gray = !isReached;
    this.levelTF.text = `${level}`;
    this.descTF.text = iconDesc;
    this.descTF.fontColor = isReached ? Look.jade : this.type ? Look.cinnabar : Look.fadedInk;
  }

  private preview(): void {
    const text = this.type && PREVIEWS[this.type];
    if (text) App.tips.toast(text);
  }
}
