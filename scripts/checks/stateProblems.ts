import { childrenOf, lineOf, statementsOf } from './syntax';

const ADVICE =
  "Make it `readonly` or `const`, keep it in the feature's `ins`, or reset it with `onReset` in this file.";

/** What a feature keeps where the reset between two tests does not find it. */
export function stateProblems(file: string, source: string): string[] {
  if (!file.startsWith('src/features/') || /\.(test|play|bench|hints)\.ts$/.test(file)) return [];
  if (!/^(export )?(let|var) |\bstatic /m.test(source) || /^onReset\(/m.test(source)) return [];
  const found = statementsOf(file, source).flatMap((statement) => {
    if (statement.type === 'VariableDeclaration') return statement.kind === 'const' ? [] : childrenOf(statement);
    if (statement.type !== 'ClassDeclaration') return [];
    const members = childrenOf(statement).flatMap((part) => (part.type === 'ClassBody' ? childrenOf(part) : []));
    return members.filter(
      (each) => each.type === 'PropertyDefinition' && each.static && !each.readonly && !each.declare,
    );
  });
  return found.map(
    (node) => `${file}:${lineOf(source, node)} ${(node.id ?? node.key)?.name} would outlive a test\n  ${ADVICE}`,
  );
}
