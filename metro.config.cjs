const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const { BRAND = 'ru', ENVIRONMENT = 'sandbox', APP = 'src/app/main' } = process.env;
const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm');

// Chosen at build time, so the other brand's settings, texts and pictures stay out of the bundle.
const chosen = {
  '#settings': `src/environments/${BRAND}/${ENVIRONMENT}`,
  '#texts': `src/core/texts/${BRAND}/index`,
  '#icons': `src/theme/icons/${BRAND}/index`,
  '#images': `src/theme/images/${BRAND}/index`,
  '#fonts': `src/theme/fonts/${BRAND}`,
  '#app': APP,
};
const inner = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, name, platform) => {
  const target = chosen[name];
  return (inner ?? context.resolveRequest)(context, target ? path.join(__dirname, target) : name, platform);
};

// A module loads when it is first used, so an index file costs only what is taken from it.
config.transformer.getTransformOptions = () => Promise.resolve({ transform: { inlineRequires: true } });

module.exports = config;
