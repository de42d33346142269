import { component } from '#engine/scene/ClassRegistry';
import { ClaimState } from '#model/claim/ClaimState';
import { DayCard } from '../../view/DayCard';

/** One of the first seven days of the eight-day sign-in. */
@component('SevenGiftRewardItem')
export class SevenGiftRewardItem extends DayCard {
  protected override groundOf(state: ClaimState): string {
    return state === ClaimState.UNREACHED ? 'img_btdl_dk' : 'img_btdl_klqdk';
  }
}
