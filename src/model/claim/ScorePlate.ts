import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const ScorePlateH = bind(
  CBaseView,
  {
    numTF: label('', { x: 0, y: 18, w: 96, size: 48, color: Look.cinnabar }),
    captionTF: label('', { x: 0, y: -32, w: 96, size: TypeSize.small, color: Look.fadedInk }),
  },
  { frame: 'card', w: 120, h: 128 },
);

/** The number that fills a milestone bar, shown beside it. */
@component('ScorePlate')
export class ScorePlate extends ScorePlateH {
  show(value: number | string, caption: string): void {
    this.numTF.text = `${value}`;
    this.captionTF.text = caption;
  }
}
