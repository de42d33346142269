import { RegChannel } from '#framework/decorators';
import { ChannelReportType } from './ChannelReportType';
import type { DataInfo } from './DataInfo';
import { H5LiteChannel } from './H5LiteChannel';

const MESSAGES: Partial<Record<ChannelReportType, string>> = {
  // The spelling is that of the host pages.
  [ChannelReportType.REPORT_LOGIN]: 'sdkEntrySever',
  [ChannelReportType.REPORT_CREATE_ROLE]: 'sdkCreateRole',
  [ChannelReportType.REPORT_ROLE_UPLEVEL]: 'sdkLevelUpgrade',
};

/** Like `H5LiteChannel`, for host pages that also want reports about the player. */
@RegChannel('h5')
export class H5Channel extends H5LiteChannel {
  override reportData(kind: ChannelReportType, data: DataInfo | null): void {
    const type = MESSAGES[kind];
    if (!type || !data) return;
    this.post(type, {
      server: data.serverId,
      roleLevel: data.playerLevel,
      role: data.playerName,
      roleid: data.playerID,
      vip: data.playerVip,
    });
  }
}
