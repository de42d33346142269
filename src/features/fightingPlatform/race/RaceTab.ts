import { component } from '#engine/scene/ClassRegistry';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { SeasonTabView } from '../view/SeasonTabView';
import { OwnRaceView } from './OwnRaceView';
import { RaceStateView } from './RaceStateView';

/** The player's own matches, or why there are none. */
@component('RaceTab')
export class RaceTab extends SeasonTabView {
  protected viewNow() {
    return FightingPlatformModule.ins.isRacing ? OwnRaceView : RaceStateView;
  }
}
