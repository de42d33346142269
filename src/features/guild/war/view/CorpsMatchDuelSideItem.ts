import { component } from '#engine/scene/ClassRegistry';
import { viewGuild } from '#features/ranking/ranked';
import { BANNER_GOLD } from '#model/cell/bannerTitle';
import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { serverName } from '#model/player/serverName';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, title, view } from '#ui/layout/pieces';
import type { WarGuild } from '../records';
import { warGuildName } from '../warTexts';

const CorpsMatchDuelSideItemH = bind(
  CBaseView,
  {
    flagView: view(() => CorpsFlagBaseCell, { x: 0, y: 72, scale: 1.2 }),
    nameTF: title('', { x: 0, y: -36, w: 208, size: TypeSize.large, color: BANNER_GOLD, stroke: Look.ink }),
    areaTF: label('', { x: 0, y: -68, w: 208, size: TypeSize.small, ...ON_PICTURE }),
    starImg: image('img_common_xx02', { x: -72, y: -108, w: 32, h: 32 }),
    starTF: label('', { x: -48, y: -108, w: 48, align: 'left', ...ON_PICTURE }),
    scoreImg: image('', { x: 16, y: -108, w: 32, h: 32 }),
    scoreTF: label('', { x: 40, y: -108, w: 72, align: 'left', ...ON_PICTURE }),
    emptyTF: label('静候对手', { x: 0, y: 0, ...ON_PICTURE }),
  },
  { w: 216, h: 288 },
);

/** One of the two guilds of a round, with its stars in it and its score in the season. */
@component('CorpsMatchDuelSideItem')
export class CorpsMatchDuelSideItem extends CorpsMatchDuelSideItemH {
  private guild: WarGuild | undefined;

  override onShow(): void {
    this.addClick(this.flagView, () => Number(this.guild?.corpsId) > 0 && viewGuild(this.guild?.corpsId));
  }

  setData(guild: WarGuild | undefined): void {
    this.guild = guild;
    this.flagView.visible = this.starImg.visible = !!guild;
    this.emptyTF.visible = !guild;
    this.scoreImg.skin = guild ? Values.ICON_URL : '';
    this.nameTF.text = guild ? warGuildName(guild.corpsId, guild.name) : '';
    this.areaTF.text = guild ? serverName(guild.corpsId) : '';
    this.starTF.text = guild ? `${guild.star ?? 0}` : '';
    this.scoreTF.text = guild ? `${guild.score ?? 0}` : '';
    if (guild) this.flagView.setData(guild);
  }
}
