import { readKept, writeKept } from './kept';
import { refusal, type Served, servePageFile } from './page-files';
import type { Application } from './window-host';

/** A request of the page, in the same form for every host. */
export interface Asked {
  readonly url: string;
  readonly method: string;
  readonly range?: string | null;
  readonly body?: string;
}

/** Answers a request: with files of the page, and at two addresses with the copy of all that the page has stored. */
export async function answer({ pageFolder, dataFolder }: Application, asked: Asked): Promise<Served> {
  const { url, method, range, body = '' } = asked;
  const { pathname } = URL.canParse(url) ? new URL(url) : { pathname: '' };
  if (method === 'POST') {
    const taken = pathname === '/kept' && writeKept(dataFolder, body);
    return taken ? { status: 204, headers: {}, body: Buffer.alloc(0) } : refusal(400, 'not kept');
  }
  if (pathname === '/desk.js') return script(`window.desk = ${JSON.stringify({ kept: readKept(dataFolder) })};`);
  return servePageFile(pageFolder, url, range);
}

const script = (text: string): Served => ({
  status: 200,
  headers: { 'Content-Type': 'text/javascript; charset=utf-8', 'Cache-Control': 'no-store' },
  body: Buffer.from(text),
});
