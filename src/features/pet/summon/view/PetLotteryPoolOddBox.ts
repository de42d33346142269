import { component } from '#engine/scene/ClassRegistry';
import { PetLotteryInfoWin } from '#features/lottery/companions/PetLotteryInfoWin';
import type { Chance } from '#features/lottery/recruit/odds';
import { StringUtil } from '#framework/StringUtil';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import { PetIconBox } from '../../view/PetIconBox';

const PetLotteryPoolOddBoxH = bind(
  CBaseView,
  {
    petBox: view(() => PetIconBox),
    nameTF: label('', { w: 120, size: TypeSize.small }),
    proTF: label('', { w: 120, size: TypeSize.small, color: Look.cinnabar }),
  },
  { w: 124, gap: 4 },
);

/** One companion of a pool, with the chance. */
@component('PetLotteryPoolOddBox')
export class PetLotteryPoolOddBox extends PetLotteryPoolOddBoxH {
  private kind: PetBaseConfig | undefined;

  override onShow(): void {
    this.addClick(this, () => PetLotteryInfoWin.openUI(this.kind), true);
  }

  setData({ reward, chance }: Chance): void {
    this.kind = PetBaseConfigLO.get(reward.code);
    this.petBox.setLO(this.kind);
    this.nameTF.text = this.kind?.name ?? '';
    this.proTF.text = chance ? StringUtil.num2Per(chance) : '';
  }
}
