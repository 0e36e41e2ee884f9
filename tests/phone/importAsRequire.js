/** Jest cannot run `import()`, which the bundler turns into a late `require` on phones. */
module.exports = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      const [name] = call.node.arguments;
      call.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${name}))`);
    },
  },
});
