import { ChatBubbleConfigLO } from '#tables/ChatBubbleConfigLO';
import { PlayerModule } from '../../player/PlayerModule';
import { KeptRewardParser } from '../KeptRewardParser';
import { RewardType } from '../RewardType';
import { rewardParser } from '../rewardParsers';

const DRESS_QUALITY = 5;

type Row = NonNullable<ReturnType<typeof ChatBubbleConfigLO.get>>;

/** A chat bubble. */
@rewardParser(RewardType.CHAT_BUBBLE)
export class BubbleRewardParser extends KeptRewardParser<Row> {
  protected override readonly keeper = 'PlayerModule';

  override get lo(): Row | undefined {
    return ChatBubbleConfigLO.get(this.code);
  }

  override getShowImg(): string {
    return this.lo?.url ?? '';
  }

  override getDescription(): string {
    return this.lo?.rewardDesc ?? '';
  }

  override getQuality(): number {
    return DRESS_QUALITY;
  }

  override getWays(): undefined {
    return undefined;
  }

  override openFun(): void {}

  override getTotalNum(): number {
    return Object.keys(PlayerModule.ins.chatBubbles).length;
  }
}
