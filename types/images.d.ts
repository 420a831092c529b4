/** The bundler turns a picture into the handle that picture views take. */
declare module '*.webp' {
  const picture: number;
  export default picture;
}
