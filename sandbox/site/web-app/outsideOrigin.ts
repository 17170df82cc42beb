/** Of the stand-ins for pages that do not belong to the exchange: the same machine, another port. */
export function outsideOrigin(): string {
  const { protocol, hostname } = location;
  return `${protocol}//${hostname}:${document.documentElement.dataset.outsidePort}`;
}
