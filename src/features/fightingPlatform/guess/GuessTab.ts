import { component } from '#engine/scene/ClassRegistry';
import { FightingPlatformModule } from '../FightingPlatformModule';
import { SeasonTabView } from '../view/SeasonTabView';
import { GuessStateView } from './GuessStateView';
import { GuessView } from './GuessView';

/** The last guess until its results are out, then the way to the next one. */
@component('GuessTab')
export class GuessTab extends SeasonTabView {
  protected viewNow() {
    return FightingPlatformModule.ins.timetable.showsGuess ? GuessView : GuessStateView;
  }
}
