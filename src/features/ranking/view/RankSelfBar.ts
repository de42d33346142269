import { component } from '#engine/scene/ClassRegistry';
import { BoundaryHelper } from '#main/tasks/realm/BoundaryHelper';
import { BoundaryModule } from '#main/tasks/realm/BoundaryModule';
import { PlayerModule } from '#model/player/PlayerModule';
import { serverName } from '#model/player/serverName';
import type { BaseRankData } from '../BaseRankData';
import { ownGuild } from '../ranked';
import type { SubKey } from '../records';
import { OWN_LINE, RankLine } from './RankLine';

/** The player's own place, or that of their guild. */
@component('RankSelfBar')
export class RankSelfBar extends RankLine {
  override onInit(): void {
    this.bgImg.skin = OWN_LINE;
  }

  setData(data: BaseRankData, otherParam?: SubKey): void {
    const own = data.getMyRank(data.isCorps ? undefined : otherParam);
    const { vo } = PlayerModule.ins;
    this.showRank(own?.rank, data.getValue(own));
    const note = data.getOwnNote(own);
    if (data.isCorps) this.showGuild(ownGuild());
    else if (note) this.showPlayer(vo, '', note);
    else if (data.showsServers) this.showPlayer(vo, '', serverName(vo.id));
    else this.showPlayer(vo, BoundaryHelper.getTitlePath(vo.title, BoundaryModule.ins.current));
  }
}
