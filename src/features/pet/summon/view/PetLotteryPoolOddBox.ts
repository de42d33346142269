import { component } from '#engine/scene/ClassRegistry';
import { PetLotteryInfoWin } from '#features/lottery/companions/PetLotteryInfoWin';
import { StringUtil } from '#framework/StringUtil';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { label, view } from '#ui/layout/pieces';
import { PetIconBox } from '../../view/PetIconBox';

const PetLotteryPoolOddBoxH = bind(
  CBaseView,
  { petBox: view(() => PetIconBox), proTF: label('', { size: 20 }) },
  { gap: 0 },
);

/** One companion of a pool, with its chance. */
@component('PetLotteryPoolOddBox')
export class PetLotteryPoolOddBox extends PetLotteryPoolOddBoxH {
  declare dataSource: BaseRewardParser;

  override onShow(): void {
    this.addClick(this, () => PetLotteryInfoWin.openUI(PetBaseConfigLO.get(this.dataSource.code)), true);
  }

  setData(probability?: number): void {
    this.petBox.setLO(PetBaseConfigLO.get(this.dataSource.code));
    this.proTF.text = probability ? StringUtil.num2Per(probability) : '';
  }
}
