import { component } from '#engine/scene/ClassRegistry';
import { RedPointMgr, type RedPointVod } from '#framework/redPoints/RedPointMgr';
import type { TableRow } from '#tables/core/TableRow';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { CBaseView } from '../base/CBaseView';
import { bind } from '../layout/bind';
import { image } from '../layout/pieces';
import { UIHooks } from '../UIHooks';
import { redKeyOf } from './functionRed';

type UiSettingRow = TableRow<typeof UiSettingLO>;

const RedPointH = bind(CBaseView, { redImg: image('red_dot', { w: 32, h: 32 }) }, { w: 32, h: 32 });

/** The dot on a button that shows that there is something to do. It is visible while its red point is lit. */
@component('RedPoint', 'RedPointView')
export class RedPoint extends RedPointH {
  override autodestroy = false;
  /** The key of the red point. If empty it is `name`, or else the name of the node. */
  redId = '';
  name = '';

  /** For developers: the functions that are open and lit, by UI id. */
  static checkAllLight(): Record<string, unknown> {
    return Object.assign({}, ...UiSettingLO.getAll().map((row) => RedPoint.checkOneLight(row)));
  }

  static checkOneLight(row: UiSettingRow | undefined): Record<string, unknown> | undefined {
    if (!row) return undefined;
    const point = pointOf(row);
    const children = (row.storageBoxData ?? []).flatMap((id) => UiSettingLO.get(id) ?? []);
    return {
      [row.id]: {
        开启: isOpen(row),
        红点状态: point.checkLight(),
        storageBoxData: Object.fromEntries(
          children.map((child) => [child.id, { 开启: isOpen(child), red: pointOf(child).checkLight() }]),
        ),
        child: Object.fromEntries(
          (point.subKeys ?? []).map((key) => [key, RedPointMgr.ins.getRedPointVod(key).checkLight()]),
        ),
      },
    };
  }

  override regView(): void {
    this.regViewFun(RedPointMgr.ins, RedPointMgr.RED_POINT_CHANGE, this.updateShow);
    // Taps on the dot go to the button below.
    this.node.isTouchPaused = true;
  }

  override onShow(): void {
    this.updateShow();
  }

  updateShow(): void {
    const id = this.redId || this.name || this.node.name;
    this.redImg.visible = id !== '' && RedPointMgr.ins.getRedPointVod(id).checkLight();
  }
}

function isOpen(row: UiSettingRow): boolean {
  return UIHooks.checkCondition(row.conditionID, false);
}

function pointOf(row: UiSettingRow): RedPointVod {
  return RedPointMgr.ins.getRedPointVod(redKeyOf(row));
}
