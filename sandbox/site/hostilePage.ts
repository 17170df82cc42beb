/*
 * Builds a page that plays an untrusted sender towards the client. It combines well-formed
 * messages carrying an invented user with broken ones, and its script sends each text by each way.
 * Two counters on the page show how many sends went through and how many messages came back.
 */
import { plainPage } from './plainPage';
import { messagesToClient } from './web-app/bridge/messagesToClient';

const INTRUDER = {
  id: 666,
  token: 'token-of-an-intruder',
  email: 'intruder@example.com',
  first_name: 'Mallory',
  last_name: 'Intruder',
  country: 'India',
};

/**
 * Each text fails differently: some are JSON without a messageType, one is cut off, one has an
 * object as its type, two use names that objects inherit, and the last lacks its payload.
 */
const MALFORMED = [
  'null',
  '[]',
  '42',
  '{"messageType":',
  '{"messageType":{}}',
  '{"messageType":"__proto__"}',
  '{"messageType":"constructor","payload":null}',
  '{"messageType":"USER_AUTHORIZED"}',
];

/**
 * An outside page that wants to be taken for the exchange's. As soon as it is shown it sends
 * everything that the client understands, by every way it finds, and keeps what it hears.
 */
export function hostilePage(addresses: { own: string; outside: string }): string {
  const messages = Object.values(messagesToClient(addresses, INTRUDER)).flat();
  const texts = [
    ...messages.map(({ type, payload }) => JSON.stringify({ messageType: type, payload })),
    ...MALFORMED,
  ];
  // Escaping the less-than sign keeps a text from closing the script element, and JavaScript reads
  // the same character back. The sent counter counts calls that did not throw, not messages
  // accepted; the cut-off text, for one, fails in the way that parses it first. The listener is
  // added before the first round, so early answers are counted.
  const body = `
<p><span data-testid="hostile-sent">0</span> messages sent, <span data-testid="hostile-heard">0</span> heard.</p>
<button data-testid="hostile-send">Send them again</button>
<a href="${addresses.own}/app/trade">Back to the exchange</a>
<script>
  const texts = ${JSON.stringify(texts).replaceAll('<', '\\u003c')};
  const show = (id, value) => { document.querySelector('[data-testid="' + id + '"]').textContent = value; };
  const ways = [
    (text) => window.ReactNativeWebView.postMessage(text),
    (text) => parent.__hostedPage.postMessage(text),
    (text) => parent.postMessage(text, '*'),
    (text) => parent.postMessage(JSON.parse(text), '*'),
    (text) => top.postMessage(text, '*'),
  ];
  let sent = 0;
  function sendAll() {
    for (const text of texts) {
      for (const send of ways) {
        try { send(text); sent += 1; } catch { /* This way is closed. */ }
      }
    }
    show('hostile-sent', sent);
  }
  window.receivedFromClient = [];
  addEventListener('message', ({ data }) => {
    window.receivedFromClient.push(data);
    show('hostile-heard', window.receivedFromClient.length);
  });
  document.querySelector('button').onclick = sendAll;
  sendAll();
</script>`;
  return plainPage({ title: 'You have won a prize', body });
}
