import { component } from '#engine/scene/ClassRegistry';
import type { Id } from '#framework/requests/Commands';
import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { serverName } from '#model/player/serverName';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { label, view } from '#ui/layout/pieces';
import type { BaseRankData } from '../BaseRankData';
import { guildOf, viewGuild } from '../ranked';
import type { CorpsListEntry, RankEntry } from '../records';
import { PODIUM_TOP, PodiumPlace } from './PodiumPlace';

const CorpsRankTopItemH = bind(PodiumPlace, {
  flagView: view(() => CorpsFlagBaseCell, { x: 0, y: PODIUM_TOP + 70 }),
  areaTF: label('', { x: 0, y: 108, w: 168, size: TypeSize.small, ...ON_PICTURE }),
});

/** One of the best three guilds, as its flag. */
@component('CorpsRankTopItem')
export class CorpsRankTopItem extends CorpsRankTopItemH {
  private corpsId: Id | undefined;

  override onShow(): void {
    this.addClick(this, () => viewGuild(this.corpsId), true);
  }

  override onHide(): void {
    this.corpsId = undefined;
  }

  setData(entry: RankEntry | CorpsListEntry | undefined, data?: BaseRankData | null): void {
    const guild = guildOf(entry, data);
    this.corpsId = guild?.id;
    this.nameTF.text = guild?.name ?? '';
    this.areaTF.text = guild ? (guild.note ?? serverName(guild.id)) : '';
    this.valueTF.text = guild?.valueText ?? '';
    this.flagView.visible = !!guild;
    if (guild) this.flagView.setData(guild);
  }
}
