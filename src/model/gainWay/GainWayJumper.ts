import { MainUIMgr } from '#framework/MainUIMgr';
import { fieldClass } from '#tables/core/FieldClasses';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { lateModel } from '../lateModel';
import type { GainWay } from './GainWay';

declare module '#tables/core/FieldClasses' {
  interface FieldClasses {
    GainWayJumper: GainWayJumper;
  }
}

/** Takes the player to a place where a thing can be got: buys the good, starts the guide or opens the function. */
@fieldClass('GainWayJumper')
export class GainWayJumper {
  private _data = '';
  private param: string | undefined;

  constructor(target = '') {
    this.parse(target);
  }

  get data(): string {
    return this._data;
  }

  /** False while the function is closed. Then the player stays, and is only told what opens it. */
  get isOpen(): boolean {
    if (GoodsSettingLO.has(this._data) || lateModel('GuideTriggerMgr')?.has(this._data)) return true;
    return MainUIMgr.ins.checkFun(this._data);
  }

  /** Buys the good or opens the function. `parameter` replaces the target's own. */
  exe(parameter?: unknown): void {
    if (!this._data) return;
    if (GoodsSettingLO.has(this._data)) {
      void lateModel('MallModule')?.commonOpenById(this._data);
    } else if (MainUIMgr.CLS) {
      MainUIMgr.ins.openFun(this._data, parameter ?? this.param);
    }
  }

  /** Like `exe`, but prefers a guide that leads there. */
  run(): void {
    if (!this._data) return;
    const guides = lateModel('GuideTriggerMgr');
    if (guides?.has(this._data)) guides.check(this._data, true);
    else this.exe();
  }

  change(target: string): void {
    this._data = target;
  }

  changeByGain(way: GainWay): void {
    this.parse(way.type);
  }

  private parse(target: string): void {
    const [data, ...rest] = target.split(',');
    this._data = data ?? '';
    this.param = rest.length > 0 ? rest.join(',') : undefined;
  }
}
