import { component } from '#engine/scene/ClassRegistry';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { QualityUtil } from '#model/quality/QualityUtil';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';

const PetIconBoxH = bind(
  CBaseView,
  { qualityImg: image('', { w: 112, h: 112 }), iconImg: image('', { w: 92, h: 92 }) },
  { flow: 'stack' },
);

/** A companion's head in the frame of its quality. */
@component('PetIconBox')
export class PetIconBox extends PetIconBoxH {
  setLO(kind: PetBaseConfig | undefined): void {
    this.qualityImg.skin = QualityUtil.getQualityUrl(kind?.quality ?? 0);
    this.iconImg.skin = kind?.headImg ?? '';
  }
}
