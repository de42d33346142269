import type { Node } from '#engine/scene/Node';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { layerAbove } from '#ui/layers/layerAbove';
import { DartsModule } from '../DartsModule';
import { DartsDetailWin } from '../detail/DartsDetailWin';
import type { DartsVo } from '../records';
import { DartsGetNewScene } from '../result/DartsGetNewScene';

type Row = TableRow<typeof DartsConfigLO>;

/** A hidden weapon. */
@rewardParser(RewardType.DARTS)
export class DartsRewardParser extends KeptRewardParser<Row> {
  protected override get keeper(): DartsModule {
    return DartsModule.ins;
  }

  override get lo(): Row | undefined {
    return DartsConfigLO.get(this.code);
  }

  info(): DartsVo | undefined {
    return this.reward?.contents;
  }

  /** Celebrates only a weapon that was never owned before. */
  override celebrate(onDone: () => void, isCutShort = false): void {
    const weapon = this.info();
    if (weapon && !isCutShort && this.keeper.IsNewDarts(this.code)) DartsGetNewScene.openUI(weapon, onDone);
    else onDone();
  }

  override getDescription(): string {
    return '';
  }

  override getShowImg(width = 100, height = 100): string {
    return this.icon(this.lo?.icon, width, height);
  }

  override getEffUrl(): string | undefined {
    return DartsQualityConfigLO.get(this.getQuality())?.qualityAnim;
  }

  override getTotalNum(): number {
    return this.keeper.GetDartsData(this.code) ? 1 : 0;
  }

  override clickHandler(node: Node): void {
    DartsDetailWin.openOn(layerAbove(node), this.lo, false);
  }
}
