import { ErrorHook } from './ErrorHook';
import { GID } from './GID';
import { Timer } from './Timer';

/**
 * The data of events by their names, which is the same from every model. Add the type of an event's data beside its
 * name:
 *     declare module '#framework/core/Listener' { interface EventData { RED_POINT_CHANGE: RedPointVod } }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface EventData {}

type DataOf<Type extends string> = `${Type}` extends keyof EventData ? EventData[`${Type}`] : unknown;

/** The arguments of `event`, as a list. */
type ArgsOf<Type extends string> = DataOf<Type> extends unknown[] ? DataOf<Type> : unknown[];

/** Gets a list of all data of the frame. Without a type parameter it stands for any handler. */
export type ModelHandler<Type extends string = never> = (type: string, data?: DataOf<Type>[]) => unknown;

/** One subscription to a model's event. It is empty after it was removed. */
export class ModelData {
  type: string | null = null;
  callObj: unknown = null;
  callFun: ModelHandler | null = null;

  disposeObj(): void {
    this.type = null;
    this.callObj = null;
    this.callFun = null;
  }
}

interface OwnSubscription {
  model: Listener;
  type: string;
  method: ModelHandler;
  conId: unknown;
}

/** A view as subscriber. While its node has no parent, it gets no events. */
interface ViewCaller {
  __isComponent?: boolean;
  node?: { parent: unknown } | null;
}

/**
 * Event base of every model, manager and facade. `updateModel` queues a change and announces it once,
 * on the next frame; `event` announces at once, unless an announcement of that type is already queued.
 */
export class Listener {
  /** Announced on the frame after any other event of this object, even if that has no subscribers. */
  static readonly ANY_CHANGE = 'ANY_CHANGE';
  readonly timer: Timer = Timer.gSysTimer;
  readonly idx: number = GID.getGID();
  _datas = new Map<string, ModelData[]>();
  _cacheData = new Map<string, unknown[]>();
  _hasTypes = new Map<string, boolean>();
  _modelDatas: OwnSubscription[] = [];
  /** Types to announce on the next frame, in the order of their changes. */
  #changed: string[] = [];
  #spareList: string[] = [];

  constructor() {
    this.regView();
  }

  /** Override this to subscribe to other models. It runs in the constructor, before a subclass has set its fields. */
  regView(): void {}

  /** Returns undefined if the caller has subscribed this method already. */
  on<Type extends string>(type: Type, caller: unknown, fn: ModelHandler<Type>): ModelData | undefined {
    const records = this._datas.get(type);
    if (records?.some((record) => record.callObj === caller && record.callFun === fn)) return undefined;
    const record = new ModelData();
    record.type = type;
    record.callObj = caller;
    record.callFun = fn;
    // Copied, because a running announcement goes through the list with which it started.
    this._datas.set(type, records ? [...records, record] : [record]);
    return record;
  }

  off(type: string, caller: unknown, fn: ModelHandler): void {
    const records = this._datas.get(type);
    const found = records?.find((record) => record.callObj === caller && record.callFun === fn);
    if (!records || !found) return;
    found.disposeObj();
    if (records.length === 1) this._datas.delete(type);
    else
      this._datas.set(
        type,
        records.filter((record) => record !== found),
      );
  }

  /** Calls each handler with the type, and a list that contains this call's list of arguments. */
  event<Type extends string>(type: Type, ...args: ArgsOf<Type>): void {
    this.#tellAnyChange(type);
    if (!this._datas.has(type)) return;
    this.#queue(type).push(args);
    if (this._hasTypes.get(type)) return;
    this._hasTypes.set(type, true);
    this.dipatchModelEvent(type);
  }

  /** Calls each handler on the next frame with the type, and a list of all data queued until then. */
  updateModel<Type extends string>(type: Type, data?: DataOf<Type>): void {
    this.#tellAnyChange(type);
    if (!this._datas.has(type)) return;
    const queue = this.#queue(type);
    if (data !== undefined) queue.push(data);
    if (this._hasTypes.get(type)) return;
    this._hasTypes.set(type, true);
    this.#changed.push(type);
    this.timer.callLater(this, this.delayDipatch);
  }

  delayDipatch(): void {
    const types = this.#changed;
    this.#changed = this.#spareList;
    for (const type of types) if (this._hasTypes.get(type)) this.dipatchModelEvent(type);
    types.length = 0;
    this.#spareList = types;
  }

  dipatchModelEvent(type: string): void {
    this._hasTypes.set(type, false);
    const records = this._datas.get(type);
    const queued = this._cacheData.get(type);
    const hasData = queued !== undefined && queued.length > 0;
    // A new list, so that data from handlers belongs to the next announcement and later subscribers don't get the old.
    if (hasData) this._cacheData.set(type, []);
    if (!records) return;
    for (let i = records.length - 1; i >= 0; i--) {
      const record = records[i];
      if (!record?.callFun || this.#isDetached(record.callObj)) continue;
      try {
        if (hasData) record.callFun.call(record.callObj, type, queued as never[]);
        else record.callFun.call(record.callObj, type);
      } catch (error) {
        ErrorHook.report(error, `model event ${type}`);
      }
    }
  }

  /** Subscribes a method of this object to one or several events of another model, until `unRegView`. */
  regViewFun<Type extends string>(
    model: Listener,
    types: Type | readonly Type[],
    fn: ModelHandler<Type>,
    conId?: unknown,
  ): void {
    for (const type of typeof types === 'string' ? [types] : types) {
      if (model.on(type, this, fn)) this._modelDatas.push({ model, type, method: fn, conId });
    }
  }

  unRegView(): void {
    for (const { model, type, method } of this._modelDatas) model.off(type, this, method);
    this._modelDatas = [];
  }

  /** Removes the subscriptions to the models in `eventInfo`, with `conId` only those of this condition. */
  unRegViewFun(eventInfo: Record<string, Set<Listener>>, conId?: unknown): void {
    this._modelDatas = this._modelDatas.filter(({ model, type, method, conId: ownConId }) => {
      if (!eventInfo[type]?.has(model) || (conId !== undefined && ownConId !== conId)) return true;
      model.off(type, this, method);
      return false;
    });
  }

  #tellAnyChange(type: string): void {
    if (type !== Listener.ANY_CHANGE && this._datas.has(Listener.ANY_CHANGE)) this.updateModel(Listener.ANY_CHANGE);
  }

  #queue(type: string): unknown[] {
    let queue = this._cacheData.get(type);
    if (!queue) {
      queue = [];
      this._cacheData.set(type, queue);
    }
    return queue;
  }

  #isDetached(caller: unknown): boolean {
    const view = caller as ViewCaller | null;
    return view?.__isComponent === true && !!view.node && !view.node.parent;
  }
}

/** A view or a model that can subscribe to events of a model. */
export type Follower = Pick<Listener, 'regViewFun'>;
