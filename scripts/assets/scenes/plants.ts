/** Bulrushes that grow from one foot line, each with its height. */
export function bulrushes(x: number, foot: number, heights: number[], gap = 7): string {
  return heights
    .map((height, place) => {
      const start = x + place * gap;
      const lean = ((place % 3) - 1) * 5;
      const top = foot - height;
      return (
        `<path d="M${start} ${foot}q${-4 + lean} ${-height * 0.5} ${-15 + lean * 2} ${-height * 0.72}" stroke="#1f6350" stroke-width="2.6" fill="none" stroke-linecap="round"/>` +
        `<path d="M${start + 2} ${foot}q${6 + lean} ${-height * 0.4} ${15 + lean} ${-height * 0.6}" stroke="#2f7d5f" stroke-width="2.2" fill="none" stroke-linecap="round"/>` +
        `<path d="M${start} ${foot}Q${start} ${foot - height / 2} ${start + lean} ${top}" stroke="#174a40" stroke-width="1.7" fill="none" stroke-linecap="round"/>` +
        `<path d="M${start + lean} ${top + 5}l${-lean * 0.12} 13" stroke="#6b4126" stroke-width="4.8" stroke-linecap="round"/>`
      );
    })
    .join('');
}

export const bird = (x: number, y: number, size: number, color = '#2c5f8a') =>
  `<path transform="translate(${x} ${y}) scale(${size})" d="M-12 0C-8 -6 -3 -6 0 0 3 -6 8 -6 12 0 8 -3 4 -2.5 0 3 -4 -2.5 -8 -3 -12 0z" fill="${color}"/>`;
