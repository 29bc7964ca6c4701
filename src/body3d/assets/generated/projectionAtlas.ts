// Written by `npm run body`.
export const bodyProjectionAtlas = {
  characterSha256: "b1d05d7e96c2227b4bfc6dfccda7333174ae9c2b1efe15caa0ebcf6cf8e746c1",
  atlasSha256: "6f360aeb501555729051620972556f823d968a0a1eb8f48cf63cb0b965203492",
  width: 384,
  height: 480,
}
