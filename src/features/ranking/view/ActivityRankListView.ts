// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { ActivityModule } from '#features/activity/ActivityModule';
import type { CostSO } from '#model/reward/CostSO';
import { RankListView } from './RankListView';

/** Only some activities have a thing that is spent. */
interface Spending {
  isOpen(): boolean;
  getItemCost?(): CostSO | undefined;
}

/** The best few of an activity that ranks by what was spent, with the picture of that thing. */
@component('ActivityRankListView')
export class ActivityRankListView extends RankListView {
  /** The activity's UI id. */
  clientType = '';

  protected override getCostPicture(): string {
    const activity: Spending | undefined = ActivityModule.ins.getActivitiesByClientType(this.clientType).at(-1);
    return (activity?.isOpen() && activity.getItemCost?.()?.parser?.getShowImg(35, 35)) || '';
  }
}
