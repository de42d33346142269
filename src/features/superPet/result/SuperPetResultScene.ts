import { CBaseScene } from '#ui/base/CBaseScene';
import { bind } from '#ui/layout/bind';
import { darken } from '#ui/layout/darken';
import { Look } from '#ui/layout/look';
import { anywhere, label } from '#ui/layout/pieces';

const SuperPetResultSceneH = bind(
  CBaseScene,
  {
    clickBox: anywhere(),
    hintTF: label('点击任意处继续', { wbottom: 64, wcenterX: 0, color: Look.deepPaper }),
  },
  { justify: 'center' },
);

/** Base of the results: they lie over whatever is open, and any tap closes them. */
export class SuperPetResultScene extends SuperPetResultSceneH {
  override useSceneStack = false;

  override onInit(): void {
    darken(this.clickBox);
  }

  override onShow(): void {
    this.addClick(this.clickBox, this.closeSelf);
  }
}
