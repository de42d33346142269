import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { type RedPointKey, RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { redKeyOf } from '#ui/frames/functionRed';
import { RED_POINT_TREE } from './redPointTree';
import { UiSettings } from './UiSettings';
import { UiSettingType } from './UiSettingType';

/** Wires red points to those below them. Features only switch their own, with `RedPointMgr.updateRedPoint`. */
@SingletonM
export class RedPointTreeReg {
  declare static readonly ins: RedPointTreeReg;

  private isRegistered = false;

  /** The fixed tree, once in a run. */
  registerRedPoint(): void {
    if (this.isRegistered) return;
    this.isRegistered = true;
    for (const [key, children] of Object.entries(RED_POINT_TREE)) this.registRedPoint(key, children);
    this.registRedPoint(RedPointId.MAIN_SIDE_LEFT, UiSettings.getByType(UiSettingType.LEFT_IN).map(redKeyOf));
    this.registRedPoint(RedPointId.MAIN_SIDE_RIGHT, UiSettings.getByType(UiSettingType.RIGHT_IN).map(redKeyOf));
  }

  /** A storage box is lit by its children, unless it has been wired already. */
  linkStorageBoxes(): void {
    for (const box of UiSettingLO.getAll()) {
      if (!box.storageBoxData?.length || RedPointMgr.ins.getRedPointVod(redKeyOf(box)).subKeys) continue;
      for (const uiId of box.storageBoxData) if (!UiSettingLO.has(uiId)) App.log.log(`找不到UIID为${uiId}的配置`);
      // A child may share the key of its box, and would then stand below itself.
      const keys = UiSettings.childrenOf(box).map(redKeyOf);
      this.registRedPoint(
        redKeyOf(box),
        keys.filter((key) => key !== redKeyOf(box)),
      );
    }
  }

  /** Replaces the children of a point; an empty list keeps those that it has. */
  registRedPoint(key: RedPointKey, children: readonly RedPointKey[] = []): void {
    const point = RedPointMgr.ins.getRedPointVod(key);
    if (children.length > 0) point.subKeys = [...children];
  }

  /** Adds one child, also when the point has it already. */
  insertRegistRedPoint(key: RedPointKey, child: RedPointKey): void {
    const point = RedPointMgr.ins.getRedPointVod(key);
    point.subKeys ??= [];
    point.subKeys.push(child);
  }
}
