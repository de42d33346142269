import { expect, test, vi } from 'vitest';
import { RewardModel } from '#model/reward/RewardModel';
import { rows } from '#tables/core/TableWriter';
import { TreasureBoxConfigLO } from '#tables/treasureBox/TreasureBoxConfigLO';
import { recordTips } from '#test/recordTips';
import { useTables } from '#test/useTables';
import { TreasureBoxMgr } from './TreasureBoxMgr';
import { TreasureBoxModule } from './TreasureBoxModule';
import { TreasureBoxNetCmd } from './TreasureBoxNetCmd';
import './TreasureBoxParser';

const record = (code: number, amount: number, type = 'TREASURE_BOX') => ({ type, code, amount });

test('boxes come and go as rewards and costs; one opening takes as many as its kind allows', () => {
  useTables(rows(TreasureBoxConfigLO, [{ id: 101, maxAmount: 5, rewardIcon: 'chest' }]));
  const { ins } = TreasureBoxModule;
  const openBox = vi.spyOn(TreasureBoxNetCmd.ins, 'openBox').mockReturnValue();
  const tips = recordTips();
  ins.onInit({ boxId2Amount: { 101: 6 }, score: 0, scoreBoxId: 101, obtainScoreBoxCost: 30 });
  const box = ins.getBox(101);

  RewardModel.ins.inPack(record(101, 1));
  box?.open();
  RewardModel.ins.outPack(record(101, 4));
  box?.open();
  RewardModel.ins.outPack(record(101, 3));
  box?.open();
  expect(openBox.mock.calls).toEqual([
    [101, 5],
    [101, 3],
  ]);
  expect(tips.toasts).toEqual(['数量不足']);
  // There is no small picture of a box.
  expect(RewardModel.ins.getClientParser(record(101, 1))?.getShowImg(40, 40)).toBe('normal_chest');
});

test('among rewards, boxes of known kinds are counted', () => {
  useTables(rows(TreasureBoxConfigLO, [{ id: 1 }, { id: 2 }]));
  const rewards = [record(1, 2), record(2, 1), record(1, 3), record(9, 1), record(1, 7, 'ITEM')];
  expect([...TreasureBoxMgr.getBoxIdsByReward(rewards)]).toEqual([
    [1, 5],
    [2, 1],
  ]);
});
