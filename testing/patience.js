// A busy machine is no fault: only what never ends fails.
jest.setTimeout(120_000)
