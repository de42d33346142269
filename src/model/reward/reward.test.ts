import { afterEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import { Byte } from '#framework/core/Byte';
import { AutoRewardMgr } from './AutoRewardMgr';
import { BaseRewardParser } from './BaseRewardParser';
import { CostSO } from './CostSO';
import { CostSOs } from './CostSOs';
import { RewardModel } from './RewardModel';
import type { RewardRecord } from './RewardRecord';

const COST = 'cost.model.CostItemResult';
const REWARD = 'reward.model.RewardResult';
const cost = (code: number) => ({ _cls_: COST, type: 'X', code, amount: 1 });
const reward = (code: number, mail = false) => ({ _cls_: REWARD, type: 'X', code, amount: 1, mail });

afterEach(() => vi.restoreAllMocks());

test('records are written wherever they stand in a message: costs of a pair first, mailed rewards never', () => {
  const written: string[] = [];
  AutoRewardMgr.init(
    (record) => written.push(`+${record.code}`),
    (record) => written.push(`-${record.code}`),
  );
  const pair = { _cls_: 'cost.model.CostAndReward', costs: [cost(3)], rewards: [reward(4), reward(5, true)] };
  const cases: [content: unknown, expected: string[]][] = [
    [{ _cls_: 'a.Vo', a: [reward(1), cost(2)], b: pair }, ['+1', '-2', '-3', '+4']],
    [
      [cost(1), cost(2)],
      ['-1', '-2'],
    ],
    [{ _cls_: 'battle.model.BattleEndVo', other: cost(9), moduleObj: [reward(1)] }, ['+1']],
    [reward(1), []],
    [{ _cls_: 'a.Vo', deep: { _cls_: 'a.Vo', a: reward(1) } }, []],
    [{ a: reward(1) }, []],
  ];
  for (const [content, expected] of cases) {
    written.length = 0;
    AutoRewardMgr.autoWriteInS2C({ _cls_: 'model.Result', code: 0, content });
    expect(written).toEqual(expected);
  }
});

test('prices are read from text and from the tables', () => {
  const list = new CostSOs('0_2_1,0_0_1,1_0_1');
  expect(list.list.map(({ type, code, amount }) => [type, code, amount])).toEqual([
    ['CURRENCY', 2, 1],
    ['CURRENCY', 0, 1],
    ['EXP', 0, 1],
  ]);
  const bytes = new Byte().writeInt16(-10).writeUint32(0).writeUint32(0).writeUint32(0).writeByte(0);
  bytes.pos = 0;
  expect([CostSO.byteParser(bytes), bytes.pos]).toEqual([undefined, 14]);
  expect([CostSOs.byteParser(bytes), bytes.bytesAvailable]).toEqual([undefined, 0]);
});

test('rewards are added up by type and code', () => {
  const of = (type: string, code: number, amount: number) => ({ type, code, amount });
  const merged = RewardModel.ins.mergeReward([
    of('ITEM', 5, 2),
    of('ITEM', 3, 1),
    of('CURRENCY', 0, 10),
    of('ITEM', 5, 1),
  ]);
  expect(merged).toEqual([of('ITEM', 3, 1), of('ITEM', 5, 3), of('CURRENCY', 0, 10)]);
});

test('a type without a parser counts as affordable, and a missing thing opens its help once', () => {
  const helped = vi.fn();
  const written = vi.fn();
  class Parser extends BaseRewardParser {
    lo = {};
    getName = () => '铜$&币';
    getTotalNum = () => 15;
    getDescription = () => '';
    getShowImg = () => '';
    getQuality = () => 0;
    protected writeIn(): void {
      written(this.reward);
    }
    override notEnoughHandler(): void {
      helped();
    }
  }
  vi.spyOn(RewardModel.ins, 'getParserCls').mockImplementation((type) => (type === 'CURRENCY' ? Parser : undefined));
  expect(new CostSO('101_1_5').isEnough(true)).toBe(true);
  const costs = new CostSOs('0_0_5,0_1_5');
  expect([costs.isEnough(true, 3), costs.isEnough(true, 4)]).toEqual([true, false]);
  expect(helped).toHaveBeenCalledOnce();

  const toast = vi.spyOn(App.tips, 'toast').mockReturnValue();
  const gain = { type: 'CURRENCY', code: 0, amount: 250 };
  RewardModel.ins.writeIn([{ ...gain, mail: false }]);
  // The server leaves out an empty list of costs.
  RewardModel.ins.writeIn({ rewards: [{ ...gain, mail: false }] });
  RewardModel.ins.writeIn({});
  const line = ['<color=#F7F7F7>铜$&币</color> +250'];
  expect(toast.mock.calls).toEqual([line, line]);
  const paid = RewardModel.ins.getClientParser({ type: 'CURRENCY', code: 0, amount: 250 }, true);
  expect(paid?.getDescByTemplate('{name} {sign}{amount}')).toBe('铜$&币 -250');
  // The server leaves out numbers that are 0.
  RewardModel.ins.inPack({ type: 'CURRENCY', mail: false } as RewardRecord);
  expect(written).toHaveBeenCalledExactlyOnceWith({ type: 'CURRENCY', code: 0, amount: 0, mail: false });
});
