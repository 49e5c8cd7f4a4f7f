/** @jest-environment node */
// Plants faults in a copy of the project's configuration, so that a rule that stops matching is noticed.
import { spawnSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';

const root = dirname(__dirname);
/**
 * A folder of its own keeps the planted faults out of the real `src`.
 */
const project = mkdtempSync(join(tmpdir(), 'dovrel-rules-'));
afterAll(() => rmSync(project, { recursive: true }));

const write = (file: string, code: string) => {
  mkdirSync(dirname(join(project, file)), { recursive: true });
  writeFileSync(join(project, file), `${code}\n`);
};

/**
 * The tool's script comes from the real project, but it runs in the copy, so relative file names
 * are looked up there. A failing exit status doesn't throw: each test judges the result itself.
 */
const run = (script: string, ...args: string[]) =>
  spawnSync(process.execPath, [join(root, script), ...args], { cwd: project, encoding: 'utf8' });

/**
 * These must match the codes in oxlint's output: the plugin's name, then the rule in parentheses.
 * "dovrel" is the `meta.name` in lintPlugin.ts.
 */
const LAYERS = 'dovrel(layers)';
const PATHS = 'dovrel(encoded-paths)';
const IMPORTS = 'eslint(no-restricted-imports)';
const BUILT_INS = 'eslint(no-restricted-properties)';

/** A folder of `src`, the code of a file in it, and the rule that refuses it, if any. */
const cases: [string, string, string?][] = [
  ['assets', "import '@/platform/os';", LAYERS],
  ['platform', "import '@/core/api/http';", LAYERS],
  ['core/api', "export * from '@/state/shared/session/api';", LAYERS],
  ['core/api', "import '../../ui/Text';", LAYERS],
  ['state', "export type { A } from '@/ui/forms/rows/Section';", LAYERS],
  ['ui', "void import('@/features/a/shared/Card');", LAYERS],
  ['ui', "import '../core/store';", LAYERS],
  ['ui', "import '../../sandbox/api';", LAYERS],
  ['ui/forms', "import '../Text';\nimport '@/core/api/http';"],
  ['features/a', "require('@/app/parts/x');", LAYERS],
  ['features/a', "import '@/features/b/parts/deep/Card';", LAYERS],
  ['features/a', "import '@/features/b/shared/../texts';", LAYERS],
  ['features/a', "void import('@/features/b/texts');", LAYERS],
  ['features/a/parts', "import '../../b/shared/Card';", LAYERS],
  ['features/a/parts', "import '../texts';\nimport '@/features/b/shared/Card';"],
  ['features/b', "void import('@/features/a/shared/Overlay');"],
  ['features/x', "import '@/features/y/shared/Card';", LAYERS],
  ['features/y', "export * from '@/features/z/shared/Card';", LAYERS],
  ['features/z', "import '@/features/x/shared/Card';", LAYERS],
  ['app', "import '@/features/a/routes';"],
  ['features/a', "export { Modal } from 'react-native';", IMPORTS],
  ['core', "export { createContext } from 'react';", IMPORTS],
  ['core', "export const sorted = ['b', 'a'].toSorted();", BUILT_INS],
  ['core', 'export const groups = Object.groupBy([1], String);', BUILT_INS],
  ['core', 'export const deferred = Promise.withResolvers();', BUILT_INS],
  ['core', 'export const rules = new Intl.PluralRules();', BUILT_INS],
  ['core', 'Promise.resolve().catch(() => {});', 'dovrel(no-empty-rejection-handler)'],
  ['state', "import { get } from '@/core/api/http';\nexport const one = (id: string) => get(`/rent/${id}`);", PATHS],
  ['state', "import { get } from '@/core/api/http';\nexport const one = (id: string) => get('/rent?id=' + id);", PATHS],
  ['core', 'Promise.resolve();', 'typescript(no-floating-promises)'],
  [
    'core',
    "import { useEffect } from 'react';\nexport const useLog = (id: string) => useEffect(() => console.info(id), []);",
    'react-hooks(exhaustive-deps)',
  ],
];

beforeAll(() => {
  for (const file of [
    '.oxlintrc.json',
    'package.json',
    'tsconfig.json',
    'scripts/lintPlugin.ts',
    'scripts/layerRules.ts',
    'scripts/requestRules.ts',
  ]) {
    // layerRules.ts finds `src` relative to its own folder, so this copy reads the planted
    // features instead of the real ones.
    cpSync(join(root, file), join(project, file));
  }
  // Windows needs no special rights for a junction; other systems ignore the type.
  symlinkSync(join(root, 'node_modules'), join(project, 'node_modules'), 'junction');
});

test('lint refuses each planted fault, and nothing else', () => {
  // The index keeps cases of one folder apart: the first becomes src/assets/case0.ts.
  const files = cases.map(([folder], index) => `src/${folder}/case${index}.ts`);
  // Every file must exist before lint runs, because the cycle rule reads imports from disk. The x
  // case is refused only because y imports z and z imports x.
  cases.forEach(([, code], index) => write(files[index], code));
  // The exit status is ignored, since planted faults are expected to fail the lint.
  const { stdout } = run('node_modules/oxlint/bin/oxlint', '--format=json', ...files);
  const { diagnostics }: { diagnostics: { filename: string; code: string }[] } = JSON.parse(stdout);

  const rulesOf = (file: string) => diagnostics.filter(({ filename }) => filename === file).map(({ code }) => code);
  // Rebuilds each row from what lint found. A clean case keeps two elements, a missed fault loses
  // its third, and an unexpected report adds one, so a single comparison catches both kinds of
  // mistake.
  const found = cases.map(([folder, code], index) => [folder, code, ...rulesOf(files[index])]);
  expect(found).toEqual(cases);
});

test('the types refuse built-ins newer than ES2024', () => {
  const uses = [
    'new Set().union(new Set())',
    'new Map().keys().map(String)',
    'Array.fromAsync([])',
    'Promise.try(Date)',
  ];
  // With one use per line, each should give one error, and so one output line that starts with
  // this file's name.
  write('src/core/newer.ts', uses.map((use) => `void ${use};`).join('\n'));
  const { stdout } = run('node_modules/typescript/bin/tsc');
  // Counts errors in this file only, since the cases written by the test above stay in the same
  // folder. Without a match the result is null, which fails too.
  expect(stdout.match(/^src\/core\/newer\.ts/gm)).toHaveLength(uses.length);
});

test('a component that the React Compiler skips fails its check', () => {
  // The two components differ only in `testID`: a plain value here, a tagged template in the next,
  // which is what makes the compiler skip it.
  write('Compiled.tsx', 'export const Card = ({ id }: { id: string }) => <View testID={id} />;');
  write('Skipped.tsx', 'export const Card = ({ id }: { id: string }) => <View testID={tag`card-${id}`} />;');
  const { status, stderr } = run('scripts/compiler.ts', 'Compiled.tsx', 'Skipped.tsx');
  expect(status).toBe(1);
  expect(stderr).toContain('Skipped.tsx:1');
  // Checking both in one run shows that the failure comes from the skipped component, not from a
  // check that refuses everything.
  expect(stderr).not.toContain('Compiled.tsx');
});
