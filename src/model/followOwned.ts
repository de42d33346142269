import type { Follower, Listener } from '#framework/core/Listener';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { BagMsg } from './bag/BagMsg';
import { CurrencyMgr } from './wallet/CurrencyMgr';
import { CurrencyMsg } from './wallet/CurrencyMsg';
import { IntegralMsg } from './wallet/IntegralMsg';

/** Tells a view when the player's money, items, points or stamina have changed. */
export function followOwned(view: Follower, onChange: () => void): void {
  // Found by name, because views of these models use this, too, and an import would make a circle.
  const sources: [Listener | undefined, string][] = [
    [CurrencyMgr.ins, CurrencyMsg.WALL_CHANGE],
    [ModuleMgr.find('BagModule'), BagMsg.PACK_CHANGE],
    [ModuleMgr.find('IntegralModule'), IntegralMsg.INTEGER_CHANGE],
    [ModuleMgr.find('VitalityModule'), 'VITALITY_CHANGE'],
  ];
  for (const [model, event] of sources) if (model) view.regViewFun(model, event, onChange);
}
