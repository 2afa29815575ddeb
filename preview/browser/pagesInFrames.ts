const escaped = (text: string) => text.replace(/[&<"]/g, character => `&#${character.charCodeAt(0)};`);

const look = `<style>body{font:16px/24px sans-serif;color:#0c2830;padding:24px;overflow-wrap:anywhere}
button{font:inherit;width:100%;padding:12px;margin-top:12px;border:1px solid;border-radius:8px;background:#fff}</style>`;

/** The one thing that the app and a bank's page say to each other. */
const tell = `<script>const tell = result => window.ReactNativeWebView.postMessage(JSON.stringify({
  type: 'PaymentAuthCallback',
  request: {
    requestContentBody: { TransactionId: result, Response: result },
    requestQueryParams: {},
    requestContentType: 'application/x-www-form-urlencoded',
  },
}));</script>`;

/** Many banks' pages change their own address once they have loaded, which phones report as they do a new page. */
const changeAddress = `<script>setTimeout(() => history.replaceState(null, ''), 500)</script>`;

/** What the sample bank answers: it asks the traveller, or checks the payment by itself. */
const bankPages: Record<string, (form: string) => string> = {
  'https://bank.example.com/challenge': form => `${look}${tell}${changeAddress}
<h2>Sample Bank</h2><p>Is it you who is paying for this booking?</p>
<button onclick="tell('passed')">Yes, go on</button><button onclick="tell('refused')">No, stop the payment</button>
<p>The shop sent: ${escaped(form)}</p>`,
  'https://bank.example.com/unseen': () => `${tell}<script>setTimeout(tell, 1500, 'passed')</script>`,
};

/** Such pages can’t be loaded, whatever is tried. */
export const isOutOfReach = (address: string) => address.endsWith('.example.com/unreachable');

/** Other sites refuse to be shown in a frame, and the preview is to work offline: their address stands for them. */
export const pageAt = (address: string, form: string) =>
  bankPages[address]?.(form) ?? `${look}${escaped(address)}`;
