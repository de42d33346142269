import { expect, test } from 'vitest';
import { UiId } from '#framework/UiId';
import { GuideTriggerMgr } from '#main/guides/GuideTriggerMgr';
import { OpenUITable } from '#main/opening/OpenUITable';
import { StorageBoxReg } from '#main/storage/StorageBoxReg';
import { amountsOf } from '#sandbox/game/records';
import { BOXES } from '#sandbox/tables/treasureBox/boxes';
import { BaseLO } from '#tables/core/BaseLO';
import { LOMgr } from '#tables/core/LOMgr';
import { EvilValleyValueConfigLO } from '#tables/evilValley/EvilValleyValueConfigLO';
import { PlantSeedConfigLO } from '#tables/home/PlantSeedConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { UiSettingLO } from '#tables/main/UiSettingLO';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { game } from '#test/driver/GameDriver';
import { openAsVeteran } from '#test/driver/openAsVeteran';
import { tapAndWait } from '#test/driver/tapAndWait';
import { CostSO } from '../reward/CostSO';
import { CostSOs } from '../reward/CostSOs';
import { RewardSO } from '../reward/RewardSO';
import { RewardSOs } from '../reward/RewardSOs';
import { RewardType } from '../reward/RewardType';
import { VitalityModule } from '../vitality/VitalityModule';
import { openWays } from './openWays';

/** The tables by which some places pay; of the others only the server knows. */
const PAID_BY: Readonly<Record<string, RegExp>> = {
  [UiId.DAILY_TASK_ENTER]: /^(Daily(Setting|Score)|Weekly)/,
  [UiId.TOWER]: /^Tower/,
  [UiId.COPIES]: /^DailySingle/,
  [UiId.MAIN_ENTER]: /^Hang/,
  [UiId.ARENA]: /^CrossArena/,
  [UiId.CAVERN]: /^Cavern/,
  [UiId.PET_DUNGEON]: /^PetDungeon/,
  [UiId.TREASURE_BOX]: /^BOXES/,
};

/** All prices of the tables, and who pays each thing: a table, a mall or a good. */
function readTables() {
  const prices = new Map<string, CostSO>();
  const payers = new Map<string, Set<string>>();
  const read = (value: unknown, payer: string[]): void => {
    if (value instanceof CostSO) prices.set(`${value.type}_${value.code}`, value);
    else if (value instanceof RewardSO) {
      const key = `${value.type}_${value.code}`;
      payers.set(key, new Set([...(payers.get(key) ?? []), ...payer]));
    } else if (value instanceof CostSOs || value instanceof RewardSOs) read(value.list, payer);
    else if (Array.isArray(value) || (value && Object.getPrototypeOf(value) === Object.prototype))
      for (const part of Object.values(value)) read(part, payer);
  };
  for (const table of LOMgr.ins.sheetBodys.keys()) {
    const handle = BaseLO.handles.get(table) as BaseLO;
    const rows = LOMgr.ins.getAll(handle) ?? [LOMgr.ins.parser(handle)];
    for (const row of rows as Record<string, unknown>[]) {
      const payer = table === GoodsSettingLO.sheetName ? [`${row.mallId}`, `${row.id}`] : [table];
      for (const column of Object.keys(handle.columns)) read(row[column], payer);
    }
  }
  // What else is used up has no price in the tables, such as elixirs and gifts.
  for (const { id, gainType } of ItemConfigLO.getAll())
    if (gainType?.length) prices.set(`ITEM_${id}`, new CostSO({ type: RewardType.ITEM.name, code: id, amount: 1 }));
  // No table tells what the boxes hold.
  for (const { type, code } of BOXES.flatMap(({ finds }) => finds.flatMap((each) => amountsOf(each)))) {
    const key = `${type}_${code}`;
    payers.set(key, new Set([...(payers.get(key) ?? []), 'BOXES']));
  }
  // Whoever has the seed has the fruit.
  for (const { id, costItems: seed } of PlantSeedConfigLO.getAll())
    if (seed) payers.set(`PLANT_FRUIT_${id}`, payers.get(`${seed.type}_${seed.code}`) ?? new Set());
  return { prices, payers };
}

/** What is wrong with the way, nothing if it keeps its promise. */
function faultOf(type: string, payers: ReadonlySet<string>): string | undefined {
  const [target = '', parameter = target] = type.split(',');
  // A guide would go first.
  if (GuideTriggerMgr.ins.has(target)) return 'starts a guide';
  if (GoodsSettingLO.has(target)) return payers.has(target) ? undefined : 'is another good';
  if (!UiSettingLO.has(target)) return 'has no name';
  if (!OpenUITable.ins.get(target) && !StorageBoxReg.getView(target)) return 'opens nothing';
  if (MallSettingLO.has(parameter)) return payers.has(parameter) ? undefined : "doesn't sell it";
  const tables = PAID_BY[target];
  return !tables || [...payers].some((payer) => tables.test(payer)) ? undefined : "doesn't pay it";
}

test('whatever has to be paid says where it comes from, and is found there', async () => {
  await game.login();
  const { prices, payers } = readTables();
  const faults = [...prices].flatMap(([key, { parser }]) => {
    if (!parser) return [];
    const ways = openWays(parser);
    if (ways.length === 0) return `${key} ${parser.getName()}: no way`;
    return ways.flatMap((way) => {
      const fault = way.actionName ? faultOf(way.type, payers.get(key) ?? new Set()) : 'has no text';
      return fault ? `${key} ${parser.getName()}: ${way.type} ${fault}` : [];
    });
  });
  expect(prices.size).toBeGreaterThan(80);
  expect(faults).toEqual([]);
});

test('stamina that a mode sells is bought from the window in which it is missing', async () => {
  await openAsVeteran(UiId.EVILVALLEY);
  const code = EvilValleyValueConfigLO.VITALITY_ID ?? 0;
  const left = () => VitalityModule.ins.GetValue(code);
  const price = new CostSO({ type: RewardType.VITALITY.name, code, amount: left() + 1 });
  price.isEnough(true);
  await tapAndWait('GainWayWin/购买');
  await game.untilSeen('CommonBuyWin/胆气');
  const before = left();
  game.tap('CommonBuyWin/buyBtn');
  await game.until(() => left() === before + 1, 'the stamina');
});

test('a shop that sells what is missing in another one comes to the front', async () => {
  await openAsVeteran(UiId.MALL_BARTER);
  new CostSO({ type: RewardType.ITEM.name, code: 1104, amount: 1e9 }).isEnough(true);
  await tapAndWait('GainWayWin/购买');
  await game.untilGone('GainWayWin');
  await game.untilSeen('MallScene/精钢');
});

test('the plus beside a ticket leads to more of it', async () => {
  await openAsVeteran(UiId.WEAPON_LOTTERY);
  game.tap('CurrencyItemComp#1/addBtn');
  await game.untilSeen('GainWayWin/淬火玄铁');
});
