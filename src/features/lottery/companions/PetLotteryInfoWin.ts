import { component } from '#engine/scene/ClassRegistry';
import { PetHelper } from '#features/pet/model/PetHelper';
import { PetModule } from '#features/pet/model/PetModule';
import { PetVo } from '#features/pet/model/PetVo';
import { PetNameBox } from '#features/pet/view/PetNameBox';
import { PetSkillListView } from '#features/pet/view/PetSkillListView';
import { baseAttrRow, groundShadow, showBaseAttrs, showFigure } from '#features/pet/view/pieces';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { PetBaseConfig } from '#model/player/PetBaseConfig';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, image, label, spine, title, view } from '#ui/layout/pieces';

const PetLotteryInfoWinH = bind(CBaseWin, {
  titleTF: title('侠客详情'),
  stageBox: box(
    { w: 560, h: 440 },
    {
      groundImg: image('img_xk_banner', { x: 0, y: 40, w: 560, h: 360 }),
      shadowImg: groundShadow({ x: 0, y: -124 }),
      model: spine('', { x: 0, y: -124, scale: 1.7 }),
      nameBox: view(() => PetNameBox, { x: 0, y: -200 }),
      stateTF: label('', { x: 264, y: 188, size: 28, align: 'right', stroke: Look.paper }),
    },
  ),
  attrTitleTF: label('', { color: Look.fadedInk }),
  attrBox: baseAttrRow(),
  skillView: view(() => PetSkillListView),
});

/** A kind of companion at its strongest, or an owned one as it is. */
@component('PetLotteryInfoWin')
export class PetLotteryInfoWin extends PetLotteryInfoWinH {
  override onRefresh(subject: PetBaseConfig | PetVo | undefined): void {
    const pet = subject instanceof PetVo ? subject : undefined;
    const kind = subject instanceof PetVo ? PetBaseConfigLO.get(subject.baseId) : subject;
    if (!kind) return;
    const isOwned = PetModule.ins.hasPet(kind.id);
    showFigure(this.model, kind.roleSkin?.URL ?? '');
    showBaseAttrs(this, pet?.totalAttrs ?? AttributeMgr.ins.mergeFixedValue({}, PetHelper.ins.getMaxAttr(kind.id)));
    this.attrTitleTF.text = pet ? '当前属性' : '满级属性';
    this.nameBox.setData(kind);
    this.stateTF.text = isOwned ? '已拥有' : '未拥有';
    this.stateTF.fontColor = isOwned ? Look.jade : Look.fadedInk;
    this.skillView.setData(kind.id, pet?.stage ?? 0);
  }
}
