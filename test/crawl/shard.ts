import { ClassRegistry } from '#engine/scene/ClassRegistry';
import { ErrorHook } from '#framework/core/ErrorHook';
import { hostConsole } from '#framework/core/hostConsole';
import { drawFromSeed } from '../drawFromSeed';
import { collectFailures } from '../failures';
import { BadLineCrawler } from './badLine/BadLineCrawler';
import { spendingCommands, WITHOUT_BUTTON } from './badLine/commands';
import { Crawler } from './Crawler';
import { Findings } from './Findings';
import { WindowCrawler } from './WindowCrawler';

/** The part of a crawl that one process takes. */
export interface ShardOrder {
  index: number;
  count: number;
  stages: string[];
  channel?: string;
  depth: number;
  isLineBad: boolean;
  /** UI ids, and windows that have none; nothing for all UI ids. */
  uiIds: string[];
}

export interface ShardResult {
  findings: Findings;
  /** What at least one of the players can open. */
  uiIds: string[];
  registeredViews: string[];
  spendingCommands: string[];
  /** Commands that are left untried, by the reason. */
  withoutButton: Readonly<Record<string, string>>;
}

const {
  index,
  count,
  stages,
  channel,
  depth,
  isLineBad,
  uiIds: wanted,
}: ShardOrder = JSON.parse(process.argv[2] ?? '');

collectFailures();
// An error in the log fails a crawl, as it fails the browser run, unless it repeats one that was just reported.
const { witness } = ErrorHook;
let lastReported = '';
ErrorHook.witness = (error, where) => {
  lastReported = String(error);
  witness?.(error, where);
};
hostConsole.error = (...args) => {
  const text = args.join(' ');
  if (!lastReported || !text.startsWith(lastReported)) witness?.(text, 'log');
};
hostConsole.log = () => {};
process.on('unhandledRejection', (error) => ErrorHook.report(error, 'promise'));

const findings = new Findings();
const uiIds: string[] = [];
const crawlers = stages.map((stage) => new (isLineBad ? BadLineCrawler : Crawler)(stage, depth, channel));
if (!isLineBad && wanted.length) crawlers.push(new WindowCrawler(depth, channel));
for (const crawler of crawlers) {
  for (const uiId of await crawler.uiIds()) {
    if (wanted.length && !wanted.includes(uiId)) continue;
    if (uiIds.push(uiId) % count !== index) continue;
    drawFromSeed();
    const { errors, warnings } = crawler.findings;
    const known = { errors: errors.size, warnings: warnings.size };
    await crawler.crawl(uiId);
    if (isLineBad || depth > 1) {
      tellProgress(uiId, [...errors].slice(known.errors), [...warnings].slice(known.warnings));
    }
  }
  findings.add(crawler.findings);
}
const isPanel = (cls: object) => 'NX_FLAG' in cls && ['CBaseScene', 'CBaseWin'].includes(String(cls.NX_FLAG));
const registeredViews = [...ClassRegistry.all()].filter(([, cls]) => isPanel(cls)).map(([, cls]) => cls.name);
const result: ShardResult = {
  findings,
  uiIds,
  registeredViews,
  spendingCommands: spendingCommands(),
  withoutButton: WITHOUT_BUTTON,
};
process.send?.(result, () => process.exit());

type Finding = readonly [text: string, way: string];

/** Tells of findings at once, as a crawl on a bad line takes too long to wait for its end. */
function tellProgress(uiId: string, errors: Finding[], warnings: Finding[]): void {
  const lines = [...errors, ...warnings].map(([text, way]) => `  ${text}\n    ${way}\n`);
  const mark = errors.length ? '✗' : warnings.length ? '!' : '✓';
  process.stderr.write(`${mark} ${uiId}\n${lines.join('')}`);
}
