// Without React's compiler: methods of `api` (`src/graphql/api.ts`) are hooks whose names it wouldn't recognise.
module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'] };
};
