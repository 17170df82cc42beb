import { omit } from 'es-toolkit/object/omit';
import type { Position } from '@/calculations/records';
import { getBoolean } from '@/calculations/values/serverFlags';
import { ORDER_ACTION } from '@/config/constants/orderEvents';
import { isObject } from '@/config/values/valueTests';
import { type PositionsMessage, SNAPSHOT } from './accountMessages';

/** What a full list of positions changes in the store, whether the feed or a reply brought it. */
export function handlePositionsData({
  positionsData,
}: {
  positionsData?: PositionsMessage | null;
}) {
  const rows = positionsData?.result;
  if (!Array.isArray(rows)) return {};
  return { isPositionSnapshotReceived: true, positions: positionsIn(rows) };
}

/** A list of positions after all messages that came since it was asked for. */
export function withMessages(
  positions: readonly Position[] = [],
  messages: readonly PositionsMessage[],
): Position[] {
  const after = messages.reduce<readonly Position[]>(
    (held, message) =>
      message.action === SNAPSHOT && Array.isArray(message.result)
        ? positionsIn(message.result)
        : mergePositions(held, [message]),
    positionsIn(positions),
  );
  return [...after];
}

/**
 * The positions after single changes, in the order in which they were opened. Changes of positions
 * that the list lacks leave it as it is.
 */
export function mergePositions(
  positions: readonly Position[],
  changes: readonly PositionsMessage[],
): readonly Position[] {
  const byProduct = new Map<number, Position>();
  for (const position of positions) byProduct.set(position.product_id, position);
  let isChanged = false;

  for (const change of changes) {
    const { action } = change;
    const id = productIdIn(change);
    if (id === undefined) continue;
    const known = byProduct.get(id);
    if (action === ORDER_ACTION.CREATE) byProduct.set(id, positionOf(id, change));
    else if (action === ORDER_ACTION.UPDATE && known) {
      byProduct.set(id, positionOf(id, change, known));
    } else if (action === ORDER_ACTION.DELETE && known) byProduct.delete(id);
    else continue;
    isChanged = true;
  }
  return isChanged ? [...byProduct.values()] : positions;
}

/** The id comes as text now and then. Without one nobody can tell which position is meant. */
function productIdIn({ product_id }: Partial<Position>): number | undefined {
  const id = Number(product_id);
  return id > 0 ? id : undefined;
}

const positionsIn = (rows: readonly Position[]) =>
  rows.filter(isObject).flatMap((row) => {
    const product_id = productIdIn(row);
    return product_id === undefined ? [] : [{ ...withoutProduct(row), product_id }];
  });

function positionOf(product_id: number, change: PositionsMessage, known?: Position): Position {
  const position = { ...known, ...change, product_id, adl_level: 1 } as Position;
  position.auto_topup = getBoolean(position.auto_topup);
  return 'product' in position ? withoutProduct(position) : position;
}

/** Readers take the product from the catalogue, where it is kept up to date. */
const withoutProduct = (position: Position): Position =>
  omit(position as Position & Pick<PositionsMessage, 'product'>, ['product']);
