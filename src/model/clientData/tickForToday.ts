import type { Follower } from '#framework/core/Listener';
import type { SelectCheckItem } from '#ui/widgets/SelectCheckItem';
import { SystemModule } from '../system/SystemModule';
import { SystemMsg } from '../system/SystemMsg';
import { ClientDataModule } from './ClientDataModule';

/** For the `onShow` of a view with a box "not again today": ticks it as the day value says, and stores a new choice. */
export function tickForToday(view: Follower, box: SelectCheckItem, key: string): void {
  const showTick = () => {
    box.isDefault = !!ClientDataModule.ins.getDayValue(key);
  };
  showTick();
  box.setHandler(view, (isTicked) => ClientDataModule.ins.setDayValue(key, isTicked));
  view.regViewFun(SystemModule.ins, SystemMsg.ZERO_EVENT, showTick);
}
