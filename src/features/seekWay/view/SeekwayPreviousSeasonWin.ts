import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, title, view } from '#ui/layout/pieces';
import { CommonSelectMenuButton } from '#ui/widgets/menu/CommonSelectMenuButton';
import { showGroups } from '../groupMenu';
import { ChampionView } from '../kingBattle/ChampionView';
import { KingBattleNetCmd } from '../kingBattle/KingBattleNetCmd';
import { SeekWayModule } from '../SeekWayModule';

const SeekwayPreviousSeasonWinH = bind(CBaseWin, {
  titleTF: title('往届魁首'),
  seasonTF: label('', { color: Look.fadedInk }),
  menuItem: view(() => CommonSelectMenuButton),
  championView: view(() => ChampionView),
});

/** Who won the last king battle, group by group. */
@component('SeekwayPreviousSeasonWin')
export class SeekwayPreviousSeasonWin extends SeekwayPreviousSeasonWinH {
  private group = 0;

  override onShow(): void {
    this.seasonTF.text = `第${SeekWayModule.ins.season - 1}届`;
    showGroups(this.menuItem, (group) => this.ask(group), 0);
  }

  private ask(group: number): void {
    this.group = group;
    KingBattleNetCmd.ins.getPreKingBattleRecord(group, (champion) => {
      if (group === this.group) this.championView.show(champion);
    });
  }
}
