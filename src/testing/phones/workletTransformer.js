const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const babelJest = require('babel-jest').default;

// On phones a worklet runs from its source text and closure only, and an error in it crashes the app. Both can be checked
// in the compiled code.

/** Numbers may be joined with these units: phones accept "9.8e-7deg", but refuse a colour with such a number. */
const units = ['deg', '%'];

const faults = {
  'makes a text out of a number': (code) =>
    [...code.matchAll(/"([^"]*)"(?=\+)|\+"([^"]*)"/g)].some(
      ([, left, right]) => !units.includes(left ?? right),
    ),
  'needs a constant for a parameter that is left out': (code) => {
    const [, parameters = '', closure = ''] =
      /^function \w*\((.*?)\)\{const\{([\w$,]+)\}=this\.__closure/.exec(code) ?? [];
    return closure.split(',').some((name) => name && new RegExp(`=[^,]*\\b${name}\\b`).test(parameters));
  },
};

const faultsIn = (compiled) =>
  [...compiled.matchAll(/_init_data\s*=\s*\{\s*code:\s*("(?:[^"\\]|\\.)*")/g)].flatMap(([, text]) => {
    const code = JSON.parse(text);
    return Object.keys(faults)
      .filter((fault) => faults[fault](code))
      .map((fault) => `A worklet ${fault}: ${code}`);
  });

/** Compiles like the preset, and fails for worklets of the app that would crash on a phone. */
exports.createTransformer = (options) => {
  const compiler = babelJest.createTransformer(options);
  return {
    ...compiler,
    getCacheKey: (...given) =>
      createHash('sha1')
        .update(compiler.getCacheKey(...given))
        .update(readFileSync(__filename))
        .digest('hex'),
    process: (source, path, ...rest) => {
      const compiled = compiler.process(source, path, ...rest);
      const found = path.includes('node_modules') ? [] : faultsIn(compiled.code);
      if (found.length) throw new Error(`${path}\n${found.join('\n')}`);
      return compiled;
    },
  };
};
