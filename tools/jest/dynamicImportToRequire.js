/** Babel plugin that rewrites `import()` to a promise of `require()`: jest runs CommonJS, without dynamic imports. */
module.exports = ({template}) => {
  const promisedRequire = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport())
          path.replaceWith(promisedRequire({SOURCE: path.node.arguments[0]}));
      },
    },
  };
};
