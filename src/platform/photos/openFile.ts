/** What lies at a local address. Expo's `fetch` can leave a file that is read at once unanswered. */
export function openFile(address: string): Promise<Blob> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.responseType = 'blob';
    request.onload = () => resolve(request.response);
    request.onerror = () => reject(new Error('The file is gone.'));
    request.open('GET', address);
    request.send();
  });
}
