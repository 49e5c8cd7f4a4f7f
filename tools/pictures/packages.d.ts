// Types for the untyped packages that we use.
declare module 'subset-font' {
  // The result is a promise, so a caller has to await it before writing the bytes.
  export default function subsetFont(
    font: Uint8Array,
    text: string,
    options: { targetFormat: 'woff2' | 'truetype'; keepFeatures?: string[]; preserveNameIds?: number[] },
  ): Promise<Buffer>;
}

declare module 'svg2ttf' {
  export default function svg2ttf(svg: string, options: { ts: number; version: string }): { buffer: Uint8Array };
}

declare module 'opentype.js' {
  // Coordinates are optional because they depend on the type: Z has none, M and L only x and y, Q
  // adds x1 and y1, and C uses all six.
  interface Command {
    type: 'M' | 'L' | 'Q' | 'C' | 'Z';
    x?: number;
    y?: number;
    x1?: number;
    y1?: number;
    x2?: number;
    y2?: number;
  }
  interface Outline {
    commands: Command[];
    getBoundingBox(): { x1: number; y1: number; x2: number; y2: number };
  }
  interface Font {
    getPath(text: string, x: number, y: number, size: number, options?: { letterSpacing: number }): Outline;
  }
  const opentype: { parse(file: ArrayBuffer): Font };
  export default opentype;
}
