import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { MartialArtsConfig } from '../../model/rows/MartialArtsConfig';

const MartialArtsUpgradSkillItemH = bind(
  CBaseView,
  {
    iconImg: image('', { x: 0, y: 4, w: 80, h: 80 }),
    nameTF: label('', { x: 0, y: -32, size: TypeSize.small, color: '#F4E3AE', stroke: Look.ink, bold: true }),
  },
  { w: 88, h: 88 },
);

/** The way to a kind's features. */
@component('MartialArtsUpgradSkillItem')
export class MartialArtsUpgradSkillItem extends MartialArtsUpgradSkillItemH {
  declare dataSource: MartialArtsConfig;

  setFeatureData(onTap: (kind: MartialArtsConfig) => void): void {
    this.setTap(() => onTap(this.dataSource));
    this.iconImg.skin = this.dataSource.featureIcon;
    this.nameTF.text = this.dataSource.featureName;
  }
}
