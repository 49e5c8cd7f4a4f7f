// The project's own oxlint rules. Each has planted faults in rules.test.ts.
import { layers } from './layerRules.ts';
import { encodedPaths } from './requestRules.ts';

type Handler = { type: string; body?: { type: string; body?: unknown[] } };
type Call = { callee: { property?: { name?: string } }; arguments: Handler[] };
type Context = {
  sourceCode: { getCommentsInside: (node: Handler) => unknown[] };
  report: (problem: { node: Handler; message: string }) => void;
};

const isEmpty = ({ body }: Handler) => body?.type === 'BlockStatement' && body.body?.length === 0;

/** A rejection handler may be empty only with a comment that says why. */
const noEmptyRejectionHandler = {
  create: (context: Context) => ({
    CallExpression: ({ callee, arguments: [first, second] }: Call) => {
      const method = callee.property?.name;
      const handler = method === 'catch' ? first : method === 'then' && second;
      if (!handler || !isEmpty(handler) || context.sourceCode.getCommentsInside(handler).length) return;
      context.report({ node: handler, message: 'This hides bugs: use reportUnexpected from @/core/api/failures.' });
    },
  }),
};

export default {
  meta: { name: 'dovrel' },
  rules: { layers, 'encoded-paths': encodedPaths, 'no-empty-rejection-handler': noEmptyRejectionHandler },
};
