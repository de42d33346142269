import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import { SkillBuffTips } from '#ui/tips/SkillBuffTips';
import { TipsMgr } from '#ui/tips/TipsMgr';

const MartialArtsPosTypeItemH = bind(
  CBaseView,
  {
    plateImg: image(LookPicture.plate, { x: 0, y: 0, w: 88, h: 40, stretch: true }),
    labelTF: label('', { x: 0, y: 0, w: 76, size: TypeSize.small, color: Look.paper }),
  },
  { w: 88, h: 56 },
);

/** A word about a martial art that explains itself when it is tapped. */
@component('MartialArtsPosTypeItem')
export class MartialArtsPosTypeItem extends MartialArtsPosTypeItemH {
  private _desc = '';

  override onShow(): void {
    this.addClick(this.node, this.explain);
  }

  /** "word|explanation" */
  setData(text = ''): void {
    const [word = '', desc = ''] = text.split('|');
    this.labelTF.text = word;
    this.plateImg.visible = word !== '';
    this._desc = desc;
  }

  private explain(): void {
    if (this._desc) void TipsMgr.show(this.node, SkillBuffTips, this._desc);
  }
}
