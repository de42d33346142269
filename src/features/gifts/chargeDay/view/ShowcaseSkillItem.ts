import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const ShowcaseSkillItemH = bind(
  CBaseView,
  {
    iconImg: image('', { w: 64, h: 64 }),
    nameTF: label('', { w: 80, size: TypeSize.small, ...ON_PICTURE }),
  },
  { w: 80, h: 96, gap: 4 },
);

/** A skill of the companion or immortal that is on sale. */
@component('ShowcaseSkillItem')
export class ShowcaseSkillItem extends ShowcaseSkillItemH {
  setData({ icon, name }: { icon: string; name: string }): void {
    this.iconImg.skin = icon;
    this.nameTF.text = name;
  }
}
