import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { Id } from '#framework/requests/Commands';
import { hasId, withIds } from '#framework/tally';
import type { AccumulatedContent } from './records';

/** An activity that sums up what is charged while it runs, and has tiers to draw. */
export class AccumulatingParser<Content extends AccumulatedContent> extends BaseActivityParser<Content> {
  /** What was charged, in fen: hundredths of a yuan. */
  get accumulateNum(): number {
    return this.content.accumulateMoney ?? 0;
  }

  /** Whether the tier has been drawn. */
  checkDraw(tierId: Id): boolean {
    return hasId(this.content.draws, tierId);
  }

  override updateActivityInfo(news: Content | number): void {
    if (typeof news !== 'number') {
      super.updateActivityInfo(news);
      return;
    }
    this.content.accumulateMoney = news;
    this.onCharged();
    this.upDateRed();
  }

  /** Called when the sum has grown. */
  protected onCharged(): void {}

  protected markDrawn(...tierIds: readonly Id[]): void {
    this.content.draws = withIds(this.content.draws, ...tierIds);
    this.upDateRed();
  }
}
