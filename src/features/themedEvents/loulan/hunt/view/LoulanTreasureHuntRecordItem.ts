import { component } from '#engine/scene/ClassRegistry';
import { RewardSO } from '#model/reward/RewardSO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { label, row } from '#ui/layout/pieces';
import type { HuntRecord } from '../records';

const SMALL = { size: TypeSize.small, color: Look.paper, stroke: Look.ink };

const LoulanTreasureHuntRecordItemH = bind(
  CBaseView,
  {
    lineBox: row(
      { gap: 8, live: true },
      {
        playerTF: label('', SMALL),
        getTF: label('寻得', SMALL),
        itemNameTF: label('', SMALL),
        rewAmoutTF: label('', SMALL),
      },
    ),
  },
  { flow: 'stack', w: 560, h: 32 },
);

/** What a player has found. */
@component('LoulanTreasureHuntRecordItem')
export class LoulanTreasureHuntRecordItem extends LoulanTreasureHuntRecordItemH {
  setData({ name, rewardType, code, amount }: HuntRecord): void {
    const reward = RewardSO.CreateSO({ type: rewardType, code, amount })?.parser;
    this.playerTF.text = name;
    this.itemNameTF.text = reward?.getName() ?? '';
    this.rewAmoutTF.text = `x${amount}`;
    this.itemNameTF.fontColor = reward?.color ?? Look.gold;
  }
}
