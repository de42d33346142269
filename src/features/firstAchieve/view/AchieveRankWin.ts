import { component } from '#engine/scene/ClassRegistry';
import { RankType } from '#features/ranking/RankType';
import type { AchieveOpening } from '#features/ranking/view/RankingView';
import { UiId } from '#framework/UiId';
import { CBaseWin } from '#ui/base/CBaseWin';
import { windowHead } from '#ui/frames/windowHead';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label, list } from '#ui/layout/pieces';
import { AchieveRankHelper } from '../AchieveRankHelper';
import { FirstAchieveRegistry } from '../FirstAchieveRegistry';
import { AchieveRankItem } from './AchieveRankItem';
import { watchFirsts } from './watchFirsts';

const AchieveRankWinH = bind(CBaseWin, {
  headView: windowHead(UiId.FIRST_RANK_TASK),
  hintTF: label('一人率先达成，全服皆可领奖', { color: Look.fadedInk }),
  taskList: list(() => AchieveRankItem, { h: 760 }),
});

/** The first achievements of one card. */
@component('AchieveRankWin')
export class AchieveRankWin extends AchieveRankWinH {
  private rankType: string = RankType.ULTIMATE_LEARNING;
  private baseId = 0;

  override onInit(): void {
    this.taskList.renderHandler = (item) => {
      const model = FirstAchieveRegistry.getTaskModel(this.rankType);
      if (model) item.setData(item.dataSource, model);
    };
  }

  override regView(): void {
    watchFirsts(this, this.reload);
  }

  /** A link that names no card shows the first martial art. */
  override onRefresh([opening]: readonly Partial<AchieveOpening>[] = []): void {
    this.rankType = opening?.rankType ?? RankType.ULTIMATE_LEARNING;
    this.baseId = opening?.baseId ?? AchieveRankHelper.getLos(this.rankType)[0]?.id ?? 0;
    void this.reload();
    this.taskList.scrollTo(0);
  }

  /** The states are known at once; the achievers' names come with the reply. */
  private async reload(): Promise<void> {
    this.showTasks();
    await FirstAchieveRegistry.getTaskModel(this.rankType)?.setPlayerVos(this.baseId);
    if (this.isValid) this.showTasks();
  }

  private showTasks(): void {
    this.taskList.array = FirstAchieveRegistry.getTaskModel(this.rankType)?.getTaskLosByBaseId(this.baseId);
  }
}
