import type { Node } from '#engine/scene/Node';
import { fragmentMark } from '#model/cell/fragmentMark';
import { KeptRewardParser } from '#model/reward/KeptRewardParser';
import { RewardType } from '#model/reward/RewardType';
import { rewardParser } from '#model/reward/rewardParsers';
import type { TableRow } from '#tables/core/TableRow';
import { DartsConfigLO } from '#tables/darts/DartsConfigLO';
import type { NXImage } from '#ui/widgets/NXImage';
import { DartsModule } from '../DartsModule';

type Row = TableRow<typeof DartsConfigLO>;

/** Fragments of a hidden weapon. */
@rewardParser(RewardType.DARTS_FRAGMENT)
export class DartsFragmentRewardParser extends KeptRewardParser<Row> {
  protected override get keeper(): DartsModule {
    return DartsModule.ins;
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
    return this.lo ? this.keeper.GetDartsFragmentAmount(this.code) : -1;
  }

  override getCustomRewardComponent(parent: Node): NXImage | undefined {
    return fragmentMark(parent);
  }
}
