import { expect, test } from 'vitest';
import { rows } from '#tables/core/TableWriter';
import { CorpsNoticeConfigLO } from '#tables/guild/CorpsNoticeConfigLO';
import { useTables } from '#test/useTables';
import { CorpsNoticeMgr } from './CorpsNoticeMgr';

test.each([
  ['after its time', 0, 600_000],
  ['with the next phase, if that comes sooner', 120_000, 120_000],
  ['not later than after its time', 900_000, 600_000],
])('an officer may call again %s', (_when, coolEndTime, expected) => {
  useTables(rows(CorpsNoticeConfigLO, [{ id: 'WAR', coolTime: 600, showCoolTime: 300, startBeforeTime: 60 }]));
  const sentAt = 1_000_000;
  const gathering = { isDue: true, changeTime: 0, coolEndTime: coolEndTime && sentAt + coolEndTime, endTime: 0 };
  CorpsNoticeMgr.ins.reg('WAR', { gathering: () => gathering, models: [] });
  CorpsNoticeMgr.ins.updateCorpsNotice('WAR', sentAt);
  expect(CorpsNoticeMgr.ins.coolTime('WAR') - sentAt).toBe(expected);
});
