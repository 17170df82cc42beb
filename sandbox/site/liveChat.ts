/*
 * Serves a chat page and keeps its written lines in memory. Opening the widget finds or starts a
 * conversation and draws its earlier lines; the page then posts each new line under that
 * conversation's id. Lines live as long as the map made by liveChat.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { escaped, plainPage } from './plainPage';

/** A stand-in for the live chat: nobody answers, but it keeps what was written. */
export function liveChat(): Hono {
  /** What was said, by the value that lets a visitor return to it. */
  const conversations = new Map<string, string[]>();
  return new Hono()
    .get('/widget', (c) => {
      const { website_token: websiteToken, cw_conversation: asked = '' } = c.req.query();
      if (!websiteToken) return c.text('No website token', 404);
      // Only an id already in the map is taken up again; an unknown or absent one gets a fresh
      // random id. The id written into the page's script is thus never text made up by the
      // request.
      const conversation = conversations.has(asked) ? asked : randomUUID();
      const lines = conversations.get(conversation) ?? [];
      // The array itself is stored, so lines posted later reach it. For a known conversation this
      // puts back the same array.
      conversations.set(conversation, lines);
      // Visitors wrote these lines, and page inserts them as HTML, so they are escaped here.
      const said = lines.map((line) => `<p data-said>${escaped(line)}</p>`).join('');
      return c.html(plainPage({ title: 'Live chat', body: page(conversation, said) }));
    })
    .post('/widget/:conversation', async (c) => {
      // For an unknown conversation the optional call skips the push and does not even read the
      // body; the answer is 204 all the same.
      conversations.get(c.req.param('conversation'))?.push(await c.req.text());
      return c.body(null, 204);
    });
}

/**
 * Expects said as finished HTML. The script listens before it reports loaded, so an answer to that
 * report is not missed. The authToken it reports is the conversation id, which reopens the chat
 * when sent as cw_conversation.
 */
const page = (conversation: string, said: string) => `
<p id="visitor">Hello!</p>
<div id="said">${said}</div>
<form style="display: flex; gap: 8px">
  <input aria-label="Message" style="flex: 1; min-width: 0; height: 44px; box-sizing: border-box; padding: 0 12px; font-size: 16px">
  <button style="width: 96px">Send</button>
</form>
<button id="close">Close chat</button>
<script>
(function () {
  var PREFIX = 'chatwoot-widget:';
  var client = window.ReactNativeWebView || { postMessage: function (text) { parent.postMessage(text, '*'); } };
  function tell(message) { client.postMessage(PREFIX + JSON.stringify(message)); }
  window.addEventListener('message', function (event) {
    if (typeof event.data !== 'string' || event.data.indexOf(PREFIX) !== 0) return;
    var message = JSON.parse(event.data.slice(PREFIX.length));
    if (message.event === 'set-user') {
      document.getElementById('visitor').textContent = 'Hello ' + (message.user.name || message.identifier) + '!';
    }
    if (message.event === 'set-color-scheme') document.documentElement.className = message.darkMode;
  });
  document.getElementById('close').onclick = function () { tell({ type: 'close-widget' }); };
  document.querySelector('form').onsubmit = function (event) {
    event.preventDefault();
    var input = event.target.querySelector('input');
    var line = document.createElement('p');
    line.dataset.said = '';
    line.textContent = input.value;
    document.getElementById('said').append(line);
    fetch('/widget/${conversation}', { method: 'POST', body: input.value });
    input.value = '';
  };
  tell({ event: 'loaded', config: { authToken: '${conversation}' } });
})();
</script>`;
