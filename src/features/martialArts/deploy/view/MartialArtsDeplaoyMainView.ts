import { component } from '#engine/scene/ClassRegistry';
import { MartialArtsTypeConfigLO } from '#tables/martialArts/MartialArtsTypeConfigLO';
import { MartialArtsHandBookMgr } from '../../handbook/MartialArtsHandBookMgr';
import { MartialArtsResonanceWin } from '../../handbook/view/MartialArtsResonanceWin';
import { MartialArtsMsg } from '../../MartialArtsMsg';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsDeployMgr } from '../MartialArtsDeployMgr';
import { DeployView } from './DeployView';

/** The slots whose arts are cast in turn, and the resonance of their types. */
@component('MartialArtsDeplaoyMainView')
export class MartialArtsDeplaoyMainView extends DeployView {
  override regView(): void {
    super.regView();
    this.regViewFun(MartialArtsModule.ins, MartialArtsMsg.MARTIAL_ARTS_MASTERY_UPDATA, this.updateView);
  }

  override onShow(): void {
    super.onShow();
    this.resonanceBox.visible = true;
    this.addClick(this.resonanceBox, () => MartialArtsResonanceWin.openUI());
  }

  override updateView(): void {
    super.updateView();
    const deploy = MartialArtsDeployMgr.ins;
    const resonance = MartialArtsHandBookMgr.ins.showResonanceLo();
    this.attrTypeImg.skin = (resonance && MartialArtsTypeConfigLO.get(resonance.type)?.minIcon) || 'badge_鸣';
    this.attrTypeImg.gray = !resonance;
    this.nameTF.text = resonance?.name ?? '共鸣未激活';
    const rows = deploy.mainDeployLos();
    for (const [index, icon] of [this.type1, this.type2, this.type3, this.type4, this.type5].entries()) {
      const row = rows[index];
      icon.skin = row ? (deploy.cardIn(row)?.typeUrl ?? 'img_common_ypzk00') : '';
    }
  }
}
