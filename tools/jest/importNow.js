/** Tests run as plain scripts, which cannot fetch code later: `import()` becomes a promise of what is required. */
module.exports = ({template}) => {
  const now = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) path.replaceWith(now({SOURCE: path.node.arguments[0]}));
      },
    },
  };
};
