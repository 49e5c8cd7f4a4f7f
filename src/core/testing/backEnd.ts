type Call = { method: string; path: string; body: unknown; headers: Record<string, string>; answer: Answer };
type Answer = (status: number, reply?: unknown) => Promise<void>;

/** Flushes pending promises. */
export const settle = async () => {
  for (let turn = 0; turn < 20; turn += 1) await Promise.resolve();
};

/** A successful response body. */
export const ok = (data: unknown) => ({ success: true, data, error: null });

/** A fake back end that records requests and lets the test respond to each. */
export const fakeBackEnd = () => {
  const calls: Call[] = [];
  globalThis.fetch = jest.fn(
    (url: string, { method, body, headers }: RequestInit) =>
      new Promise<Response>((resolve, reject) => {
        const answer: Answer = async (status, reply) => {
          const text = typeof reply === 'string' ? reply : JSON.stringify(reply);
          if (status) resolve({ status, ok: status < 300, text: async () => text } as Response);
          else reject(new TypeError('Network request failed'));
          await settle();
        };
        const path = url.replace(/^.*?\/api/, '');
        const sent = typeof body === 'string' ? (JSON.parse(body) as unknown) : undefined;
        calls.push({ method: method ?? 'GET', path, body: sent, headers: headers as Record<string, string>, answer });
      }),
  ) as typeof fetch;
  return calls;
};
