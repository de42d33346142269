import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';

const SuperPetResultSceneH = bind(
  CBaseScene,
  {
    clickBox: image('ui_shade', { sidedAlign: 0, stretch: true }),
    hintTF: label('点击任意处继续', { wbottom: 64, wcenterX: 0, color: Look.deepPaper }),
  },
  { justify: 'center' },
);

/** Base of the results: they lie over whatever is open, and any tap closes them. */
export class SuperPetResultScene extends SuperPetResultSceneH {
  override useSceneStack = false;

  override onShow(): void {
    this.addClick(this.clickBox, this.closeSelf);
  }
}
