import { component } from '#engine/scene/ClassRegistry';
import { RewardStrip } from '#model/cell/RewardStrip';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, repeat, view } from '#ui/layout/pieces';
import { levelAt, type TowerLevel } from '../towerRules';

const SHOWN = 3;

const TeamTowerLevelRewardItemH = bind(
  CBaseView,
  {
    levelTF: label('', { w: 200 }),
    rewardStrip: view(() => RewardStrip, { w: 184 }),
  },
  { w: 200, h: 136, gap: 8 },
);

@component('TeamTowerLevelRewardItem')
class TeamTowerLevelRewardItem extends TeamTowerLevelRewardItemH {
  setData({ name, rewards }: TowerLevel, isNext: boolean): void {
    this.levelTF.text = `${name}:`;
    this.levelTF.color = isNext ? Look.cinnabar : Look.fadedInk;
    this.levelTF.fontSize = isNext ? TypeSize.normal : TypeSize.small;
    this.rewardStrip.array = rewards?.list;
  }
}

const TeamTowerLevelsH = bind(
  CBaseView,
  { levelBox: repeat(() => TeamTowerLevelRewardItem, { flow: 'row', w: 616, h: 136, gap: 8 }) },
  { w: 616, h: 136 },
);

/** What a level and the two after it bring. Fewer stand in the middle. */
@component('TeamTowerLevels')
export class TeamTowerLevels extends TeamTowerLevelsH {
  show(next: TowerLevel | undefined): void {
    const { difficulty = 0, level = 0 } = next ?? {};
    const levels = Array.from({ length: SHOWN }, (_, place) => levelAt(difficulty, level + place) ?? []).flat();
    this.levelBox.show(levels, (item, row) => item.setData(row, row === next));
  }
}
