const fs = require('node:fs');
const http = require('node:http');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Browsers draw the pictures' outlines, phones show their pixels: both stand side by side in src/assets.
config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  const drawing =
    platform === 'web' && found.type === 'assetFiles' && found.filePaths[0].replace(/(@3x)?\.png$/, '.svg');
  return drawing && fs.existsSync(drawing) ? { type: 'assetFiles', filePaths: [drawing] } : found;
};

config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// `npm run dev` starts the sandbox behind Metro, so that app and back end share one address.
const port = process.env.SANDBOX_PORT;
const isSandbox = /^\/(api|content|sandbox)(\/|\?|$)/;

const handOn = (request, response) => {
  const { method, headers, url: path } = request;
  const onward = http.request({ host: '127.0.0.1', port, method, headers, path }, (answer) => {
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
