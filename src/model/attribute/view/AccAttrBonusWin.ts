import { component } from '#engine/scene/ClassRegistry';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitScroll } from '#ui/layout/bind';
import { repeat, scroll, title } from '#ui/layout/pieces';
import { AttributeMgr } from '../AttributeMgr';
import type { AttrSums, AttrValue } from '../AttrValue';
import { AttrGroupItem } from './AttrGroupItem';

const MAX_HEIGHT = 800;

const AccAttrBonusWinH = bind(CBaseWin, {
  titleTF: title(),
  panel: scroll({ h: 200 }, { groupBox: repeat(() => AttrGroupItem) }),
});

/** The kinds of attributes, in the order in which the window shows them. The keys are those of the table. */
const GROUPS = { BASE: '基础属性', SPECIA: '特殊属性' } as const;

type Bonuses = readonly AttrValue[] | AttrSums;

/** The attributes that a function, or anything else the caller adds up, has brought so far. */
@component('AccAttrBonusWin')
export class AccAttrBonusWin extends AccAttrBonusWinH {
  private read: (() => Bonuses) | undefined;
  private moduleId: string | null | undefined;

  /**
   * With a function's UI id all of its attributes are listed, also those without a bonus. Pass a function if the
   * bonuses may change while the window is open.
   */
  static override openUI(attrs: Bonuses | (() => Bonuses), moduleId?: string | null, title?: string): void {
    super.openUI(typeof attrs === 'function' ? attrs : () => attrs, moduleId, title);
  }

  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.redraw);
  }

  override onRefresh(read?: () => Bonuses, moduleId?: string | null, title = '累计加成'): void {
    this.read = read;
    this.moduleId = moduleId;
    this.titleTF.text = title;
    this.redraw();
    fitScroll(this.node, this.panel, MAX_HEIGHT);
  }

  private redraw(): void {
    const { moduleId } = this;
    const bonuses = this.read?.() ?? {};
    const sums: AttrSums = Array.isArray(bonuses)
      ? AttributeMgr.ins.mergeFixedValue({}, bonuses)
      : (bonuses as AttrSums);
    const types = moduleId ? PlayValuesLO.getMulti(['moduleId'], [moduleId]).map((row) => row.id) : Object.keys(sums);
    const attrs = types.map((type) => ({ type, value: sums[type] ?? 0 }));
    const isBase = ({ type }: AttrValue) => PlayValuesLO.get(type)?.type === 'BASE';
    const groups = [
      { title: GROUPS.BASE, attrs: attrs.filter(isBase) },
      { title: GROUPS.SPECIA, attrs: attrs.filter((attr) => !isBase(attr)) },
    ].filter((group) => group.attrs.length > 0);
    this.groupBox.show(groups, (item, group) => item.setData(group.title, group.attrs));
  }
}
