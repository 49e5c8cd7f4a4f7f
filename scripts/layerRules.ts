// The lint rule for imports in `src`. It resolves each path, so a relative one can't slip past a pattern.
import { globSync, readFileSync } from 'node:fs';
import { join, posix, relative } from 'node:path';

/** From the bottom up: a layer imports only from itself and from those before it. */
const LAYERS = ['assets', 'platform', 'core', 'state', 'ui', 'features', 'app'];

const TEST_CODE = /\.test\.tsx?$|\/testing\//;

/** Where a path below `src` belongs. Its `unit` is the feature, or outside of features the layer. */
const locate = (path: string) => {
  const [layer, feature, folder] = path.split('/');
  const isFeature = layer === 'features';
  return { layer, isFeature, feature, unit: isFeature ? `features/${feature}` : layer, isShared: folder === 'shared' };
};

const findViolation = (file: string, specifier: string) => {
  const isRelative = specifier.startsWith('.');
  if (!isRelative && !specifier.startsWith('@/')) return undefined;
  const from = locate(file);
  const to = locate(posix.join(isRelative ? posix.dirname(file) : '', specifier.replace(/^@\//, '')));
  if (to.unit === from.unit) return undefined;
  const isOutside = !LAYERS.includes(to.layer);
  // Tests may use the sandbox, the tools and any layer's test helpers.
  if (TEST_CODE.test(file) && (isOutside || TEST_CODE.test(specifier))) return undefined;
  if (isOutside) return 'The app imports only from the layers of src.';
  if (LAYERS.indexOf(to.layer) > LAYERS.indexOf(from.layer)) {
    return `${from.layer} must not import from ${to.layer}. The layers, from the bottom up: ${LAYERS.join(', ')}.`;
  }
  if (from.isFeature && to.isFeature && !to.isShared) return `Other features may import only ${to.unit}/shared.`;
  return isRelative ? `A relative path must not leave ${from.unit}: start it with "@/".` : undefined;
};

const STATIC_FEATURE_IMPORT = /(?:\bfrom|^import) '@\/features\/([^/']+)/gm;

/** For each feature, the features that it imports. `import()` doesn't count: it ties no chunks together. */
const readFeatureGraph = (src: string) => {
  const graph = new Map<string, Set<string>>();
  for (const file of globSync('features/*/**/*.{ts,tsx}', { cwd: src })) {
    if (TEST_CODE.test(file)) continue;
    const feature = file.split(/[\\/]/)[1];
    const imported = graph.get(feature) ?? new Set();
    for (const [, name] of readFileSync(join(src, file), 'utf8').matchAll(STATIC_FEATURE_IMPORT)) imported.add(name);
    graph.set(feature, imported);
  }
  return graph;
};

// An editor keeps the plugin loaded while files change.
const GRAPH_MAX_AGE_MS = 5000;
let cache: { graph: Map<string, Set<string>>; readAt: number } | undefined;

/** The shortest chain of imports from one feature to another, if there is one. */
const findChain = (src: string, start: string, end: string) => {
  if (!cache || Date.now() - cache.readAt > GRAPH_MAX_AGE_MS)
    cache = { graph: readFeatureGraph(src), readAt: Date.now() };
  const chains = new Map([[start, [start]]]);
  for (const [feature, chain] of chains) {
    for (const next of cache.graph.get(feature) ?? []) if (!chains.has(next)) chains.set(next, [...chain, next]);
  }
  return chains.get(end);
};

const findCycle = (src: string, file: string, specifier: string) => {
  if (!specifier.startsWith('@/') || TEST_CODE.test(file)) return undefined;
  const from = locate(file);
  const to = locate(specifier.slice(2));
  if (!from.isFeature || !to.isFeature || from.unit === to.unit) return undefined;
  const chain = findChain(src, to.feature, from.feature);
  return chain && `Features import each other: ${[from.feature, ...chain].join(' -> ')}. Move what they share out.`;
};

type Node = { value?: unknown; name?: string; source?: Node | null; callee?: Node; arguments?: Node[] };
type Context = { filename: string; report: (problem: { node: Node; message: string }) => void };

const create = (context: Context) => {
  const src = join(import.meta.dirname, '../src');
  const file = relative(src, context.filename).replaceAll('\\', '/');
  const check = (node: Node | null | undefined, isStatic: boolean) => {
    if (typeof node?.value !== 'string') return;
    const message = findViolation(file, node.value) ?? (isStatic ? findCycle(src, file, node.value) : undefined);
    if (message) context.report({ node, message });
  };
  const checkStatic = ({ source }: Node) => check(source, true);
  const checkLazy = ({ source }: Node) => check(source, false);
  return {
    ImportDeclaration: checkStatic,
    ExportNamedDeclaration: checkStatic,
    ExportAllDeclaration: checkStatic,
    ImportExpression: checkLazy,
    TSImportType: checkLazy,
    CallExpression: (node: Node) => {
      if (node.callee?.name === 'require') check(node.arguments?.[0], false);
    },
  };
};

export const layers = { create };
