import { component } from '#engine/scene/ClassRegistry';
import type { Component } from '#engine/scene/Component';
import { ImmortalModule } from '#features/immortal/ImmortalModule';
import { MartialArtsDeployMgr } from '#features/martialArts/deploy/MartialArtsDeployMgr';
import { App } from '#framework/App';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { ImmortalBattleConfigLO } from '#tables/immortal/ImmortalBattleConfigLO';
import { LineupTabType } from '../LineupTabType';
import { cardIn, petsOf, shownWeaponOf } from '../lineupRules';
import type { LineupRecord } from '../records';
import { LineupBoardH } from './LineupBoard.h';

/** The places of the current lineup. A tap takes a fighter out. */
@component('LineupBoard')
export class LineupBoard extends LineupBoardH {
  /** Takes the places of these kinds off the screen. */
  excludes(kinds: readonly string[]): void {
    this.petSection.visible = !kinds.includes(LineupTabType.PET);
    this.immortalSection.visible = !kinds.includes(LineupTabType.IMMORTAL);
    this.weaponSection.visible = !kinds.includes(LineupTabType.WEAPON);
  }

  /** The five places of cards serve the main slots, or the assist slots. */
  show(lineup: LineupRecord, isAssist: boolean): void {
    this.showCards(lineup, isAssist);
    this.petBoxs.show(petsOf(lineup), (place, pet) => this.tappable(place).setData(pet));
    this.immortalBoxs.show(ImmortalBattleConfigLO.getAll(), (place, { id, conditionId }) => {
      const immortal = ImmortalModule.ins.getImmortalById(lineup.battleMap[id]);
      this.tappable(place).setData(immortal, ConditionMgr.checkCondition(conditionId));
    });
    const { isLocked, weapon } = shownWeaponOf(lineup);
    this.weaponBox.lock = isLocked;
    this.tappable(this.weaponBox).setData(weapon);
  }

  private showCards(lineup: LineupRecord, isAssist: boolean): void {
    this.xinfaTagBox.visible = this.qinggongTagBox.visible = isAssist;
    this.zhudongTagBox.visible = this.maBox2.visible = !isAssist;
    const deploy = MartialArtsDeployMgr.ins;
    const maBoxs = [this.maBox1, this.maBox2, this.maBox3, this.maBox4, this.maBox5].filter((place) => place.visible);
    for (const [index, row] of deploy.deployLos(isAssist).entries()) {
      const place = maBoxs[index];
      if (!place) return;
      const card = cardIn(lineup, row);
      const isLocked = !deploy.isUnlock(row.id);
      if (isLocked && card) App.log.warn(`LineupScene:: 未解锁但是槽位有数据了：${row.id}`);
      place.lock = isLocked;
      this.tappable(place).setData(card);
    }
  }

  /** Lets a place on the board answer taps itself. In a list, the same kind of item leaves them to its row. */
  private tappable<Place extends Component & { toggle(): void }>(place: Place): Place {
    this.addClick(place, () => place.toggle());
    return place;
  }
}
