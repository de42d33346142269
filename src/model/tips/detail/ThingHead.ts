import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { column, image, label, row, stack } from '#ui/layout/pieces';
import { QualityUtil } from '../../quality/QualityUtil';
import { showQuality } from '../../quality/showQuality';

export interface Thing {
  readonly name: string;
  readonly quality: number;
  readonly icon: string;
  /** The frame of the icon, if it isn't that of the quality. */
  readonly frame?: string;
  /** A line below the name. */
  readonly line?: string;
}

const ThingHeadH = bind(
  CBaseView,
  {
    qualityKImg: image('', { sidedAlign: 0, stretch: true }),
    bhImg: image('', { sidedAlign: 0, stretch: true }),
    iconBox: stack({ w: 104, h: 104 }, { kImg: image('', { w: 104, h: 104 }), iconImg: image('', { w: 80, h: 80 }) }),
    textBox: column(
      { grow: true, align: 'start', gap: 12 },
      {
        nameRow: row(
          { gap: 8, live: true, anchorX: 0 },
          { qualityNameTF: label('', { align: 'left' }), nameTF: label('', { size: 28, align: 'left' }) },
        ),
        lineTF: label('', { align: 'left' }),
      },
    ),
  },
  { flow: 'row', gap: 24, pad: [16, 24, 16, 24], w: 448, h: 136 },
);

/** The head of tips about things that are no rewards: picture, quality and name, on the quality's colour. */
@component('ThingHead')
export class ThingHead extends ThingHeadH {
  setData({ name, quality, icon, frame, line = '' }: Thing): void {
    this.qualityKImg.skin = QualityUtil.getDetailQualityUrl(quality);
    this.bhImg.skin = QualityUtil.getDetailQualityFrameUrl(quality);
    this.kImg.skin = frame ?? QualityUtil.getQualityUrl(quality);
    this.iconImg.skin = icon;
    showQuality(this.qualityNameTF, quality);
    this.nameTF.text = name;
    this.lineTF.text = line;
  }
}
