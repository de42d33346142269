import { afterEach, expect, test, vi } from 'vitest';
import { App } from '#framework/App';
import * as models from '#model/lateModel';
import { ChannelBaseModel } from './ChannelBaseModel';
import { ChannelReportType } from './ChannelReportType';
import { SdkFacade } from './SdkFacade';

afterEach(() => vi.restoreAllMocks());

test('before the login a platform gets default values, and after a role’s creation the new role', () => {
  const report = vi.spyOn(SdkFacade, 'report').mockReturnValue();
  ChannelBaseModel.ins.reportData(ChannelReportType.REPORT_CREATE_ROLE, { name: '沈孤鸿', id: 7 });
  expect(report.mock.calls[0]?.[1]).toMatchObject({
    serverId: 1,
    playerLevel: 1,
    visitor: true,
    playerName: '沈孤鸿',
    playerID: 7,
  });
});

test('a guild is reported as long as the player is in it', () => {
  const guild = { hasCrops: true, corpsVo: { id: 5, name: '丐帮' }, me: { job: '弟子' } };
  vi.spyOn(models, 'lateModel').mockReturnValue(guild as never);
  const inGuild = ChannelBaseModel.ins.getDataInfo();
  expect(inGuild).toMatchObject({
    sociatyId: '5',
    otherInfo: { sociatyrolename: '弟子', sociaty_leader_id: -1, sociaty_leader_name: '无' },
  });
  guild.hasCrops = false;
  const outside = ChannelBaseModel.ins.getDataInfo();
  expect(outside).toMatchObject({ sociaty: '', sociatyId: '' });
  expect(outside.otherInfo).not.toHaveProperty('sociaty_leader_name');
});

test('goods that no table knows are not bought', () => {
  const toast = vi.spyOn(App.tips, 'toast').mockReturnValue();
  const buy = vi.spyOn(SdkFacade, 'buy').mockReturnValue();
  ChannelBaseModel.ins.buy(undefined, 1, 'serial');
  expect([toast.mock.calls, buy.mock.calls]).toEqual([[['未找到对应的充值额度']], []]);
});
