import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, richText, row } from '#ui/layout/pieces';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';
import type { ResonanceRow } from '../Masteries';

const MartialArtsProwessTipItemH = bind(
  CBaseView,
  {
    headBox: row(
      { w: 432, gap: 8 },
      {
        nameTF: label('', { w: 296, size: 28, color: Look.gold, align: 'left' }),
        typeImg: image('', { w: 40, h: 40 }),
        numHtml: richText('', { w: 72, color: '#DFF1FF' }),
      },
    ),
    descHtml: richText('', { w: 432, color: Look.paper }),
  },
  { frame: 'tips', w: 480, pad: 24, gap: 12, align: 'start' },
);

/** The resonance that a mastery opens next. */
@component('MartialArtsProwessTipItem')
export class MartialArtsProwessTipItem extends MartialArtsProwessTipItemH {
  show({ name, type, num, skillTags2Lv, attrs }: ResonanceRow): void {
    const count = MartialArtsHandBookMgr.ins.deployedCount(type);
    this.nameTF.text = name;
    this.typeImg.skin = MartialArtsTypeConfigLO.get(type)?.minIcon ?? '';
    this.numHtml.text = `<color=${count >= num ? '#E9441A' : '#DFF1FF'}>${count}</color>/${num}`;
    this.descHtml.text = MartialArtsUtil.desc(skillTags2Lv, attrs, '#FFFFFF', '#2e9324');
    fitView(this.node);
  }
}
