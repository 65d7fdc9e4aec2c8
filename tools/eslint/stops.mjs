/** Whoever ignores the `Stop` that a call answers can never end what has begun. `void` means it. */
export const stopsRule = {
  meta: {
    type: 'problem',
    schema: [],
    messages: { endless: 'This never ends: add its `Stop` to a `lifetime`.' },
  },
  create(context) {
    const { getTypeAtLocation } = context.sourceCode.parserServices;
    return {
      'ExpressionStatement > CallExpression'(node) {
        const type = getTypeAtLocation(node);
        if (type.aliasSymbol?.name === 'Stop') context.report({ node, messageId: 'endless' });
      },
    };
  },
};
