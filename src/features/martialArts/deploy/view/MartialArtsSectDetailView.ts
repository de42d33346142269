import { component } from '#engine/scene/ClassRegistry';
import { followReconnection } from '#login/account/followReconnection';
import { MartialArtsSectDetailConfigLO } from '#tables/martialArts/MartialArtsSectDetailConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { repeat, scroll } from '#ui/layout/pieces';
import { MartialArtsDeployMgr } from '../MartialArtsDeployMgr';
import type { OnDeployed } from '../SlotLineup';
import { MartialArtsSectDetailItem } from './MartialArtsSectDetailItem';

const MartialArtsSectDetailViewH = bind(
  CBaseView,
  { panel: scroll({}, { itemBox: repeat(() => MartialArtsSectDetailItem, { gap: 8 }) }) },
  { w: 560, h: 830 },
);

/** The recommended lineups of one group. */
@component('MartialArtsSectDetailView')
export class MartialArtsSectDetailView extends MartialArtsSectDetailViewH {
  private uiId = '';
  private onDeployed: OnDeployed | undefined;

  override regView(): void {
    this.regViewFun(MartialArtsDeployMgr.ins, MartialArtsDeployMgr.MARTIAL_ARTS_DEPLOY, this.draw);
    followReconnection(this, this.draw);
  }

  onUpdate(uiId: string, onDeployed?: OnDeployed): void {
    this.uiId = uiId;
    this.onDeployed = onDeployed;
    for (const item of this.itemBox.items) item.fold();
    this.draw();
  }

  private draw(): void {
    const sects = MartialArtsSectDetailConfigLO.getMulti(['uiid'], [this.uiId]);
    this.itemBox.show(sects, (item) => item.show(this.onDeployed));
  }
}
