import { component } from '#engine/scene/ClassRegistry';
import type { RankEntry } from '#features/ranking/records';
import { OWN_LINE, RankLine } from '#features/ranking/view/RankLine';
import { RankColumn } from '#features/ranking/view/RankLine.h';
import { StringUtil } from '#framework/StringUtil';
import { DateUtil } from '#framework/time/DateUtil';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, repeat } from '#ui/layout/pieces';
import type { TowerRankEntry } from '../records';

/** The name of a team needs the room of the head that other rankings have, and ends before those of its members. */
const NAME = { x: -176, w: 156 };

const TeamDungeonTeamRankListItemH = bind(RankLine, {
  rankImg: image('', { x: RankColumn.rank, y: 0, w: 56, h: 56 }),
  headBox: repeat(() => PlayerHead, { flow: 'box', x: 72, y: 18, w: 168, h: 56 }),
  timeTF: label('', { x: 256, y: -25, w: 288, align: 'right', size: TypeSize.small, color: Look.fadedInk }),
});

/** A team in the ranking. */
@component('TeamDungeonTeamRankListItem')
export class TeamDungeonTeamRankListItem extends TeamDungeonTeamRankListItemH {
  override onInit(): void {
    this.nameTF.x = this.areaTF.x = NAME.x;
    this.nameTF.w = NAME.w;
    this.valueTF.y = 14;
    this.avatar.visible = this.flagView.visible = false;
  }

  setData(entry: RankEntry | undefined): void {
    const { name = '', players, rank, value, addTime } = (entry ?? {}) as Partial<TowerRankEntry>;
    const power = (players ?? []).reduce((sum, { score = 0 }) => sum + score, 0);
    this.showRank(rank, entry ? `${value}层` : '');
    this.showMedal(rank);
    this.nameTF.text = name;
    this.areaTF.text = power ? `战力 ${StringUtil.num2Wan(power)}` : '';
    this.timeTF.text = addTime ? `${DateUtil.getFormatTime(addTime)}  ${DateUtil.getFormatTime3(addTime)}` : '';
    this.headBox.show(players ?? [], (head, player, place) => {
      head.scaleXY(0.5, 0.5).pos(56 * (place - 1), 0);
      head.setAvatar(player);
    });
  }

  /** Shows a medal in place of the number of the best three. */
  protected showMedal(rank = 0): void {
    const isBest = rank >= 1 && rank <= 3;
    this.rankImg.skin = isBest ? `img_phb_no${rank}` : '';
    if (isBest) this.rankTF.text = '';
  }
}

/** The player's own team. */
@component('TeamDungeonSelfRankView')
export class TeamDungeonSelfRankView extends TeamDungeonTeamRankListItem {
  override onInit(): void {
    super.onInit();
    this.bgImg.skin = OWN_LINE;
  }

  protected override showMedal(): void {}

  override setData(entry: RankEntry | undefined): void {
    super.setData(entry);
    if (!entry) this.nameTF.text = '队伍未上榜';
  }
}
