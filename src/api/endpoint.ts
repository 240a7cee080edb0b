import {send, type ApiResponse} from './client';
import type {Endpoint} from './endpoints';
import {present, requestHeaders, type HeaderNeed, type RequestHeaders} from './headers';
import {buildPath, type PathPart, type Query} from './path';

// Each back-end operation is one line made with one of these four. The headers come from the store at the time
// of the call; a caller that must send another place or language hands it over as the last argument.

type Needs = readonly HeaderNeed[];

const headersFor = (needs: Needs, own?: RequestHeaders) => ({
  ...requestHeaders(needs),
  ...present(own ?? {}),
});

/** GET with a query. */
export const get =
  <Data, Q extends Query = Query>(endpoint: Endpoint, needs: Needs) =>
  (query?: Q, own?: RequestHeaders): Promise<ApiResponse<Data>> =>
    send('GET', buildPath(endpoint, [], query), headersFor(needs, own));

/** GET with parts of the path (ids, slugs), then a query. */
export const getAt =
  <Data, Q extends Query = Query>(endpoint: Endpoint, needs: Needs) =>
  (parts: readonly PathPart[], query?: Q, own?: RequestHeaders): Promise<ApiResponse<Data>> =>
    send('GET', buildPath(endpoint, parts, query), headersFor(needs, own));

/** POST with a body. */
export const post =
  <Body, Data = unknown>(endpoint: Endpoint, needs: Needs) =>
  (body: Body, own?: RequestHeaders): Promise<ApiResponse<Data>> =>
    send('POST', buildPath(endpoint), headersFor(needs, own), body);

/** POST with parts of the path, a body and perhaps a query. */
export const postAt =
  <Body, Data = unknown, Q extends Query = Query>(endpoint: Endpoint, needs: Needs) =>
  (parts: readonly PathPart[], body: Body, query?: Q, own?: RequestHeaders): Promise<ApiResponse<Data>> =>
    send('POST', buildPath(endpoint, parts, query), headersFor(needs, own), body);
