// Browsers have strong random bytes already.
