// Phones keep things by themselves.
// oxlint-disable-next-line unicorn/require-module-specifiers
export {};
