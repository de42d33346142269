import { BaseActivityParser } from '#features/activity/BaseActivityParser';
import type { ActivityRecord } from '#features/activity/records';
import type { SevenDayContent } from './records';
import { SevenDayModel } from './SevenDayModel';

/** The activity of the seven days. Each whole record makes a new model; a pushed content leaves it alone. */
export class DayLuckyParser extends BaseActivityParser<SevenDayContent> {
  sevenDayModel: SevenDayModel | undefined;

  override init(record: ActivityRecord<SevenDayContent>): void {
    super.init(record);
    this.sevenDayModel?.dispose();
    this.sevenDayModel = new SevenDayModel(this, this.content.info ?? {});
  }

  override upDateRed(): boolean {
    return this.setRed(this.isOpen() && !!this.sevenDayModel?.red());
  }

  override zeroUpdate(): void {
    this.sevenDayModel?.addDay();
  }

  override disposeObj(): void {
    super.disposeObj();
    this.sevenDayModel?.dispose();
    this.sevenDayModel = undefined;
  }
}
