import { component } from '#engine/scene/ClassRegistry';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind, fitView } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { backed, label, repeat, richText, row, title, view } from '#ui/layout/pieces';
import { SuperPetDetialAttrItem } from '../../cell/SuperPetDetialAttrItem';
import { SuperPetDevelopSkillBaseItem } from '../../cell/SuperPetDevelopSkillBaseItem';
import { SuperPetStage } from '../../cell/SuperPetStage';
import type { SuperPetVoData } from '../../model/SuperPetVoData';
import { SuperPetDetailMgr } from '../SuperPetDetailMgr';

const SuperPetDetialWinH = bind(CBaseWin, {
  titleTF: title('灵宠详情'),
  stage: view(() => SuperPetStage),
  intelligenceTF: label('', { size: TypeSize.large }),
  maxTF: label('以下为最高资质、最高等级时的预览', { size: TypeSize.small, color: Look.cinnabar }),
  attrsBox: repeat(() => SuperPetDetialAttrItem, { flow: 'grid', columns: 2, gap: 8, w: 520 }),
  skillBox: backed(
    row(
      { w: 560, pad: 16 },
      { baseItem: view(() => SuperPetDevelopSkillBaseItem), skillHtml: richText('', { w: 416, align: 'left' }) },
    ),
    LookPicture.card,
  ),
});

/** An owned pet as it is, or a kind at its best. */
@component('SuperPetDetialWin')
export class SuperPetDetialWin extends SuperPetDetialWinH {
  override onRefresh(subject: { pet: SuperPetVoData } | { baseId: number }): void {
    const isShowMax = 'baseId' in subject;
    const pet = isShowMax ? SuperPetDetailMgr.ins.setPetVo(subject.baseId) : subject.pet;
    if (!pet) {
      this.closeSelf();
      return;
    }
    const skill = pet.getActiveSkillVo();
    const stageName = isShowMax
      ? SuperPetDetailMgr.ins.getMaxIntelligenceName(pet.baseId)
      : (pet.IntelligenceInfoLo?.intelligenceName ?? '');
    this.stage.show(pet);
    this.intelligenceTF.text = `${stageName} ${pet.intelligence}`;
    this.maxTF.visible = isShowMax;
    this.baseItem.setData2Detail(skill);
    this.skillHtml.text = skill.skillDesc;
    this.attrsBox.show(pet.getOutShowData(false), (line, attr) => line.setData(attr));
    fitView(this.node);
  }
}
