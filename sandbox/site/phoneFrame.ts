/**
 * The page around the client. A wide window shows a phone, because the client lays itself out by
 * the width of its window; a narrow one belongs to the client alone. With `?bars=cut-out` or
 * `?bars=android` it also draws the bars that such a phone lays over the client.
 */
export const PHONE_FRAME = `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover, interactive-widget=resizes-content">
<meta name="color-scheme" content="light dark">
<title>Vantu Exchange India</title>
<link rel="icon" type="image/svg+xml" href="/favicon.ico">
<style>
  :root { --wall: #e8ebf0; --glow: #f8f9fb; --case: #1b1e24; --edge: #3a3f49; --shade: 25 32 48; --screen: #fff; }
  @media (prefers-color-scheme: dark) {
    :root { --wall: #0e1116; --glow: #1b212b; --case: #07080a; --edge: #343a45; --shade: 0 0 0; --screen: #101317; }
  }
  * { box-sizing: border-box; margin: 0; }
  html, body { height: 100%; overflow: hidden; }
  iframe { display: block; width: 100%; height: 100%; border: 0; background: var(--screen); }
  @media (min-width: 500px) {
    body {
      display: grid;
      place-items: center;
      background: radial-gradient(60rem 45rem at 50% 40%, var(--glow), var(--wall));
    }
    main {
      width: 414px;
      height: min(868px, 100dvh - 32px);
      padding: 12px;
      border-radius: 54px;
      background: var(--case);
      box-shadow:
        inset 0 0 0 1.5px var(--edge),
        0 2px 6px rgb(var(--shade) / 0.18),
        0 40px 80px -24px rgb(var(--shade) / 0.45);
    }
    iframe { border-radius: 42px; }
  }
  @media (max-width: 499.98px) { main { height: 100%; } }
  main { position: relative; }
  /* Over the client, as on a phone: touches go through, and the signs stand out on any colour. */
  .bars { position: absolute; inset: 0; pointer-events: none; overflow: hidden; font: 600 15px system-ui; color: #fff; }
  @media (min-width: 500px) and (min-height: 560px) { .bars { inset: 12px; border-radius: 42px; } }
  .bars b { position: absolute; mix-blend-mode: difference; }
  .cut-out .clock { top: 20px; left: 12%; }
  .cut-out .camera { position: absolute; top: 11px; left: calc(50% - 63px); width: 126px; height: 37px; border-radius: 19px; background: #000; }
  .cut-out .buttons { bottom: 8px; left: 32%; width: 36%; height: 5px; border-radius: 3px; background: #fff; overflow: hidden; color: transparent; }
  .android .clock { top: 3px; left: 30px; font-size: 13px; }
  .android .buttons { bottom: 14px; left: 0; width: 100%; text-align: center; word-spacing: 84px; }
  /* Too low for a whole phone: the screen alone. */
  @media (min-width: 500px) and (max-height: 560px) {
    main { width: 390px; height: 100%; padding: 0; border-radius: 0; }
    iframe { border-radius: 0; }
  }
</style>
</head>
<body>
<main><iframe title="Vantu Exchange India"></iframe></main>
<script>
  const bars = new URLSearchParams(location.search).get('bars');
  if (bars === 'cut-out' || bars === 'android') {
    const drawing = '<i class="camera"></i><b class="clock">9:41</b><b class="buttons">◁ ○ □</b>';
    document.querySelector('main').insertAdjacentHTML('beforeend', '<div class="bars ' + bars + '">' + drawing + '</div>');
  }
  document.querySelector('iframe').src = '/client/' + location.search + location.hash;
</script>
</body>
</html>
`;
