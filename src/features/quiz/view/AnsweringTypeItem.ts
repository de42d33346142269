import { component } from '#engine/scene/ClassRegistry';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, title } from '#ui/layout/pieces';
import { AnsweringHelper } from '../AnsweringHelper';
import { AnsweringModule } from '../AnsweringModule';

/** The chosen one is drawn out of the row. */
const LIFT = 16;

const AnsweringTypeItemH = bind(
  CBaseView,
  {
    bgImg: image('', { x: 0, y: 0, w: 168, h: 360, stretch: true }),
    emblemImg: image('', { x: 0, y: 72, w: 136, h: 136 }),
    nameTF: title('', { x: 0, y: -72, w: 152, size: 56, color: Look.ink }),
  },
  { w: 168, h: 360 },
);

/** A subject to choose. */
@component('AnsweringTypeItem')
export class AnsweringTypeItem extends AnsweringTypeItemH {
  private subject = '';

  override onShow(): void {
    this.addClick(this, () => AnsweringModule.ins.checkRankType(this.subject));
  }

  setData(index: number): void {
    this.subject = AnsweringHelper.getRankingType(index) ?? '';
    const isSelected = this.subject === AnsweringModule.ins.curRankType;
    this.bgImg.skin = isSelected ? 'img_dzqc_zhujian 02' : 'img_dzqc_zhujian 01';
    this.bgImg.y = isSelected ? LIFT : 0;
    this.emblemImg.skin = `img_dzqc_lx${index + 1}`;
    this.nameTF.fontColor = isSelected ? '#A33915' : '#633719';
    this.nameTF.text = UiSettingLO.get(this.subject)?.title ?? this.nameTF.text;
  }
}
