import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { list } from '#ui/layout/pieces';
import { AchieveRankHelper } from '../AchieveRankHelper';
import { FirstAchieveRegistry } from '../FirstAchieveRegistry';
import { AchieveRankTopItem } from './AchieveRankTopItem';
import { watchFirsts } from './watchFirsts';

const AchieveRankListViewH = bind(CBaseView, { cardList: list(() => AchieveRankTopItem) }, { w: 560, h: 850 });

/** The cards of one kind, each with its leader. */
@component('AchieveRankListView')
export class AchieveRankListView extends AchieveRankListViewH {
  private rankType = '';

  override onInit(): void {
    this.cardList.renderHandler = (item, index) => item.setData(index, this.rankType, item.dataSource.id);
  }

  override regView(): void {
    watchFirsts(this, this.showCards);
    followReconnection(this, this.showLeaders);
  }

  async onUpdate(rankType: string): Promise<void> {
    this.cardList.array = [];
    this.rankType = rankType;
    await this.showLeaders();
    if (this.isValid) this.cardList.scrollTo(0);
  }

  /** Asks for the leaders of the cards, which new login data drop. */
  private async showLeaders(): Promise<void> {
    await FirstAchieveRegistry.getTaskModel(this.rankType)?.requestRankingTop();
    if (this.isValid) this.showCards();
  }

  private showCards(): void {
    this.cardList.array = AchieveRankHelper.getLos(this.rankType);
  }
}
