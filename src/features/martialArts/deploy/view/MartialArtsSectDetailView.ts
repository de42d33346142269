import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsSectDetailConfigLO } from '#tables/martialArts/MartialArtsSectDetailConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { scroll, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { MartialArtsDeployMgr, type OnDeployed } from '../MartialArtsDeployMgr';
import { MartialArtsSectDetailItem } from './MartialArtsSectDetailItem';

const MartialArtsSectDetailViewH = bind(
  CBaseView,
  { panel: scroll({ gap: 8 }), itemPrefab: template(() => MartialArtsSectDetailItem) },
  { w: 560, h: 830 },
);

/** The recommended lineups of one group. */
@component('MartialArtsSectDetailView')
export class MartialArtsSectDetailView extends MartialArtsSectDetailViewH {
  private uiId = '';
  private onDeployed: OnDeployed | undefined;
  private readonly items: MartialArtsSectDetailItem[] = [];

  override regView(): void {
    this.regViewFun(MartialArtsDeployMgr.ins, MartialArtsDeployMgr.MARTIAL_ARTS_DEPLOY, this.draw);
  }

  onUpdate(uiId: string, onDeployed?: OnDeployed): void {
    this.uiId = uiId;
    this.onDeployed = onDeployed;
    for (const item of this.items) item.fold();
    this.draw();
  }

  private draw(): void {
    const { content } = this.panel;
    const sects = MartialArtsSectDetailConfigLO.getMulti(['uiid'], [this.uiId]);
    if (!content) return;
    UIUtil.simpleReuse(
      content,
      this.items,
      this.itemPrefab,
      sects,
      MartialArtsSectDetailItem,
      (item: MartialArtsSectDetailItem) => item.show(this.onDeployed),
    );
  }
}
