/** Stands for whoever uses the device, signed in or not. */
let owner = {};

/** Holds a value until its renter signs out or somebody else signs in. An expired session keeps it, as it does drafts. */
export const perRenter = <Value>(start: () => Value) => {
  const values = new WeakMap<object, Value>();
  return () => {
    const value = values.get(owner) ?? start();
    values.set(owner, value);
    return value;
  };
};

/** An opaque handle, for work that outlives its session: it changes once somebody else uses the app. */
export const currentRenter = perRenter(() => ({}));

/** Forgets what the renter's requests have left in memory. */
export const forgetRequests = () => {
  owner = {};
};
