const fs = require('node:fs');
const http = require('node:http');
const path = require('node:path');
const {
  environmentVariableSerializerPlugin,
  serverPreludeSerializerPlugin,
} = require('@expo/metro-config/build/serializer/environmentVariableSerializerPlugin');
const {
  reconcileTransformSerializerPlugin,
} = require('@expo/metro-config/build/serializer/reconcileTransformSerializerPlugin');
const { treeShakeSerializer } = require('@expo/metro-config/build/serializer/treeShakeSerializerPlugin');
const { createSerializerFromSerialProcessors } = require('@expo/metro-config/build/serializer/withExpoSerializers');
const { getDefaultConfig } = require('expo/metro-config');
const { groupChunks } = require('./scripts/groupChunks.cjs');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

/** Browsers show a picture's SVG, phones its PNG: both are side by side in src/assets. */
const preferSvg = (found) => {
  const svg = found.filePaths[0].replace(/(@3x)?\.png$/, '.svg');
  return fs.existsSync(svg) ? { ...found, filePaths: [svg] } : found;
};

config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  return platform === 'web' && found.type === 'assetFiles' ? preferSvg(found) : found;
};

const groupWebChunks = (entry, preModules, graph, options) => {
  const isWebExport = graph.transformOptions.platform === 'web' && !options.dev;
  if (isWebExport) groupChunks(graph.dependencies, __dirname);
  return [entry, preModules, graph, options];
};

// Expo's own steps, then ours. It has no hook between tree shaking, which rewrites the graph, and making the chunks.
config.serializer.customSerializer = createSerializerFromSerialProcessors(
  config,
  [
    serverPreludeSerializerPlugin,
    environmentVariableSerializerPlugin,
    treeShakeSerializer,
    reconcileTransformSerializerPlugin,
    groupWebChunks,
  ],
  null,
);

const relative = (file) => path.relative(__dirname, file).replaceAll('\\', '/');
const urlOf = (filename) => `/${filename.replace(/^\//, '')}`;

// For the size budgets (scripts/app.ts sets the variable): which scripts each `import()` loads, and what is in them.
if (process.env.CHUNKS_FILE) {
  const serialize = config.serializer.customSerializer;

  config.serializer.customSerializer = async (entry, preModules, graph, options) => {
    const bundle = await serialize(entry, preModules, graph, options);
    const sizeOf = (file) => graph.dependencies.get(file)?.output[0].data.code.length ?? 0;
    const chunks = { imports: {}, sources: {} };
    for (const { type, filename, metadata } of (typeof bundle === 'string' ? JSON.parse(bundle) : bundle).artifacts) {
      if (type !== 'js') continue;
      const sources = (metadata.modulePaths ?? []).map((file) => [relative(file), sizeOf(file)]);
      chunks.sources[urlOf(filename)] = Object.fromEntries(sources);
      for (const [file, scripts] of Object.entries(metadata.entryChunks ?? {})) {
        chunks.imports[relative(file)] = scripts.map(urlOf);
      }
    }
    fs.writeFileSync(process.env.CHUNKS_FILE, JSON.stringify(chunks));
    return bundle;
  };
}

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// `npm run dev` starts the sandbox behind Metro, so that app and back end share one address.
const port = process.env.SANDBOX_PORT;
const isSandbox = /^\/(api|content|sandbox)(\/|\?|$)/;

const handOn = (request, response) => {
  const { method, headers, url } = request;
  const onward = http.request({ host: '127.0.0.1', port, method, headers, path: url }, (answer) => {
    response.writeHead(answer.statusCode, answer.headers);
    answer.pipe(response);
  });
  // It restarts after each change to it, and then answers again.
  onward.on('error', () => response.destroy());
  request.pipe(onward);
};

if (port) {
  config.server.enhanceMiddleware = (metro) => (request, response, next) =>
    isSandbox.test(request.url) ? handOn(request, response) : metro(request, response, next);
}

module.exports = config;
