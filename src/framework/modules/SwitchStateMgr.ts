import { App } from '../App';
import { Listener } from '../core/Listener';
import { SingletonM } from '../decorators';

/** Keys of the switches that players can set. */
export const SwitchStateKey = {
  XIAKE_RECRUIT_CONTINUE: 'XIAKE_RECRUIT_CONTINUE',
  XIAKE_RECRUIT_SKIP: 'XIAKE_RECRUIT_SKIP',
  ONEKEY_PLANT: 'ONEKEY_PLANT',
  VEIN_ATTR_SHOW: 'VEIN_ATTR_SHOW',
} as const;
export type SwitchStateKey = keyof typeof SwitchStateKey;

/** Stores the player's switches on this device. */
@SingletonM
export class SwitchStateMgr extends Listener {
  /** Event. Its data are the keys that have changed. */
  static readonly STATE_CHANGE = 'STATE_CHANGE';
  declare static readonly ins: SwitchStateMgr;

  static get(key: SwitchStateKey): boolean {
    return App.storage.getBoolean(`switch_${key}`);
  }

  static set(key: SwitchStateKey, isOn: boolean): void {
    if (SwitchStateMgr.get(key) === isOn) return;
    App.storage.set(`switch_${key}`, isOn);
    SwitchStateMgr.ins.updateModel(SwitchStateMgr.STATE_CHANGE, key);
  }
}
