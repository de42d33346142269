import { App } from './App';
import { Listener } from './core/Listener';
import type { NetCallback } from './NetSender';

/**
 * Base of a feature's requests. The facade declares the static `moduleId`; its command class extends it,
 * checks the replies and answers the pushes.
 */
export class BaseNetModule extends Listener {
  static readonly moduleId: number = 0;

  /** One argument object for each command, used again by the next request. */
  readonly _argPool = new Map<number, object>();

  constructor(readonly moduleId: number = new.target.moduleId) {
    super();
  }

  send(moduleId: number, command: number, args?: object | null, callback?: NetCallback, isJson?: boolean): void {
    App.net.send(moduleId, command, args, callback, isJson);
  }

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
