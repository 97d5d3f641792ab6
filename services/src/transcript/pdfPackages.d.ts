/* What the transcripts use of the two packages that write them. */

declare module 'pdfkit' {
  export default class PDFDocument {
    constructor(options: { size: 'A4'; margin: number; lang?: string; info: { Title: string } });
    page: { width: number; height: number };
    addPage(): this;
    font(file: string): this;
    fontSize(size: number): this;
    fillColor(color: string): this;
    widthOfString(text: string): number;
    text(text: string, x: number, y: number, options: object): this;
    roundedRect(x: number, y: number, width: number, height: number, radius: number): this;
    fill(color: string): this;
    end(): void;
    [Symbol.asyncIterator](): AsyncIterator<Buffer>;
  }
}

declare module 'fontkit' {
  export function create(file: Buffer): { hasGlyphForCodePoint(codePoint: number): boolean };
}
