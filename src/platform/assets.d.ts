/** What the bundler gives for a file that ships with the app. */
declare module '*.sqlite3' {
  const asset: number;
  export default asset;
}

declare module '*.wasm' {
  const asset: number;
  export default asset;
}

declare module '*.css';
