import { component } from '#engine/scene/ClassRegistry';
import { type SwitchStateKey, SwitchStateMgr } from '#framework/modules/SwitchStateMgr';
import { UIHooks } from '../UIHooks';
import { SwitchButtonScriptH } from './SwitchButtonScript.h';

/** A switch for one of the player's settings, with its name: `view(() => SwitchButtonScript, {}, { key, text })`. */
@component('SwitchButtonScript')
export class SwitchButtonScript extends SwitchButtonScriptH {
  key!: SwitchStateKey;
  /** The condition for using the switch. Empty for none. */
  conditionId = '';

  set text(value: string) {
    this.titleTF.text = value;
  }

  override regView(): void {
    this.regViewFun(SwitchStateMgr.ins, SwitchStateMgr.STATE_CHANGE, this.refresh);
  }

  override onShow(): void {
    this.addClick(this, this.toggle);
    this.refresh();
  }

  private refresh(): void {
    this.selectImg.visible = SwitchStateMgr.get(this.key);
  }

  private toggle(): void {
    if (this.conditionId && !UIHooks.checkCondition(this.conditionId, true)) return;
    SwitchStateMgr.set(this.key, !SwitchStateMgr.get(this.key));
  }
}
