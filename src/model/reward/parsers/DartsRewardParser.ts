import type { Node } from '#engine/scene/Node';
import type { DartsVo } from '#features/darts/records';
import type { TableRow } from '#tables/core/TableRow';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import { DartsQualityConfigLO } from '#tables/darts/DartsQualityConfigLO';
import { layerAbove } from '#ui/layers/layerAbove';
import { lateModel } from '../../lateModel';
import { openView, openViewOn } from '../../openView';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = TableRow<typeof DartsConfigLO>;

/** A hidden weapon. */
@rewardParser(RewardType.DARTS)
export class DartsRewardParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return lateModel('DartsModule');
  }

  override get lo(): Row | undefined {
    return DartsConfigLO.get(this.code);
  }

  info(): DartsVo | undefined {
    return this.reward?.contents;
  }

  /** Only a weapon that was never owned before. */
  override celebrate(onDone: () => void, isCutShort = false): void {
    const weapon = this.info();
    const isNew = !isCutShort && this.keeper?.IsNewDarts(this.code);
    if (!weapon || !isNew || !openView('DartsGetNewScene', weapon, onDone)) onDone();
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
    return this.keeper?.GetDartsData(this.code) ? 1 : 0;
  }

  override clickHandler(node: Node): void {
    openViewOn(layerAbove(node), 'DartsDetailWin', this.lo, false);
  }
}
