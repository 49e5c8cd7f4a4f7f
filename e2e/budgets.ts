/**
 * What a browser may download, in KiB of gzip. docs/loading-and-budgets.md says what each covers and what to do when
 * one is exceeded. Lower a number when the size has fallen; only `sharedChunk` may be raised.
 */
export const budgets = {
  /** Everything requested until the welcome page can be read. */
  firstDownload: { kib: 240 },
  /** The scripts of a returning renter's home screen, with an empty cache. */
  coldHome: { kib: 310, files: 15 },
  /** What `src/app/shared.ts` adds to the home screen's scripts. */
  sharedChunk: { kib: 228 },
  /** Each other `import()`, such as a feature's `screens.ts`, once the shared chunk has loaded. */
  feature: { kib: 60, files: 10 },
};
