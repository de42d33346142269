import { component } from '#engine/scene/ClassRegistry';
import { WorshipPlace } from '#features/ranking/view/WorshipPlace';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { box, image, label, title, view } from '#ui/layout/pieces';
import { GroupFightingModule } from '../GroupFightingModule';
import { GroupFightingMsg } from '../GroupFightingMsg';
import { GroupFightingNetCmd } from '../GroupFightingNetCmd';

const GroupFightingLikeSceneH = bind(CBaseWin, {
  titleTF: title('论剑至尊'),
  hintTF: label('每位至尊可膜拜一次', { size: TypeSize.small, color: Look.fadedInk }),
  podiumBox: box(
    { w: 560, h: 480 },
    {
      hillsImg: image('img_phb_banner', { x: 0, y: 40, w: 560, h: 400 }),
      topTwo: view(() => WorshipPlace, { x: -184, y: 0 }),
      topThree: view(() => WorshipPlace, { x: 184, y: 0 }),
      topOne: view(() => WorshipPlace, { x: 0, y: 32 }),
    },
  ),
});

/** The best three, each of whom can be worshipped. */
@component('GroupFightingLikeScene')
export class GroupFightingLikeScene extends GroupFightingLikeSceneH {
  override regView(): void {
    const { MODULE_INFO, ACTIVITY_UPDATE } = GroupFightingMsg;
    this.regViewFun(GroupFightingModule.ins, [MODULE_INFO, ACTIVITY_UPDATE], this.draw);
  }

  override onShow(): void {
    GroupFightingNetCmd.ins.worshipTop();
    this.draw();
  }

  private draw(): void {
    const { isOpen, worshipTop } = GroupFightingModule.ins;
    if (!isOpen) {
      this.timer.callLater(this, this.closeSelf);
      return;
    }
    for (const [index, place] of [this.topOne, this.topTwo, this.topThree].entries()) {
      const { playerBaseVo: player, worshipNum } = worshipTop[index] ?? {};
      place.setRank(index + 1);
      place.setData({
        player,
        count: worshipNum ?? 0,
        canWorship: !!player && GroupFightingModule.ins.isCanWorship(player.id),
        onWorship: () => player && GroupFightingNetCmd.ins.worship(player.id),
      });
    }
  }
}
