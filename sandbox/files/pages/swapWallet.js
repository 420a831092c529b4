/* What the pages of web apps need to work with a wallet. A frame keeps its name while its pages change. */
const query = new URLSearchParams(location.search);
if (query.get('connection')) window.name = query.get('connection');
const wallet = window.name ? JSON.parse(atob(window.name)) : {};

/** A frame can't be watched, so the page has the app open what it leads to. */
const lead = (address) => parent.postMessage({ open: address }, '*');

function requestSignature(transactions) {
  const text = btoa(JSON.stringify({ transactions, redirectUrl: 'https://app.ref-finance.example/' }));
  lead(`${wallet.walletTransactionUrl}?instructions=${encodeURIComponent(text)}`);
}

const call = (methodName, args, { deposit = '1', gas = 100 } = {}) => ({
  type: 'FunctionCall',
  params: { methodName, args, gas: `${gas}000000000000`, deposit },
});
