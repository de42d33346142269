import { component } from '#engine/scene/ClassRegistry';
import { ClaimState } from '#model/claim/ClaimState';
import { DayCard } from '../../view/DayCard';

/** The eighth day. */
@component('SevenGiftRewardSpecialItem')
export class SevenGiftRewardSpecialItem extends DayCard {
  protected override groundOf(state: ClaimState): string {
    return state === ClaimState.UNREACHED ? 'img_btdl_8dk' : 'img_btdl_8klq';
  }
}
