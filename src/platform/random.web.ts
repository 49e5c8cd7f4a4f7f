// Browsers have strong random bytes already.
// oxlint-disable-next-line unicorn/require-module-specifiers
export {};
