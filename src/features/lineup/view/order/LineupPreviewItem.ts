import { component } from '#engine/scene/ClassRegistry';
import { ImmortalModule } from '#features/immortal/ImmortalModule';
import { MartialArtsDeployMgr } from '#features/martialArts/deploy/MartialArtsDeployMgr';
import { PlayerRoleConfig } from '#model/player/PlayerRoleConfig';
import { QualityUtil } from '#model/quality/QualityUtil';
import { ImmortalBattleConfigLO } from '#tables/immortal/ImmortalBattleConfigLO';
import { LineupMgr } from '../../LineupMgr';
import { cardIn, petsOf, shownWeaponOf } from '../../lineupRules';
import { lineupNumberPicture } from '../slots/pieces';
import { LineupPreviewItemH } from './LineupPreviewItem.h';

/** Two cards count as meeting only when they overlap by more than this. */
const LEAST_OVERLAP = 80;

const groundOf = (quality = 0) => QualityUtil.getQualityUrl(quality);

/** A whole lineup on one card. */
@component('LineupPreviewItem')
export class LineupPreviewItem extends LineupPreviewItemH {
  lineupType = 1;

  refresh(): void {
    const lineup = LineupMgr.ins.getLineup(this.lineupType);
    if (!lineup) return;
    this.highlight(false);
    this.lineupTypeImg.skin = lineupNumberPicture(this.lineupType);
    this.avatar.useClick = false;
    this.avatar.setImage(PlayerRoleConfig.get(lineup.role)?.roleLo?.circleIcon);
    for (const items of [this.maItems, this.assistMAItems]) {
      items.show(MartialArtsDeployMgr.ins.deployLos(items === this.assistMAItems), (item, row) => {
        const card = cardIn(lineup, row);
        item.setData(card?.qualityLo?.icon_item, card?.squareKapaiIcon());
      });
    }
    this.petItems.show(petsOf(lineup), (item, pet) => item.setData(groundOf(pet?.quality), pet?.baseLO?.headImg));
    this.immortalItems.show(ImmortalBattleConfigLO.getAll(), (item, { id }) => {
      const immortal = ImmortalModule.ins.getImmortalById(lineup.battleMap[id]);
      item.setData(groundOf(immortal?.lo.quality), immortal?.skinLo?.squareIcon);
    });
    const { isLocked, weapon } = shownWeaponOf(lineup);
    if (isLocked) this.weaponItem.setData(undefined, 'lock');
    else this.weaponItem.setData(groundOf(weapon?.lo.quality), weapon?.lo.icon);
  }

  highlight(isOn: boolean): void {
    this.lightImg.visible = isOn;
  }

  intersect(other: LineupPreviewItem): boolean {
    return Math.abs(other.x - this.x) < this.w - LEAST_OVERLAP && Math.abs(other.y - this.y) < this.h;
  }
}
