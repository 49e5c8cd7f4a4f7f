import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseSync, traverse } from '@babel/core';
import type { NodePath, types } from '@babel/core';

/** Stands for a segment that is only known at run time. */
export const ANY = '*';

/** Their first argument is a path of the back end, or a fragment to compare with. */
const OTHER_CALLS = new Set(['get', 'post', 'postRead', 'put', 'patch', 'del', 'startsWith', 'endsWith', 'includes']);
const SKIPPED_FILES = /(\.test\.tsx?|[\\/]api\.ts|[\\/]\w+Api\.ts)$|[\\/](testing|development)[\\/]/;
const ROUTE_TABLES = /routes\.ts$/i;
const UNITS = /^\/(day|week|month|mo|year)\b(?![/-])/;
const OPT_OUT = 'not a route';

const nameOf = (node: types.Node): string | undefined => {
  if (node.type === 'MemberExpression') return nameOf(node.property);
  return node.type === 'Identifier' ? node.name : undefined;
};

const isOtherArgument = (literal: NodePath) =>
  literal.find(
    ({ parent, key, listKey }) =>
      parent.type === 'CallExpression' &&
      listKey === 'arguments' &&
      key === 0 &&
      OTHER_CALLS.has(nameOf(parent.callee) ?? ''),
  ) !== null;

const isRoutePattern = (literal: NodePath) => {
  const property = literal.findParent((parent) => parent.isObjectProperty())?.node;
  return property?.type === 'ObjectProperty' && nameOf(property.key) === 'path';
};

/** Drops the query, also one appended as `/login${query}`, and replaces each variable or open segment with `ANY`. */
const normalise = (text: string) =>
  text
    .replace(/[?#].*/s, '')
    .replace(/(?<=[\w*])\*+$/, '')
    .replace(/\/$/, `/${ANY}`)
    .split('/')
    .map((segment) => (segment.includes(ANY) || segment.startsWith(':') ? ANY : segment))
    .join('/');

/** The in-app paths in a source file: every literal that starts like one and isn't known to be something else. */
export const linksIn = (code: string, filename: string) => {
  const links: { path: string; place: string }[] = [];
  if (!/['"`]\/[a-z]/.test(code)) return links;
  const lines = code.split('\n');
  const collect = (literal: NodePath, text: string) => {
    const line = literal.node.loc?.start.line ?? 1;
    if (!/^\/[a-z]\S*$/.test(text) || UNITS.test(text) || lines[line - 1].includes(OPT_OUT)) return;
    if (isOtherArgument(literal) || (ROUTE_TABLES.test(filename) && isRoutePattern(literal))) return;
    links.push({ path: normalise(text), place: `${filename}:${line}` });
  };
  const ast = parseSync(code, {
    configFile: false,
    babelrc: false,
    parserOpts: { plugins: filename.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
  });
  if (!ast) throw new Error(`Could not parse ${filename}`);
  traverse(ast, {
    StringLiteral: (literal) => collect(literal, literal.node.value),
    TemplateLiteral: (literal) => collect(literal, literal.node.quasis.map(({ value }) => value.raw).join(ANY)),
  });
  return links;
};

export const findLinks = (folder: string) =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((name) => join(folder, name))
    .filter((file) => /\.tsx?$/.test(file) && !SKIPPED_FILES.test(file))
    .flatMap((file) => linksIn(readFileSync(file, 'utf8'), file));
