import { parseSync } from 'vite';

/** A node of a source's syntax tree, as far as the checks look at it. */
export interface Syntax {
  type: string;
  start: number;
  name?: string;
  value?: unknown;
  kind?: string;
  static?: boolean;
  readonly?: boolean;
  declare?: boolean;
  computed?: boolean;
  importKind?: string;
  id?: Syntax | null;
  key?: Syntax;
  init?: Syntax | null;
  local?: Syntax;
  source?: Syntax;
  callee?: Syntax;
  property?: Syntax;
  declaration?: Syntax | null;
  declarations?: Syntax[];
  specifiers?: Syntax[];
  arguments?: Syntax[];
}

export const isSyntax = (value: unknown): value is Syntax => typeof (value as Syntax | null)?.type === 'string';

/** The statements of a file, without the `export` before them. */
export function statementsOf(file: string, source: string): Syntax[] {
  const body: unknown[] = parseSync(file, source).program.body;
  return body.filter(isSyntax).map((statement) => statement.declaration ?? statement);
}

/** The nodes directly below a node, apart from the named fields. */
export function childrenOf(node: Syntax, ...except: string[]): Syntax[] {
  return Object.entries(node).flatMap(([field, value]) =>
    except.includes(field) ? [] : [value].flat().filter(isSyntax),
  );
}

export const lineOf = (source: string, node: Syntax) => source.slice(0, node.start).split('\n').length;
