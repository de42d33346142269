import { beforeEach, expect, test } from 'vitest';
import { PlayerModule } from '#model/player/PlayerModule';
import type { SampleOf } from '#tables/core/Field';
import { values } from '#tables/core/TableWriter';
import { CorpsBusinessValueConfigLO } from '#tables/guild/CorpsBusinessValueConfigLO';
import { useTables } from '#test/useTables';
import { AssistList } from './AssistList';

const ME = 7;
const request = (id: number, ...assistIds: number[]) => ({
  playerBaseVo: { id, name: `${id}` },
  treasureBoxLv: 1,
  assistIds,
});

beforeEach(() => {
  const limits = { DAILY_ASSIST_MAX_TIMES: 1, MAX_BE_ASSIST_TIMES: 2 };
  useTables(values(CorpsBusinessValueConfigLO, limits as SampleOf<typeof CorpsBusinessValueConfigLO.columns>));
  PlayerModule.ins.vo.id = ME;
});

test('those whom the player can help come first, then the own request, those helped, and the full ones', () => {
  const assists = new AssistList(() => {});
  assists.updateReqAssistList([request(1, 8, 9), request(2, ME), request(ME), request(3, 8), request(4)]);
  const ids = () => assists.sorted.map(({ playerBaseVo }) => playerBaseVo.id);
  expect(ids()).toEqual([3, 4, ME, 2, 1]);

  assists.updateAssistOther(4);
  assists.updateAssistOther(4); // counts once
  expect([ids(), assists.assistAmount, assists.isAssistLimit]).toEqual([[3, ME, 2, 4, 1], 1, true]);
  // The next level of the same box: nobody has helped yet.
  assists.updateOtherAssistInfo({ playerBaseVo: { id: 4, name: '4' }, treasureBoxLv: 2 });
  expect(ids()).toEqual([3, 4, ME, 2, 1]);
});
