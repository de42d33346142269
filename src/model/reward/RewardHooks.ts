import type { Node } from '#engine/scene/Node';
import type { BaseRewardParser } from './BaseRewardParser';

/** What parsers open. The windows stand above them and fill the slots. */
export class RewardHooks {
  /** The tips beside a tapped cell. */
  static showTips: ((node: Node, parser: BaseRewardParser, ...extra: unknown[]) => void) | null = null;
  /** The window that lists where to get more. */
  static showGainWays: ((parser: BaseRewardParser) => void) | null = null;
  /** The window that shows what is in a chest. */
  static showBoxContent: ((parser: BaseRewardParser) => void) | null = null;

  static reset(): void {
    RewardHooks.showTips = RewardHooks.showGainWays = RewardHooks.showBoxContent = null;
  }
}
