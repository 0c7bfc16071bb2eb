const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const babelJest = require('babel-jest').default;

// On phones an animation's functions (worklets) run in a thread of their own, where an error crashes the app. They get only
// their source text and closure, so this transformer looks for known errors in the compiled code.

/** These units may follow a number: phones accept "9.8e-7deg", but no colour with such a number. */
const units = ['deg', '%'];

const checks = {
  'joins a text and a number': (code) =>
    [...code.matchAll(/"([^"]*)"(?=\+)|\+"([^"]*)"/g)].some(
      ([, left, right]) => !units.includes(left ?? right),
    ),
  'has a constant of its closure as the default value of a parameter': (code) => {
    const [, parameters = '', closure = ''] =
      /^function \w*\((.*?)\)\{const\{([\w$,]+)\}=this\.__closure/.exec(code) ?? [];
    return closure.split(',').some((name) => name && new RegExp(`=[^,]*\\b${name}\\b`).test(parameters));
  },
};

const findErrors = (compiled) =>
  [...compiled.matchAll(/_init_data\s*=\s*\{\s*code:\s*("(?:[^"\\]|\\.)*")/g)].flatMap(([, text]) => {
    const code = JSON.parse(text);
    return Object.keys(checks)
      .filter((check) => checks[check](code))
      .map((check) => `A worklet ${check}: ${code}`);
  });

/** Compiles like the preset, but fails if one of the app's worklets would crash on a phone. */
exports.createTransformer = (options) => {
  const compiler = babelJest.createTransformer(options);
  return {
    ...compiler,
    getCacheKey: (...args) =>
      createHash('sha1')
        .update(compiler.getCacheKey(...args))
        .update(readFileSync(__filename))
        .digest('hex'),
    process: (source, path, ...rest) => {
      const compiled = compiler.process(source, path, ...rest);
      const found = path.includes('node_modules') ? [] : findErrors(compiled.code);
      if (found.length) throw new Error(`${path}\n${found.join('\n')}`);
      return compiled;
    },
  };
};
