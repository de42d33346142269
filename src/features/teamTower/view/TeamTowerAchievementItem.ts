import { component } from '#engine/scene/ClassRegistry';
import type { RewardLike } from '#model/cell/RewardCell';
import { ClaimableCell } from '#model/claim/ClaimableCell';
import type { ClaimState } from '#model/claim/ClaimState';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, repeat } from '#ui/layout/pieces';
import type { TowerLevel } from '../towerRules';

export interface LevelReward {
  level: TowerLevel;
  rewards: readonly RewardLike[] | undefined;
  state: ClaimState;
  onClaim(): void;
}

const TeamTowerAchievementItemH = bind(
  CBaseView,
  {
    bgImg: image(LookPicture.card, { x: 0, y: 0, w: 560, h: 136, stretch: true }),
    levelTF: label('', { x: -256, y: 20, w: 176, align: 'left', size: TypeSize.large }),
    nameTF: label('', { x: -256, y: -24, w: 176, align: 'left', color: Look.fadedInk }),
    rewardBox: repeat(() => ClaimableCell, { flow: 'row', x: 88, y: 0, w: 352, h: 110, gap: 8, justify: 'end' }),
  },
  { w: 560, h: 136 },
);

/** A level with what it pays. */
@component('TeamTowerAchievementItem')
export class TeamTowerAchievementItem extends TeamTowerAchievementItemH {
  setData({ level, rewards, state, onClaim }: LevelReward): void {
    this.levelTF.text = `第${level.level}层`;
    this.nameTF.text = level.name;
    this.rewardBox.show(rewards ?? [], (cell, reward) => cell.setData({ reward, state, onClaim }));
  }
}
