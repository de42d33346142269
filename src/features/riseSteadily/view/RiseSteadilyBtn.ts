import { DateUtil } from '#framework/time/DateUtil';
import { BaseMainBtn } from '#main/buttons/BaseMainBtn';
import { captionOf } from '#main/opening/UiSettings';
import { RiseSteadilyParser } from '../RiseSteadilyParser';

/** The menu button of rising steadily, which counts down on the last day. It doesn't ask the setting's condition. */
export class RiseSteadilyBtn extends BaseMainBtn {
  static override checkIsShow(): boolean {
    return !!RiseSteadilyParser.current()?.isOpen();
  }

  override onSetData(): void {
    const parser = RiseSteadilyParser.current();
    if (!parser) return;
    const name = this.uiSettingLo ? captionOf(this.uiSettingLo) : '';
    this.setCountDown(parser.endTime, (leftMs) =>
      leftMs > DateUtil.ONE_DAY ? name : DateUtil.chineseCountDown2(leftMs),
    );
  }
}
