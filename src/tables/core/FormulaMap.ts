/** Takes the named inputs of one calculation and gives its result. */
export type FormulaFunction = (inputs: Readonly<Record<string, number>>) => number;

/** The formulas of the game by their id; the tables name them and say which inputs they read. */
export const FormulaMap = new Map<string, FormulaFunction>();

const inputsById = new Map<string, readonly string[]>();

/** `inputs` are the names the function reads; callers fill exactly these before they calculate. */
export function formula<K extends string>(
  id: string,
  inputs: readonly K[],
  calculate: (inputs: Readonly<Record<K, number>>) => number,
): void {
  if (FormulaMap.has(id)) throw new Error(`formula: ${id} is defined twice`);
  FormulaMap.set(id, calculate as FormulaFunction);
  inputsById.set(id, inputs);
}

/** The inputs of a formula, which the table writer stores beside its id. */
export function inputsOf(id: string): readonly string[] | undefined {
  return inputsById.get(id);
}
