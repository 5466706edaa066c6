module.exports = api => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // The bundler splits the app at `import()`; jest knows only modules that are there at once.
    env: {test: {plugins: ['@babel/plugin-transform-dynamic-import']}},
  };
};
