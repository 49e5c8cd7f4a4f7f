// The lint rule for a request's path: an id that isn't encoded can change which request is made.

type Node = {
  type: string;
  value?: unknown;
  operator?: string;
  source?: Node;
  left?: Node;
  right?: Node;
  quasis?: { tail: boolean; value: { raw: string } }[];
};
type Context = {
  report: (problem: { node: Node; message: string }) => void;
};

/** What follows one of these in a URL is an id or a query value. */
const BEFORE_VALUE = /(\/|[?&][^=\s]+=)$/;

const endsBeforeValue = (node?: Node): boolean =>
  node?.type === 'BinaryExpression'
    ? endsBeforeValue(node.right)
    : typeof node?.value === 'string' && BEFORE_VALUE.test(node.value);

/** In a file that makes requests, no value is pasted into a path. */
const create = (context: Context) => {
  let makesRequests = false;
  const report = (node: Node) => {
    const message = "Encode values in a request's path: path('/savings/:id', { id }), or get(path, query).";
    if (makesRequests) context.report({ node, message });
  };
  return {
    ImportDeclaration: ({ source }: Node) => {
      makesRequests ||= String(source?.value).endsWith('/http');
    },
    TemplateLiteral: (node: Node) => {
      if (node.quasis?.some(({ tail, value }) => !tail && BEFORE_VALUE.test(value.raw))) report(node);
    },
    BinaryExpression: (node: Node) => {
      if (node.operator === '+' && node.right?.type !== 'Literal' && endsBeforeValue(node.left)) report(node);
    },
  };
};

export const encodedPaths = { create };
