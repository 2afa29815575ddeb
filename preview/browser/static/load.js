// The bundler answers a failed build with JSON, which no script tag shows: the reason is fetched and written out.
const { entry } = document.currentScript.dataset;
const os = new URLSearchParams(location.search).get('os') === 'iOS' ? 'ios' : 'android';
const script = document.createElement('script');
script.src = `/preview/browser/${entry}.bundle?platform=web&dev=true&lazy=false&resolver.os=${os}`;
const tell = message => {
  const text = document.createElement('pre');
  text.className = 'buildError';
  // biome-ignore lint/suspicious/noControlCharactersInRegex: the bundler colours its messages for a terminal
  text.textContent = message.replace(/\u001b\[\d+m/g, '');
  document.body.replaceChildren(text);
};
script.onerror = async () => {
  const answer = await fetch(script.src);
  const { message } = await answer.json().catch(() => ({ message: answer.statusText }));
  tell(message);
};
// A bundle that fails while it starts would otherwise seem to be built for ever.
addEventListener('error', ({ message }) => {
  if (document.querySelector('.building')) tell(message);
});
document.body.append(script);
