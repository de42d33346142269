import { MartialArtsModule } from '#features/martialArts/model/MartialArtsModule';
import { MartialArtsZhaoshiMgr } from '#features/martialArts/moves/MartialArtsZhaoshiMgr';
import { App } from '#framework/App';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrSums } from '#model/attribute/AttrValue';
import { PlayerModule } from '#model/player/PlayerModule';
import { GmNetCmd } from '../../GmNetCmd';

/** Attributes by module, as both sides keep them. */
type Modules = Readonly<Record<string, AttrSums>>;

interface ServerValues {
  readonly unitCompareMap: Readonly<Record<string, Modules>>;
  readonly fightAttr: AttrSums;
  readonly fight?: number;
}

const LEAD = '主角';

/** Attributes of the client beside those of the server, in the log. */
export const attrCommands = {
  debugAttr1(): void {
    AttributeMgr.ins.check(AttrSourceType.ALL, false);
    attrCommands.debugAttr();
  },

  debugAttr(): void {
    const client = AttributeMgr.ins.getAllAttr();
    const { fight } = PlayerModule.ins;
    log('----客户端----', { client, fight });
    GmNetCmd.ins.getPlayerValues((values) => {
      const server = values as ServerValues;
      log('----服务端----', { server });
      compareAll(client, server, fight);
      App.tips.toast('属性报告见日志');
    });
  },
};

function compareAll(client: Modules, server: ServerValues, fight: number): void {
  const modules = server.unitCompareMap[LEAD] ?? {};
  App.log.log(`----计算前的----\n${moduleDifferences(client, modules)}`);
  const totals: [AttrSums, AttrSums] = [totalOf(client), totalOf(modules)];
  App.log.log(`| 主角 属性计算前对比-----对不上的 \n${attrLines(...totals, true)}`);
  const calculated: [AttrSums, AttrSums] = [AttributeMgr.ins.getAllObj(), server.fightAttr ?? {}];
  App.log.log(`----计算后的----\n${attrLines(...calculated, true)}`);
  const moves = MartialArtsZhaoshiMgr.ins.zhaoshiFight();
  const camps = MartialArtsModule.ins.addFight();
  App.log.log(
    '-------------------------战力对比----------------------\n' +
      `战力: ${fight} -> ${server.fight ?? '未知'}\n招式战力: ${moves} -> 未知\n阵营战力: ${camps} -> 未知`,
  );
  App.log.log(`| 主角 属性计算前对比-----总属性对比 \n${attrLines(...totals)}`);
  App.log.log(`| 主角 属性计算后对比-----总属性对比 \n${attrLines(...calculated)}`);
}

/** By module what both sides see differently, then the modules that only the client has; empty when all is alike. */
export function moduleDifferences(client: Modules, server: Modules): string {
  let text = '';
  for (const [name, attrs] of Object.entries(server)) {
    const lines = attrLines(client[name] ?? {}, attrs, true);
    if (lines) text += `| 模块: ${name} : 客户端 -> 服务端\n${lines}`;
  }
  const missing = Object.keys(client).filter((name) => !server[name] && Object.keys(client[name] ?? {}).length > 0);
  return missing.length ? `${text}| 客户端有，服务端没有 : ${missing.join(',')}` : text;
}

/** Without the noise of sums that were made in another order. */
const plain = (value = 0) => Number(value.toFixed(6));

function attrLines(client: AttrSums, server: AttrSums, onlyDifferent = false): string {
  const names = [...new Set([...Object.keys(server), ...Object.keys(client)])];
  return names
    .map((name) => ({ name, own: plain(client[name]), theirs: plain(server[name]) }))
    .filter(({ own, theirs }) => !onlyDifferent || own !== theirs)
    .map(({ name, own, theirs }) => `${name}: ${own} -> ${theirs}\n`)
    .join('');
}

function totalOf(modules: Modules): AttrSums {
  const total: AttrSums = {};
  for (const attrs of Object.values(modules)) {
    for (const [name, value] of Object.entries(attrs)) total[name] = (total[name] ?? 0) + value;
  }
  return total;
}

function log(title: string, values: object): void {
  App.log.log(title, JSON.stringify(values));
}
