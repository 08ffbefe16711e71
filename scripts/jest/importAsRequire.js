/** Jest runs scripts that can't load modules later, so `import()` loads them at once there. */
module.exports = ({template}) => ({
  visitor: {
    Import({parentPath}) {
      parentPath.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${parentPath.node.arguments[0]}))`,
      );
    },
  },
});
