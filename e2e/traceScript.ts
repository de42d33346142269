import type { Browser, Page } from 'playwright-core';

/** `tts` and `tdur` are microseconds of the thread's own processor time. */
interface TraceEvent {
  name: string;
  tid: number;
  pid: number;
  tts?: number;
  tdur?: number;
  args?: { data?: { message?: string } };
}

export interface Mark {
  name: string;
  /** The script time from the start of the trace up to this mark. */
  scriptMs: number;
}

/** The two ways in which the browser runs a script, with the garbage collection and the host's calls inside them. */
const SCRIPT = ['FunctionCall', 'RunMicrotasks'];

/** The marks that a page leaves with `console.timeStamp` during a job. The turns of other programs don't count. */
export async function traceScript(browser: Browser, page: Page, job: () => Promise<unknown>): Promise<Mark[]> {
  await browser.startTracing(page, { categories: ['devtools.timeline', 'v8.execute'] });
  await job();
  const events: TraceEvent[] = JSON.parse(String(await browser.stopTracing())).traceEvents;
  const stamps = events.filter(({ name }) => name === 'TimeStamp');
  const spans = events
    .filter(({ name, pid, tid }) => SCRIPT.includes(name) && pid === stamps[0]?.pid && tid === stamps[0].tid)
    .map(({ tts = 0, tdur = 0 }) => ({ from: tts, to: tts + tdur }))
    .sort((a, b) => a.from - b.from);
  let [scriptUs, countedTo, next] = [0, 0, 0];
  return stamps.map(({ tts: at, args }) => {
    if (at === undefined) throw new Error('This browser traces no processor time');
    // Spans lie inside each other, and one may go on beyond the mark.
    for (let span = spans[next]; span && span.from < at; span = spans[++next]) {
      const to = Math.min(span.to, at);
      scriptUs += Math.max(0, to - Math.max(span.from, countedTo));
      countedTo = Math.max(countedTo, to);
      if (span.to > at) break;
    }
    return { name: args?.data?.message ?? '', scriptMs: scriptUs / 1000 };
  });
}

/** The script time from each mark of one name to the next mark of the other. */
export function timesBetween(marks: readonly Mark[], from: string, to: string): number[] {
  const times: number[] = [];
  let start: Mark | undefined;
  for (const mark of marks) {
    if (mark.name === from) start = mark;
    if (mark.name !== to || !start) continue;
    times.push(mark.scriptMs - start.scriptMs);
    start = undefined;
  }
  return times;
}
