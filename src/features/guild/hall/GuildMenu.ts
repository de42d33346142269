import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, fitView } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { button, repeat } from '#ui/layout/pieces';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { CorpsModule } from '../CorpsModule';
import { CorpsMsg } from '../CorpsMsg';

export interface GuildDeed {
  text: string;
  /** The deed can't be taken back. */
  isGrave?: boolean;
  act(): void;
}

const GuildMenuItemH = bind(CBaseView, { deedBtn: button('帮派列表', { w: 240, h: 72, size: TypeSize.normal }) });

@component('GuildMenuItem')
class GuildMenuItem extends GuildMenuItemH {}

const GuildMenuH = bind(
  CBaseView,
  { deedBox: repeat(() => GuildMenuItem, { gap: 8, w: 240 }) },
  { frame: 'tips', w: 288 },
);

/** What can be done now, beside what was tapped: `TipsMgr.show(button, GuildMenu, deeds)`. */
@component('GuildMenu')
export class GuildMenu extends GuildMenuH {
  override autodestroy = false;

  /** It lies over the guild's windows, which close when the player no longer belongs to it. */
  override regView(): void {
    this.regViewFun(CorpsModule.ins, CorpsMsg.CORPS_EXIT, () => TipsMgr.ins.removeStackOnce());
  }

  setData(deeds: readonly GuildDeed[]): void {
    this.deedBox.show(deeds, (item, { text, isGrave, act }) => {
      item.deedBtn.text = text;
      if (item.deedBtn.label) item.deedBtn.label.fontColor = isGrave ? Look.cinnabar : Look.ink;
      item.setTap(() => {
        TipsMgr.ins.removeStackOnce();
        act();
      }, item.deedBtn);
    });
    fitView(this.node);
  }
}
