import type { Node } from '#engine/scene/Node';
import type { TableRow } from '#tables/core/TableRow';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import type { NXImage } from '#ui/widgets/NXImage';
import { fragmentMark } from '../../cell/fragmentMark';
import { lateModel } from '../../lateModel';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

type Row = TableRow<typeof DartsConfigLO>;

/** Fragments of a hidden weapon. */
@rewardParser(RewardType.DARTS_FRAGMENT)
export class DartsFragmentRewardParser extends KeptRewardParser<Row> {
  protected override get keeper() {
    return lateModel('DartsModule');
  }

  override get lo(): Row | undefined {
    return DartsConfigLO.get(this.code);
  }

  info(): unknown {
    return this.reward?.contents;
  }

  override getShowImg(width = 100, height = 100): string {
    return this.icon(this.lo?.icon, width, height);
  }

  override getTotalNum(): number {
    return this.lo ? (this.keeper?.GetDartsFragmentAmount(this.code) ?? 0) : -1;
  }

  override getCustomRewardComponent(parent: Node): NXImage | undefined {
    return fragmentMark(parent);
  }
}
