const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const babelJest = require('babel-jest').default;

// Phones run a worklet from its text and closure alone, and an error in it ends the app. The compiler tells both.

/** With these a number may come as "9.8e-7"; a colour with such a part is refused. */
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

/** Compiles like the preset, and refuses worklets of ours that would end the app on a phone. */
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
