import { component } from '#engine/scene/ClassRegistry';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { repeat, scroll, title } from '#ui/layout/pieces';
import { VeinAttrItem } from './VeinAttrItem';

const MAX_HEIGHT = 600;

const VeinAttrWinH = bind(CBaseWin, {
  titleTF: title('经脉属性'),
  panel: scroll({ h: 200 }, { contentBox: repeat(() => VeinAttrItem, { gap: 0 }) }),
});

/** Sums of attributes: of the given types, or of those of a function and those that all functions share. */
@component('VeinAttrWin')
export class VeinAttrWin extends VeinAttrWinH {
  override onRefresh(moduleId: string, attrs: readonly AttrValue[], types?: readonly string[]): void {
    const sums = AttributeMgr.ins.mergeFixedValue({}, attrs);
    const own = [AttributeMgr.COMMON_ATTR_TYPE, moduleId].flatMap((each) =>
      PlayValuesLO.getMulti(['moduleId'], [each]),
    );
    const shown = types ?? own.map(({ id }) => id);
    this.contentBox.show(
      shown.map((type) => ({ type, value: sums[type] ?? 0 })),
      (item, attr) => item.setData(attr),
    );
    fitScroll(this.node, this.panel, MAX_HEIGHT);
  }
}
