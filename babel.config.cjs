module.exports = (api) => {
  const isTest = api.env('test');
  api.cache.using(() => process.env.NODE_ENV);
  return {
    presets: [['babel-preset-expo', isTest ? { 'react-compiler': false } : {}]],
    // Jest can't load a part late, and hooks behave differently without the compiler.
    plugins: isTest ? ['babel-plugin-react-compiler', 'babel-plugin-dynamic-import-node'] : [],
  };
};
