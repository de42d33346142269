import { component } from '#engine/scene/ClassRegistry';
import { ClaimState } from '#model/claim/ClaimState';
import { DayCard } from '../../view/DayCard';

/** A day of the loop sign-in; the seventh is only wider. */
@component('LoopSignIRewardItem', 'LoopSignBigRewardItem')
export class LoopSignIRewardItem extends DayCard {
  protected override groundOf(state: ClaimState): string {
    return state === ClaimState.CLAIMED ? 'img_qtdl_huangdiban' : 'img_qtdl_lvdiban';
  }
}
