import type { ServerVo } from '../../channel/ServerListContent';

/** What support staff have to paste to enter a server as one of its players. */
export interface SupportLogin {
  server: ServerVo & { ip: string; port: number };
  uid: string;
  agent: string;
  sign: string;
  timestamp: number;
}

/** The pasted record, or what is wrong with it. */
export function parseSupportLogin(text: string): SupportLogin | string {
  let record: Record<string, unknown>;
  try {
    record = JSON.parse(text) as Record<string, unknown>;
  } catch {
    return 'JSON信息异常';
  }
  const [ip, port = '', ...more] = String(record?.address ?? '').split(':');
  if (!ip || !Number.parseInt(port, 10) || more.length > 0) return 'IP参数异常';
  const [uid, place = ''] = String(record.account ?? '').split('.');
  const [agent, serverId] = place.split('_');
  if (!uid || !agent || !serverId) return 'account 参数异常';
  if (!record.sign) return 'sign 参数异常';
  if (!record.timestamp) return 'timestamp 参数异常';
  return {
    server: {
      ip,
      port: Number.parseInt(port, 10),
      address: String(record.address),
      id: Number.parseInt(serverId, 10),
      name: `s.${serverId}`,
      arenaName: '',
    },
    uid,
    agent,
    sign: String(record.sign),
    timestamp: Number(record.timestamp),
  };
}
