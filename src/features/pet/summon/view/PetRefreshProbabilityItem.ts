// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { QualityUtil } from '#model/quality/QualityUtil';
import { PetQualityConfigLO } from '#tables/pet/PetQualityConfigLO';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';

const PetRefreshProbabilityItemH = bind(
  CBaseView,
  { nameTF: label('', { w: 144, align: 'left' }), oddTF: label('', { w: 112, align: 'right', color: Look.paper }) },
  { flow: 'row', gap: 0, h: 40 },
);

/** The chance of one quality. */
@component('PetRefreshProbabilityItem')
export class PetRefreshProbabilityItem extends PetRefreshProbabilityItemH {
  setData(quality: string): void {
    this.nameTF.text = `${PetQualityConfigLO.get(quality)?.name ?? ''}侠客`;
    this.nameTF.fontColor = QualityUtil.getQuailtyStrokeColor(Number(quality));
    this.oddTF.text = StringUtil.num2Per2(PetValueConfigLO.PET_LOTTERY_PROBABILITY?.get(quality) ?? 0);
  }
}
