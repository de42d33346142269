import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import type { BaseRankData } from '../BaseRankData';
import { CorpsRankItem } from './CorpsRankItem';
import { CorpsRankSelfBar } from './CorpsRankSelfBar';
import { CorpsRankTopItem } from './CorpsRankTopItem';
import { followPlaces } from './followPlaces';
import { BOARD_OPTIONS, clearBoard, fillBoard, rankBoard } from './rankBoard';

const CorpsRankViewH = bind(
  CBaseView,
  rankBoard(
    () => CorpsRankTopItem,
    () => CorpsRankItem,
    () => CorpsRankSelfBar,
  ),
  BOARD_OPTIONS,
);

/** The first page of a ranking of guilds, with their flags on the podium, as the tab of a frame. */
@component('CorpsRankView')
export class CorpsRankView extends CorpsRankViewH {
  private data: BaseRankData | undefined;

  override onInit(): void {
    this.rankList.renderHandler = (item) => item.setData(item.dataSource, null, this.data);
  }

  override regView(): void {
    followPlaces(this, this.load);
  }

  override onHide(): void {
    this.data = undefined;
  }

  onUpdate(data?: BaseRankData): void {
    if (!data) return;
    this.data = data;
    clearBoard(this, data);
    void this.load();
  }

  private async load(): Promise<void> {
    const { data } = this;
    await data?.requestRanking();
    if (!data || data !== this.data) return;
    fillBoard(this, data);
    this.selfView.setCommonData(data);
  }
}
