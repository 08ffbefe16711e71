module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: [
    ...(api.env('test') ? ['./scripts/jest/importAsRequire'] : []),
    ...(api.env('production') ? ['./scripts/build/importFromKitFiles'] : []),
  ],
});
