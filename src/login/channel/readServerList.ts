import type { LoginRecordVo, ServerListContent, ServerVo, UpdateNoticeVo } from './ServerListContent';

type Loose<T> = { [Key in keyof T]?: unknown };

/**
 * The server list from outside, with every field of the type that the client expects. Entries that name no server are
 * left out; null when it is no list at all.
 */
export function readServerList(content: unknown): ServerListContent | null {
  if (!isRecord(content)) return null;
  const { servers, records, updateNotices, ipAddress, account } = content as Loose<ServerListContent>;
  return {
    ...(content as ServerListContent),
    servers: servers === undefined ? undefined : entriesOf<ServerVo>(servers).flatMap(readServer),
    records: entriesOf<LoginRecordVo>(records).flatMap(readRecord),
    updateNotices: entriesOf<UpdateNoticeVo>(updateNotices).map(readNotice),
    ipAddress: textOf(ipAddress),
    account: textOf(account) || undefined,
  };
}

function readServer(server: Loose<ServerVo>): ServerVo[] {
  const id = Number(server.id);
  if (!id) return [];
  const address = typeof server.address === 'string' ? server.address : undefined;
  const name = textOf(server.name) || `s.${id}`;
  return [{ ...(server as ServerVo), id, name, arenaName: textOf(server.arenaName), address }];
}

function readRecord(record: Loose<LoginRecordVo>): LoginRecordVo[] {
  const serverId = Number(record.serverId);
  if (!serverId) return [];
  const { loginTime, chargeMoney, level } = record;
  return [
    {
      serverId,
      loginTime: Number(loginTime) || 0,
      chargeMoney: Number(chargeMoney) || 0,
      name: textOf(record.name),
      level: Number(level) || 0,
    },
  ];
}

function readNotice(notice: Loose<UpdateNoticeVo>): UpdateNoticeVo {
  const createTime = Number(notice.createTime) || 0;
  const title = textOf(notice.title) || undefined;
  return { ...(notice as UpdateNoticeVo), createTime, title, content: textOf(notice.content) };
}

function entriesOf<T>(list: unknown): Loose<T>[] {
  return Array.isArray(list) ? list.filter(isRecord) : [];
}

function isRecord(value: unknown): value is object {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function textOf(value: unknown): string {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}
