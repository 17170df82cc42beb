interface Frame {
  width: number;
  /** Where the line has its highest and its lowest point. */
  top: number;
  bottom: number;
}

const place = (value: number) => value.toFixed(1);

/**
 * A smooth line through the values, from the left edge of the frame to the right one. Absent for less
 * than two values. A line without any change lies at the bottom.
 */
export function chartLine(values: readonly number[], { width, top, bottom }: Frame) {
  if (values.length < 2) return undefined;
  const lowest = Math.min(...values);
  const range = Math.max(...values) - lowest || 1;
  const points = values.map((value, index) => ({
    x: (index * width) / (values.length - 1),
    y: bottom - ((value - lowest) / range) * (bottom - top),
  }));

  // Level at each point, a curve never swings beyond the values that it joins.
  const curves = points.slice(1).map(({ x, y }, index) => {
    const from = points[index] ?? { x, y };
    const middle = place((from.x + x) / 2);
    return `C${middle} ${place(from.y)} ${middle} ${place(y)} ${place(x)} ${place(y)}`;
  });
  return `M0 ${place(points[0]?.y ?? bottom)}${curves.join('')}`;
}
