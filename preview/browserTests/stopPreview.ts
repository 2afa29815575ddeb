/** The whole process group: the bundler has workers of its own. */
export default async () => {
  const id = globalThis.previewProcess?.pid;
  if (id) process.kill(-id);
};
