import { ModulePart } from './ModulePart';
import type { NetCallback } from './NetSender';

/** Base of a feature's requests: its command class sends them, checks the replies and answers the pushes. */
export class BaseNetModule extends ModulePart {
  /** One argument object for each command, used again by the next request. */
  readonly _argPool = new Map<number, object>();

  /** Sends a command of this module. Without values it carries no argument object. */
  protected request(command: number, values?: object | null, callback?: NetCallback): void {
    if (!values) {
      this.send(this.moduleId, command, null, callback);
      return;
    }
    let args = this._argPool.get(command);
    if (!args) {
      args = {};
      this._argPool.set(command, args);
    }
    this.send(this.moduleId, command, Object.assign(args, values), callback);
  }
}
