import { expect, test } from 'vitest';

type ModuleTable = Readonly<Record<string, number>> & { readonly MODULE: number };

const files = import.meta.glob<Record<string, ModuleTable>>('./*ModuleIdx.ts', { eager: true });
const modules = Object.values(files).flatMap((file) => Object.entries(file));

/** Two modules share an id, and two notices between the servers share a number. The game server wants it so. */
const SHARED_MODULES = ['AnsweringModuleIdx', 'PeriodGiftModuleIdx'];
const SHARED_COMMANDS = ['NOTIFY_AUCTION_ITEM', 'NOTIFY_AUCTION_BUY_ITEM'];

test('every module has an id of its own that fits the signed byte of a frame', () => {
  const owners = new Map<number, string>();
  const free = (): string => {
    const used = new Set(modules.map(([, table]) => table.MODULE));
    return Array.from({ length: 127 }, (_, index) => index + 1)
      .filter((id) => !used.has(id))
      .slice(0, 5)
      .join(', ');
  };
  for (const [name, { MODULE: id }] of modules) {
    const owner = owners.get(id);
    if (owner && !(SHARED_MODULES.includes(owner) && SHARED_MODULES.includes(name))) {
      throw new Error(`${name} and ${owner} both have the module id ${id}. Give the newer one a free id: ${free()}.`);
    }
    expect(id, `${name}: a module id is a signed byte. Free ids: ${free()}`).toSatisfy(
      (value: number) => Number.isInteger(value) && value >= -128 && value <= 127,
    );
    owners.set(id, name);
  }
});

test('every command of a module has a number of its own', () => {
  for (const [name, { MODULE: _id, ...commands }] of modules) {
    const owners = new Map<number, string>();
    for (const [command, code] of Object.entries(commands)) {
      const owner = owners.get(code);
      if (owner && !(SHARED_COMMANDS.includes(owner) && SHARED_COMMANDS.includes(command))) {
        const next = code > 0 ? Math.max(...owners.keys()) + 1 : Math.min(...owners.keys()) - 1;
        throw new Error(`${name}: ${command} and ${owner} both have the number ${code}. ${next} is free.`);
      }
      owners.set(code, command);
    }
  }
});
