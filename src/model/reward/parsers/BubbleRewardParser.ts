import type { TableRow } from '#tables/core/TableRow';
import { ChatBubbleConfigLO } from '#tables/player/ChatBubbleConfigLO';
import type { Expiries } from '../../player/PlayerRecord';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';
import { DressRewardParser } from './DressRewardParser';

type Row = TableRow<typeof ChatBubbleConfigLO>;

/** A chat bubble. */
@rewardParser(RewardType.CHAT_BUBBLE)
export class BubbleRewardParser extends DressRewardParser<Row> {
  override get lo(): Row | undefined {
    return ChatBubbleConfigLO.get(this.code);
  }

  protected override get owned(): Expiries {
    return this.keeper.chatBubbles;
  }

  override getShowImg(): string {
    return this.lo?.url ?? '';
  }

  /** Whatever their time is. */
  override getTotalNum(): number {
    return Object.keys(this.owned).length;
  }
}
