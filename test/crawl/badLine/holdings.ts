import { HINTS } from '../../hints';

/** What the client believes that the player owns: "cards.17.level" is "40". Nothing, zero and false are left out. */
export type Holdings = Map<string, string>;

/** Table rows, the time away, and what only this device knows: marks of what is new, picks, values before a change. */
const NOT_COMPARED = /^_cls_$|^offline|^(lo|config)$|(Lo|LO|Los)$|^(new|old)[A-Z]|^is(New|Decom)|^(topFight|lastId)$/;
/** Things keep the server's record under one of these names. */
const RECORD = /^_?(vo|record|info)$/;

export function readHoldings(): Holdings {
  const holdings: Holdings = new Map();
  const read = (path: string, value: unknown): void => {
    if (!value) return;
    if (typeof value !== 'object') holdings.set(path, String(value));
    else for (const [key, part] of partsOf(value)) if (!NOT_COMPARED.test(key)) read(`${path}.${key}`, part);
  };
  const owned = Object.assign({}, ...HINTS.map(({ holdings }) => holdings?.()));
  for (const [name, collection] of Object.entries(owned)) read(name, collection);
  return holdings;
}

/** The first difference of each collection, as "wallet.GOLD is 50, not 20"; empty when there are none. */
export function differences(found: Holdings, expected: Holdings): string {
  const told = new Map<string | undefined, string>();
  for (const path of new Set([...found.keys(), ...expected.keys()])) {
    const [is = 'nothing', not = 'nothing'] = [found.get(path), expected.get(path)];
    const [collection] = path.split('.');
    if (is !== not && !told.has(collection)) told.set(collection, `${path} is ${is}, not ${not}`);
  }
  return [...told.values()].join('; ');
}

function partsOf(value: object): [string, unknown][] {
  if (value instanceof Map) return [...value].map(([key, part]) => [String(key), part]);
  if (value instanceof Set) return [...value].map((member) => [String(member), true]);
  if (Array.isArray(value) && value.every((each) => typeof each === 'number')) return partsOf(new Set(value));
  if (Array.isArray(value) || [Object.prototype, null].includes(Object.getPrototypeOf(value)))
    return Object.entries(value);
  return factsOf(value);
}

/** What a thing of a class tells: its record and every plain value, also what it has worked out and kept. */
function factsOf(thing: object): [string, unknown][] {
  const getters = new Set<string>();
  for (let cls = Object.getPrototypeOf(thing); cls !== Object.prototype; cls = Object.getPrototypeOf(cls)) {
    for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(cls))) if (get) getters.add(name);
  }
  return [...getters, ...Object.keys(thing)]
    .map((name): [string, unknown] => [name, Reflect.get(thing, name)])
    .filter(([name, value]) => RECORD.test(name) || !['object', 'function'].includes(typeof value));
}
