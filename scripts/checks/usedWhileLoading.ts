import { childrenOf, isSyntax, lineOf, type Syntax, statementsOf } from './syntax';

export interface Use {
  name: string;
  /** The import's path as it is written. */
  specifier: string;
  line: number;
}

/** These array methods call their function at once, so what that reads is read while loading. */
const CALLING_METHODS = /^(map|flatMap|forEach|filter|find|some|every|reduce|sort|from)$/;
/** Fields that hold a type or declare a name: neither reads a value. */
const NO_VALUES = [
  'id',
  'label',
  'implements',
  'typeAnnotation',
  'typeArguments',
  'typeParameters',
  'superTypeArguments',
];

const isFunction = (node: Syntax) => /^(Arrow)?Function/.test(node.type);

/** The imports that a file reads while it loads: after `extends`, in decorators, static fields and top-level code. */
export function usedWhileLoading(file: string, source: string): Use[] {
  const statements = statementsOf(file, source);
  const imported = new Map<string | undefined, string>();
  const ownFunctions = new Map<string | undefined, Syntax>();
  for (const statement of statements) {
    for (const { local, importKind } of statement.specifiers ?? []) {
      const isValue = statement.type === 'ImportDeclaration' && ![statement.importKind, importKind].includes('type');
      if (isValue) imported.set(local?.name, String(statement.source?.value));
    }
    if (isFunction(statement)) ownFunctions.set(statement.id?.name, statement);
    for (const { id, init } of statement.declarations ?? []) {
      if (init && isFunction(init)) ownFunctions.set(id?.name, init);
    }
  }

  const uses = new Map<string, Use>();
  const entered = new Set<Syntax>();
  const enter = (called: Syntax | undefined) => {
    const node = called?.type === 'ParenthesizedExpression' ? childrenOf(called)[0] : called;
    const body = ownFunctions.get(node?.name ?? '') ?? node;
    if (!body || !isFunction(body) || entered.has(body)) return;
    entered.add(body);
    childrenOf(body, 'params', 'returnType', ...NO_VALUES).forEach(visit);
  };
  const visit = (node: Syntax) => {
    if (isFunction(node) || node.declare || /^(Import|Export|TSInterface|TSTypeAlias|TSEmptyBody)/.test(node.type))
      return;
    const specifier = node.type === 'Identifier' && imported.get(node.name);
    if (specifier && node.name && !uses.has(node.name)) {
      uses.set(node.name, { name: node.name, specifier, line: lineOf(source, node) });
    }
    if (node.type === 'CallExpression') {
      enter(node.callee);
      if (CALLING_METHODS.test(node.callee?.property?.name ?? '')) node.arguments?.forEach(enter);
    }
    const isInstanceField = node.type.endsWith('PropertyDefinition') && !node.static && isSyntax(node.value);
    const skipped = [...(node.computed ? [] : ['key', 'property']), ...(isInstanceField ? ['value'] : [])];
    childrenOf(node, ...skipped, ...NO_VALUES).forEach(visit);
  };
  statements.forEach(visit);
  return [...uses.values()];
}
