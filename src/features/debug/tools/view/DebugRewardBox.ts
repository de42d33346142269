import { component } from '#engine/scene/ClassRegistry';
import { QualityUtil } from '#model/quality/QualityUtil';
import type { RewardSO } from '#model/reward/RewardSO';
import { RewardType } from '#model/reward/RewardType';
import { MartialArtsStarConfigLO } from '#tables/martialArts/MartialArtsStarConfigLO';
import { Look } from '#ui/layout/look';
import { GmNetCmd } from '../../GmNetCmd';
import { DebugRewardBoxH } from './DebugRewardBox.h';

/** One reward that a tester may have, or lose with a negative amount. */
@component('DebugRewardBox')
export class DebugRewardBox extends DebugRewardBoxH {
  declare dataSource: RewardSO;

  override onShow(): void {
    this.addClick(this.getBtn, this.take);
  }

  show(): void {
    const { type, code, parser } = this.dataSource;
    const star = type === RewardType.MARTIAL_ARTS.name ? MartialArtsStarConfigLO.get(code)?.star : undefined;
    this.rewBox.setData(parser);
    this.nameTF.text = (star === undefined ? '' : `${star}星`) + (parser?.getName() || `${type}_${code}`);
    this.nameTF.fontColor = (parser && QualityUtil.getQuailtyColor(parser.quality)) || Look.ink;
    this.amountInput.text = '0';
  }

  private take(): void {
    const { type, code } = this.dataSource;
    GmNetCmd.ins.reward(type, code, Number.parseInt(this.amountInput.text, 10) || 1);
  }
}
