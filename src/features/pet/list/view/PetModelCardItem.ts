import { component } from '#engine/scene/ClassRegistry';
import { PetLotteryInfoWin } from '#features/lottery/companions/PetLotteryInfoWin';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { QualityUtil } from '#model/quality/QualityUtil';
import { qualityBar } from '#model/quality/qualityBar';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { image, label, spine } from '#ui/layout/pieces';
import { PetHelper } from '../../model/PetHelper';
import { PetModule } from '../../model/PetModule';
import { groundShadow, showFigure } from '../../view/pieces';

const PetModelCardItemH = bind(
  CBaseView,
  {
    shadowImg: groundShadow({ x: 0, y: -68, w: 112, h: 24 }),
    model: spine('', { x: 0, y: -68, scale: 0.9 }),
    qualityImg: image('', { x: 0, y: -98, w: 176, h: 44 }),
    nameTF: label('', { x: 0, y: -98, w: 136, stroke: Look.ink }),
    nameBgImg: image('', { x: -68, y: 76, w: 48, h: 48 }),
  },
  { w: 184, h: 240 },
);

/** A kind of companion as a figure; grey until the player has owned one. */
@component('PetModelCardItem')
export class PetModelCardItem extends PetModelCardItemH {
  private kind: PetBaseConfig | undefined;

  override onShow(): void {
    this.addClick(this, () => PetLotteryInfoWin.openUI(this.kind), true);
  }

  setData(baseId: number | undefined): void {
    this.kind = PetBaseConfigLO.get(baseId ?? 0);
    this.visible = !!this.kind;
    if (!this.kind) return;
    const { id, name, quality, roleSkin } = this.kind;
    this.nameTF.text = name;
    // The light one of the quality's two colours is the one that can be read on its bar.
    this.nameTF.fontColor = QualityUtil.getQuailtyStrokeColor(quality);
    this.qualityImg.skin = qualityBar(quality);
    this.nameBgImg.skin = PetHelper.getSummonNameBg(quality);
    showFigure(this.model, roleSkin?.URL ?? '');
    this.model.gray = !PetModule.ins.checkPetPastHas(id);
  }
}
