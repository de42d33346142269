import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { BaseMainBtn } from '#main/buttons/BaseMainBtn';
import type { UiSetting } from '#main/opening/UiSettings';
import { MysticGiftConfigLO } from '#tables/gifts/MysticGiftConfigLO';
import type { MysticGiftGroup } from './MysticGiftGroup';
import { MysticGiftModule } from './MysticGiftModule';

function groupsBehind(setting: UiSetting | undefined): MysticGiftGroup[] {
  if (!setting) return [];
  const pack = MysticGiftConfigLO.getMultiOne(['giftUIType'], [setting.id]);
  if (!pack) App.log.warn(`3.活动系统/8.神秘礼包/2.奖励内容.xlsx的giftUIType字段中中找不到：${setting.id}`);
  return pack ? MysticGiftModule.ins.getGroups(pack.uiGroup) : [];
}

/** Shown while packs are on offer, whatever the condition of its setting; counts down to the end of the last. */
@component('MysticGiftBtn')
export class MysticGiftBtn extends BaseMainBtn {
  static override checkIsShow(setting: UiSetting | undefined): boolean {
    return groupsBehind(setting).length > 0;
  }

  override onSetData(): void {
    const endTime = Math.max(0, ...groupsBehind(this.uiSettingLo).map((group) => group.getEndTime()));
    if (endTime > 0) this.setCountDown(endTime);
  }
}
