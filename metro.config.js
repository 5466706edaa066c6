const path = require('node:path');
const {getDefaultConfig} = require('expo/metro-config');

const root = __dirname;
const build = process.env.BUILD ?? 'narvan';
const configuration = require(`./builds/${build}.json`);

/**
 * What differs between builds is reached through names that begin with "build/": the configuration itself, the
 * pictures of the bank that the build serves, and what is started: the app, or the workbench of the browser tests.
 */
const buildFiles = {
  'build/entry': () => path.join(root, process.env.ENTRY || 'src/app/index.ts'),
  'build/configuration': () => path.join(root, 'builds', `${build}.json`),
  'build/customer/': file => path.join(root, 'src/Images/customer', configuration.BANK_ID, file),
};

const config = getDefaultConfig(root);

const resolveRequest = (context, name, platform) => {
  const prefix = Object.keys(buildFiles).find(key => name.startsWith(key));
  if (prefix) return context.resolveRequest(context, buildFiles[prefix](name.slice(prefix.length)), platform);
  return context.resolveRequest(context, name, platform);
};

module.exports = {
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest,
    // The browser reads barcodes with a WebAssembly file.
    assetExts: [...config.resolver.assetExts, 'wasm'],
  },
  transformer: {
    ...config.transformer,
    minifierConfig: {
      ...config.transformer.minifierConfig,
      output: {
        ...config.transformer.minifierConfig.output,
        // Persian letters as they are: written as "\u0627", each would take three times the space.
        ascii_only: false,
        // Puts each module in parentheses. A browser then translates it while it loads, and not when it is first used.
        wrap_func_args: true,
      },
    },
    getTransformOptions: async () => ({transform: {experimentalImportSupport: true, inlineRequires: true}}),
  },
};
