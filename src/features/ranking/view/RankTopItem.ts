import { RoleAnimName } from '#battle/view/figure/RoleAnimName';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { BoundaryHelper } from '#main/tasks/realm/BoundaryHelper';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { RoleSpineAni } from '#model/player/view/RoleSpineAni';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import type { BaseRankData } from '../BaseRankData';
import { RankingModule } from '../RankingModule';
import { isCorpsEntry, viewPlayer } from '../ranked';
import type { RankEntry } from '../records';
import { PODIUM_TOP, PodiumPlace, VACANT } from './PodiumPlace';

const RankTopItemH = bind(PodiumPlace, {
  uiRole: view(() => RoleSpineAni, { x: 0, y: PODIUM_TOP - 4, scale: 0.85 }),
  titleImg: image('', { x: 0, y: 132, scale: 0.56 }),
});

/** One of the best three, as the figure that they wear; for a guild its chief stands there. */
@component('RankTopItem')
export class RankTopItem extends RankTopItemH {
  private entry: RankEntry | undefined;

  override onShow(): void {
    this.addClick(this, () => viewPlayer(this.entry?.playerVo?.id), true);
  }

  override onHide(): void {
    this.entry = undefined;
  }

  setData(entry: RankEntry | undefined, data: BaseRankData): void {
    const player = RankingModule.ins.getPlayerVo(entry);
    this.entry = entry;
    this.nameTF.text = isCorpsEntry(entry) ? entry.name : (player?.name ?? VACANT);
    this.valueTF.text = player ? data.getValue(entry) : '';
    this.titleImg.skin = BoundaryHelper.getTitlePath(player?.title);
    this.showRole(player?.roleId);
  }

  private showRole(roleId: number | undefined): void {
    const url = roleId === undefined ? undefined : PlayerRoleConfig.get(roleId)?.roleLo?.URL;
    this.uiRole.visible = !!url;
    if (!url && roleId !== undefined) App.tips.toast(`角色皮肤不存在：${roleId}`);
    if (!url || url === this.uiRole.spineUrl) return;
    void this.uiRole.initByUrl(url).then((role) => role?.playAni(RoleAnimName.STAND, true));
  }
}
