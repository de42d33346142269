import type { Component } from '#engine/scene/Component';
import { row, view } from '#ui/layout/pieces';
import { LAST_BASE_KEY } from '../model/petTypes';

type CellName = `${'buff' | 'soul'}${'One' | 'Two' | 'Three' | 'Four'}`;

/** A row of four cells for the base passives, and one for those of the soul. */
export function passiveRows<Cell extends Component>(cls: () => new () => Cell) {
  const cell = () => view(cls);
  return {
    baseBox: row({ gap: 16 }, { buffOne: cell(), buffTwo: cell(), buffThree: cell(), buffFour: cell() }),
    soulBox: row({ gap: 16 }, { soulOne: cell(), soulTwo: cell(), soulThree: cell(), soulFour: cell() }),
  };
}

/** Hands each cell of those rows its passive, in the order of their keys. */
export function forEachPassive<Cell, Buff>(
  cells: Record<CellName, Cell>,
  buffs: Readonly<Record<string, Buff>>,
  fill: (cell: Cell, buff: Buff | undefined, isSoul: boolean) => void,
): void {
  const base = [cells.buffOne, cells.buffTwo, cells.buffThree, cells.buffFour];
  const soul = [cells.soulOne, cells.soulTwo, cells.soulThree, cells.soulFour];
  for (const line of [base, soul]) {
    const keys = Object.keys(buffs).filter((key) => Number(key) > LAST_BASE_KEY === (line === soul));
    for (const [index, cell] of line.entries()) fill(cell, buffs[keys[index] ?? ''], line === soul);
  }
}
