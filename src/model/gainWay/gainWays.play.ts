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
import { GuideSettingLO } from '#tables/guides/GuideSettingLO';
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
import { GainWayJumper } from './GainWayJumper';
import { openWays } from './openWays';

/** The tables that hold the rewards of some places. For all others only the server knows them. */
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

/** All prices and links in the tables, and for each thing the tables, malls or goods that give it. */
function readTables() {
  const prices = new Map<string, CostSO>();
  const links = new Set<string>();
  const payers = new Map<string, Set<string>>();
  const read = (value: unknown, payer: string[]): void => {
    if (value instanceof CostSO) prices.set(`${value.type}_${value.code}`, value);
    else if (value instanceof GainWayJumper) links.add(value.data);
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
  // Items that have no price in the tables can be used up, too, such as elixirs and gifts.
  for (const { id, gainType } of ItemConfigLO.getAll())
    if (gainType?.length) prices.set(`ITEM_${id}`, new CostSO({ type: RewardType.ITEM.name, code: id, amount: 1 }));
  // What the treasure boxes hold stands in no table, but in `BOXES`.
  for (const { type, code } of BOXES.flatMap(({ finds }) => finds.flatMap((each) => amountsOf(each)))) {
    const key = `${type}_${code}`;
    payers.set(key, new Set([...(payers.get(key) ?? []), 'BOXES']));
  }
  // A fruit can be had wherever its seed can be had.
  for (const { id, costItems: seed } of PlantSeedConfigLO.getAll())
    if (seed) payers.set(`PLANT_FRUIT_${id}`, payers.get(`${seed.type}_${seed.code}`) ?? new Set());
  return { prices, payers, links };
}

const opensSomething = (uiId: string) => !!OpenUITable.ins.get(uiId) || !!StorageBoxReg.getView(uiId);

/** What is wrong with this way to a thing; undefined if it leads there. */
function faultOf(type: string, payers: ReadonlySet<string>): string | undefined {
  const [target = '', parameter = target] = type.split(',');
  // The player would be led by a guide instead.
  if (GuideTriggerMgr.ins.has(target)) return 'starts a guide';
  if (GoodsSettingLO.has(target)) return payers.has(target) ? undefined : 'is another good';
  if (!UiSettingLO.has(target)) return 'has no name';
  if (!opensSomething(target)) return 'opens nothing';
  if (MallSettingLO.has(parameter)) return payers.has(parameter) ? undefined : "doesn't sell it";
  const tables = PAID_BY[target];
  return !tables || [...payers].some((payer) => tables.test(payer)) ? undefined : "doesn't pay it";
}

test('every thing that has to be paid shows ways to get it, and they lead to it', async () => {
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

test('every link in the tables leads somewhere', async () => {
  await game.login();
  const isKnown = (target: string) =>
    !target || GuideSettingLO.has(target) || GoodsSettingLO.has(target) || opensSomething(target);
  expect([...readTables().links].filter((target) => !isKnown(target))).toEqual([]);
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

test('if another shop of the open mall sells what is missing, it comes to the front', async () => {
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

const SEEN_THROUGH = [UiId.MAIN_ENTER, UiId.INSTALLATION, UiId.PET_DUNGEON, UiId.FAMOUS_BOSS];

test.each(SEEN_THROUGH)('the way to %s leaves no window behind it', async (place) => {
  await openAsVeteran(UiId.CHARGE, 'bossStarted');
  new GainWayJumper(place).run();
  await game.untilGone('ChargeWin');
});
