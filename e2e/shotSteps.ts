export type Step =
  | { kind: 'open' | 'tap' | 'until' | 'follow'; name: string }
  | { kind: 'lose' }
  | { kind: 'wait'; ms: number }
  | { kind: 'picture'; caption: string };

/** "BACKPACK,ItemCell#2,300ms" as what the page does, one after the other. README.md lists the words. */
export function shotSteps(shot: string): Step[] {
  const words = shot.split(',');
  const steps = words.flatMap((word, index): Step[] => {
    const [, count, ms] = /^(?:(\d+)x)?(\d+)ms$/.exec(word) ?? [];
    const wait: Step = { kind: 'wait', ms: Number(ms) };
    if (count) {
      const row = Array.from({ length: Number(count) }, (_, place) => place * wait.ms);
      return row.flatMap((at): Step[] => [
        ...(at ? [wait] : []),
        { kind: 'picture', caption: `${words[index - 1]} +${at} ms` },
      ]);
    }
    if (ms) return [wait];
    if (word === 'lose') return [{ kind: 'lose' }];
    if (word === 'pic') return [{ kind: 'picture', caption: words.slice(0, index).join(',') }];
    if (word.startsWith('until:')) return [{ kind: 'until', name: word.slice('until:'.length) }];
    if (word.startsWith('follow:')) return [{ kind: 'follow', name: word.slice('follow:'.length) }];
    return [{ kind: index === 0 || /^[A-Z][A-Z\d_]+$/.test(word) ? 'open' : 'tap', name: word }];
  });
  return steps.at(-1)?.kind === 'picture' ? steps : [...steps, { kind: 'picture', caption: shot }];
}
