import type { TableRow } from '#tables/core/TableRow';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';
import { PlayerDressType } from '../../player/PlayerDressType';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { DressRewardParser } from './DressRewardParser';

type Row = TableRow<typeof ChatBubbleConfigLO>;

/** A chat bubble. */
@rewardParser(RewardType.CHAT_BUBBLE)
export class BubbleRewardParser extends DressRewardParser<Row> {
  protected override readonly kind = PlayerDressType.BUBBLE;

  override get lo(): Row | undefined {
    return ChatBubbleConfigLO.get(this.code);
  }

  override get iconScale(): number {
    return 0.45;
  }

  override getShowImg(): string {
    return this.lo?.url ?? '';
  }
}
