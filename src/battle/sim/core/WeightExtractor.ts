import { hostSources } from '#framework/core/hostSources';
import type { SeededRandom } from './SeededRandom';

interface Entry<T> {
  content: T;
  weight: number;
}

type Exclude<T> = (content: T) => boolean;

/** Picks entries by weight. The weights are whole numbers, divided by their greatest common divisor. */
export class WeightExtractor<T> {
  totalWeight = 0;
  readonly list: Entry<T>[] = [];

  static buildFromArrays<T>(
    contents: readonly T[] | null | undefined,
    weights: readonly number[] | null | undefined,
  ): WeightExtractor<T> {
    if (!contents || !weights || contents.length !== weights.length) throw new Error('对象和权重数量不匹配或为空');
    const extractor = new WeightExtractor<T>();
    let divisor = weights[0] ?? 1;
    for (const weight of weights) divisor = WeightExtractor.gcd(divisor, weight);
    divisor = Math.max(divisor, 1);
    for (let i = 0; i < contents.length; i++) {
      const weight = Math.floor((weights[i] as number) / divisor);
      if (!(weight > 0)) continue;
      extractor.list.push({ content: contents[i] as T, weight });
      extractor.totalWeight += weight;
    }
    return extractor;
  }

  /** Keeps the insertion order of the map. */
  static buildFromMap<T>(weightOf: ReadonlyMap<T, number> | null | undefined): WeightExtractor<T> {
    if (!weightOf || weightOf.size === 0) throw new Error('Map 为空，不能构建 WeightExtractor');
    return WeightExtractor.buildFromArrays([...weightOf.keys()], [...weightOf.values()]);
  }

  static gcd(a: number, b: number): number {
    while (b) [a, b] = [b, a % b];
    return a;
  }

  /** Draws one number, or none if there is nothing to pick. */
  extractOne(random: SeededRandom, exclude?: Exclude<T>): T | null {
    const pool = exclude ? this.list.filter((entry) => !exclude(entry.content)) : this.list;
    const total = exclude ? weightOf(pool) : this.totalWeight;
    if (total === 0) return null;
    return (pool[indexAt(pool, Math.floor(random.next() * total))] as Entry<T>).content;
  }

  /** Picks up to `count` different contents with the host's random numbers. Must not be used in a battle. */
  extract(count: number, exclude?: Exclude<T>): T[] {
    if (count <= 0) throw new Error('抽取个数不能<=0');
    return this.pass(count, exclude);
  }

  /** Like `extract`, but contents repeat after all have been picked. Empty if there is nothing to pick. */
  forceExtract(count: number, exclude?: Exclude<T>): T[] {
    const picked = this.extract(count, exclude);
    while (picked.length > 0 && picked.length < count) picked.push(...this.pass(count - picked.length, exclude));
    return picked;
  }

  getAll(): T[] {
    return this.list.map((entry) => entry.content);
  }

  private pass(count: number, exclude?: Exclude<T>): T[] {
    const pool = this.list.filter((entry) => !exclude?.(entry.content));
    const picked: T[] = [];
    while (picked.length < count && pool.length > 0) {
      const at = indexAt(pool, Math.floor(hostSources.random() * weightOf(pool)));
      picked.push((pool[at] as Entry<T>).content);
      pool.splice(at, 1);
    }
    return picked;
  }
}

function weightOf(pool: readonly Entry<unknown>[]): number {
  return pool.reduce((sum, entry) => sum + entry.weight, 0);
}

/** Index of the entry in which the seed falls when all weights are added up. */
function indexAt(pool: readonly Entry<unknown>[], seed: number): number {
  let index = 0;
  for (let rest = seed; index < pool.length - 1; index++) {
    rest -= (pool[index] as Entry<unknown>).weight;
    if (rest < 0) break;
  }
  return index;
}
