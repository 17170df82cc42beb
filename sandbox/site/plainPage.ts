import { HOSTED_PAGE_SCRIPT } from './hostedPageScript';

/** A quiet page of text. It follows the class "dark" or "light" on its root element. */
export function plainPage({
  title,
  body = '',
  theme = '',
}: {
  title: string;
  /** HTML. Whatever comes from outside must be escaped. */
  body?: string;
  theme?: 'dark' | 'light' | '';
}): string {
  return `<!doctype html>
<html lang="en" class="${theme}">
<head>
${HOSTED_PAGE_SCRIPT}
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escaped(title)}</title>
<style>
  html { --ground: #fff; --ink: #1b1e24; --soft: #5d6675; color-scheme: light; }
  html.dark { --ground: #101317; --ink: #f2f4f7; --soft: #9aa4b2; color-scheme: dark; }
  body {
    max-width: 40rem; margin: 0 auto; padding: 2rem 1.25rem;
    background: var(--ground); color: var(--ink); font: 1rem/1.6 Inter, system-ui, sans-serif;
  }
  html { background: var(--ground); }
  h1 { margin: 0 0 .75rem; font-size: 1.375rem; line-height: 1.3; }
  p { margin: 0 0 1rem; color: var(--soft); }
  a, button {
    display: inline-block; margin: 0 .5rem .5rem 0; padding: .625rem 1rem; border: 0; border-radius: .5rem;
    background: #fd7d02; color: #1b1e24; font: inherit; font-weight: 600; text-decoration: none; cursor: pointer;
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
