export async function openFile(address: string): Promise<Blob> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error('The file is gone.');
  return answer.blob();
}
