import type { Follower } from '#framework/core/Listener';
import { CorpsBusinessModule } from './CorpsBusinessModule';
import { CorpsBusinessMsg } from './CorpsBusinessMsg';

/** For `regView`: the view goes when the treasury closes. */
export function closeWithTreasure(view: Follower & { closeSelf(): void }): void {
  const model = CorpsBusinessModule.ins;
  view.regViewFun(model, CorpsBusinessMsg.CORP_TREASURE_UPDATE, () => {
    if (!model.isOpenTresaure()) view.closeSelf();
  });
}
