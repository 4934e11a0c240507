import { errorResponse, type PageResponse, servePageFile } from './page-files';
import { readStorageCopy, writeStorageCopy } from './storage-copy';
import type { Application } from './window-host';

/** A request of the page, in the same form for every host. */
interface PageRequest {
  readonly url: string;
  readonly method: string;
  readonly range?: string | null;
  readonly body?: string;
}

/** Answers a request: with files of the page, and at two addresses with the copy of all that the page has stored. */
export async function answerPageRequest(
  { pageFolder, dataFolder }: Application,
  request: PageRequest,
): Promise<PageResponse> {
  const { url, method, range, body = '' } = request;
  const { pathname } = URL.canParse(url) ? new URL(url) : { pathname: '' };
  if (method === 'POST') {
    const taken = pathname === '/kept' && writeStorageCopy(dataFolder, body);
    return taken ? { status: 204, headers: {}, body: Buffer.alloc(0) } : errorResponse(400, 'not kept');
  }
  if (pathname === '/desk.js') return script(`window.desk = ${JSON.stringify({ kept: readStorageCopy(dataFolder) })};`);
  return servePageFile(pageFolder, url, range);
}

const script = (text: string): PageResponse => ({
  status: 200,
  headers: { 'Content-Type': 'text/javascript; charset=utf-8', 'Cache-Control': 'no-store' },
  body: Buffer.from(text),
});
