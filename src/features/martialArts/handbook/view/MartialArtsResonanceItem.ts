import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, image, repeat, richText, title } from '#ui/layout/pieces';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import { MartialArtsHandBookMgr } from '../MartialArtsHandBookMgr';
import type { ResonanceRow } from '../Masteries';

const ICON = 44;

const MartialArtsResonanceItemH = bind(
  CBaseView,
  {
    headBox: box(
      { w: 512, h: ICON },
      {
        nameTF: title('', { x: -256, y: 0, size: 32, color: Look.ink, align: 'left' }),
        typeBox: repeat(() => ResonanceIcon, { flow: 'row', x: 128, y: 0, w: 256, h: ICON, gap: 4, justify: 'end' }),
      },
    ),
    descHtml: richText('', { w: 512, color: '#5D6779' }),
  },
  { frame: 'card', w: 560, pad: [16, 24, 20, 24], gap: 8, align: 'start' },
);

const ResonanceIconH = bind(CBaseView, { iconImg: image('', { w: ICON, h: ICON }) }, { w: ICON, h: ICON });

/** The kind of one card that the resonance takes. */
@component('ResonanceIcon')
class ResonanceIcon extends ResonanceIconH {
  show(type: string, isLit: boolean): void {
    this.iconImg.skin = MartialArtsTypeConfigLO.get(type)?.minIcon ?? '';
    this.iconImg.gray = !isLit;
    this.iconImg.alpha = isLit ? 1 : 0.4;
  }
}

/** A resonance, with an icon for each card that it takes; those that are deployed are lit. */
@component('MartialArtsResonanceItem')
export class MartialArtsResonanceItem extends MartialArtsResonanceItemH {
  declare dataSource: ResonanceRow;

  show(): void {
    const { name, type, num, skillTags2Lv, attrs } = this.dataSource;
    const count = MartialArtsHandBookMgr.ins.deployedCount(type);
    const lights = Array.from({ length: num }, (_, index) => index < count);
    this.nameTF.text = name;
    this.nameTF.fontColor = count >= num ? Look.cinnabar : Look.fadedInk;
    this.descHtml.text = MartialArtsUtil.desc(skillTags2Lv, attrs, '#5D6779', '#5D6779');
    fitView(this.node);
    this.typeBox.show(lights, (icon, isLit) => icon.show(type, isLit));
  }
}
