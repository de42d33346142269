import { component } from '#engine/scene/ClassRegistry';
import { QualityTextUtil } from '#model/quality/QualityTextUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, richText } from '#ui/layout/pieces';
import { DartsHelper } from '../DartsHelper';
import type { LevelRow } from '../rows';
import { TEXT_COLOR } from '../view/pieces';

const REACHED = '#ba7b29';
const LOCKED = Look.fadedInk;

const DartsSkillItemH = bind(
  CBaseView,
  {
    headBox: box(
      { w: 544, h: 40 },
      {
        nameTF: label('', { x: -272, y: 0, align: 'left', size: TypeSize.large }),
        conditionTF: label('', { x: 272, y: 0, align: 'right', color: Look.cinnabar }),
      },
    ),
    descHtml: richText('', { w: 544 }),
    lineNode: image('img_fgx', { w: 544, h: 8 }),
  },
  { w: 544, gap: 8 },
);

/** One level of a weapon's skill, and the weapon level that brings it. */
@component('DartsSkillItem')
export class DartsSkillItem extends DartsSkillItemH {
  setData(levelRow: LevelRow, weaponLevel: number, hasLine = true): void {
    const { skill, desc } = DartsHelper.getLevelTexts(levelRow);
    const isReached = weaponLevel >= levelRow.level;
    this.nameTF.text = skill ? `${skill.name}(Lv.${skill.level})` : '';
    this.nameTF.fontColor = isReached ? REACHED : LOCKED;
    this.conditionTF.text = isReached ? '' : `暗器${levelRow.level}级解锁`;
    this.descHtml.text = QualityTextUtil.appendColor(desc, isReached ? TEXT_COLOR : LOCKED);
    this.lineNode.visible = hasLine;
    fitView(this.node);
  }
}
