import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { button, label } from '#ui/layout/pieces';
import type { TowerPass } from '../records';

const TowerStrategyInfoItemH = bind(PlayerRow, {
  descTF: label('', { x: -144, y: 36, w: 216, align: 'left', color: Look.fadedInk }),
  playBtn: button('观战', { x: 184, y: 0, w: 144, h: 72 }),
});

/** A player who got past the floor, and whose battle can be watched. */
@component('TowerStrategyInfoItem')
export class TowerStrategyInfoItem extends TowerStrategyInfoItemH {
  private reportUrl = '';

  override onInit(): void {
    this.nameTF.y = 0;
    this.fightTF.y = -36;
    this.addClick(this.playBtn, () => void (this.reportUrl && BattleRoomMgr.ins.playByUrl(this.reportUrl)));
  }

  setData(pass: TowerPass | null | undefined, feat: string): void {
    this.visible = !!pass;
    if (!pass) return;
    this.reportUrl = pass.reportUrl;
    this.descTF.text = feat;
    this.showPlayer({ ...pass.playerInfo, score: pass.fight });
  }
}
