/** Puts a PNG, given as Base64 text, into the download folder. */
export function download(fileName: string, base64: string) {
  const link = document.createElement('a');
  link.download = fileName;
  link.href = `data:image/png;base64,${base64}`;
  link.click();
}
