/** Both take up to a minute the first time, and are there at once from then on. */
export const buildBundles = async (address: string) => {
  for (const entry of ['app', 'page']) {
    const bundle = `${address}/preview/browser/${entry}.bundle?platform=web&dev=true&lazy=false&resolver.os=android`;
    const answer = await fetch(bundle);
    if (!answer.ok) throw new Error(`The preview’s bundle can't be built:\n${await answer.text()}`);
    await answer.arrayBuffer();
  }
};
