// The host's build puts its own start-up module here. Nothing of ours relies on it.
export {};
