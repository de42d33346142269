import { component } from '#engine/scene/ClassRegistry';
import { RewardSO } from '#model/reward/RewardSO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, row } from '#ui/layout/pieces';
import type { HuntRecord } from '../records';

const SMALL = { size: TypeSize.small, color: Look.paper, stroke: Look.ink };

const HuntRecordLineH = bind(
  CBaseView,
  {
    lineBox: row(
      { gap: 8, live: true },
      { playerTF: label('', SMALL), getTF: label('寻得', SMALL), itemNameTF: label('', SMALL) },
    ),
  },
  { flow: 'stack', w: 560, h: 32 },
);

/** What somebody has found. */
@component('HuntRecordLine', 'LoulanTreasureHuntRecordItem', 'LoualnRecordItem')
export class HuntRecordLine extends HuntRecordLineH {
  setData({ name, rewardType, code, amount }: HuntRecord): void {
    const reward = RewardSO.CreateSO({ type: rewardType, code, amount })?.parser;
    this.playerTF.text = name;
    this.itemNameTF.text = reward ? `${reward.getName()}×${amount}` : '';
    this.itemNameTF.fontColor = reward?.color ?? Look.gold;
  }
}
