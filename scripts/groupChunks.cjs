// Expo makes a file for each set of `import()`s that use a module, so thirty features would make hundreds of small
// files. Modules that import each other always share a file: this links those that should load together in a ring.
// The links are only entries in the dependency graph. No module runs because of them.
const path = require('node:path');

const START = 'src/app/index.ts';
const SIGNED_IN = 'src/app/signedIn.ts';
const SHARED = 'src/app/shared.ts';
/** It uses nearly everything, but is not in a build for renters. */
const GALLERY = 'src/app/development/DevelopmentPage.tsx';

/** The pages that open without the shared chunk, so must not wait for it. */
const EARLY_PAGES = {
  welcome: /\/Welcome\.tsx$/,
  signIn: /\/auth\/screens\.ts$/,
  // Apart from the other tabs, which use much more: most visits open these.
  leasecard: /\/(leasecard\/tabScreens|home\/dialogs)\.ts$/,
  tabs: /\/tabScreens\.ts$/,
  public: /\/(publicScreens\.ts|app\/screens\.ts|DeleteComplete\.tsx)$/,
};

const isLazy = (dependency) => Boolean(dependency.data.data.asyncType);
const dependenciesOf = (module) => [...module.dependencies.values()].filter(({ absolutePath }) => absolutePath);

/** A file and all that it imports, without following `import()`. */
const closureOf = (modules, file) => {
  const files = new Set([file]);
  for (const each of files) {
    for (const dependency of dependenciesOf(modules.get(each))) {
      if (!isLazy(dependency)) files.add(dependency.absolutePath);
    }
  }
  return files;
};

const link = (module, absolutePath) => {
  const key = `chunk:${absolutePath}`;
  module.dependencies.set(key, { absolutePath, data: { name: key, data: { key, asyncType: null, locs: [] } } });
};

/** For each module that the home screen doesn't load: the `import()`s that need it, as paths from `root`. */
const findUsers = (modules, root) => {
  const loaded = new Set([START, SIGNED_IN].flatMap((file) => [...closureOf(modules, path.join(root, file))]));
  const lazy = [...modules.values()].flatMap(dependenciesOf).filter(isLazy);
  const users = new Map();
  for (const entry of new Set(lazy.map(({ absolutePath }) => absolutePath))) {
    const name = path.relative(root, entry).replaceAll('\\', '/');
    if (name === GALLERY || !modules.has(entry)) continue;
    for (const file of closureOf(modules, entry)) {
      if (!loaded.has(file)) users.set(file, [...(users.get(file) ?? []), name]);
    }
  }
  return users;
};

const kindOf = (entry) => Object.keys(EARLY_PAGES).find((kind) => EARLY_PAGES[kind].test(entry));

/** The name of the file for a module with these users, and whether the shared chunk loads it. */
const groupOf = (entries) => {
  const kinds = Object.keys(EARLY_PAGES).filter((kind) => entries.some((entry) => kindOf(entry) === kind));
  const isForFeatures = entries.some((entry) => !kindOf(entry));
  // A file for each pair of features keeps a sixth out of the shared chunk. For triples there would be too many.
  if (!kinds.length && entries.length === 2) return { name: entries.join(), isShared: false };
  return { name: kinds.join(), isShared: isForFeatures };
};

/** What only one `import()` needs stays in its file, wherever the source is. All else is grouped. */
const groupChunks = (modules, root) => {
  const groups = new Map();
  for (const [file, entries] of findUsers(modules, root)) {
    if (entries.length < 2) continue;
    const { name, isShared } = groupOf(entries);
    const group = groups.get(name) ?? { files: [], isShared };
    group.files.push(file);
    group.isShared ||= isShared;
    groups.set(name, group);
  }
  for (const { files, isShared } of groups.values()) {
    // Sorted, so that the same sources give the same files.
    const ring = files.toSorted();
    ring.forEach((file, index) => link(modules.get(file), ring.at(index - 1)));
    if (isShared) link(modules.get(path.join(root, SHARED)), ring[0]);
  }
};

module.exports = { groupChunks };
