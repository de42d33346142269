import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { type RedPointKey, RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { redKeyOf } from '#ui/frames/functionRed';
import { RED_POINT_TREE } from './redPointTree';
import { UiSettings } from './UiSettings';
import { UiSettingType } from './UiSettingType';

/** Connects red points with those that light them. Features only set their own, with `RedPointMgr.updateRedPoint`. */
@SingletonM
export class RedPointTreeReg {
  declare static readonly ins: RedPointTreeReg;

  private isRegistered = false;

  /** Connects the points of the fixed tree. Called once in a run. */
  registerRedPoint(): void {
    if (this.isRegistered) return;
    this.isRegistered = true;
    for (const [key, children] of Object.entries(RED_POINT_TREE)) this.registRedPoint(key, children);
    this.registRedPoint(RedPointId.MAIN_SIDE_LEFT, UiSettings.getByType(UiSettingType.LEFT_IN).map(redKeyOf));
    this.registRedPoint(RedPointId.MAIN_SIDE_RIGHT, UiSettings.getByType(UiSettingType.RIGHT_IN).map(redKeyOf));
  }

  /** Lets the children of each storage box light its red point, unless that has children already. */
  linkStorageBoxes(): void {
    for (const box of UiSettingLO.getAll()) {
      if (!box.storageBoxData?.length || RedPointMgr.ins.getRedPointVod(redKeyOf(box)).subKeys) continue;
      for (const uiId of box.storageBoxData) if (!UiSettingLO.has(uiId)) App.log.log(`找不到UIID为${uiId}的配置`);
      // A child may have the same key as its box, and a point can't be its own child.
      const keys = UiSettings.childrenOf(box).map(redKeyOf);
      this.registRedPoint(
        redKeyOf(box),
        keys.filter((key) => key !== redKeyOf(box)),
      );
    }
  }

  /** Replaces the children of a point. An empty list changes nothing. */
  registRedPoint(key: RedPointKey, children: readonly RedPointKey[] = []): void {
    const point = RedPointMgr.ins.getRedPointVod(key);
    if (children.length > 0) point.subKeys = [...children];
  }

  /** Adds one child to those of a point, even if it is there already. */
  insertRegistRedPoint(key: RedPointKey, child: RedPointKey): void {
    const point = RedPointMgr.ins.getRedPointVod(key);
    point.subKeys ??= [];
    point.subKeys.push(child);
  }
}
