import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import { emptyPlace, MIDDLE } from '../slots/pieces';

const SIZE = { w: 52, h: 52 };

const LineupPreviewIconH = bind(
  CBaseView,
  {
    emptyBox: emptyPlace(SIZE),
    qualityImg: image('', { ...MIDDLE, ...SIZE }),
    iconImg: image('', { ...MIDDLE, w: 44, h: 44 }),
  },
  SIZE,
);

/** One place of a lineup, too small for more than a picture. */
@component('LineupPreviewIcon')
export class LineupPreviewIcon extends LineupPreviewIconH {
  /** Empty without an icon. */
  setData(ground: string | undefined, icon: string | undefined): void {
    this.qualityImg.skin = (icon && ground) || '';
    this.iconImg.skin = icon ?? '';
  }
}
