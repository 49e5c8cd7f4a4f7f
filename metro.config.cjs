const fs = require('node:fs');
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

module.exports = config;
