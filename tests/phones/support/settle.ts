/** Until everything is told and drawn that is on its way, on a slow machine, too. */
export async function settle() {
  for (let turn = 0; turn < 20; turn++) await new Promise((resolve) => setTimeout(resolve));
}

export async function until(isTrue: () => boolean) {
  const end = Date.now() + 40_000;
  while (!isTrue()) {
    if (Date.now() > end) throw new Error('It did not happen.');
    await settle();
  }
}
