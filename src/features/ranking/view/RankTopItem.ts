import { component } from '#engine/scene/ClassRegistry';
import { BoundaryHelper } from '#main/tasks/realm/BoundaryHelper';
import { bind } from '#ui/layout/bind';
import { image } from '#ui/layout/pieces';
import type { BaseRankData } from '../BaseRankData';
import { RankingModule } from '../RankingModule';
import { isCorpsEntry } from '../ranked';
import type { RankEntry } from '../records';
import { PodiumFigure } from './PodiumFigure';

const RankTopItemH = bind(PodiumFigure, { titleImg: image('', { x: 0, y: 132, scale: 0.56 }) });

/** One of the best three, as the figure that they wear; for a guild its chief stands there. */
@component('RankTopItem')
export class RankTopItem extends RankTopItemH {
  /** A player without a title has the badge of their realm. */
  showsRealm = false;

  setData(entry: RankEntry | undefined, data: BaseRankData): void {
    const player = RankingModule.ins.getPlayerVo(entry);
    this.showPlayer(player, data.getValue(entry));
    if (isCorpsEntry(entry)) this.nameTF.text = entry.name;
    this.titleImg.skin = BoundaryHelper.getTitlePath(player?.title, this.showsRealm ? player?.boundary : 0);
  }
}
