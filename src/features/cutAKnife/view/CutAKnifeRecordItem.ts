import { component } from '#engine/scene/ClassRegistry';
import { PlayerInfoWin } from '#features/profile/other/PlayerInfoWin';
import type { Id } from '#framework/requests/Commands';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { image, label } from '#ui/layout/pieces';
import type { Helper } from '../records';

const CutAKnifeRecordItemH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.card, { sidedAlign: 0, stretch: true }),
    playerNameTF: label('', { x: -140, y: 0, w: 256, h: 72, color: Look.jade }),
    cutTF: label('', { x: 140, y: 0, w: 256, color: Look.cinnabar }),
  },
  { w: 560, h: 72 },
);

/** A helper in the list of all; the name leads to the player. */
@component('CutAKnifeRecordItem')
export class CutAKnifeRecordItem extends CutAKnifeRecordItemH {
  private playerId: Id | undefined;

  override onShow(): void {
    this.addClick(this.playerNameTF, this.openPlayer, true);
  }

  setData({ id, name, cut, index }: Helper & { cut: number; index: number }): void {
    this.playerId = id;
    this.bgImg.visible = index % 2 === 0;
    this.playerNameTF.text = name;
    this.cutTF.text = `${cut}`;
  }

  private openPlayer(): void {
    if (this.playerId && !(Number(this.playerId) < 0)) PlayerInfoWin.openUI(this.playerId);
  }
}
