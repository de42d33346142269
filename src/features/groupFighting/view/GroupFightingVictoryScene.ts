// Offered to servers, data and hosts: nothing in the game calls it.

import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';
import { FigureResultWin } from '#battle/view/results/view/FigureResultWin';
import { component } from '#engine/scene/ClassRegistry';
import type { FightingAddition } from '../GroupFightingModule';
import { placeOf, scoreText } from './recordRow';

/** The end of a battle without the stage: both sides, and the place or the points that it has brought. */
@component('GroupFightingVictoryScene')
export class GroupFightingVictoryScene extends FigureResultWin {}

export class GroupFightingVictoryConfig extends FigureResultConfig {
  declare aditionData: FightingAddition;

  override figures(): Figures {
    const record = this.aditionData.reportVo ?? {};
    const place = placeOf(record);
    return { sides: ['', ''], lines: [{ text: place ? `我的排名：${place}` : scoreText(record), isMain: true }] };
  }

  protected override openResult(): void {
    GroupFightingVictoryScene.openUI(this);
  }
}
