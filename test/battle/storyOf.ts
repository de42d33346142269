import type { AttrChange, BattleRecord } from '#battle/sim/data/BattleRecords';

const changeText = (change: AttrChange) => Object.entries(change).map(([name, value]) => `${name} ${value}`);

/** One line a record, with time, who, what, and what it changed: a test that fails shows where a battle differs. */
export function storyOf(records: readonly BattleRecord[] | null): string {
  const lines = (records ?? []).map((record) => {
    const words: (string | number)[] = [Math.round(record.time * 100) / 100, record.owner ?? '-', record.type];
    if ('skillId' in record) words.push(record.skillId);
    if ('passiveId' in record) words.push(record.passiveId);
    if ('buffId' in record) words.push(record.buffId, record.alterType);
    if ('castId' in record) words.push(`by ${record.castId}, state ${record.state}`);
    if ('result' in record) words.push(record.result);
    if ('attrChange' in record && record.type !== 'INIT') words.push(...changeText(record.attrChange ?? {}));
    if ('id2AttrChange' in record) {
      for (const [id, change] of Object.entries(record.id2AttrChange ?? {}))
        words.push(`${id}:`, ...changeText(change));
    }
    return words.join(' ');
  });
  return `${lines.join('\n')}\n`;
}
