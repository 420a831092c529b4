/** Has a remote picture at hand before a view asks for it. */
export async function prefetch(uri: string): Promise<void> {
  const picture = new Image();
  picture.src = uri;
  await picture.decode();
}
