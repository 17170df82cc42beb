/*
 * Bundles the web application's script and styles in memory and serves them inside one HTML page.
 * The first request starts the bundling and later ones reuse its result, while the page around it
 * is put together anew for every answer.
 */
import { join } from 'node:path';
import { build } from 'esbuild';
import { Hono } from 'hono';
import { HOSTED_PAGE_SCRIPT } from './hostedPageScript';

const SOURCES = join(__dirname, 'web-app');

/**
 * The exchange's web application: one page for all its addresses, with everything it needs inside,
 * so that it is there with the first answer.
 */
export function hostedApp({ outsidePort }: { outsidePort: () => number }) {
  // Holds the promise and not the finished parts, so requests that arrive during the first build
  // wait for that build instead of starting their own.
  let parts: ReturnType<typeof bundle> | undefined;
  return new Hono().get('/app/*', async (c) => {
    parts ??= bundle();
    const { script, styles } = await parts;
    c.header('Cache-Control', 'no-cache');
    // The port is asked for at each request, so it need not be known when the routes are set up.
    return c.html(document({ script, styles, outsidePort: outsidePort() }));
  });
}

/**
 * With write off, esbuild returns the files in memory; outdir only shapes their paths. The two
 * entry points are then told apart by ending.
 */
async function bundle() {
  const { outputFiles } = await build({
    entryPoints: [join(SOURCES, 'main.ts'), join(SOURCES, 'styles.css')],
    outdir: SOURCES,
    bundle: true,
    write: false,
    target: 'es2022',
    // The fonts come from the client's own files.
    external: ['/client/*'],
    logLevel: 'silent',
  });
  const textOf = (ending: string) =>
    outputFiles.find(({ path }) => path.endsWith(ending))?.text ?? '';
  return { script: textOf('.js'), styles: textOf('.css') };
}

/**
 * The hosted page script stands first in the head so that it runs before the application, whose
 * own script stands in the body.
 */
function document(parts: { script: string; styles: string; outsidePort: number }): string {
  return `<!doctype html>
<html lang="en" data-outside-port="${parts.outsidePort}">
<head>
${HOSTED_PAGE_SCRIPT}
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>Vantu Exchange India</title>
<link rel="icon" type="image/svg+xml" href="/favicon.ico">
<link rel="stylesheet" href="/client/fonts/fonts.css">
<style>${parts.styles}</style>
</head>
<body>
<script>${parts.script}</script>
</body>
</html>
`;
}
