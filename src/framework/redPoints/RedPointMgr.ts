import { Listener } from '../core/Listener';
import { SingletonM } from '../decorators';

declare module '#framework/core/Listener' {
  interface EventData {
    RED_POINT_CHANGE: RedPointVod;
  }
}

/** A UI id, a value of an enum or the name of a node. A number and its text are the same key. */
export type RedPointKey = string | number;

/** One red point: lit by its own state or by any point below it. */
export class RedPointVod {
  /** The points that light this one. They must not form a circle. */
  subKeys: RedPointKey[] | undefined;
  state = false;
  /** Any data that a feature has attached to the point. */
  customData: unknown;

  constructor(readonly key: RedPointKey) {}

  checkLight(): boolean {
    const { subKeys } = this;
    if (subKeys) {
      for (let i = 0; i < subKeys.length; i++) {
        if (RedPointMgr.ins.getRedPointVod(subKeys[i]).checkLight()) return true;
      }
    }
    return this.state;
  }
}

/** A view with a red point of its own, found by its name. */
interface NamedView {
  readonly name: string;
  readonly red: { visible: boolean };
}

/**
 * The red points on buttons, which show that there is something to do. Models switch those of their own buttons, and
 * views check theirs after `RED_POINT_CHANGE`.
 */
@SingletonM
export class RedPointMgr extends Listener {
  /** Event. It comes on the next frame, with the points that have changed. */
  static readonly RED_POINT_CHANGE = 'RED_POINT_CHANGE';
  declare static readonly ins: RedPointMgr;

  private readonly _redPoints = new Map<string, RedPointVod>();

  /** The point with this key. If there is none yet, it is created unlit. */
  getRedPointVod(key: RedPointKey): RedPointVod {
    let point = this._redPoints.get(`${key}`);
    if (!point) {
      point = new RedPointVod(key);
      this._redPoints.set(`${key}`, point);
    }
    return point;
  }

  /** Adds a point, which replaces the one with the same key. */
  registRedPoint(point: RedPointVod): void {
    this._redPoints.set(`${point.key}`, point);
  }

  updateRedPoint(key: RedPointKey, isOn: boolean): void {
    const point = this.getRedPointVod(key);
    if (point.state === isOn) return;
    point.state = isOn;
    this.updateModel(RedPointMgr.RED_POINT_CHANGE, point);
  }

  setCustomData(key: RedPointKey, data: unknown): void {
    this.getRedPointVod(key).customData = data;
  }

  upRedShow(view: NamedView): void {
    view.red.visible = view.name !== '' && this.getRedPointVod(view.name).checkLight();
  }
}
