/** The package's own entry has no exports in Node; its module build has no types. */
declare module 'maxrects-packer/dist/maxrects-packer.mjs' {
  export * from 'maxrects-packer';
}
