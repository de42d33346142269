import type { Id } from '#framework/requests/Commands';
import { serverName } from '#model/player/serverName';
import { type ShownGuild, UNRANKED, viewGuild } from '../ranked';
import type { RankedPlayer } from '../records';
import { RankLineH } from './RankLine.h';

/** The ground of the own line. */
export const OWN_LINE = 'img_phb_self';

/** What all rows and own bars are: a place, a head or a flag, a name and a value. */
export class RankLine extends RankLineH {
  private corpsId: Id | undefined;

  override onShow(): void {
    this.addClick(this.flagView, () => viewGuild(this.corpsId), true);
  }

  override onHide(): void {
    this.corpsId = undefined;
  }

  protected showRank(rank: number | null | undefined, valueText: string): void {
    const isRanked = !!rank && rank > 0;
    this.rankTF.text = isRanked ? `${rank}` : UNRANKED;
    this.rankTF.fontSize = isRanked ? 36 : 24;
    this.valueTF.text = valueText;
  }

  /** `badge` is the picture of a title or a realm; without one, `text` stands in its place. */
  protected showPlayer(player: Partial<RankedPlayer> | undefined, badge: string, text = levelOf(player)): void {
    this.avatar.visible = true;
    this.flagView.visible = false;
    this.avatar.setData(player?.id ?? -1, player?.icon ?? -1, player?.iconOutLine ?? -1);
    this.nameTF.text = player?.name ?? '';
    this.boundaryImg.skin = badge;
    this.areaTF.text = badge ? '' : text;
  }

  protected showGuild(guild: ShownGuild | null | undefined): void {
    this.corpsId = guild?.id;
    this.avatar.visible = false;
    this.flagView.visible = !!guild;
    if (guild) this.flagView.setData(guild);
    this.nameTF.text = guild?.name ?? '';
    this.boundaryImg.skin = '';
    this.areaTF.text = guild ? (guild.note ?? serverName(guild.id)) : '';
  }
}

const levelOf = (player: Partial<RankedPlayer> | undefined) => (player?.level ? `${player.level}级` : '');
