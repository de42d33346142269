import { component } from '#engine/scene/ClassRegistry';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { BoundaryScene } from '#main/tasks/realm/view/BoundaryScene';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrType } from '#model/attribute/AttrType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { AccAttrBonusWin } from '#model/attribute/view/AccAttrBonusWin';
import { AttrLineItem } from '#model/attribute/view/AttrLineItem';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { PlayValuesLO } from '#tables/attribute/PlayValuesLO';
import { LevelSettingLO } from '#tables/player/LevelSettingLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, image, label, progress, repeat, title } from '#ui/layout/pieces';

const SHOWN_ATTRS = 5;

const PlayerViewH = bind(
  CBaseView,
  {
    sheetImg: image(LookPicture.window, { x: 0, y: 0, w: 688, h: 360, stretch: true }),
    levelTF: title('', { x: -280, y: 116, align: 'left', color: Look.ink }),
    boundaryTF: title('', { x: 280, y: 116, align: 'right', color: Look.cinnabar }),
    progress: progress({ x: 0, y: 68, w: 560 }),
    expTF: label('', { x: 0, y: 68, size: TypeSize.small, ...ON_PICTURE }),
    attrsBox: repeat(() => AttrLineItem, { flow: 'box', x: 0, y: 20 }),
    moreBtn: button('全部属性', { x: 168, y: -100, w: 224, h: 72, size: TypeSize.normal }),
    // The realm is reached from the main scene.
    upBoundaryBtn: button('境界', { x: 0, y: 116, w: 128, h: 64, visible: false }),
  },
  { w: 688, h: 360 },
);

/** The player's level, realm and first attributes. */
@component('PlayerView')
export class PlayerView extends PlayerViewH {
  override regView(): void {
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_EXP_CHANGE, this.onUpdate);
    this.regViewFun(PlayerModule.ins, PlayerMsg.PLAYER_FIGHT_CHANGE, this.onUpdate);
  }

  override onShow(): void {
    this.addClick(this.upBoundaryBtn, () => BoundaryScene.openUI());
    this.addClick(this.moreBtn, () => AccAttrBonusWin.openUI(totals, null, '主角总属性'));
    this.onUpdate();
  }

  onUpdate(): void {
    const { level, playerExp, curLO } = PlayerModule.ins;
    const need = LevelSettingLO.has(level + 1) ? (curLO?.exp ?? 0) : 0;
    this.levelTF.text = `${level}级`;
    this.expTF.text = need > 0 ? `${playerExp} / ${need}` : '已满级';
    this.progress.progress = need > 0 ? playerExp / need : 1;
    this.boundaryTF.text = BoundaryModule.ins.currentBoundaryConfig?.name ?? '';
    const attrs = totals().slice(0, SHOWN_ATTRS);
    this.attrsBox.show(attrs, (line, _attr, at) => {
      line.pos(at % 2 ? 168 : -168, -Math.floor(at / 2) * line.h);
      line.show();
    });
  }
}

/** A table that marks no attribute as a total shows them all. */
function totals(): AttrValue[] {
  const marked = PlayValuesLO.getMulti(['moduleId'], [AttrType.TOTAL]);
  const rows = marked.length > 0 ? marked : PlayValuesLO.getAll().filter((row) => !row.noShow);
  const sums = AttributeMgr.ins.getAllObj();
  return rows.map(({ id }) => ({ type: id, value: sums[id] ?? 0 }));
}
