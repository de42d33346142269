import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE } from '#ui/layout/look';
import { box, image, label } from '#ui/layout/pieces';
import type { ImmortalVoData } from '../ImmortalVoData';

const ImmortalHeadH = bind(
  CBaseView,
  {
    contentBox: box(
      { x: 0, y: 0 },
      {
        qualityKImg: image('', { x: 0, y: 0, w: 112, h: 112 }),
        iconImg: image('', { x: 0, y: 0, w: 92, h: 92 }),
        levelTF: label('', { x: -44, y: -36, align: 'left', ...ON_PICTURE }),
      },
    ),
    selectImg: image(LookPicture.selected, { x: 0, y: 0, w: 128, h: 128, stretch: true }),
  },
  { w: 128, h: 128 },
);

/** An immortal's head in the frame of its quality, with its favour level. */
export class ImmortalHead extends ImmortalHeadH {
  protected showHead(immortal: ImmortalVoData | undefined, isSelected: boolean): void {
    this.selectImg.visible = isSelected;
    this.contentBox.visible = !!immortal;
    if (!immortal) return;
    this.qualityKImg.skin = QualityUtil.getQualityUrl(immortal.lo.quality);
    this.iconImg.skin = immortal.skinLo?.squareIcon ?? '';
    this.levelTF.text = `${immortal.level}`;
  }
}
