import { HOSTED_PAGE_SCRIPT } from './hostedPageScript';

interface PlainPage {
  title: string;
  /** HTML. Whatever comes from outside must be escaped. */
  body?: string;
  theme?: 'dark' | 'light' | '';
  /** One of the exchange's own, which look like its web application. */
  isOwn?: boolean;
}

/** Before anything is drawn. The client may put another class in its place. */
const OWN_LOOK = `<link rel="stylesheet" href="/client/fonts/fonts.css">
<script>
  document.documentElement.className =
    localStorage.getItem('web-app:theme') === 'indian_dark' ? 'dark' : 'light';
</script>`;

/** A quiet page of text. It follows the class "dark" or "light" on its root element. */
export function plainPage({ title, body = '', theme = '', isOwn = false }: PlainPage): string {
  return `<!doctype html>
<html lang="en" class="${theme}">
<head>
${HOSTED_PAGE_SCRIPT}
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
${isOwn ? OWN_LOOK : ''}
<style>
  html { --ground: #fff; --ink: #121214; --soft: #7c8087; background: var(--ground); color-scheme: light; }
  html.dark { --ground: #18191e; --ink: #e1e1e2; --soft: #8e9298; color-scheme: dark; }
  body {
    max-width: 640px; margin: 0 auto; padding: 24px 16px;
    color: var(--ink); font: 14px/20px Aileron-Regular, system-ui, sans-serif;
  }
  h1, a, button { font-family: Aileron-SemiBold, system-ui, sans-serif; font-weight: normal; }
  h1 { margin: 0 0 8px; font-size: 20px; line-height: 28px; }
  p { margin: 0 0 16px; color: var(--soft); }
  a, button {
    display: grid; place-items: center; box-sizing: border-box; width: 100%; min-height: 44px; margin: 0 0 8px;
    border: 0; border-radius: 8px; background: #fe6c02; color: #fff; font-size: 14px; text-decoration: none; cursor: pointer;
  }
</style>
</head>
<body><h1>${escaped(title)}</h1>${body}</body>
</html>
`;
}

export function escaped(text: string): string {
  return text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);
}
