import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { QualityRow } from '../rows';

const DartsLotteryRateItemH = bind(
  CBaseView,
  {
    qualityImg: image('', { x: -184, y: 0, w: 48, h: 48 }),
    nameTF: label('', { x: -136, y: 0, align: 'left', size: TypeSize.large, stroke: Look.ink }),
    rateTF: label('', { x: 208, y: 0, align: 'right', size: TypeSize.large, stroke: Look.ink }),
  },
  { frame: 'card', w: 496, h: 72 },
);

/** How often one quality is drawn. */
@component('DartsLotteryRateItem')
export class DartsLotteryRateItem extends DartsLotteryRateItemH {
  setData({ pzwz, name, color, strokeColor }: QualityRow, share: number): void {
    this.qualityImg.skin = pzwz;
    this.nameTF.text = `[ ${name} ]`;
    this.rateTF.text = `${(100 * share).toFixed(2)}%`;
    this.nameTF.fontColor = this.rateTF.fontColor = color;
    this.nameTF.strokeColor = this.rateTF.strokeColor = strokeColor;
  }
}
