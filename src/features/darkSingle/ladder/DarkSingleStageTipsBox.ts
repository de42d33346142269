import { component } from '#engine/scene/ClassRegistry';
import { QualityConfigLO } from '#tables/item/QualityConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, richText, row } from '#ui/layout/pieces';
import type { DarkSingleStageVo } from '../DarkSingleStageVo';

const DarkSingleStageTipsBoxH = bind(
  CBaseView,
  {
    headBox: row(
      { gap: 16, fill: true, justify: 'start' },
      {
        iconImg: image('', { w: 88, h: 88 }),
        thingImg: image('', { over: true, w: 64, h: 64 }),
        nameTF: label('', { w: 240, size: TypeSize.large, align: 'left' }),
      },
    ),
    descHtml: richText('', { w: 360, color: Look.paper }),
  },
  { frame: 'tips', w: 408, pad: 24, gap: 12 },
);

/** Tells of the best that a stage drops. */
@component('DarkSingleStageTipsBox')
export class DarkSingleStageTipsBox extends DarkSingleStageTipsBoxH {
  setData(stage: DarkSingleStageVo): void {
    const reward = stage.config.fakeReward?.parser;
    if (!reward) return;
    const colors = QualityConfigLO.get(reward.quality);
    this.iconImg.skin = `darksingle_dizuo_${reward.quality}`;
    this.thingImg.skin = reward.getShowImg(100, 100);
    this.nameTF.text = reward.getName();
    this.nameTF.stroke = 2;
    this.nameTF.strokeColor = colors?.storkeColor ?? Look.ink;
    this.nameTF.fontColor = colors?.color ?? Look.paper;
    this.descHtml.text = reward.getDescription();
    fitView(this.node);
  }
}
