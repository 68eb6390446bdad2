// Refuses code that reads a slice of a later area or layer. The whole state is one global type, so the linter only sees
// imports. A read counts like an import of the slice's reducer.
import { readFileSync } from 'node:fs';
import { matchesGlob, relative, resolve } from 'node:path';

import type { PropertySignatureDeclaration } from 'typescript/ast';
import { API } from 'typescript/sync';

interface Override {
  readonly files: readonly string[];
  readonly excludeFiles?: readonly string[];
  readonly rules: {
    readonly 'no-restricted-imports'?: readonly [string, { readonly patterns: readonly Record<string, string>[] }];
  };
}
const { overrides } = JSON.parse(readFileSync('.oxlintrc.json', 'utf8')) as { readonly overrides: readonly Override[] };
const isIn = (file: string, globs: readonly string[] = []) => globs.some((glob) => matchesGlob(file, glob));

/** Returns the linter's message for a file that imports another one; undefined if it may. */
function refusal(file: string, imported: string) {
  const rules = overrides
    .filter(({ files, excludeFiles }) => isIn(file, files) && !isIn(file, excludeFiles))
    .flatMap(({ rules: { 'no-restricted-imports': rule } }) => (rule ? [rule[1].patterns] : []));
  // As in the linter, the last rule counts.
  return rules.at(-1)?.find(({ regex = '' }) => new RegExp(regex).test(imported.replace(/^src/, '@')))?.message;
}

const api = new API();
const [project] = api.createSnapshot({ openProjects: ['tsconfig.json'] }).getProjects();
const { checker, languageService } = project!;
const stateFile = resolve('src/core/state.ts');
const state = checker.getSymbolAtPosition(stateFile, readFileSync(stateFile, 'utf8').indexOf('RootState {}'))!;

for (const slice of checker.getPropertiesOfType(checker.getDeclaredTypeOfSymbol(state))) {
  const { name } = slice.declarations![0]!.resolve() as PropertySignatureDeclaration;
  const reducer = relative('.', name.getSourceFile().fileName);
  const found = languageService.getReferencedSymbolsForNode(name, name.getStart());
  for (const reference of found.flatMap(({ references }) => references)) {
    const file = relative('.', reference.path);
    const message = refusal(file, reducer);
    if (!message) continue;
    const node = reference.resolve()!;
    const line = node.getSourceFile().text.slice(0, node.getStart()).split('\n').length;
    console.error(`${file}:${line} reads "${slice.name}", the state of ${reducer}. ${message}`);
    process.exitCode = 1;
  }
}
if (process.exitCode) console.error('Pass the value as a parameter, or let its hub provide it: src/core/provided.ts.');
api.close();
