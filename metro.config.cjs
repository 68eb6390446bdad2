const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const { BRAND = 'ru', ENVIRONMENT = 'sandbox', APP = 'src/app/main' } = process.env;
const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push('wasm');

// Resolved at build time, so that the bundle contains one brand's settings, texts and pictures only.
const chosen = {
  '#settings': `src/environments/${BRAND}/${ENVIRONMENT}`,
  '#texts': `src/core/texts/${BRAND}/index`,
  '#icons': `src/theme/icons/${BRAND}/index`,
  '#images': `src/theme/images/${BRAND}/index`,
  '#fonts': `src/theme/fonts/${BRAND}`,
  '#app': APP,
};
const largeText = path.join(__dirname, 'e2e/largeText');
const inner = config.resolver.resolveRequest;
config.resolver.resolveRequest = (context, name, platform) => {
  const target = chosen[name];
  const found = (inner ?? context.resolveRequest)(context, target ? path.join(__dirname, target) : name, platform);
  const component = /react-native-web\/dist\/exports\/(Text|TextInput)\/index\.js$/.exec(found.filePath)?.[1];
  return process.env.LARGE_TEXT && component && path.dirname(context.originModulePath) !== largeText
    ? { type: 'sourceFile', filePath: path.join(largeText, `${component}.js`) }
    : found;
};

// Modules are evaluated on first use, so importing from an index only loads what is used.
config.transformer.getTransformOptions = () => Promise.resolve({ transform: { inlineRequires: true } });

module.exports = config;
