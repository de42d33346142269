import { component } from '#engine/scene/ClassRegistry';
import { followPlaces } from '#features/ranking/view/followPlaces';
import { isSameId } from '#framework/isSameId';
import type { Id } from '#framework/requests/Commands';
import { StringUtil } from '#framework/StringUtil';
import { CorpsFlagBaseCell } from '#model/guild/CorpsFlagBaseCell';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, label, list, title, view } from '#ui/layout/pieces';
import { CorpsNetCmd } from '../CorpsNetCmd';
import { joinConditionOf, memberCap, sortedMembers } from '../guildRules';
import type { OtherCorps } from '../records';
import { CorpsOtherMemberItem } from './CorpsOtherMemberItem';

declare module '#model/openView' {
  interface Views {
    CorpsOtherInfoWin: typeof CorpsOtherInfoWin;
  }
}

const FACT = { x: -128, w: 200, align: 'left' } as const;

const CorpsOtherInfoWinH = bind(CBaseWin, {
  titleTF: title(''),
  headBox: box(
    { w: 560, h: 152 },
    {
      flagView: view(() => CorpsFlagBaseCell, { x: -212, y: 0 }),
      lvTF: label('', { ...FACT, y: 48, size: TypeSize.large, color: Look.cinnabar }),
      numTF: label('', { ...FACT, y: 4 }),
      conTF: label('', { ...FACT, y: -36 }),
      descTF: label('', { x: 168, y: 0, w: 216, h: 136, wrap: true, size: TypeSize.small, color: Look.fadedInk }),
    },
  ),
  memberList: list(() => CorpsOtherMemberItem, { h: 680 }),
});

/** Any guild as others see it. */
@component('CorpsOtherInfoWin')
export class CorpsOtherInfoWin extends CorpsOtherInfoWinH {
  private corpsId: Id = 0;

  override regView(): void {
    followPlaces(this, () =>
      CorpsNetCmd.ins.viewOtherCorps(
        this.corpsId,
        (other) => isSameId(other.corpsVO.id, this.corpsId) && this.show(other),
        this.closer(),
      ),
    );
  }

  override onRefresh(other: OtherCorps): void {
    this.corpsId = other.corpsVO.id;
    this.show(other);
    this.memberList.scrollTo(0);
  }

  private show({ corpsVO, memberInfos }: OtherCorps): void {
    this.titleTF.text = corpsVO.name;
    this.flagView.setData(corpsVO);
    this.lvTF.text = `Lv.${corpsVO.level}`;
    this.numTF.text = `成员：${corpsVO.memberCount}/${memberCap(corpsVO.level)}`;
    this.conTF.text = `入帮：${joinConditionOf(corpsVO).desc}`;
    this.descTF.text = StringUtil.repBlank(corpsVO.post ?? '', ' ');
    this.memberList.array = sortedMembers(memberInfos);
  }
}
